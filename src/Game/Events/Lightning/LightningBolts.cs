using SkiaSharp;

namespace Game;

/// <summary>Bolts flicker around their object.</summary>
public sealed class LightningBolts : Component
{
    const int FramesBetween = 5;
    const byte Faintest = 70;

    static readonly SKColor color = new(140, 220, 255);

    readonly List<Polyline> bolts = [];
    int frames;

    public int BoltsASide { get; init; } = 3;
    public int Points { get; init; } = 10;
    public float Jitter { get; init; } = 13;
    public float Thickness { get; init; } = 5;

    /// <summary>Of the object, from its middle.</summary>
    public Vector2 Share { get; init; } = Vector2.One;

    protected override void OnCreated()
    {
        for (var i = 0; i < 4 * BoltsASide; i++)
        {
            var bolt = new Polyline { Width = Thickness };
            bolts.Add(bolt);
            Object.Add(new SceneObject("bolt") { bolt });
        }
    }

    protected override void OnFrame()
    {
        if (!Popups.BlockGame && Object.Scene is not { IsResting: true } && frames++ % FramesBetween == 0)
            Flicker();
    }

    void Flicker()
    {
        var half = Object.Size / 2 * Share;
        Vector2[] corners = [new(-half.X, -half.Y), new(-half.X, half.Y), half, new(half.X, -half.Y)];
        for (var i = 0; i < bolts.Count; i++)
        {
            var (from, to) = (corners[i / BoltsASide], corners[(i / BoltsASide + 1) % 4]);
            var aside = Vector2.Normalize(new(to.Y - from.Y, from.X - to.X));
            var points = new Vector2[Points];
            for (var at = 0; at < Points; at++)
                points[at] = Vector2.Lerp(from, to, at / (Points - 1f)) + (at == 0 || at == Points - 1 ? Vector2.Zero : aside * Jitter * (2 * Random.Shared.NextSingle() - 1));
            bolts[i].SetPoints(points);
            bolts[i].Color = color.WithAlpha((byte)Random.Shared.Next(Faintest, 256));
        }
    }
}
