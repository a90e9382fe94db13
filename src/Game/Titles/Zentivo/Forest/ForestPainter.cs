using System.Collections.Concurrent;
using Game;
using SkiaSharp;

namespace Zentivo;

/// <summary>Where in a window a forest is to be seen.</summary>
/// <param name="Size">Of the window, in points.</param>
/// <param name="Safe">What nothing else covers.</param>
readonly record struct ForestStage(Vector2 Size, SKRect Safe, float PixelsPerPoint)
{
    /// <summary>Below the top bar and above the buttons. In wide windows there is nothing beside the forest.</summary>
    public static ForestStage Now
    {
        get
        {
            var (window, picture) = (Screen.WindowPoints, Screen.Points);
            var beside = (window.X - (Screen.IsWide ? MathF.Min(window.X, Stage.Widest * Scale) : picture.X)) / 2 + 40;
            var (above, below) = Screen.IsWide ? (200, 290) : (430, 490);
            return new(window, new(beside, above * Scale, window.X - beside, picture.Y - below * Scale), Screen.PixelsPerPoint);
        }
    }

    /// <summary>Of things that stand in the forest and are to be tapped or read, as <see cref="Stage"/> has it.</summary>
    public static float Scale => Screen.IsWide ? Screen.Points.Y / Stage.WideHeight : 1;
}

/// <summary>
/// Paints forests beside the game, and keeps those seen last: a new one takes a few tenths of a second, a lit step on its way a few hundredths.
/// </summary>
static class ForestPainter
{
    const int Kept = 3, ThumbnailSide = 250;

    static readonly ConcurrentQueue<PaintedForest> latest = [];
    static readonly ConcurrentDictionary<int, Task<Sprite>> thumbnails = [];

    /// <summary>Begins with it; whoever shows it waits for what is left to do.</summary>
    public static PaintedForest Paint(int forest, ForestStage stage)
    {
        if (latest.FirstOrDefault(painted => painted.Forest == forest && painted.Stage == stage) is { } known)
            return known;
        var painted = new PaintedForest(forest, stage);
        latest.Enqueue(painted);
        while (latest.Count > Kept)
            latest.TryDequeue(out _);
        return painted;
    }

    /// <summary>The player's forest before anything grew there.</summary>
    public static Task<Sprite> Backdrop => Paint(ZentivoPlayer.Instance.currentForestID, ForestStage.Now).Backdrop;

    /// <summary>A small square picture of how it looks when a few trees have grown.</summary>
    /// <param name="side">In points.</param>
    public static Task<Sprite> Thumbnail(int forest, int side = ThumbnailSide) => thumbnails.GetOrAdd(forest, _ => Task.Run(() =>
    {
        const int trees = 6;
        const float points = 420;
        var paper = new PaperForest(forest, trees, new(points, points), new(10, 40, points - 10, points - 30));
        var pixels = (int)MathF.Ceiling(side * Screen.PixelsPerPoint);
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        surface.Canvas.Scale(pixels / points);
        paper.PaintGround(surface.Canvas, trees);
        foreach (var tree in paper.Plan.Trees.Index().OrderBy(tree => tree.Item.Y))
            paper.PaintTree(surface.Canvas, tree.Index);
        return new Sprite(surface.Snapshot());
    }));

    /// <summary>The player's own, which will soon be seen.</summary>
    public static void Prepare() =>
        Paint(ZentivoPlayer.Instance.currentForestID, ForestStage.Now).Prepare(PaintedForest.NextOf(ZentivoPlayer.Instance.forestMapData));
}

/// <summary>A forest in a window: its paper, and pictures of what takes long to paint.</summary>
sealed class PaintedForest
{
    readonly Lazy<Task<PaperForest>> paper;
    readonly Lazy<Task<Sprite>> frame, backdrop;
    readonly ConcurrentDictionary<int, Task<Sprite>> grounds = [];

    public PaintedForest(int forest, ForestStage stage)
    {
        (Forest, Stage) = (forest, stage);
        var trees = ZentivoGameEconHelper.CreateMap(forest, 0, 0).Trees.Count();
        paper = new(() => Task.Run(() => new PaperForest(forest, trees, new(stage.Size.X, stage.Size.Y), stage.Safe)));
        frame = new(() => KeptPainting.Get("frame", $"{forest}", Pixels, () => Painted((paper, canvas) => paper.PaintFrame(canvas))));
        backdrop = new(() => KeptPainting.Get("forest", $"{forest}", Pixels, PaintBackdrop));
    }

    public int Forest { get; }
    public ForestStage Stage { get; }

    public PaperForest Paper => paper.Value.GetAwaiter().GetResult();
    public Task<Sprite> Backdrop => backdrop.Value;
    public Sprite Frame => frame.Value.GetAwaiter().GetResult();

    SKSizeI Pixels => new((int)MathF.Ceiling(Stage.Size.X * Stage.PixelsPerPoint), (int)MathF.Ceiling(Stage.Size.Y * Stage.PixelsPerPoint));

    /// <summary>Begins with all that is seen of it.</summary>
    public void Prepare(int next) => _ = (paper.Value, frame.Value, Ground(next), backdrop.Value);

    Task<Sprite> PaintBackdrop()
    {
        var before = frame.Value;
        return Painted((paper, canvas) =>
        {
            paper.PaintGround(canvas, next: 0);
            canvas.ResetMatrix();
            canvas.DrawImage(before.GetAwaiter().GetResult().Image, 0, 0, default(SKSamplingOptions), null);
        });
    }

    /// <param name="next">The tree up to which the way is lit.</param>
    public Task<Sprite> Ground(int next) => grounds.GetOrAdd(next, next =>
    {
        grounds.Clear();
        return KeptPainting.Get("ground", $"{Forest} {next}", Pixels, () => Painted((paper, canvas) => paper.PaintGround(canvas, next)));
    });

    /// <summary>The first tree that doesn't stand; as many as there are when all do.</summary>
    public static int NextOf(Map map) => map.Trees.TakeWhile(tree => tree.status == TreeStatus.Grown).Count();

    async Task<Sprite> Painted(Action<PaperForest, SKCanvas> paint)
    {
        var made = await paper.Value.ConfigureAwait(false);
        using var surface = SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        surface.Canvas.Scale(Stage.PixelsPerPoint);
        paint(made, surface.Canvas);
        return new(surface.Snapshot());
    }
}
