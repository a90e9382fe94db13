namespace Game;

public static partial class Look
{
    /// <summary>A red dot at the upper right of what something waits behind: with a number, or without one an exclamation mark.</summary>
    public static SceneObject NewsMark(float size = 56, string? text = null)
    {
        var mark = new SceneObject("news") { new Shape { Fill = Tone.Danger.Face, Radius = Shape.Round, Outline = new(size * 0.08f, Palette.Cream), Shadow = Shade(5), Touchable = false } };
        mark.Add(text != null ? Caption(text, size * 0.6f) : Icon("exclamation", size * 0.66f));
        mark.Size = new(size);
        return mark.At(-size * 0.2f, -size * 0.2f, Anchors.TopRight);
    }

    /// <summary>Confetti over the whole screen.</summary>
    /// <param name="stage">What fills it.</param>
    public static void ThrowConfetti(SceneObject stage) => ParticleEffects.Confetti.PlayOn(stage, new(0, -Screen.Points.Y / 2));
}
