using static Game.Look;

namespace Game;

/// <summary>The menu of the lobby and the level: a way into each feature, and below them home, settings and help.</summary>
public sealed class FeatureMenu : Popup
{
    const float Width = 960, Gap = 24, RowHeight = 128;

    /// <summary>What its opener does when the player leaves the menu other than for home. Settings and help lead back to the menu first.</summary>
    public Action? OnNonHomeCloseAction;

    static bool IsInLobby => App.Meta.getActiveSceneType() == SceneType.Lobby;

    protected override SceneObject View() => Card(Width,
        Heading(Localization.Localize("menu_upper", "MENU")),
        Rows(),
        InRow(44,
            IsInLobby ? Fixed("Quit", "door", "quit_upper", "QUIT", GoHome) : Fixed("Home", "home", "home_upper", "HOME", GoHome)),
        Closer(Leave));

    protected internal override void OnBackKey() => Leave();

    SceneObject? Rows()
    {
        var entrances = Features.Collect(feature => feature.LobbyButtons).Where(entrance => entrance.Row != MenuRow.None && !entrance.IsAbsent).OrderBy(entrance => entrance.Row).ToList();
        if (entrances.Count == 0)
            return null;
        var rows = new SceneObject("rows") { new Grid { Columns = 2, CellSize = new((Width - 2 * CardPadding - Gap) / 2, RowHeight), Spacing = new(Gap) } };
        foreach (var entrance in entrances)
            rows.Add(FeatureMenuItem.View(entrance, () => Choose(entrance)));
        return rows;
    }

    SceneObject Fixed(string name, string icon, string key, string text, Action clicked)
    {
        var disc = Disc(name, icon, 62);
        disc.Clicked = clicked;
        return InColumn(14, disc, Paragraph(Localization.Localize(key, text), 34, Palette.Ink));
    }

    void Choose(LobbyButton entrance)
    {
        Leave();
        entrance.Enter();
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
