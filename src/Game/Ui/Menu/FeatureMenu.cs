using static Game.Look;

namespace Game;

/// <summary>The menu of the lobby and the level: a way into each feature, and below them home, settings and help, which lead back to it.</summary>
public sealed class FeatureMenu : Popup
{
    const float Width = 960, Gap = 24, RowHeight = 128, MostRowsSeen = 7;

    /// <summary>What its opener does when the player leaves the menu other than for home. Settings and help lead back to the menu first.</summary>
    public Action? OnNonHomeCloseAction;

    static bool IsInLobby => App.Meta.getActiveSceneType() == SceneType.Lobby;

    protected override SceneObject View() => Card(Width,
        Heading(Localization.Localize("menu_upper", "MENU")),
        Rows(),
        InRow(30,
            IsInLobby ? Fixed("Quit", "door", "quit_upper", "QUIT", GoHome) : Fixed("Home", "home", "home_upper", "HOME", GoHome),
            Fixed("Settings", "gear", "settings_upper", "SETTINGS", () => LeadTo(new SettingsMiniPopup(), Again)),
            Fixed("Help", "question-mark", "help_upper", "HELP", () => LeadTo(new HelpMenuPopup(), Again)),
            Features.Get<RestoreProgressManager>() is { IsOn: true } ? Fixed("Restore", "floppy", "save_upper", "SAVE", () => LeadTo(new RestoreProgressionPopup(), Again), RestoreProgressManager.HasPreviousProgression) : null),
        Closer(Leave));

    protected internal override void OnBackKey() => Leave();

    FeatureMenu Again() => new() { OnNonHomeCloseAction = OnNonHomeCloseAction };

    SceneObject? Rows()
    {
        var entrances = Features.Collect(feature => feature.LobbyButtons).Where(entrance => entrance.Row != MenuRow.None && !entrance.IsAbsent).OrderBy(entrance => entrance.Row).ToList();
        if (entrances.Count == 0)
            return null;
        var rows = new SceneObject("rows") { new Grid { Columns = 2, CellSize = new((Width - 2 * CardPadding - Gap) / 2, RowHeight), Spacing = new(Gap) } };
        foreach (var entrance in entrances)
            rows.Add(FeatureMenuItem.View(entrance, () => Choose(entrance)));
        if (entrances.Count <= 2 * MostRowsSeen)
            return rows;
        var view = new SceneObject("scroll") { new ScrollView(), rows };
        view.Size = new(Width - 2 * CardPadding, (MostRowsSeen + 0.5f) * (RowHeight + Gap));
        return view;
    }

    static SceneObject Fixed(string name, string icon, string key, string text, Action clicked, bool hasNews = false)
    {
        var disc = Disc(name, icon, 66);
        disc.Clicked = clicked;
        if (hasNews)
            disc.Object.Add(NewsMark(50));
        var caption = Paragraph(Localization.Localize(key, text), color: Palette.Ink);
        (caption.Size, caption.MaxSize, caption.MinSize, caption.Wraps, caption.Object.Size) = (0, 34, 20, false, new(188, 46));
        return InColumn(14, disc, caption);
    }

    void Choose(LobbyButton entrance)
    {
        if (entrance.LacksInternet)
        {
            LeadTo(Message.InternetRequired(), Again);
            return;
        }
        Leave();
        entrance.Open();
    }

    void Leave()
    {
        Close();
        OnNonHomeCloseAction?.Invoke();
    }

    void GoHome()
    {
        Close();
        App.Meta.OnClickHome();
    }
}
