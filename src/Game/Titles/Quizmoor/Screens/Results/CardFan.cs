using Game;
using static Game.Look;
using static Game.Palette;

namespace Quizmoor;

/// <summary>The card that was picked, with the others behind it.</summary>
static class CardFan
{
    public const float Height = 1.42f;
    const float Width = 280, OtherWidth = 170, Nearest = 130, Spread = 70, Turn = 6, Drop = 5;

    /// <summary>Of a card that lies face up.</summary>
    public static readonly Gradient Paper = new(Hex("#FFFDF6"), Hex("#FFE9AE"));

    public static Shape Face(float width, Gradient fill) => new()
    {
        Radius = width * 0.1f, Fill = fill, Outline = new(width * 0.03f, QuizmoorSkin.Brass), Lip = new(width * 0.035f, QuizmoorSkin.BrassEdge), Shadow = new(16, 14, Hex("#A0100418")),
    };

    /// <param name="all">None when only the picked one is known.</param>
    public static SceneObject View(int picked, IEnumerable<int> all)
    {
        var others = all.Order().ToList();
        others.Remove(picked);
        var fan = Box("fan", Width, Width * Height);
        // The outer ones lie below.
        foreach (var (value, side) in others.Select((value, i) => (value, Side: i - others.Count / 2 + (i < others.Count / 2 ? 0 : 1))).OrderByDescending(card => Math.Abs(card.Side)))
        {
            var (way, steps) = (Math.Sign(side), Math.Abs(side));
            var card = Card(value, OtherWidth, new(Hex("#E2CFEA"), Hex("#BFA2CE")), way).At(way * (Nearest + (steps - 1) * Spread), -steps * steps * Drop);
            card.Rotation = -side * Turn;
            fan.Add(card);
        }
        var chosen = Card(picked, Width, Paper);
        chosen.Rotation = -3;
        fan.Add(chosen);
        return fan;
    }

    /// <param name="visibleSide">−1 or 1 for a card that another one covers up to its left or right edge.</param>
    static SceneObject Card(int value, float width, Gradient fill, int visibleSide = 0)
    {
        var label = new SceneObject("value") { Heading($"x{value}", width * (visibleSide == 0 ? 0.46f : 0.25f)) }.At(visibleSide * width * 0.3f, MathF.Abs(visibleSide) * width * 0.4f);
        var card = new SceneObject($"x{value}") { Face(width, fill), label };
        card.Size = new(width, width * Height);
        return card;
    }
}
