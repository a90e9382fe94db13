using Game;
using static Game.Look;
using static Game.Palette;

namespace Quizmoor;

/// <summary>The card that was picked, with the others behind it.</summary>
static class CardFan
{
    public const float Height = 1.42f;
    const float Width = 280, OtherWidth = 170, Spread = 105, Turn = 9, Drop = 14;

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
        foreach (var (value, place) in others.Select((value, i) => (value, Place: i - (others.Count - 1) / 2f)).OrderByDescending(card => MathF.Abs(card.Place)))
        {
            var side = place + (place < 0 ? -0.6f : 0.6f);
            var card = Card(value, OtherWidth, new(Hex("#E2CFEA"), Hex("#BFA2CE")), MathF.Sign(side)).At(side * Spread * 6 / (others.Count + 1), -side * side * Drop * 12 / (others.Count + 4));
            card.Rotation = -side * Turn * 6 / (others.Count + 1);
            fan.Add(card);
        }
        var chosen = Card(picked, Width, new(Hex("#FFFDF6"), Hex("#FFE9AE")));
        chosen.Rotation = -3;
        fan.Add(chosen);
        return fan;
    }

    /// <param name="visibleSide">−1 or 1 for a card that another one covers up to its left or right edge.</param>
    static SceneObject Card(int value, float width, Gradient fill, int visibleSide = 0)
    {
        var label = new SceneObject("value") { Heading($"x{value}", width * (visibleSide == 0 ? 0.46f : 0.28f)) }.At(visibleSide * width * 0.27f, MathF.Abs(visibleSide) * width * 0.4f);
        var card = new SceneObject($"x{value}") { Face(width, fill), label };
        card.Size = new(width, width * Height);
        return card;
    }
}
