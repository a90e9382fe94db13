using SkiaSharp;

namespace Game;

/// <summary>A letter of the wheel; it lights up and swells while the finger's word holds it.</summary>
public partial class LetterTile : Component
{
    const float HighlightSeconds = 0.2f, Swell = 1.12f, EntranceSeconds = 0.35f;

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

    /// <summary>What a finger must touch.</summary>
    public SceneObject CollisionRect => bgRect;

    protected override void OnStarted()
    {
        if (ThemesHandler.Instance is { } themes)
            highlight.Color = themes.CurrentTheme.themeSettings.tileHighlightColor;
        highlight.Alpha = 0;
    }

    public virtual void SetHighlight(bool state)
    {
        if (isHighlighted == state)
            return;
        isHighlighted = state;
        foreach (var motion in motions)
            motion.Kill();
        motions =
        [
            highlight.FadeTo(state ? 1 : 0, HighlightSeconds).RealTime(),
            letterText.ColorTo(state ? SKColors.White : Palette.Ink, HighlightSeconds).RealTime(),
            letterText.Object.ScaleTo(state ? Swell : 1, HighlightSeconds).Ease(Ease.OutBack).RealTime(),
            highlight.Object.ScaleTo(state ? Swell : 0.8f, HighlightSeconds).Ease(Ease.OutBack).RealTime(),
        ];
    }

    /// <summary>Comes up into its place; it can be touched meanwhile.</summary>
    public void Enter(float delay)
    {
        face.Scale = Vector2.Zero;
        face.ScaleTo(1, EntranceSeconds).Ease(Ease.OutBack).After(delay);
    }

    public virtual void SetLetter(string text) => letter = text;
}
