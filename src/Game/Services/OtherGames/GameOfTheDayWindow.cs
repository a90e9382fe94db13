/*
 * Shows the game that GameOfTheDay chose, with its icon, its name and an install button. On
 * creation it records the showing and tracks it; a tap on the button opens the game, tracks the
 * click and closes the window.
 */
using static Game.Look;

namespace Game;

/// <summary>Recommends another game, with a button that starts it.</summary>
public sealed class GameOfTheDayWindow : Popup
{
    const float IconSize = 340;

    /// <summary>
    /// Has to be set by whoever creates the window, since the view, the tracking and the button all
    /// read it.
    /// </summary>
    public required GameApp Game;

    public static GameOfTheDayWindow Example() => new() { Game = new("Another", "com.brightmoor.another", "Another") };

    protected override SceneObject View()
    {
        var icon = Game.Icon(IconSize);
        icon.Add(new Beckoning());
        var stage = new SceneObject("stage") { Rays(720, Palette.Gold.Fade(0.6f), 10), icon };
        stage.Size = new(IconSize + 120);
        var install = Push("Install", Localization.Localize("install_upper", "INSTALL"), Tone.Action, Install);
        install.Object.Add(Gleam.View(56));
        return Card(880,
            Heading(Localization.Localize("game_of_the_day_upper", "GAME OF THE DAY")),
            stage,
            Heading(Game.UniqueName, 76, Palette.DeepAccent, "name"),
            Paragraph(Localization.Localize("game_of_the_day_explanation", "If you like {0}, you will love this one!").Replace("{0}", App.Configuration.appConfig.gameName)),
            install,
            Closer(Close));
    }

    /// <summary>
    /// Recording it here starts the wait of a day even if the player closes the window at once.
    /// </summary>
    protected override void OnCreated()
    {
        GameOfTheDay.JustShown();
        Track(Events.WG_GOTD_Shown);
    }

    void Install()
    {
        Game.Open("gameoftheweek");
        Track(Events.WG_GOTD_Clicked);
        Close();
    }

    /// <summary>
    /// Both events carry the game's name under the same key, so showings and clicks can be compared
    /// per game.
    /// </summary>
    void Track(string name) => App.Tracker.track(name, new() { ["Game Shown"] = Game.UniqueName });
}
