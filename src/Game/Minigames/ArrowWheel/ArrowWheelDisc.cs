/*
 * Draws the wheel of the arrow game, turns it, and tells which word is at its lower edge. View
 * builds five wedges of 72 degrees around a running hamster; Setup must follow with words and a
 * speed before anything turns. From then on the frame step lowers one angle, shared by the wedges
 * and the stuck arrows, until Stop. Facing reads that angle back as a region, for now or a moment
 * ahead, while hits and mistakes recolour a region and change the pace.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.ArrowWheel;

/// <summary>Five words that turn because a hamster runs in their middle. What has hit it turns along.</summary>
sealed class ArrowWheelDisc : Component
{
    public const float Radius = 410;
    const int Regions = 5;
    /// <summary>
    /// HalfWedge stays just under half of Angle, 35.2 of 36 degrees, which leaves 1.6 degrees of
    /// wood between neighbours.
    /// </summary>
    const float Rim = 24, Hub = 178, HubRim = 18, WordAt = 286, Angle = 360f / Regions, HalfWedge = 35.2f, Faster = 0.25f, HamsterHeight = 262;

    static readonly SKColor wood = Palette.Hex("#8A3A1C"), mint = Palette.Hex("#8FE3BE"), mintInk = Palette.Hex("#0D6044"), pale = Palette.Hex("#FFF0D8"), coral = Palette.Hex("#FF9A8A");

    readonly SceneObject turning = new("Turning"), arrows = new("Arrows");
    /// <summary>
    /// The index is the region's number: that of its word in Setup, and what Facing returns.
    /// </summary>
    readonly List<(Shape Face, Label Word)> regions = [];
    readonly PetFigure hamster = new(Rodents.Hamster) { Touchable = false };
    float baseRotationSpeed, speedMultiplier;

    /// <summary>Seconds for one turn, as fast as it is now.</summary>
    public float AdjustedRotation => 1 / (baseRotationSpeed * speedMultiplier);

    public bool IsTurning { get; private set; }

    public static ArrowWheelDisc View()
    {
        var disc = new ArrowWheelDisc();
        var body = new SceneObject("Wood") { new Shape { Fill = wood, IsOval = true, Lip = new(14, Palette.Hex("#6A2812")), Shadow = new(22, 18, Palette.Hex("#70401808")), Touchable = false } };
        disc.arrows.Size = disc.turning.Size = body.Size = new(2 * Radius);
        for (var i = 0; i < Regions; i++)
            disc.turning.Add(disc.Region(i));
        disc.turning.Add(Cage());
        var runner = new SceneObject("Hamster") { disc.hamster };
        (runner.Size, runner.Pivot) = (new(HamsterHeight), new(0.5f, 0));
        // The arrows come before the wood, which covers them where they enter it. The runner isn't
        // inside the turning part, so he stays upright, his feet 134 below the middle at the
        // rungs' inner ends.
        var view = new SceneObject("Wheel") { disc, disc.arrows, body, disc.turning, runner.At(0, -Hub + 44) };
        view.Size = new(2 * Radius);
        return disc;
    }

    SceneObject Region(int index)
    {
        var word = EvenWords.Word();
        var face = new Shape { Form = Wedge, Touchable = false };
        regions.Add((face, word));
        // Face and word are laid out at the bottom, then the whole is turned: region 2 has 144
        // degrees, so it is lowest when the wheel stands at -144.
        var region = new SceneObject($"Region{index + 1}") { face, word.Object.At(0, -WordAt) };
        (region.Size, region.Rotation) = (new(2 * Radius), index * Angle);
        return region;
    }

    /// <summary>It is centred on the lower edge.</summary>
    static SKPath Wedge(SKRect bounds)
    {
        // Y grows downwards in the path, so positive values lie at the lower edge. A radius of 410
        // - 24 = 386 puts the corners about 222 to either side and 315 down.
        var (sin, cos) = MathF.SinCos(HalfWedge * MathF.PI / 180);
        var radius = bounds.Width / 2 - Rim;
        return SKPath.ParseSvgPathData(FormattableString.Invariant($"M0 8L{-radius * sin} {radius * cos}A{radius} {radius} 0 0 0 {radius * sin} {radius * cos}Z"));
    }

    /// <summary>The small wheel that is run in, with its rungs.</summary>
    static SceneObject Cage()
    {
        var cage = new SceneObject("Cage")
        {
            new Shape { Fill = new(Palette.Hex("#FFE2B0"), Palette.Hex("#E8965A")), IsOval = true, Outline = new(HubRim, wood), Touchable = false, Finish = new(static (canvas, bounds) =>
            {
                for (var i = 0; i < 20; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / 10);
                    using var rung = Brush.Line("#A8522A", 11);
                    canvas.DrawLine(sin * (Hub - 44), cos * (Hub - 44), sin * (Hub - HubRim), cos * (Hub - HubRim), rung);
                }
            }) },
        };
        cage.Size = new(2 * Hub);
        return cage;
    }

    /// <summary>
    /// Needs at least five words and a time above zero. Hits of the last level no longer count for
    /// the speed.
    /// </summary>
    public void Setup(IReadOnlyList<string> words, float secondsPerRotation)
    {
        (baseRotationSpeed, speedMultiplier, IsTurning) = (1 / secondsPerRotation, 1, true);
        for (var i = 0; i < Regions; i++)
        {
            regions[i].Word.Text = words[i];
            Paint(i, i % 2 == 0 ? MinigameSkin.Instance.Cream : pale, MinigameSkin.Instance.Ink);
        }
        EvenWords.Fit([.. regions.Select(region => region.Word)], 330, 82);
        arrows.DestroyChildren();
        // Both must start from the same angle, or arrows would be off from the words they hit.
        turning.Rotation = arrows.Rotation = Random.Shared.Next(360);
        hamster.AnimateRun();
    }

    void Paint(int region, SKColor face, SKColor ink) => (regions[region].Face.Fill, regions[region].Word.Color) = (face, ink);

    /// <summary>The region that is at the lower edge so many seconds from now, and how far its middle is away, in degrees.</summary>
    public (int Region, float Off) Facing(float inSeconds = 0)
    {
        // The angle falls with time, so the turn still to come is subtracted. At 100 degrees this
        // gives -1.39, nearest -1: the double remainder makes it region 4, with -28 degrees off.
        var turns = -(turning.Rotation - (IsTurning ? inSeconds * 360 / AdjustedRotation : 0)) / Angle;
        var nearest = MathF.Round(turns);
        return ((((int)nearest % Regions) + Regions) % Regions, (turns - nearest) * Angle);
    }

    /// <summary>A good word: it is done, and the hamster runs faster.</summary>
    public void ShowHit(int region)
    {
        Paint(region, mint, mintInk);
        regions[region].Word.Object.PunchScale(0.25f, 0.35f, 3);
        // Added, not multiplied: a turn of 8 seconds takes 6.4 after one hit, 5.33 after two and
        // 4.57 after three.
        speedMultiplier += Faster;
    }

    /// <summary>He stops and looks at one.</summary>
    public void ShowMistake(int region)
    {
        Paint(region, coral, MinigameSkin.Instance.Ink);
        Stop();
        hamster.AnimateIdle();
    }

    public void Cheer()
    {
        Stop();
        hamster.AnimateJoy();
    }

    public void Stop() => IsTurning = false;

    /// <summary>An arrow that has come to the lower edge stays where it hit.</summary>
    public void Stick(SceneObject arrow)
    {
        // Keeping its place gives the arrow a rotation that cancels its new parent's, such as 150
        // under -150; from then on it turns along.
        arrow.MoveTo(arrows, keepWorldPlace: true);
        arrow.ShakeRotation(7, 0.45f, 14);
        turning.PunchScale(0.025f, 0.2f, 2);
    }

    protected override void OnFrame()
    {
        // The remainder keeps its sign, so the angle runs on below zero, which Facing allows for.
        if (IsTurning)
            turning.Rotation = arrows.Rotation = (turning.Rotation - 360 * Clock.Delta / AdjustedRotation) % 360;
    }
}
