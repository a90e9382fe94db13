/*
 * Switches between two states: closed boxes to tap, and a wait with a countdown. Refresh chooses
 * by CanOpen and is the way back to rest after each change. Open has the manager pay first, then
 * plays the shake, burst and flying coins, and calls Refresh at the end. PickAnother, handed to
 * the video feature as its callback, closes the boxes and grants one more draw through isForVideo.
 */
using static Game.Look;

namespace Game;

/// <summary>Closed boxes: the player opens one and has what is in it. After that it says when the next one comes.</summary>
public sealed class DailyBonusPopup : Popup
{
    const int Boxes = 5, TopRow = 3;
    /// <summary>
    /// Opened is the opacity to which the boxes not chosen fade, and GoOnDelay is the pause between
    /// the end of the coins' flight and Refresh.
    /// </summary>
    const float Width = 940, BoxSize = 210, Opened = 0.45f, ShakeSeconds = 0.45f, GoOnDelay = 1.2f;

    public required DailyBonusManager Bonus;

    readonly List<PushButton> boxes = [];
    SceneObject another = null!, waiting = null!, ready = null!, goOn = null!;
    Label headline = null!;
    bool isForVideo, isOpening;

    public static DailyBonusPopup Example() => new() { Bonus = DailyBonusManager.Instance ?? new() };

    protected override SceneObject View()
    {
        headline = Heading(size: 70, name: "headline");
        // Box also adds to the boxes list, so the array matters: running the query again for the
        // second row would register each box twice.
        var all = Enumerable.Range(0, Boxes).Select(Box).ToArray();
        ready = InColumn(30, InRow(50, all[..TopRow]), InRow(50, all[TopRow..]));
        another = Push("PickAnother", Localization.Localize("pick_another_upper", "PICK ANOTHER"), Tone.Calm, () => Features.Tell(feature => feature.ShowVideo("rewarded_popup_auto", PickAnother)), icon: "video").Object;
        waiting = InColumn(26,
            Paragraph(Localization.Localize("next_bonus_in", "Your next bonus comes in")),
            Countdown.View(() => Bonus.Next, Refresh, 60, Countdown.Clock));
        goOn = Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close).Object;
        return Card(Width, headline, ready, waiting, another, goOn);
    }

    protected override void OnCreated() => Refresh();

    SceneObject Box(int index)
    {
        var box = new PushButton { Clicked = () => Open(index) };
        boxes.Add(box);
        var view = new SceneObject($"Box{index + 1}") { new TouchArea(), box, new ButtonSound(), Icon("gift", BoxSize).Object.Named("gift") };
        view.Size = new(BoxSize);
        return view;
    }

    bool CanOpen => isForVideo || Bonus.IsReadyToCollect;

    void Refresh()
    {
        isOpening = false;
        var (canOpen, isFirst) = (CanOpen, DailyBonusManager.IsFirst);
        headline.Text = canOpen
            ? isFirst ? Localization.Localize("daily_reward_unlocked_excl_upper", "DAILY REWARD UNLOCKED!\n\nTAP A BOX TO CLAIM\nYOUR PRIZE!") : Localization.Localize("pick_a_reward_upper", "PICK A REWARD!")
            : Localization.Localize("return_to_claim_next_reward_upper", "RETURN TOMORROW TO\nCLAIM YOUR NEXT REWARD!");
        ready.Active = canOpen;
        waiting.Active = !canOpen;
        // No second box is offered at the tutorial level, nor when no feature has a video.
        another.Active = !canOpen && !isFirst && Features.Any(feature => feature.HasVideo);
        goOn.Active = !canOpen;
        foreach (var box in boxes)
            (box.Interactable, box.Object.Scale) = (canOpen, Vector2.One);
        // The boxes wobble one after another: the first starts after 0.5 seconds, the fifth after
        // 0.5 + 0.12 * 4 = 0.98.
        if (canOpen)
            for (var i = 0; i < boxes.Count; i++)
                boxes[i].Object.PunchRotation(8, 0.7f, vibrato: 4).After(0.5f + 0.12f * i);
    }

    /// <summary>The box shakes and bursts; its coins are the player's already as they fly.</summary>
    void Open(int index)
    {
        // The tapped box stays interactable during its animation, so isOpening is what stops a
        // second tap from collecting again.
        if (isOpening || !CanOpen)
            return;
        isOpening = true;
        var (box, amount) = (boxes[index].Object, Bonus.Collect(isForVideo));
        // Cleared only after Collect has read it. For a video Collect does not check the day, so
        // this flag alone limits each PickAnother to one box.
        isForVideo = false;
        Currency.Coins.HoldBack(amount, until: this);
        foreach (var other in boxes.Where(other => other.Object != box))
        {
            other.Interactable = false;
            other.Object.ScaleTo(0.8f, 0.3f);
            other.Object.FadeTo(Opened, 0.3f);
        }
        box.ShakeRotation(14, ShakeSeconds).Then(() =>
        {
            ParticleEffects.StarBurst.PlayOn(box);
            box.Find("gift")!.Get<Image>()!.Sprite = Resources.Sprite("icons/coins-pile");
            box.PunchScale(0.3f, 0.5f);
            box.Add(Pill("+" + LocalNumbers.Show(amount), 54, 0.86f).Object.At(0, 0, Anchors.Bottom));
            AudioController.Sounds?.PlayGameSpecificSound("CoinsLanding", 0);
            Currency.Coins.Fly(from: box, amount: amount, then: () => After(GoOnDelay, Refresh));
        });
    }

    void PickAnother()
    {
        // Must be set before Refresh, which otherwise finds the day's bonus taken and shows the
        // countdown again.
        isForVideo = true;
        foreach (var box in boxes)
        {
            box.Object.Find("gift")!.Get<Image>()!.Sprite = Resources.Sprite("icons/gift");
            // Only the opened box carries a pill. Scale and Interactable are put back by Refresh.
            box.Object.Find("pill")?.Destroy();
            box.Object.GetOrAdd<OpacityGroup>().Alpha = 1;
        }
        Refresh();
    }
}
