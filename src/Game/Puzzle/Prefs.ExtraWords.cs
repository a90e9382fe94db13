namespace Game;

public static partial class Prefs
{
    /// <summary>How many extra words fill the jar.</summary>
    public static int extraTarget
    {
        get => CPlayerPrefs.GetInt("extra_target");
        set => CPlayerPrefs.SetInt("extra_target", value);
    }
}
