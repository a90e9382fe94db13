using static Game.Look;

namespace Game;

/// <summary>The features' ways in, around the lobby's one strong action: a column on each side, and a bar at the bottom.</summary>
static class FeatureButtons
{
    const float Radius = 66, Gap = 40, Edge = 48, FirstFromTop = 700;

    public static SceneObject View()
    {
        var buttons = Features.Collect(feature => feature.LobbyButtons).Where(button => button.UnlockLevel >= 0).ToLookup(button => button.Place);
        var view = new SceneObject("FeatureButtons").Fill();
        view.Add(Column(buttons[LobbyPlace.Left], Edge + Radius, Anchors.TopLeft));
        view.Add(Column(buttons[LobbyPlace.Right], -Edge - Radius, Anchors.TopRight));
        if (buttons[LobbyPlace.Bar].Any())
            view.Add(Bar(buttons[LobbyPlace.Bar]));
        return view;
    }

    static SceneObject Column(IEnumerable<LobbyButton> buttons, float x, Anchors side)
    {
        var column = new SceneObject("column") { new Column { Spacing = Gap } };
        foreach (var button in buttons)
            column.Add(Disc(button));
        column.Pivot = new(0.5f, 1);
        return column.At(x, -FirstFromTop, side);
    }

    static SceneObject Bar(IEnumerable<LobbyButton> buttons)
    {
        var bar = new SceneObject("bar") { CardFace(60), new Row { Spacing = 56, Padding = new(48, 22) } };
        foreach (var button in buttons)
            bar.Add(Disc(button));
        bar.Pivot = new(0.5f, 0);
        return bar.At(0, 40, Anchors.Bottom);
    }

    static SceneObject Disc(LobbyButton button)
    {
        var disc = Look.Disc(button.Name, button.Icon, Radius);
        disc.Interactable = App.Meta.PlayerLevel >= button.UnlockLevel;
        disc.Clicked = button.Open;
        return disc.Object;
    }
}
