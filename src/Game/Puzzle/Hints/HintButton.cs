using static Game.Look;

namespace Game;

/// <summary>Reveals the next letter. Shows what that costs now, and says in a balloon what there is to say about hints.</summary>
public sealed class HintButton : HintTool<HintButton>
{
    const float BalloonSeconds = 2.1f, DeafSeconds = 0.05f, FadeSeconds = 0.1f, BalloonWidth = 520;
    const float JumpHeight = 50, JumpSeconds = 1;

    /// <summary>A second tap so soon was not meant to cost another hint.</summary>
    const double DoubleTapSeconds = 0.5;

    SceneObject bulb = null!, area = null!;
    SceneObject? balloon;
    double shownAt, usedAt = double.NegativeInfinity, nextRefresh;

    protected override decimal Price => HintPrice.Of(AnswerBoard.instance?.gameLevel).Cost;
    protected override bool IsFree => HintPrice.Giver != null || base.IsFree;

    /// <param name="area">In which its balloon stays.</param>
    public static SceneObject View(SceneObject area)
    {
        var hint = Disc<HintButton>("Hint", "bulb");
        (hint.area, hint.bulb, hint.tag) = (area, hint.Object.Find("bulb")!, Tag.On(hint.Object));
        hint.Object.Add(HintMeterGameplayUI.View());
        hint.Object.Add(new HintReminderAnimation { icon = hint.bulb });
        return hint;
    }

    public override void OnButtonClick()
    {
        if (Clock.RealNow - usedAt < DoubleTapSeconds)
            return;
        usedAt = Clock.RealNow;
        base.OnButtonClick();
        App.getBehavior.gameplayBehavior.OnClick_UseHint();
        Refresh();
    }

    /// <summary>For what the player hasn't asked for.</summary>
    /// <param name="isStillSo">What is no longer true when its turn has come isn't said.</param>
    public void SayInTurn(string message, bool blocksTouches = false, Func<bool>? isStillSo = null) => Notices.InTurn(this, () =>
    {
        if (isStillSo?.Invoke() != false)
            Say(message, blocksTouches);
    });

    /// <param name="blocksTouches">The touch that closes the balloon does nothing else.</param>
    public void Say(string message, bool blocksTouches = false)
    {
        balloon?.Destroy();
        var tooltip = TutorialTooltip.View(area, message, BalloonWidth);
        balloon = tooltip.tooltipRectTransform;
        balloon.Add(new OpacityGroup { Alpha = 0, BlocksTouches = blocksTouches });
        area.Add(balloon);
        shownAt = Clock.Now;
        After(0, () =>
        {
            if (!tooltip.Exists())
                return;
            tooltip.PointAt(Object);
            tooltip.Object.FadeTo(1, FadeSeconds);
            bulb.Jump(JumpHeight, JumpSeconds, count: 2);
        });
    }

    protected override void OnFrame()
    {
        // A pet that gets hungry, or an event's end, changes it without a word.
        if (Clock.Now >= nextRefresh)
        {
            nextRefresh = Clock.Now + 1;
            Refresh();
        }
        var shown = Clock.Now - shownAt;
        if (balloon == null || shown < BalloonSeconds && !(Pointer.WasPressed && shown > DeafSeconds))
            return;
        var old = balloon;
        balloon = null;
        if (old.Exists())
            old.FadeTo(0, FadeSeconds).Then(old.Destroy);
    }
}
