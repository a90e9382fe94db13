using SkiaSharp;

namespace Game;

/// <summary>A letter of the wheel; it lights up and swells while the finger's word holds it.</summary>
public partial class LetterTile : Component
{
    const float FadeSeconds = 0.2f, SwellSeconds = 0.16f, Swell = 1.12f, EntranceSeconds = 0.35f, HeldBackAlpha = 0.25f;

    public Label letterText = null!;
    public Graphic highlight = null!;
    public SceneObject bgRect = null!, face = null!;
    public bool isHighlighted;

    Tween[] motions = [];

    public virtual string letter
    {
        get => letterText.Text;
        set => letterText.Text = value;
    }

    protected override void OnStarted()
    {
        if (ThemesHandler.Instance is { } themes)
            highlight.Color = themes.CurrentTheme.themeSettings.tileHighlightColor;
        highlight.Alpha = 0;
    }

    /// <summary>Lights at once, so that a quick word is seen whole, and fades.</summary>
    public virtual void SetHighlight(bool state)
    {
        if (isHighlighted == state)
            return;
        isHighlighted = state;
        foreach (var motion in motions)
            motion.Kill();
        if (state)
            (highlight.Alpha, letterText.Color) = (1, Skin.Current.PickedInk);
        var (size, seconds) = state ? (Swell, SwellSeconds) : (1, FadeSeconds);
        motions =
        [
            letterText.Object.ScaleTo(size, seconds).Ease(Ease.OutBack).RealTime(),
            highlight.Object.ScaleTo(size, seconds).Ease(Ease.OutBack).RealTime(),
            .. state ? Array.Empty<Tween>() : [highlight.FadeTo(0, seconds).RealTime(), letterText.ColorTo(Palette.Ink, seconds).RealTime()],
        ];
    }

    /// <summary>Comes up into its place; it can be touched meanwhile.</summary>
    public void Enter(float delay)
    {
        face.Scale = Vector2.Zero;
        face.ScaleTo(1, EntranceSeconds).Ease(Ease.OutBack).After(delay);
    }

    /// <summary>It doesn't work yet.</summary>
    public bool IsHeldBack { set => face.FadeTo(value ? HeldBackAlpha : 1, FadeSeconds); }

    public virtual void SetLetter(string text) => letter = text;
}
