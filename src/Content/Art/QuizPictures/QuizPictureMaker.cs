/*
 * Draws every picture that the quiz's text files ask for. Make finds the descriptions at the
 * starts of lines and handles them in parallel; Arrange splits one into pieces, has the loader of
 * each piece's kind make a painter, and returns a painter for them all. The loaders are therefore
 * called from several threads. A description that can't be read stops the run with an exception
 * instead of leaving a picture out.
 */
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Content.Art;

/// <summary>
/// The pictures of quiz questions, named by what they show: "color owl", "shape owl", "flag jp", "country Italy" or "state Texas". "@ 40 20 30" cuts out
/// a part, 40 % from the left, 20 % from the top and 30 % wide, and the whole is drawn too, to be shown with the answer; up to four pieces stand together
/// with " + ".
/// </summary>
public sealed partial class QuizPictureMaker : Maker
{
    const string Folder = "quiz", Target = "game/Quizmoor/UI/GameplayImages";
    const string Whole = " whole";
    const int Pixels = 400, Percent = 100;

    static readonly SKColor ink = SKColor.Parse("#1B2430"), paper = SKColor.Parse("#FDFAF3");

    /// <summary>Where the pieces of a picture stand and how wide they are, in percent.</summary>
    static readonly (float Width, (float X, float Y)[] Places)[] arrangements =
    [
        (84, [(8, 8)]),
        (52, [(2, 4), (46, 44)]),
        (44, [(5, 6), (51, 6), (28, 50)]),
        (43, [(5, 5), (52, 5), (5, 52), (52, 52)]),
    ];

    public override IEnumerable<string> Inputs => [Folder];

    public override void Make(Workspace workspace)
    {
        IconPackage flags = new(workspace, "circle-flags"), colors = new(workspace, "fluent-emoji"), shapes = new(workspace, "game-icons");
        MapPackage countries = new(workspace.Package("world-atlas", "countries-50m.json"), "countries"), states = new(workspace.Package("us-atlas", "states-10m.json"), "states");
        // The first word of a piece picks the loader and the rest is the name passed to it, so a
        // new kind needs an entry here.
        var kinds = new Dictionary<string, Func<string, Action<SKCanvas>>>
        {
            ["flag"] = flags.Load, ["color"] = colors.Load, ["shape"] = name => Dark(shapes.Load(name)), ["country"] = countries.Load, ["state"] = states.Load,
        };
        // The text file's name without its extension becomes the folder of its pictures, whatever
        // subfolder the file lies in.
        Directory.EnumerateFiles(workspace.Authored(Folder), "*.txt", SearchOption.AllDirectories)
            .SelectMany(file => File.ReadLines(file).Select(line => Shown().Match(line)).Where(shown => shown.Success).Select(shown => (Category: Path.GetFileNameWithoutExtension(file), Picture: shown.Groups[1].Value)))
            .AsParallel().ForAll(one =>
            {
                Draw(one.Picture, one.Picture);
                // "flag jp @ 40 20 30" becomes "flag jp" and is drawn a second time under the full
                // name plus " whole"; without a cut nothing changes and one picture is enough.
                if (Part().Replace(one.Picture, "") is var whole && whole != one.Picture)
                    Draw(one.Picture + Whole, whole);

                void Draw(string name, string shown)
                {
                    var paint = Arrange(shown, kinds);
                    using var picture = Raster.Draw(Pixels, Pixels, canvas =>
                    {
                        canvas.Scale(Pixels / IconBox.Size);
                        canvas.Clear(paper);
                        paint(canvas);
                    });
                    workspace.Write($"{Target}/{one.Category}/TutorialPIC {name}.png", picture.ToPng());
                }
            });
    }

    static Action<SKCanvas> Arrange(string picture, Dictionary<string, Func<string, Action<SKCanvas>>> kinds)
    {
        var pieces = picture.Split(" + ").Select(piece => Piece().Match(piece)).ToArray();
        // Split returns at least one piece, so after this check the number of pieces less one is a
        // valid index into the arrangements.
        if (pieces.Length > arrangements.Length || Array.Exists(pieces, piece => !piece.Success || !kinds.ContainsKey(piece.Groups["kind"].Value)))
            throw new ContentException($"can't draw [{picture}]");
        var (width, places) = arrangements[pieces.Length - 1];
        // Loading happens here and not in the painter, so an unknown name fails before a canvas
        // exists.
        var paints = Array.ConvertAll(pieces, piece => kinds[piece.Groups["kind"].Value](piece.Groups["name"].Value));
        return canvas =>
        {
            for (var i = 0; i < pieces.Length; i++)
            {
                canvas.Save();
                if (pieces[i].Groups["part"].Success)
                {
                    // A cut ignores the arrangement and fills the canvas: "@ 40 20 30" enlarges by
                    // 100 / 30 and brings the point (40, 20) to the corner. It is as high as it is
                    // wide.
                    canvas.Scale(Percent / Number(pieces[i], "part"));
                    canvas.Translate(-Number(pieces[i], "left"), -Number(pieces[i], "top"));
                }
                else
                {
                    // The place counts in units of the full picture because the move precedes the
                    // scale. Of two pieces the second runs from (46, 44) to (98, 96) and covers a
                    // corner of the first.
                    canvas.Translate(places[i].X, places[i].Y);
                    canvas.Scale(width / Percent);
                }
                paints[i](canvas);
                canvas.Restore();
            }
        };
    }

    /// <summary>
    /// Returns a float so that Percent / 30 gives 3.33 and not 3.
    /// </summary>
    static float Number(Match piece, string group) => int.Parse(piece.Groups[group].Value);

    static Action<SKCanvas> Dark(Action<SKCanvas> paint) => canvas =>
    {
        // SrcIn keeps the layer's opacity but replaces its colours, so the whole shape turns to
        // ink.
        using var layer = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(ink, SKBlendMode.SrcIn) };
        canvas.SaveLayer(layer);
        paint(canvas);
        canvas.Restore();
    };

    /// <summary>
    /// Takes the text in brackets at the start of a line, after any number of plus signs; other
    /// lines are skipped.
    /// </summary>
    [GeneratedRegex(@"^\+*\[([^\]]+)\]")]
    private static partial Regex Shown();

    [GeneratedRegex(@" @ \d+ \d+ \d+")]
    private static partial Regex Part();

    /// <summary>
    /// The name matches as little as it can, or it would swallow the cut, which is optional.
    /// </summary>
    [GeneratedRegex(@"^(?<kind>\w+) (?<name>.+?)( @ (?<left>\d+) (?<top>\d+) (?<part>\d+))?$")]
    private static partial Regex Piece();
}
