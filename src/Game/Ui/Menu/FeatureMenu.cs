using static Game.Look;

namespace Game;

/// <summary>The menu of titles with many features: a row for each, locked ones with the level that opens them.</summary>
public sealed class FeatureMenu : MenuPopup
{
    const float Width = 960, Gap = 24, RowHeight = 128, MostRowsSeen = 7;

    /// <summary>What its opener does when the player leaves the menu other than for home. Settings and help lead back to the menu first.</summary>
    public Action? OnNonHomeCloseAction;

    protected override SceneObject View() => Card(Width,
        Heading(Localization.Localize("menu_upper", "MENU")),
        Rows([.. Entrances]),
        InRow(30, FixedButtons()),
        Closer(Leave)).WithWidth(wide: 2 * Width - 2 * CardPadding + Gap);

    protected override MenuPopup Again() => new FeatureMenu { OnNonHomeCloseAction = OnNonHomeCloseAction };

    protected override void Leave()
    {
        Close();
        OnNonHomeCloseAction?.Invoke();
    }

    SceneObject? Rows(IReadOnlyCollection<LobbyButton> entrances)
    {
        if (entrances.Count == 0)
            return null;
        var rows = InCells("rows", Math.Min(2, entrances.Count), new((Width - 2 * CardPadding - Gap) / 2, RowHeight), Gap);
        foreach (var entrance in entrances)
            rows.Add(FeatureMenuItem.View(entrance, () => Choose(entrance)));
        if (entrances.Count <= 2 * MostRowsSeen)
            return rows;
        var view = new SceneObject("scroll") { new ScrollView(), rows };
        view.Size = new(Width - 2 * CardPadding, (MostRowsSeen + 0.5f) * (RowHeight + Gap));
        return view;
    }
}
