/*
 * Renders the choosable portraits and the rank badges as square PNG files. Make reads three lists
 * of icon names, loads every icon while it builds the list of painters, and only then draws and
 * writes in parallel. A name's position in its list becomes its file's number, so inserting or
 * moving a name changes which picture an existing number shows. Avatar and Emblem wrap an icon's
 * painter in a background and return a new painter.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>
/// The pictures that players and clubs choose, numbered from 0: avatars/N for members and emblems/N for clubs; the people/N of test accounts;
/// and the minigames' ranks/NAME.
/// </summary>
public sealed class PortraitMaker : Maker
{
    const int Pixels = 192;

    /// <summary>
    /// The list is walked in steps of 2 or 4, which share no factor with its length of 9, so nine
    /// neighbours in a list get nine different colours. With ten colours the same steps would reach
    /// only five of them.
    /// </summary>
    static readonly (string Light, string Dark)[] Colours =
    [
        ("#8FD3FF", "#2F7DE1"), ("#FFD98A", "#F5922E"), ("#B9F0A0", "#3FA860"), ("#FFB8D0", "#E8558C"), ("#D3BCFF", "#7C4FDB"),
        ("#A4F0E4", "#1FA3A0"), ("#FFB49C", "#E4523C"), ("#FFF0A0", "#DDA81E"), ("#BFCBEA", "#536AA8"),
    ];

    /// <summary>
    /// The keys become file names below ranks/; the last number is how many feathers each wing has.
    /// </summary>
    static readonly Dictionary<string, Medal> Ranks = new()
    {
        ["gold"] = new("#FFF3B0", "#FFC22E", "#A85A08", DrawnIcons.Emerald, 0),
        ["platinum"] = new("#FFFFFF", "#C3D3EA", "#5A6E98", DrawnIcons.Amethyst, 1),
        ["ruby"] = new("#FFC9B8", "#E8604E", "#7A1428", DrawnIcons.Ruby, 2),
        ["diamond"] = new("#E4FAFF", "#6FC4F2", "#1B5A9C", DrawnIcons.Diamond, 2),
        ["master"] = new("#FFF3B0", "#B86CF0", "#4A1586", DrawnIcons.Diamond, 3),
    };

    public override IEnumerable<string> Inputs => ["portraits.json"];

    public override void Make(Workspace workspace)
    {
        // The keys members, people and clubs must all be there, as a missing one throws when it is
        // looked up.
        var chosen = JsonFile.Read<Dictionary<string, string[]>>(workspace.Authored("portraits.json"));
        var (heads, signs) = (new IconPackage(workspace, "fluent-emoji"), new IconPackage(workspace, "game-icons"));
        // People get the colour after the one a member of the same number has: number 5 gives 10 %
        // 9 = 1 for the member and 11 % 9 = 2 for the person.
        IEnumerable<(string Path, Action<SKCanvas> Paint)> pictures =
        [
            .. chosen["members"].Select((animal, index) => ($"avatars/{index}", Avatar(IconBox.Fit(animal, heads.Load(animal)), Colours[index * 2 % Colours.Length]))),
            .. chosen["people"].Select((person, index) => ($"people/{index}", Avatar(IconBox.Fit(person, heads.Load(person)), Colours[(index * 2 + 1) % Colours.Length]))),
            .. chosen["clubs"].Select((sign, index) => ($"emblems/{index}", Emblem(IconBox.Fit(sign, signs.Load(sign)), Colours[index * 4 % Colours.Length]))),
            .. Ranks.Select(rank => ($"ranks/{rank.Key}", (Action<SKCanvas>)rank.Value.Paint)),
        ];
        pictures.AsParallel().ForAll(picture =>
        {
            using var image = Raster.Draw(Pixels, Pixels, canvas =>
            {
                canvas.Scale(Pixels / IconBox.Size);
                picture.Paint(canvas);
            });
            workspace.Write($"{picture.Path}.png", image.ToPng());
        });
    }

    /// <summary>A head that looks out of a coloured disc.</summary>
    static Action<SKCanvas> Avatar(Action<SKCanvas> head, (string Light, string Dark) colours) => canvas =>
    {
        // The arc stops at 49.9 and Z closes the gap, because an SVG arc that ends exactly where
        // it starts draws nothing.
        using var disc = SKPath.ParseSvgPathData("M50 1 A49 49 0 1 1 49.9 1 Z");
        // Cuts the corners of the head's square, which reach beyond the disc.
        canvas.ClipPath(disc, antialias: true);
        canvas.DrawPath(disc, Brush.Glow(50, 30, 74, colours.Light, colours.Dark));
        canvas.DrawOval(50, 92, 34, 12, Brush.Fill("#50102040").Blurred(5));
        canvas.Translate(14, 17);
        canvas.Scale(.72f);
        head(canvas);
    };

    /// <summary>A white sign on a shield with a golden rim.</summary>
    static Action<SKCanvas> Emblem(Action<SKCanvas> sign, (string Light, string Dark) colours) => canvas =>
    {
        using var shield = SKPath.ParseSvgPathData("M50 7 C62 14 78 16 91 15 C94 52 84 80 50 94 C16 80 6 52 9 15 C22 16 38 14 50 7 Z");
        // Both rims are centred on the edge and the fill covers their inner halves: 4 units of
        // gold remain outside, and 1.5 of brown around them.
        canvas.DrawPath(shield, Brush.Line("#8A4A08", 11));
        canvas.DrawPath(shield, Brush.Down(4, 96, "#FFF0A0", "#FFC22E", "#D9820F").Stroked(8));
        canvas.DrawPath(shield, Brush.Along(new(20, 8), new(80, 92), colours.Light, colours.Dark, colours.Dark));
        canvas.Save();
        canvas.ClipPath(shield, antialias: true);
        // Darkens the right half only; the clip ends before the sign, so it can't cut the sign or
        // its shadow.
        canvas.DrawRect(50, 0, 50, 100, Brush.Fill("#18001030"));
        canvas.Restore();

        using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 1.6f, .8f, .8f, SKColor.Parse(colours.Dark).WithAlpha(255)) };
        // The layer collects the whole sign before the filter runs, so the shadow follows the
        // finished shape and not each stroke. Restore then lays it down and undoes the move and
        // the scale.
        canvas.SaveLayer(shadow);
        canvas.Translate(24, 20);
        canvas.Scale(.52f);
        sign(canvas);
        canvas.Restore();
    };
}
