/*
 * Lists the backgrounds and pictures of the Cadrelles title and sets the size of each picture. A
 * background passes its canvas and room to a Fair, with the height of the clouds chosen by the
 * room's shape. Pictures are callbacks into Fair, FerrisWheel and Rubber; where a shape is built
 * around 0, 0, Centred moves the origin first. Digits and cabins are named by their index in
 * Rubber.Party, so reordering that array changes which colour a file name stands for.
 */
using SkiaSharp;

namespace Content.Art.Titles.Cadrelles;

/// <summary>Balloons, an awning and a big wheel above the clouds.</summary>
public sealed class CadrellesArt : TitleArt
{
    const string Folder = "game/Cadrelles/", Foil = "modak/400Regular/Modak_400Regular.ttf";
    const int BalloonPixels = 144, DigitPixels = 360;

    protected override IReadOnlyList<Ground> Grounds =>
    [
        In("fair-sunrise", Fair.Sunrise), In("fair-noon", Fair.Noon), In("fair-afternoon", Fair.Afternoon), In("fair-sunset", Fair.Sunset), In("fair-night", Fair.Night),
    ];

    /// <summary>
    /// The null appended to Rubber.Party makes cabin-4 the empty one. Offsets leave a margin around
    /// each shape: the rim of 400 plus half its line of 24 reaches 412 from the middle, inside the
    /// 460 there is.
    /// </summary>
    protected override IReadOnlyList<Picture> Pictures =>
    [
        Logo(1060, 460, PaintLogo),
        Balloon("normal", Rubber.Cherry), Balloon("selected", Rubber.Sun), Balloon("highlighted", Rubber.Hinted),
        Balloon("required", Rubber.Mint), Balloon("extra", Rubber.Violet), Balloon("invalid", Rubber.Pale),
        .. Rubber.Party.Index().SelectMany(tone => Enumerable.Range(0, 10).Select(digit => Digit(tone.Index, tone.Item, digit))),
        new(Folder + "burst", 384, 384, PaintBurst),
        new(Folder + "awning", 2640, 330, canvas => Fair.Awning(canvas, 2640, 300)),
        new(Folder + "wheel", 920, 920, canvas => Centred(canvas, 460, 460, () => FerrisWheel.Rim(canvas, 400))),
        new(Folder + "wheel-legs", 560, 640, canvas => Centred(canvas, 280, 20, () => FerrisWheel.Legs(canvas, 400))),
        .. Rubber.Party.Append(null).Select((tone, index) => new Picture($"{Folder}cabin-{index}", 240, 240, canvas => Centred(canvas, 120, 86, () => FerrisWheel.Cabin(canvas, tone)))),
        new(Folder + "bunch", 800, 1020, canvas => Centred(canvas, 400, 880, () => Fair.Bunch(canvas))),
    ];

    static Ground In(string name, Fair fair) => new(name, (canvas, room) => Paint(canvas, room, fair), "#00FFFFFF", fair.Stars);

    static void Paint(SKCanvas canvas, SKRect room, Fair fair)
    {
        // A square room counts as tall and gets 1560.
        var isWide = room.Width > room.Height;
        fair.Paint(canvas, room, isWide ? 760 : 1560);
    }

    /// <summary>
    /// Moves the origin and does not move it back, so anything painted on the same canvas
    /// afterwards is shifted too.
    /// </summary>
    static void Centred(SKCanvas canvas, float x, float y, Action paint)
    {
        canvas.Translate(x, y);
        paint();
    }

    /// <summary>Three radii wide and 3.6 high, its middle 1.4 below the upper edge.</summary>
    static Picture Balloon(string state, Rubber colour) => new($"{Folder}balloon-{state}", BalloonPixels * 3, BalloonPixels * 18 / 5, canvas =>
        colour.Balloon(canvas, BalloonPixels * 1.5f, BalloonPixels * 1.4f, BalloonPixels, BalloonPixels * .47f));

    Picture Digit(int index, Rubber colour, int digit) => new($"{Folder}digit-{index}-{digit}", DigitPixels, DigitPixels * 4 / 3, canvas =>
    {
        using var font = new SKFont(Face(Foil), DigitPixels * 1.2f);
        Centred(canvas, DigitPixels / 2f, DigitPixels * .62f, () => colour.Foil(canvas, font, $"{digit}"));
    });

    static void PaintBurst(SKCanvas canvas)
    {
        canvas.DrawPath(Solid.Star(192, 192, 180, 96, 11), Brush.Fill("#FFF0A0"));
        canvas.DrawPath(Solid.Star(192, 192, 122, 70, 11, 16), Brush.Fill("#FFFFFF"));
    }

    /// <summary>Each letter a foil balloon on a string, on an arc.</summary>
    void PaintLogo(SKCanvas canvas)
    {
        const string name = "Cadrelles";
        using var font = new SKFont(Face(Foil), 218);
        // 530 is the middle of the 1060 wide logo.
        var left = 530 - font.MeasureText(name) / 2;
        for (var i = 0; i < name.Length; i++)
        {
            var letter = name[i..(i + 1)];
            using var shape = font.GetTextPath(letter);
            // Foil centres a sign on its own box, and moving by box.MidY undoes that in height: a
            // letter from -150 to 0 is moved by -75, so its foot is at 0 again.
            var (box, width) = (shape.TightBounds, font.MeasureText(letter));
            // 0 in the middle and negative to the left. Its square lowers both sides alike: a
            // letter centred at 990 gets 1 and sits 84 below the 216 of the middle.
            var aside = (left + width / 2 - 530) / 460;
            // Tall letters stand on the same line as low ones.
            canvas.At(left + width / 2, 216 + aside * aside * 84, aside * 11, () => Centred(canvas, 0, box.MidY, () => Rubber.Party[i % 4].Foil(canvas, font, letter, 130)));
            left += width;
        }
    }
}
