namespace Game;

/// <summary>Where the templates of counters and flights come from: the active theme, or the shared ones in titles without themes.</summary>
public static class GameSpecificUI
{
    static readonly UITheme plain = new();

    public static UITheme currentGame => App.ThemesHandler?.CurrentTheme ?? plain;
}
