/*
 * Holds the pictures that can be collected and draws them at any size. Each is a landscape with
 * icons placed on it in hundredths of its side, so the large view and the album's thumbnails come
 * from the same numbers. The event stores names and turns them back into pictures through Named.
 */
using static Game.Look;

namespace Game;

/// <summary>A picture to collect: a landscape with some inhabitants.</summary>
/// <param name="Title">The key of its title, and the title in English.</param>
public sealed record PuzzlePicture(string Name, (string Key, string Text) Title, string Landscape, PuzzleFigure[] Figures)
{
    /// <summary>
    /// The names are stored in the player's progress and album and told to the server, so renaming
    /// one orphans what was saved under it. Order counts too: the first picture is the fallback,
    /// the album row follows the list, and figures are added in the order given.
    /// </summary>
    public static readonly IReadOnlyList<PuzzlePicture> All =
    [
        new("harbour", ("puzzle_harbour", "By the Harbour"), "lighthouse-coast", [new("sailboat", 30, 42, 30), new("bird", 73, 81, 13), new("dolphin", 11, 30, 18), new("dog", 74, 22, 28), new("crab", 40, 10, 15)]),
        new("safari", ("puzzle_safari", "On Safari"), "savanna", [new("giraffe", 22, 44, 44), new("elephant", 70, 34, 42), new("zebra", 44, 18, 26), new("bird", 56, 82, 12)]),
        new("reef", ("puzzle_reef", "In the Reef"), "coral-reef", [new("octopus", 30, 30, 34), new("turtle", 72, 58, 30), new("goldfish", 34, 70, 20), new("fish", 62, 24, 18), new("dolphin", 74, 84, 22)]),
        new("camp", ("puzzle_camp", "Night at the Camp"), "firefly-glade", [new("tent", 34, 32, 46), new("fox", 76, 20, 24), new("owl", 80, 68, 20), new("lantern", 60, 44, 14), new("hedgehog", 52, 10, 16)]),
        new("winter", ("puzzle_winter", "Winter Friends"), "snow-village", [new("snowman", 28, 32, 36), new("penguin", 58, 20, 26), new("christmas", 78, 40, 40), new("snowflake", 44, 80, 12)]),
        new("garden", ("puzzle_garden", "The Tulip Garden"), "tulip-mills", [new("rabbit", 30, 24, 30), new("butterfly", 62, 62, 18), new("bee", 34, 66, 12), new("tulip", 60, 20, 26), new("tulip", 78, 24, 32)]),
        new("jungle", ("puzzle_jungle", "Jungle Concert"), "jungle-falls", [new("parrot", 26, 66, 28), new("guitar", 48, 26, 30), new("monkey", 30, 24, 28), new("drum", 74, 18, 24), new("frog", 74, 38, 22)]),
        new("castle", ("puzzle_castle", "The Unicorn's Castle"), "castle-valley", [new("unicorn", 30, 28, 38), new("fairy-tale", 74, 54, 36), new("rainbow", 42, 78, 30), new("rose", 66, 12, 16)]),
        new("autumn", ("puzzle_autumn", "Autumn Harvest"), "autumn-wood", [new("squirrel", 28, 30, 34), new("basket", 64, 20, 28), new("mushroom", 84, 14, 18), new("pumpkin", 46, 10, 18), new("acorn", 62, 42, 10)]),
        new("beach", ("puzzle_beach", "A Day at the Beach"), "palm-bay", [new("beach", 32, 34, 44), new("flamingo", 76, 34, 30), new("pineapple", 58, 12, 16), new("sailboat", 66, 62, 14)]),
        new("balloons", ("puzzle_balloons", "Balloon Morning"), "balloon-morning", [new("balloon", 26, 58, 30), new("kite", 72, 72, 28), new("bear", 40, 18, 28), new("bird", 52, 84, 12), new("dog", 70, 16, 22)]),
        new("lavender", ("puzzle_lavender", "Lavender Ride"), "lavender-hills", [new("bicycle", 36, 22, 40), new("bouquet", 74, 20, 26), new("butterfly", 62, 60, 16), new("sun", 80, 82, 20)]),
    ];

    /// <summary>
    /// Null for a name that isn't listed; the event relies on that to drop unknown names. Upper and
    /// lower case must match.
    /// </summary>
    public static PuzzlePicture? Named(string name) => All.FirstOrDefault(picture => picture.Name == name);

    public string FullTitle => Localization.Localize(Title.Key, Title.Text);

    public SceneObject View(float side)
    {
        var view = new SceneObject(Name) { new Clip { Radius = side * 0.04f }, new SceneObject("land") { new Image(Resources.Sprite("backgrounds/" + Landscape)) { Fit = ImageFit.Cover, Touchable = false } }.Fill() };
        view.Size = new(side);
        foreach (var figure in Figures)
        {
            // Turns distances from the lower left corner into offsets from the middle. On a side
            // of 660, the sailboat at 30, 42 with size 30 lands at -132, -52.8 and is 198 wide.
            var (x, y, size) = ((figure.X - 50) * side / 100, (figure.Y - 50) * side / 100, figure.Size * side / 100);
            // A figure with its middle in the lower half gets a shade as if it stood on the
            // ground; birds, the sun and others higher up get none.
            if (figure.Y < 50)
            {
                var shade = new SceneObject("shade") { new Shape { IsOval = true, Fill = Palette.Deep.Fade(0.24f), Touchable = false } };
                shade.Size = new(size * 0.8f, size * 0.14f);
                // Just above the figure's lower edge, which is half its size below the middle. For
                // a size of 198 the shade lies about 93 below it. It is added before the icon, to
                // lie behind it.
                view.Add(shade.At(x, y - size * 0.47f));
            }
            view.Add(Icon(figure.Icon, size).Object.At(x, y));
        }
        return view;
    }
}

/// <param name="X">Of its middle from the left, in hundredths of the picture, like the rest.</param>
/// <param name="Y">From below.</param>
public readonly record struct PuzzleFigure(string Icon, float X, float Y, float Size);
