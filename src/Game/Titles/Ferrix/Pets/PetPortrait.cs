using SkiaSharp;

namespace Ferrix;

/// <summary>A pet's head in a circle that its ears look out of; one that nobody has met yet is only a shadow.</summary>
sealed class PetPortrait(Pellix pet, bool isKnown = true) : Graphic
{
    const float CircleShare = 0.36f, CircleDown = 0.08f, ShadowShare = 0.0046f, Step = 1 / 12f;

    static readonly SKColor unknown = SKColors.Black.WithAlpha((byte)(0.18f * 255));

    readonly double since = -LetterGetter.Dice.NextDouble() * 8;
    SKColor ground = SKColor.Parse("#FFE9B8");
    PetPose pose = new();

    /// <summary>Of the circle.</summary>
    public SKColor Ground { get => ground; set => Set(ref ground, value); }

    /// <summary>Blinks and looks about, as at a window.</summary>
    public bool IsAlive { get; init; }

    protected override void OnFrame()
    {
        if (IsAlive)
            Set(ref pose, PetMotion.Idle(MathF.Floor((float)(Clock.Now - since) / Step) * Step) with { Stretch = 0 });
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var size = MathF.Min(bounds.Width, bounds.Height);
        var saved = canvas.Save();
        if (isKnown)
        {
            canvas.Translate(bounds.MidX, bounds.MidY + size * CircleDown);
            PetDrawing.DrawPortrait(canvas, pet, pose, size * CircleShare, ground);
        }
        else
        {
            using var shadow = new SKPaint { Color = unknown };
            canvas.SaveLayer(shadow);
            canvas.Translate(bounds.MidX, bounds.MidY + size * 0.44f);
            canvas.Scale(size * ShadowShare);
            PetDrawing.DrawSilhouette(canvas, pet, SKColors.Black);
        }
        canvas.RestoreToCount(saved);
    }

    protected override bool IsCostly => true;

    protected override SKRect? Reach(SKRect bounds) => bounds;
}
