using SkiaSharp;

namespace Animals;

/// <summary>A pet's head in a circle that its ears look out of; one that nobody has met yet is only a shadow.</summary>
sealed class PetPortrait(Pellix pet, bool isKnown = true) : Graphic
{
    const float CircleShare = 0.36f, CircleDown = 0.08f, ShadowShare = 0.0046f, Step = 1 / 12f;

    /// <summary>Black, and a little thinner where the pet is light: many differ by their markings alone.</summary>
    static readonly SKColorFilter unknown = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, -0.06f, -0.14f, -0.02f, 0.36f, 0]);

    readonly double since = -Random.Shared.NextDouble() * 8;
    SKColor ground = SKColor.Parse("#FFE9B8");
    PetPose pose = new();
    double gladUntil;

    /// <summary>Of the circle.</summary>
    public SKColor Ground { get => ground; set => Set(ref ground, value); }

    /// <summary>Blinks and looks about, as at a window.</summary>
    public bool IsAlive { get; init; }

    /// <summary>Laughs with closed eyes for a moment.</summary>
    public void BeGlad() => gladUntil = Clock.Now + PetMotion.JoyTime;

    protected override void OnFrame()
    {
        if (!IsAlive)
            return;
        var now = PetMotion.Idle(MathF.Floor((float)(Clock.Now - since) / Step) * Step) with { Stretch = 0 };
        Set(ref pose, Clock.Now < gladUntil ? now with { Eyes = 0, Mood = 1 } : now);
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
            using var shadow = new SKPaint { ColorFilter = unknown };
            canvas.SaveLayer(shadow);
            canvas.Translate(bounds.MidX, bounds.MidY + size * 0.44f);
            canvas.Scale(size * ShadowShare);
            PetDrawing.Draw(canvas, pet, new() { Shadow = 0 });
        }
        canvas.RestoreToCount(saved);
    }

    protected override bool IsCostly => true;

    protected override SKRect? Reach(SKRect bounds) => bounds;
}
