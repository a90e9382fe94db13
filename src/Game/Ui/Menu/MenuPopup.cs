/*
 * Gives the menus their entrances, their fixed buttons and the ways out of them. A subclass lays
 * these out in its view and sends a tapped entrance to Choose. Settings, help and the like are
 * opened through LeadTo, which is handed Again to make a fresh menu for the way back.
 */
using static Game.Look;

namespace Game;

/// <summary>What the menus of all titles share: home, settings and help, which lead back to the menu.</summary>
public abstract class MenuPopup : Popup
{
    protected static bool IsInLobby => App.Meta.getActiveSceneType() == SceneType.Lobby;

    /// <summary>
    /// Collected anew at each read. The sort is stable, so entrances of the same row keep the order
    /// in which they were collected.
    /// </summary>
    protected static IEnumerable<LobbyButton> Entrances =>
        Features.Collect(feature => feature.LobbyButtons).Where(entrance => entrance.Row != MenuRow.None && !entrance.IsAbsent).OrderBy(entrance => entrance.Row);

    /// <summary>A new one like this, for when the player comes back to it.</summary>
    protected abstract MenuPopup Again();

    /// <summary>The player goes on from the menu to something else than home.</summary>
    protected virtual void Leave() => Close();

    /// <summary>
    /// Goes through Leave like the closing cross, so a subclass that overrides Leave covers both.
    /// </summary>
    protected internal override void OnBackKey() => Leave();

    protected SceneObject[] FixedButtons() =>
    [
        IsInLobby ? Button("Quit", "door", Localization.Localize("quit_upper", "QUIT"), GoHome) : Button("Home", "home", Localization.Localize("home_upper", "HOME"), GoHome),
        Button("Settings", "gear", Localization.Localize("settings_upper", "SETTINGS"), () => LeadTo(new SettingsMiniPopup(), Again)),
        Button("Help", "question-mark", Localization.Localize("help_upper", "HELP"), () => LeadTo(new HelpMenuPopup(), Again)),
        .. Features.Get<RestoreProgressManager>() is { IsOn: true }
            ? [Button("Restore", "floppy", Localization.Localize("save_upper", "SAVE"), () => LeadTo(new RestoreProgressionPopup(), Again), RestoreProgressManager.HasPreviousProgression)]
            : Array.Empty<SceneObject>(),
    ];

    protected static SceneObject Button(string name, string icon, string text, Action clicked, bool hasNews = false, int lines = 1)
    {
        var disc = Disc(name, icon, 66);
        disc.Clicked = clicked;
        if (hasNews)
            disc.Object.Add(NewsMark(50));
        var caption = Paragraph(text, color: Palette.Ink);
        caption.FitLine(34, 20);
        (caption.Wraps, caption.Align) = (lines > 1, Align.Top);
        caption.Object.Size = new(210, 46 * lines);
        return InColumn(14, disc, caption);
    }

    protected void Choose(LobbyButton entrance)
    {
        // Without internet the entrance isn't opened; the message leads back to a new menu.
        if (entrance.LacksInternet)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        // Leaves before opening, so whatever a subclass does on leaving has run by the time the
        // entrance opens.
        Leave();
        entrance.Open();
    }

    void GoHome()
    {
        // Close and not Leave, because Leave stands for going elsewhere than home and may run the
        // opener's action.
        Close();
        App.Meta.OnClickHome();
    }
}
