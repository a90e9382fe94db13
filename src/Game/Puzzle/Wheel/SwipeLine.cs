/*
 * Draws the line through the selected letters and takes it away again at the end of a swipe. Show
 * receives the corners, Draw turns them into a smooth curve, and OnFrame redraws while the loose
 * end still glides. The glide lives in slack, an offset added to the last corner that shrinks to
 * zero. FadeOut empties points, which stops the glide, and then either fades the line or, with a
 * needle, pulls the thread away.
 */
namespace Game;

/// <summary>A smooth line whose loose end glides between the finger and a letter.</summary>
public sealed class SwipeLine : Component
{
    const float GlideSeconds = 0.05f, FadeSeconds = 0.15f, PullSeconds = 0.28f;

    /// <summary>Goes along with the loose end.</summary>
    public SceneObject? Needle { get; init; }

    readonly List<Vector2> curve = [];
    Polyline line = null!;
    Vector2[] points = [];
    Vector2 slack;
    bool isLoose;
    Tween? fade;

    public IReadOnlyList<Vector2> Points => points;
    public IReadOnlyList<Vector2> Curve => curve;

    protected override void OnCreated()
    {
        line = Get<Polyline>()!;
        if (ThemesHandler.Instance is { } themes)
            line.Color = themes.CurrentTheme.themeSettings.lineDragColor;
        if (Needle == null)
            return;
        Object.Add(Needle);
        Needle.Active = false;
    }

    /// <param name="through">In points of the screen.</param>
    /// <param name="isLoose">The last one is the finger.</param>
    public void Show(Vector2[] through, bool isLoose)
    {
        if (fade is { IsOver: false })
        {
            fade.Complete();
            points = [];
        }
        line.Alpha = 1;
        var isNewEnd = points.Length > 0 && through.Length > 0 && (isLoose != this.isLoose || through.Length != points.Length);
        // Keeps the drawn end where it was when the last corner jumps. With an end at (100, 0) and
        // a new one at (130, 0), slack becomes (-30, 0) and the end glides over from there. If
        // neither the count nor the looseness changed, slack is left alone, so the end follows the
        // finger directly.
        slack = isNewEnd ? points[^1] + slack - through[^1] : points.Length == 0 ? Vector2.Zero : slack;
        (points, this.isLoose) = (through, isLoose);
        Draw();
    }

    /// <param name="isTaken">The word was. A thread then follows its needle; otherwise it slips out again the way that it came.</param>
    public void FadeOut(bool isTaken)
    {
        fade?.Kill();
        // With no points OnFrame returns early, so it can't redraw the line over the fade, and the
        // next Show starts without slack.
        points = [];
        Needle?.Active = false;
        fade = (Needle == null ? line.FadeTo(0, FadeSeconds) : Pull([.. line.Points], isTaken)).Then(line.Clear);
    }

    Tween Pull(Vector2[] thread, bool isTaken)
    {
        var gone = 0f;
        return Tweens.To(() => gone, value =>
        {
            gone = value;
            // Of 8 points at value 0.25, 2 are gone and 6 are left: the last 6 if the word was
            // taken, so the thread runs out towards its loose end, otherwise the first 6.
            var left = thread.Length - (int)(value * thread.Length);
            line.SetPoints(isTaken ? thread.AsSpan(^left..) : thread.AsSpan(..left));
        }, 1, PullSeconds).Ease(Ease.InQuad).On(line);
    }

    protected override void OnFrame()
    {
        if (slack == Vector2.Zero || points.Length == 0)
            return;
        // The exponential makes the glide independent of the frame rate. Below one point of length
        // it snaps to zero, which ends the redrawing.
        slack = slack.LengthSquared() < 1 ? Vector2.Zero : slack * MathF.Exp(-Clock.RealDelta / GlideSeconds);
        Draw();
    }

    void Draw()
    {
        if (points.Length < 2)
        {
            line.Clear();
            Needle?.Active = false;
            return;
        }
        // Works on a copy, since Show compares and measures against the corners in points without
        // slack and in screen units.
        var shown = points.ToArray();
        shown[^1] += slack;
        for (var i = 0; i < shown.Length; i++)
            shown[i] = Object.FromScreen(shown[i]);
        Spline.Smooth(shown, curve);
        line.SetPoints(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(curve));
        Point();
    }

    void Point()
    {
        if (Needle == null)
            return;
        // Takes the direction from up to three curve points back, which needs a curve that Draw
        // has just filled.
        var way = curve[^1] - curve[Math.Max(0, curve.Count - 4)];
        Needle.Active = isLoose;
        Needle.Position = curve[^1];
        Needle.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }
}
