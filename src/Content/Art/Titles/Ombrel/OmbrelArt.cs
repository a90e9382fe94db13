/*
 * Lists what is drawn for one title and supplies the painters. The grounds are the street far out
 * of focus, under lights and mist; the pictures are the street itself, two written words, the
 * figures, the drops and one picture for each name in pictures.txt. ThingNames feeds both those
 * pictures and Describe, which writes a colour for each name, so the two lists stay in step.
 * Written words go through Write, which paints the street again, less blurred, behind the strokes
 * that Finger makes.
 */
using SkiaSharp;

namespace Content.Art.Titles.Ombrel;

/// <summary>A rainy evening behind misted glass, the street when the rain is over, and everything that the boards show.</summary>
public sealed class OmbrelArt : TitleArt
{
    const string Folder = "game/Ombrel/", Authored = "titles/Ombrel/";
    const int ThingPixels = 400;
    const float FarBlur = 16, NearBlur = 7;

    public override IEnumerable<string> Inputs => [Authored + "things.json", Authored + "pictures.txt"];

    protected override IReadOnlyList<Ground> Grounds => [Behind("rain-lamps", Street.Rain), Behind("rain-violet", Street.Violet), Behind("rain-green", Street.Green), Behind("rain-rose", Street.Rose)];

    protected override IReadOnlyList<Picture> Pictures =>
    [
        Logo(1060, 440, PaintLogo),
        new(Folder + "street", 1080, 1920, canvas => Street.Gold.Paint(canvas, SKRect.Create(1080, 1920), 0)),
        new(Folder + "street-wide", 1920, 1080, canvas => Street.Gold.Paint(canvas, SKRect.Create(1920, 1080), 0)),
        new(Folder + "clear", 1060, 460, PaintClear),
        new(Folder + "umbrella", 840, 840, canvas => Centred(canvas, 420, 360, () => Figures.Umbrella(canvas, 385))),
        new(Folder + "cat", 380, 320, canvas => Centred(canvas, 150, 290, () => Scaled(canvas, 1.4f, () => Figures.Cat(canvas, looksRound: false)))),
        new(Folder + "cat-round", 380, 320, canvas => Centred(canvas, 150, 290, () => Scaled(canvas, 1.4f, () => Figures.Cat(canvas, looksRound: true)))),
        new(Folder + "drop", 96, 112, canvas => PaintDrop(canvas, isLit: false)),
        new(Folder + "drop-lit", 96, 112, canvas => PaintDrop(canvas, isLit: true)),
        .. ThingNames.Select(name => new Picture($"{Folder}things/{name}", ThingPixels, ThingPixels, canvas =>
        {
            canvas.Scale(ThingPixels / IconBox.Size);
            Things.Load(name)(canvas);
        })),
    ];

    static Ground Behind(string name, Street street) => new(name, (canvas, room) =>
    {
        street.Paint(canvas, room, FarBlur);
        Pane.Lights(canvas, room);
        // The number of drops follows the area, so they lie equally dense in each room: 1080 by
        // 1920 gives 172.
        Pane.Mist(canvas, room, "#58B4CCD2", (int)(room.Width * room.Height / 12000));
    }, "#00FFFFFF", Drift: "Rain");

    /// <summary>
    /// Made at first use and then kept, because the constructor reads the json file and opens two
    /// icon packages.
    /// </summary>
    Things Things => field ??= new(Workspace, Authored + "things.json");

    /// <summary>
    /// The name is what stands before the first colon, so "Red apple*: round" gives "Red-apple",
    /// and lines without a colon drop out. Except removes the two headings and also repeated names,
    /// which ToDictionary in Describe would refuse.
    /// </summary>
    IEnumerable<string> ThingNames =>
        File.ReadLines(Workspace.Authored(Authored + "pictures.txt")).Where(line => line.Contains(':')).Select(line => line.Split(':')[0].TrimEnd('*').Replace(' ', '-')).Except(["MORE", "AVOID"]);

    /// <summary>The colours that their tiles have as well.</summary>
    protected override void Describe() => Workspace.Write(Folder + "things.json", JsonFile.Bytes(ThingNames.AsParallel().AsOrdered().Select(name => (name, Things.ColourOf(name))).ToDictionary()));

    static void Centred(SKCanvas canvas, float x, float y, Action paint)
    {
        // The move is not undone, so it also holds for what is painted on this canvas afterwards;
        // Scaled does the same.
        canvas.Translate(x, y);
        paint();
    }

    static void Scaled(SKCanvas canvas, float scale, Action paint)
    {
        canvas.Scale(scale);
        paint();
    }

    /// <summary>One that holds the light of a lamp, or one that still waits for it.</summary>
    static void PaintDrop(SKCanvas canvas, bool isLit)
    {
        // The half circle of radius 36 ends at 108, and the line of 6 adds 3, which just fits the
        // height of 112.
        var drop = Solid.Trace($"M48 8 C64 38 84 56 84 72 A36 36 0 0 1 12 72 C12 56 32 38 48 8 Z");
        canvas.DrawPath(drop, isLit ? Brush.Glow(38, 62, 62, "#FFFFFF", "#FFE27A", "#FFB81C") : Brush.Fill("#5090C4D0"));
        canvas.DrawPath(drop, Brush.Line(isLit ? "#FFF6C8" : "#80C8E4EA", 6));
    }

    /// <summary>In a cloud of fresh breath.</summary>
    static void PaintLogo(SKCanvas canvas)
    {
        canvas.DrawOval(530, 190, 440, 130, Brush.Fill("#D8E2EEF0").Blurred(44));
        // The runs are places on the picture and do not follow the letters: they start near the
        // foot of the word, at 60 + 140 * 1.7 = 298. Whoever changes the word, its scale or its
        // gap must move them too.
        Write(canvas, "OMBREL", 84, 60, 1.4f, 1.7f, 44, 38, Street.Rain, [(120, 280, 110), (308, 290, 130), (550, 280, 80), (690, 292, 120), (895, 286, 140)]);
    }

    static void PaintClear(SKCanvas canvas) => Write(canvas, "CLEAR!", 80, 40, 1.4f, 1.85f, 62, 62, Street.Gold, [(122, 294, 110), (324, 300, 70), (512, 294, 140), (798, 294, 90)]);

    static void Write(SKCanvas canvas, string word, float x, float y, float across, float down, float gap, float width, Street behind, (float, float, float)[] runs) =>
        Finger.Wipe(canvas, Finger.Write(word, x, y, across, down, gap), width, runs, () =>
        {
            // Brings the street's heights from 560 downwards, where the lit house windows are,
            // into the low picture; Wipe's restore takes the move back.
            canvas.Translate(0, -560);
            behind.Paint(canvas, SKRect.Create(1080, 1920), NearBlur);
        });
}
