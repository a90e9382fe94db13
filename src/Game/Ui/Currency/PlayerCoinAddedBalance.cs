/*
 * Keeps a running sum of added amounts and shows it on a label for a limited time. Add raises the
 * sum, opens the label through Show if it is closed, and restarts the countdown that OnFrame runs
 * down to Hide. The flag isShowing ties these together: it decides whether an amount joins the
 * open label or begins a new showing.
 */
namespace Game;

/// <summary>Sums up the coins that just landed, on a label that slides out beside the counter and back again.</summary>
public sealed class PlayerCoinAddedBalance : Component
{
    const float SlideSeconds = 0.25f, FadeSeconds = 0.5f, BumpShare = 0.8f;

    public OpacityGroup canvasGroup = null!;
    public Label text = null!;

    /// <summary>The panel that slides; where it is placed is where it shows.</summary>
    public SceneObject? slideOut;

    /// <summary>Hidden while the label shows.</summary>
    public List<SceneObject> opposingPartners = [];

    public float showDuration = 3;
    public Vector2 slideOutPosition = new(-330, 0), slideInPosition;

    decimal showingValue;
    float remainingTime;
    bool isShowing, bumped;
    Tween? punchScale;
    DelayedCall? partnersReturn;

    /// <summary>Made to stand where a counter does, behind it.</summary>
    [Template("Prefabs/StatViews/PlayerCoinAddedBalance")]
    static SceneObject View(PlayerCoinAddedBalance added)
    {
        const float beside = -250;
        added.text = Look.Pill("+0", 48, name: "added");
        added.slideOut = new SceneObject("slide out") { added.text }.At(beside, 0);
        return new() { added, (added.canvasGroup = new()), added.slideOut };
    }

    protected override void OnStarted()
    {
        // An Add may have opened the label before this runs; the checks on isShowing keep it from
        // being made invisible or put back.
        if (!isShowing)
            canvasGroup.Alpha = 0;
        if (slideOut != null)
        {
            // The placed position replaces the field's default: View puts the panel at (-250, 0),
            // so it slides between (0, 0) and there.
            slideOutPosition = slideOut.Position;
            slideInPosition = new(0, slideOutPosition.Y);
            if (!isShowing)
                slideOut.Position = slideInPosition;
        }
        Punch(0.2f, 0.15f);
    }

    protected override void OnEnabled() => showingValue = 0;

    public void Add(decimal addAmount)
    {
        showingValue += addAmount;
        // Only the text is rounded to whole numbers; the sum keeps its fraction.
        text.Text = "+" + showingValue.ToString("N0");
        Punch(0.08f, 0.08f);
        if (!isShowing)
            Show();
        // Each amount restarts the full time, so a stream of them keeps one label open.
        remainingTime = showDuration;
    }

    /// <summary>
    /// The amount joins the sum only when the delay is over, and the countdown restarts then.
    /// </summary>
    public void Add(decimal addAmount, float delay) => Timer.Schedule(this, delay, () => Add(addAmount));

    public void Show()
    {
        // A return still pending from a Hide less than FadeSeconds ago would bring the partners
        // back beside the open label.
        partnersReturn?.Cancel();
        (isShowing, bumped) = (true, false);
        slideOut?.MoveTo(slideOutPosition, SlideSeconds);
        canvasGroup.FadeTo(1, FadeSeconds);
        ShowPartners(false);
    }

    public void Hide()
    {
        // The text is left alone, so the last sum stays readable while it fades. An Add during the
        // fade opens the label again and counts from zero.
        canvasGroup.FadeTo(0, FadeSeconds);
        partnersReturn = After(FadeSeconds, () => ShowPartners(true));
        slideOut?.MoveTo(slideInPosition, SlideSeconds);
        (showingValue, isShowing) = (0, false);
    }

    protected override void OnFrame()
    {
        if (!isShowing)
            return;
        remainingTime -= Clock.Delta;
        if (remainingTime <= 0)
            Hide();
        else if (!bumped && remainingTime < showDuration * BumpShare)
        {
            // With 3 seconds to show, this comes once less than 2.4 are left, about 0.6 after the
            // last Add. Only Show clears the flag, so there is one such bump per showing.
            bumped = true;
            Punch(0.2f, 0.15f);
        }
    }

    void ShowPartners(bool show)
    {
        foreach (var partner in opposingPartners)
            partner.Active = show;
    }

    void Punch(float growth, float seconds)
    {
        // Ends the running punch first, so that two never drive the scale at once.
        punchScale?.Kill();
        punchScale = text.Object.PunchScale(growth, seconds, vibrato: 5);
    }
}
