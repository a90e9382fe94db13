/*
 * Shows the current theme and swaps it through the app's ThemesHandler. In a game without one, the
 * entry shows a fixed text and the buttons do nothing.
 */
namespace Game;

public sealed class Tweakpages_Theme : BrightmoorTweakpagesParent<Tweakpages_Theme>
{
    protected internal override string Title => "Themes Testing";

    [Option("current:", Group = "Theme")]
    public string CurrentTheme => App.ThemesHandler?.CurrentThemeName ?? "Themes not enabled for game.";

    [Option("Skeumorphic")] public void Skeuomorphic() => Swap(Themes.Skeuomorphic);
    public void Brisel() => Swap(Themes.Brisel);

    static void Swap(Themes theme) => App.ThemesHandler?.SwapTheme(theme);
}
