namespace Game;

/// <summary>A title's name, as its lobby shows it, and the family's other titles when they tell of it.</summary>
public partial class Skin
{
    const float LogoWidth = 950, LogoDrop = 260, PixelsPerPoint = 2;

    /// <summary>The title's own picture comes in as a whole, else its letters in tiles, one after the other.</summary>
    public virtual SceneObject Logo(GameNames title, float delay = 0)
    {
        if (Resources.Sprite($"game/{title}/logo") is { } picture)
        {
            var sign = new SceneObject("logo") { new Image(picture) { Touchable = false }, new Arrival(delay, fromY: LogoDrop) };
            sign.Size = picture.Size / PixelsPerPoint;
            return sign;
        }
        var name = Look.Banner($"{title}".ToUpperInvariant(), LogoWidth);
        for (var i = 0; i < name.Children.Count; i++)
            name.Children[i].Add(new Arrival(delay + 0.06f * i, fromY: LogoDrop));
        name.Add(new Wave());
        return name;
    }

    /// <summary>What the title is about. In the lobby it stands below the name, on what leads on.</summary>
    public virtual SceneObject? Emblem() => null;
}
