/*
 * Shows a short text on a banner that starts hidden, slides down into place, waits and slides back
 * up. OnStarted runs Begun and starts Show, which calls Finish when the time is up. A touch,
 * another window or the end of the level can call Finish earlier. Whichever comes first sets
 * leaving, so later calls do nothing.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>A short text that slides in, stays a few seconds and slides away, or leaves at once when something else wants the player's eye.</summary>
public class MessageFlyout : Flyout, IPointerDown
{
    const float Pause = 0.3f, SlideSeconds = 0.2f, WidestText = 820;
    /// <summary>
    /// Upwards from the resting place: with FromTop at 250, the banner waits 190 above the top
    /// edge.
    /// </summary>
    static readonly Vector2 Away = new(0, 440);

    public required string Text;
    public float Seconds = 3;

    /// <summary>Runs when the flyout's turn has come.</summary>
    public Action? Begun;

    SceneObject banner = null!;
    LevelFlow? level;
    bool showing, leaving;

    public static MessageFlyout Example() => new() { Text = "Three in a row!" };

    protected override SceneObject View()
    {
        banner = new SceneObject("banner") { Active = false, Content = { CardFace(54), new Column { Padding = new(56, 26) }, Message() } };
        return new SceneObject("place") { banner }.At(0, -FromTop, Anchors.Top);
    }

    protected virtual float FromTop => 250;

    protected virtual SceneObject Message()
    {
        var text = Heading(Text, 50, name: "text");
        text.Object.Width = MathF.Min(text.PreferredWidth, WidestText);
        return text.Object;
    }

    public void OnPointerDown(PointerEvent e) => Finish();

    protected override void OnCreated()
    {
        // Kept so that OnDestroyed unsubscribes from the same level, whatever instance holds by
        // then.
        level = LevelFlow.instance;
        level?.Ended += Finish;
    }

    protected override void OnDestroyed() => level?.Ended -= Finish;

    protected override void OnStarted()
    {
        Begun?.Invoke();
        StartRoutine(Show());
    }

    protected override void OnFrame()
    {
        // A press counts only once the banner has arrived; the window count is checked from the
        // first frame.
        if (showing && Pointer.IsPressed || WindowManager.Instance?.GetActiveAndQueuedWindowCount() > 1)
            Finish();
    }

    IEnumerator Show()
    {
        banner.Position = Away;
        banner.Active = true;
        yield return Wait.Seconds(Pause);
        yield return banner.MoveTo(Vector2.Zero, SlideSeconds).Ease(Ease.OutBack);
        showing = true;
        yield return Wait.Seconds(Seconds);
        Finish();
    }

    void Finish()
    {
        if (leaving)
            return;
        leaving = true;
        // Ends Show and its slide first, or they would go on moving the banner against the slide
        // out.
        StopAllRoutines();
        banner.KillTweens();
        banner.MoveTo(Away, SlideSeconds).Ease(Ease.InQuad).Then(() => Close());
    }
}
