/*
 * Lights up the cells ring by ring around an origin. Run notes the ring of each cell that is on
 * and starts a tween that moves a clock in seconds. Draw works out each cell's light from that
 * clock and its ring alone, so nothing is kept per cell but the ring number. When the tween ends
 * the rings are cleared and nothing more is drawn.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Light that runs over the board's cells in rings.</summary>
public sealed class CellWaves : Graphic
{
    const float RingSeconds = 0.055f, RiseSeconds = 0.15f, Strength = 0.75f, Corner = 12;

    static readonly SKPaint paint = new() { IsAntialias = true };

    readonly Dictionary<GridCell, int> rings = [];
    float now;

    public CellWaves() => Touchable = false;

    /// <summary>From this cell outwards.</summary>
    public Tween Run(int origin, SKColor? color = null)
    {
        rings.Clear();
        var cells = GamePlay.Instance!.cellGrid;
        // Ids serve as indices into cellGrid, which holds one cell for each entry of gridData in
        // the same order. Cells that are off are left out but their ring still counts, so the
        // light crosses gaps at an even pace.
        foreach (var (ring, ids) in GetGridRingedPattern(GamePlay.Instance.CurrentLevel!.gridLayout, origin).Index())
            foreach (var id in ids.Where(id => cells[id].isOn))
                rings[cells[id]] = ring;
        (Color, now) = (color ?? SKColors.White, 0);
        // The last ring's start plus its rise and fall: with 4 as the outermost ring, 4 * 0.055 +
        // 0.3 = 0.52 seconds. Without any cells the ring counts as 0.
        var seconds = rings.Values.DefaultIfEmpty().Max() * RingSeconds + 2 * RiseSeconds;
        return Tweens.To(() => now, value => Set(ref now, value), seconds, seconds).Ease(Ease.Linear).Then(rings.Clear).On(this);
    }

    /// <summary>The cells by their distance along rows and columns.</summary>
    public static IEnumerable<List<int>> GetGridRingedPattern(GridLayout layout, int center)
    {
        // One column and two rows away makes ring 3, so the rings are diamonds, not squares.
        var (middle, row) = layout.GetColumnRowIndexFromGridIndex(center);
        return Enumerable.Range(0, layout.gridData.Length).GroupBy(id =>
        {
            var (column, line) = layout.GetColumnRowIndexFromGridIndex(id);
            return Math.Abs(column - middle) + Math.Abs(line - row);
        }).OrderBy(ring => ring.Key).Select(ring => ring.ToList());
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        foreach (var (cell, ring) in rings)
        {
            // Runs from 0 to 2 while a cell is lit, brightest at 1. Ring 2 starts at 0.11 seconds,
            // peaks at 0.26 and is dark again at 0.41.
            var risen = (now - ring * RingSeconds) / RiseSeconds;
            var light = risen is > 0 and < 2 ? 1 - MathF.Abs(1 - risen) : 0;
            // A new board destroys the old cells, which may happen while a wave still runs.
            if (light <= 0 || !cell.Exists())
                continue;
            paint.Color = Color.Fade(Strength * light);
            canvas.DrawRoundRect(LandingMarks.PlaceOf(cell), Corner, Corner, paint);
        }
    }

    protected override SKRect? Reach(SKRect bounds) => bounds;
}
