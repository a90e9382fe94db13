/*
 * Builds the pictures for the rules out of plain scene objects, none of which react to play. Each
 * public method starts with Picture, adds its parts at fixed offsets from the middle, and ends in
 * Page, which sets the sentence under the picture. Swipe and Shuffle share WheelDisc and Letters,
 * so their wheels match in size and spacing; Rows lays out cells instead. The pages come back
 * inactive, so whoever takes them has to turn one on.
 */
using static Game.Look;

namespace Game;

/// <summary>Each page of the rules: a picture made of the game's own parts, and a sentence.</summary>
static class HowToPlayPages
{
    public const float Width = 760;
    /// <summary>
    /// The sizes hang together: a letter's middle is 140 from the centre and its half is 59, so it
    /// ends at 199, within the disc's half of 220.
    /// </summary>
    const float PictureHeight = 500, TextHeight = 190, Wheel = 440, Ring = 140, Letter = 118;

    public static SceneObject Swipe()
    {
        var picture = Picture();
        // The ring runs counter-clockwise from the top, so A is on top, T left, S below and C
        // right. The indexes 3, 0, 1 used below therefore spell CAT; another string here needs
        // other indexes there.
        var letters = Letters("ATSC");
        var line = new Polyline { Color = Palette.Accent, Width = 22 };
        line.SetPoints([letters[3].Position, letters[0].Position, letters[1].Position]);
        var hand = new SceneObject("hand") { Pivot = Hand.Fingertip, Position = letters[1].Position + new Vector2(16, -20), Content = { new Figure(Hand.Data) { Touchable = false } } };
        hand.Size = new(150, 172);
        // The order of adding matters: the line goes between disc and letters, and the hand comes
        // last, over the letter it points at.
        picture.Add(WheelDisc());
        picture.Add(new SceneObject("line") { line });
        picture.Add(letters);
        foreach (var lit in new[] { 3, 0, 1 })
            LightUp(letters[lit]);
        picture.Add(hand);
        return Page(picture, "how_to_play_swipe", "Swipe from letter to letter to make a word.");
    }

    public static SceneObject Rows()
    {
        // Four cells take 3 * 110 + 100 = 430 both across and down, which fits the picture's
        // height of 500.
        const float cell = 100, step = 110;
        var picture = Picture();
        var rows = new[] { "ACT", "CAT", "   ", "CAST" };
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row].Length; i++)
            {
                var letter = rows[row][i..(i + 1)];
                // Blanks give empty cells, and of the last word only the first letter is laid: the
                // grid shows two found words, an untouched row, and a row with just its C.
                var place = letter == " " || row == 3 && i > 0 ? Empty(cell) : Tile(letter, cell);
                // Each row is centred by its own length: three letters stand at -110, 0 and 110,
                // four at -165, -55, 55 and 165. Rows go down from 165 to -165.
                picture.Add(place.At((i - (rows[row].Length - 1) / 2f) * step, (1.5f - row) * step));
            }
        return Page(picture, "how_to_play_rows", "Every word fills a row. Find them all to finish the level.");
    }

    public static SceneObject Shuffle()
    {
        var picture = Picture();
        picture.Add(WheelDisc());
        picture.Add(Letters("SACT"));
        picture.Add(Icon("shuffle", 150));
        return Page(picture, "how_to_play_shuffle", "Are you stuck? Mix the letters and look at them anew.");
    }

    static SceneObject Page(SceneObject picture, string key, string text)
    {
        // The key serves twice, for the sentence's translation and as the page object's name.
        var sentence = Paragraph(size: 50).Localize(key, text);
        (sentence.Object.Width, sentence.Object.Height) = (Width, TextHeight);
        return new SceneObject(key) { Active = false, Content = { new Column { Spacing = 24 }, picture, sentence } };
    }

    static SceneObject Picture()
    {
        var picture = Box("picture", Width, PictureHeight);
        picture.Add(new Shape { Fill = new(Palette.Hex("#7FA4F0"), Palette.Hex("#3F62B8")), Radius = 44, Touchable = false });
        return picture;
    }

    static SceneObject WheelDisc()
    {
        var disc = new SceneObject("disc") { new Shape { IsOval = true, Fill = Palette.DiscFace, Shadow = Shade(12) } };
        disc.Size = new(Wheel);
        return disc;
    }

    static SceneObject Empty(float size)
    {
        var empty = new SceneObject("empty") { CellFace(size) };
        empty.Size = new(size);
        return empty;
    }

    /// <summary>From the top, counter-clockwise.</summary>
    static SceneObject[] Letters(string letters) => [.. letters.Select((letter, i) =>
    {
        // With four letters the angles are 90, 180, 270 and 360 degrees, giving (0, 140), (-140,
        // 0), (0, -140) and (140, 0).
        var (sin, cos) = MathF.SinCos(MathF.PI / 2 + i * MathF.Tau / letters.Length);
        var place = new SceneObject(letter.ToString()) { Heading(letter.ToString(), 88) };
        place.Size = new(Letter);
        return place.At(cos * Ring, sin * Ring);
    })];

    static void LightUp(SceneObject letter)
    {
        // The letter must hold a Label below it, as those from Letters do; without one the next
        // line throws.
        letter.Add(new Shape { IsOval = true, Fill = Palette.Accent, Gloss = 0.3f });
        letter.GetBelow<Label>(includeInactive: true)!.Color = SkiaSharp.SKColors.White;
    }
}
