using static Game.Look;

namespace Game;

/// <summary>What the player has earned, landing one after the other over a card's upper edge.</summary>
public sealed class Crest : Component
{
    const float First = 0.12f, Between = 0.14f, Seconds = 0.34f, PillSize = 46, PillDrop = 0.4f;

    /// <summary>In the order in which they are taken. More would only cover one another.</summary>
    static readonly (float X, float Y, float Size, float Turn)[] places = [(0, 46, 290, 0), (252, -4, 180, -14), (-252, -4, 180, 14)];

    float width, room = float.PositiveInfinity;

    /// <summary>How wide it may be.</summary>
    public float Room { set => Fit(room = value); }

    /// <summary>What stands in the middle.</summary>
    public SceneObject Main => Object.Children[0];

    public static SceneObject View(Crest crest) => new SceneObject("crest") { crest, new LayoutItem { Ignored = true } }.At(0, 0, Anchors.Top);

    public void Set(IReadOnlyList<LevelResult> results)
    {
        Object.DestroyChildren();
        var taken = places.Take(results.Count).ToArray();
        var (left, right) = (taken.Min(place => place.X - place.Size / 2), taken.Max(place => place.X + place.Size / 2));
        var middle = (left + right) / 2;
        width = right - left;
        Fit(room);
        foreach (var (result, (x, y, size, turn)) in results.Zip(taken))
        {
            var icon = Icon(result.Icon, size).Object;
            icon.Rotation = turn;
            var emblem = new SceneObject(result.Icon) { icon };
            if (result.Text.Length > 0)
                emblem.Add(Pill(result.Text, PillSize, 0.9f).Object.At(0, -size * PillDrop));
            emblem.Scale = Vector2.Zero;
            Object.Add(emblem.At(x - middle, y));
        }
    }

    void Fit(float room) => Object.Scale = new(width > room ? room / width : 1);

    public void Play()
    {
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var emblem = Object.Children[i];
            emblem.ScaleTo(1, Seconds).Ease(Ease.OutBackBy(2.4f)).After(First + Between * i).Then(() =>
            {
                ParticleEffects.StarBurst.PlayOn(emblem);
                AudioController.Sounds?.PlayGameSpecificSound("Star", 0);
            });
        }
    }
}
