using Engine;

namespace Trials;

/// <summary>What a player sees at one moment: every text, picture and shape, and where it stands.</summary>
sealed class Sight
{
    /// <summary>Points by which something must have moved to be seen elsewhere.</summary>
    const float Step = 4;

    readonly Dictionary<Graphic, string> seen = [];

    public static Sight Take()
    {
        var sight = new Sight();
        foreach (var element in Scenes.AllObjects().Where(Elements.IsVisible))
            foreach (var graphic in element.GetAll<Graphic>().Where(graphic => graphic.Enabled && graphic.Alpha > 0))
                sight.seen[graphic] = Describe(graphic);
        return sight;
    }

    /// <summary>The names of what has come, gone, moved or changed since.</summary>
    public HashSet<string> ChangesTo(Sight later) =>
    [
        .. seen.Where(one => later.seen.GetValueOrDefault(one.Key) != one.Value).Select(one => NameOf(one.Key)),
        .. later.seen.Keys.Where(graphic => !seen.ContainsKey(graphic)).Select(NameOf),
    ];

    static string NameOf(Graphic graphic) => graphic.Object is { IsDestroyed: false } alive ? alive.Path : "";

    static string Describe(Graphic graphic)
    {
        var (place, size) = (graphic.Object.ScreenBox.Center / Step, graphic.Object.ScreenBox.Size / Step);
        var look = graphic switch
        {
            Label label => label.Text,
            Image image => $"{image.Sprite?.GetHashCode()} {image.Amount:0.00}",
            Shape shape => string.Join(' ', shape.Fill.Colors),
            _ => "",
        };
        return $"{look} {graphic.Color} {place.X:0},{place.Y:0} {size.X:0}x{size.Y:0}";
    }
}
