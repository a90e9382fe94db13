using Game;
using SkiaSharp;

namespace Zentivo;

/// <summary>One tree of a forest: a bare spot, a tree, or a stump. It unfolds like a page of a pop-up book.</summary>
sealed class ZentivoTree(int index) : PaperPiece
{
    public const float UnfoldSeconds = 1.1f;

    double? unfoldsSince;

    public int Index => index;

    /// <summary>One of <see cref="TreeStatus"/>.</summary>
    public int GrowthState { get; private set; }

    /// <summary>A little earth, which the glowing spot replaces.</summary>
    public bool IsNext { get; set => Set(ref field, value); }

    protected override bool IsCostly => unfoldsSince == null;

    public void SetGrowthState(int state, bool instant)
    {
        if (GrowthState == state)
            return;
        GrowthState = state;
        unfoldsSince = instant || state != TreeStatus.Grown ? null : Clock.Now;
        Redraw();
    }

    protected override void OnFrame()
    {
        if (unfoldsSince == null)
            return;
        if (Clock.Now - unfoldsSince >= UnfoldSeconds)
            unfoldsSince = null;
        Redraw();
    }

    protected override void Paint(SKCanvas canvas)
    {
        if (GrowthState == TreeStatus.Damaged)
            Paper.PaintStump(canvas, Spot);
        else if (GrowthState == TreeStatus.Grown)
            Paper.PaintTree(canvas, index, unfoldsSince is { } since ? (float)((Clock.Now - since) / UnfoldSeconds) : 1);
        else if (!IsNext)
            Paper.PaintBare(canvas, Spot);
    }
}
