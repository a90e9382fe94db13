/*
 * Gives log filters one shared spelling; projectFilters lists the groups of g and one more name,
 * while ALL and DEFAULT stay outside it.
 */
namespace Game;

/// <summary>The filter names of <see cref="ClientErrors"/>.</summary>
public static class DFilters
{
    public const string ALL = "all", DEFAULT = "default";

    public static readonly string[] projectFilters = [g.UI, g.APP, g.DATA, g.LOCALIZATION, g.SCENE, g.COMMUNICATION, "Legacy UI"];

    public static class g
    {
        public const string UI = "UI & User Control", APP = "General APP", DATA = "Data / Save & Load", LOCALIZATION = "Localization & Language",
            SCENE = "Scene Management", COMMUNICATION = "External Communication";
    }

    /// <summary>The group that a feature logs under.</summary>
    public static class s
    {
        /// <summary>
        /// The same constant as the outer DEFAULT, so both names give the filter "default".
        /// </summary>
        public const string DEFAULT = DFilters.DEFAULT;
    }

    public static class dev
    {
        public const string NA = "NA";
    }
}
