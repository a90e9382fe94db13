using static Game.Look;

namespace Game;

/// <summary>The tree whose apples are invested. With each step of the multiplier one more hangs on it.</summary>
public sealed class AppleTree : Component
{
    const float Height = 420, AppleSize = 66, GrowSeconds = 0.5f;

    /// <summary>As shares of the tree, in the order in which they ripen.</summary>
    static readonly Vector2[] places =
    [
        new(0.5f, 0.72f), new(0.28f, 0.6f), new(0.73f, 0.62f), new(0.4f, 0.46f), new(0.62f, 0.45f), new(0.16f, 0.44f), new(0.84f, 0.45f),
        new(0.6f, 0.8f), new(0.38f, 0.78f), new(0.5f, 0.58f), new(0.24f, 0.74f), new(0.77f, 0.76f),
    ];

    int ripe;

    /// <summary>One apple alone in titles that have no tree.</summary>
    public static SceneObject View()
    {
        if (Picture("tree") is not { } picture)
            return Icon(GoldenCurrencyName.Icon, 190);
        var view = new SceneObject("tree") { new AppleTree(), new Image(picture) { Touchable = false } };
        view.Size = picture.Size * (Height / picture.Size.Y);
        return view;
    }

    static Sprite? Picture(string name) => Resources.Sprite($"game/{App.Game}/{name}");

    /// <summary>New ones grow before the player's eyes, but for those that the tree begins with.</summary>
    public void Show(int apples)
    {
        var isNew = ripe > 0;
        for (apples = Math.Clamp(apples, 1, places.Length); ripe < apples; ripe++)
        {
            var apple = new SceneObject("apple") { new Image(Picture("apple")) { Fit = ImageFit.Contain, Touchable = false } };
            apple.Size = new(AppleSize);
            Object.Add(apple.At((places[ripe].X - 0.5f) * Object.Width, (places[ripe].Y - 0.5f) * Object.Height));
            if (!isNew)
                continue;
            apple.Scale = default;
            apple.ScaleTo(1, GrowSeconds).Ease(Ease.OutBack);
            ParticleEffects.Sparkle.PlayOn(apple);
            AudioController.Sounds?.PlayGameSpecificSound("Harvest", ripe / 2);
        }
    }
}
