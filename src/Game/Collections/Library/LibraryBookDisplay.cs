/*
 * Draws a book from shapes, icons and fitted text, either as a front cover or as a spine among
 * others. Both take colour and emblem from BookBinding and the trim from GiltOf, which goes by
 * rarity. Measures are largely fractions of the width or height passed in, so the parts keep their
 * proportions at any size. Part makes the plain decorative pieces and Fitted the labels; each call
 * builds new scene objects and keeps nothing.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A book as a thing: bound in its collection's colour, with its emblem, gilded the more the rarer it is.</summary>
public static class LibraryBookDisplay
{
    /// <summary>Of a cover's height to its width.</summary>
    public const float Ratio = 1.45f;

    static readonly SKColor paper = Palette.Hex("#F6E7C6"), silver = Palette.Hex("#DDE6F2"), darkGold = Palette.Hex("#E8A93A");

    /// <summary>From the front.</summary>
    /// <param name="book">None for one that nobody knows yet.</param>
    public static SceneObject Cover(BookInfo? book, float width)
    {
        // Without a book there is no binding, and the next line falls back to a fixed colour. A
        // width of 100 gives a height of 145.
        var (height, binding) = (width * Ratio, book == null ? null : BookBinding.Of(book.Collection));
        var (color, gilt) = (binding?.Color ?? Palette.Hex("#39406B"), GiltOf(book));
        var pages = new SceneObject("pages") { new Shape { Fill = new(paper, paper.Toward(SKColors.Black, 0.16f)), Radius = width * 0.04f, Shadow = Shade(width * 0.07f) } }.Fill(width * 0.05f, width * 0.05f, -width * 0.035f, -width * 0.045f);
        var front = new SceneObject("cover")
        {
            new Shape { Fill = new(color.Toward(SKColors.White, 0.2f), color, color.Toward(SKColors.Black, 0.25f)), Radius = width * 0.05f, Lip = new(width * 0.015f, color.Toward(SKColors.Black, 0.45f)) },
            Part("hinge", new() { Fill = SKColors.Black.Fade(0.2f) }, width * 0.035f, height, -width * 0.4f, 0),
            Part("frame", new() { Fill = SKColors.Transparent, Outline = new(MathF.Max(2, width * 0.016f), gilt), Radius = width * 0.03f }, width * 0.76f, height * 0.91f, width * 0.045f, 0),
        }.Fill();
        var view = new SceneObject("Book") { pages, front };
        view.Size = new(width, height);
        if (book == null)
        {
            // Must return here, as the lines that follow need both the book and its binding.
            front.Add(Fitted("?", width * 0.6f, height * 0.5f, width * 0.6f, gilt).Object);
            return view;
        }
        // The sideways shift of 0.045 of the width is the frame's own, so emblem, texts and stars
        // sit centred in the frame and clear of the hinge on the left.
        front.Add(Icon(binding!.Icon, width * 0.34f).Object.At(width * 0.045f, height * 0.25f));
        front.Add(Fitted(book.ShownTitle, width * 0.66f, height * 0.28f, width * 0.125f, SKColors.White).Object.At(width * 0.045f, -height * 0.04f));
        front.Add(Fitted(book.Author, width * 0.64f, height * 0.12f, width * 0.075f, gilt).Object.At(width * 0.045f, -height * 0.265f));
        front.Add(Stars(book.Rarity, width * 0.11f).At(width * 0.045f, -height * 0.38f));
        if (book.Rarity == BookRarity.SuperRare)
            front.Add(Gleam.View(width * 0.05f));
        return view;
    }

    /// <summary>From the back, as it stands among others. Each book has a size of its own.</summary>
    public static SceneObject Spine(BookInfo book, float width, float height)
    {
        // Own adds up the character codes of the SKU: "AB2" gives 65 + 66 + 50 = 181. Unlike a
        // string's hash code in .NET, that sum is the same in every run, so a book keeps its
        // looks.
        var (binding, gilt, own) = (BookBinding.Of(book.Collection), GiltOf(book), Own(book));
        // An even number lightens and an odd one darkens, by 0 to 0.2 in steps of 0.05. For 181,
        // 181 % 5 = 1 darkens by 0.05.
        var color = binding.Color.Toward(own % 2 == 0 ? SKColors.White : SKColors.Black, own % 5 * 0.05f);
        // Leaves between 0.82 and 1 of the given height, in steps of 0.03; for 181, 181 % 7 = 6
        // keeps all of it. The parts below and the final size use the reduced height, so this has
        // to come first.
        height *= 0.82f + own % 7 * 0.03f;
        var view = new SceneObject("Spine")
        {
            new Shape { Fill = new(color.Toward(SKColors.White, 0.16f), color, color.Toward(SKColors.Black, 0.2f)), Radius = width * 0.14f, Outline = new(2, SKColors.Black.Fade(0.25f)), Shadow = Shade(5) },
            Part("light", new() { Fill = SKColors.White.Fade(0.16f), Radius = 4 }, width * 0.12f, height * 0.94f, -width * 0.26f, 0),
            Part("band", new() { Fill = gilt }, width, height * 0.02f, 0, height * 0.42f),
            Part("band", new() { Fill = gilt }, width, height * 0.02f, 0, -height * 0.28f),
            Part("band", new() { Fill = gilt }, width, height * 0.02f, 0, -height * 0.42f),
            Icon(binding.Icon, width * 0.62f).Object.At(0, -height * 0.35f),
        };
        // Fitted before it is turned, so the text's width is measured along the spine's height and
        // its height across the spine's width.
        var title = Fitted(book.ShownTitle, height * 0.56f, width * 0.78f, width * 0.4f, SKColors.White).Object.At(0, height * 0.11f);
        title.Rotation = -90;
        view.Add(title);
        view.Size = new(width, height);
        return view;
    }

    public static SceneObject Stars(BookRarity rarity, float size)
    {
        var stars = new SceneObject("stars") { new Row { Spacing = size * 0.1f } };
        // Counts up to and including the rarity's number, so Common (0) gets one star and
        // SuperRare (3) four.
        for (var i = 0; i <= (int)rarity; i++)
            stars.Add(Icon("star", size));
        return stars;
    }

    /// <summary>
    /// Common books and the unknown book share the last case, a half-faded paper tone.
    /// </summary>
    static SKColor GiltOf(BookInfo? book) => book?.Rarity switch
    {
        BookRarity.SuperRare => Palette.Gold,
        BookRarity.Rare => darkGold,
        BookRarity.Uncommon => silver,
        _ => paper.Fade(0.75f),
    };

    /// <summary>Always the same for the same book.</summary>
    static int Own(BookInfo book) => book.SKU.Sum(letter => letter);

    static SceneObject Part(string name, Shape shape, float width, float height, float x, float y)
    {
        // Keeps decoration from taking touches meant for the book.
        shape.Touchable = false;
        var part = new SceneObject(name) { shape };
        part.Size = new(width, height);
        return part.At(x, y);
    }

    static Label Fitted(string text, float width, float height, float size, SKColor color)
    {
        // The text may shrink to 30 per cent of the size asked for: a cover 200 wide has its title
        // at 25 at most and 7.5 at least.
        var label = Caption(text, size, "title");
        (label.Size, label.MaxSize, label.MinSize, label.Color, label.IsOrnament) = (0, size, size * 0.3f, color, true);
        label.Object.Size = new(width, height);
        return label;
    }
}
