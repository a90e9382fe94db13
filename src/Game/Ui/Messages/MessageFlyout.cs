using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>A short text that slides in, stays a few seconds and slides away, or leaves at once when something else wants the player's eye.</summary>
public sealed class MessageFlyout : Component, IPointerDown
{
    const float Pause = 0.3f, SlideSeconds = 0.2f, WidestText = 820;
    static readonly Vector2 Away = new(0, 440);

    public SceneObject flyoutParent = null!;
    public Label flyoutText = null!;
    public float displayDuration = 3;

    Action? onStartAction;
    GameController? game;
    bool showing, leaving;

    [Template("ui/MessageFlyout")]
    static SceneObject View(MessageFlyout flyout)
    {
        flyout.flyoutText = Heading(size: 50, name: "text");
        flyout.flyoutParent = new SceneObject("banner") { Active = false, Content = { Card(radius: 54), new Column { Padding = new(56, 26) }, flyout.flyoutText } };
        return new SceneObject
        {
            flyout,
            new WindowSetting { backgroundType = WindowBackgroundType.UNBLOCKED, backButtonCanClose = false },
            new SceneObject("place") { flyout.flyoutParent }.At(0, -250, Anchors.Top),
        }.Fill();
    }

    /// <param name="startAction">Runs when the flyout's turn has come.</param>
    public void SetupMessage(string message, float displaySeconds, Action? startAction)
    {
        flyoutText.Text = message;
        flyoutText.Object.Width = MathF.Min(flyoutText.PreferredWidth, WidestText);
        displayDuration = displaySeconds;
        onStartAction = startAction;
    }

    public void OnPointerDown(PointerEvent e) => Finish();

    protected override void OnCreated()
    {
        game = GameController.instance;
        game?.onLevelComplete += Finish;
    }

    protected override void OnDestroyed() => game?.onLevelComplete -= Finish;

    protected override void OnStarted()
    {
        onStartAction?.Invoke();
        StartRoutine(Show());
    }

    protected override void OnFrame()
    {
        if (showing && Pointer.IsPressed || WindowManager.Instance?.GetActiveAndQueuedWindowCount() > 1)
            Finish();
    }

    IEnumerator Show()
    {
        flyoutParent.Position = Away;
        flyoutParent.Active = true;
        yield return Wait.Seconds(Pause);
        yield return flyoutParent.MoveTo(Vector2.Zero, SlideSeconds).Ease(Ease.OutBack);
        showing = true;
        yield return Wait.Seconds(displayDuration);
        Finish();
    }

    void Finish()
    {
        if (leaving)
            return;
        leaving = true;
        StopAllRoutines();
        flyoutParent.KillTweens();
        flyoutParent.MoveTo(Away, SlideSeconds).Ease(Ease.InQuad).Then(() => Window.CloseWindow(Object));
    }
}
