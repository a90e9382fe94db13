/*
 * Shows the current day of a trail event, reading its numbers from the event's handler whenever
 * they are needed. View builds the card, and Trail, called from it, also sets the wagon that
 * OnStarted then drives from the start of the road to Share. Four states choose the texts and the
 * button, tested in this order: a reward to collect, a broken wagon, a day already won, a day
 * still to play. Status, Action and the explanation have to keep to that order, or the text would
 * not match the button.
 */
using static Game.Look;

namespace Game;

/// <summary>How far the wagon has come today, the days of the event, and the one thing to do: play, collect, or mend the wagon.</summary>
public sealed class OnTheTrailPopup : Popup
{
    const float Width = 980, TrailWidth = 860, TrailHeight = 330, RoadY = -96, Inset = 110, DriveSeconds = 1.4f, DayWidth = 158;
    const int Stones = 17;

    /// <summary>The day's reward, just paid: 0 for none.</summary>
    public int Won;

    Wagon wagon = null!;
    PushButton? collect;

    static OnTheTrailEventHandler Event => Features.Get<OnTheTrailEventHandler>()!;

    /// <summary>
    /// A broken wagon is placed by LevelsMissed against the goal of the day before today, not by
    /// today's own progress. The cast to float keeps the fraction, so 3 of 10 gives 0.3, and the
    /// clamp holds 12 of 10 at 1.
    /// </summary>
    static float Share => Math.Clamp(Event.IsBroken ? (float)Event.LevelsMissed / Event.GoalOf(Event.Today - 1) : (float)Event.Done / Event.Goal, 0, 1);

    bool IsDayWon => Event.HasReached(Event.Today);

    /// <summary>
    /// While a reward waits, its amount takes the place of the explanation and no closer is shown,
    /// which leaves the collect button. Once today is won the heading announces the next day,
    /// except on the last day, which has none after it.
    /// </summary>
    protected override SceneObject View() => FoldedCard(Width,
        [
            Heading(Event.Title, 76),
            InRow(24, Heading(IsDayWon && Event.Today < Event.Days ? string.Format(Localization.Localize("day_x_begin_upper", "DAY {0} BEGIN"), Event.Today + 1) : DayName(Event.Today), 46), Countdown.View(() => Event.EndOf(Event.Today), Close, 38)),
            Trail(),
        ],
        [
            InRow(8, [.. Enumerable.Range(1, Event.Days).Select(day => (SceneObject?)DayView(day))]),
            Won > 0 ? InRow(14, Icon(Currency.Golden.Icon, 100), Heading($"+{LocalNumbers.Show(Won)}", 70, name: "amount")) : Paragraph(Explanation, 40),
            Action(),
        ],
        Won > 0 ? null : Closer(Close));

    static string DayName(int day) => $"{Localization.Localize("day_upper", "DAY")} {day}";

    string Explanation => Event.IsBroken ? Localization.Localize("broken_wagon_popup", "Oh no! Your wagon broke. Fix your wagon to keep moving on the trail today")
        : IsDayWon ? Localization.Localize("day_complete_popup", "You completed the trail for today! Come back tomorrow to continue.\nMiss a day and your wagon might break!")
        : Event.Explanation;

    string Status => Won > 0 ? Localization.Localize("reward_wagon_tooltip_upper", "COLLECT REWARD")
        : Event.IsBroken ? Localization.Localize("broken_wagon_tooltip_upper", "WAGON BROKE!")
        : IsDayWon ? Localization.Localize("complete_wagon_tooltip_upper", "CONTINUE TOMORROW!")
        : Event.Done == 0 ? string.Format(Localization.Localize("trail_wagon_tooltip_upper", "COMPLETE {0} LEVELS"), Event.Goal)
        : $"{Event.Done}/{Event.Goal}";

    /// <summary>
    /// Only the collect button is kept in a field, because Collect has to disable it.
    /// </summary>
    PushButton Action()
    {
        if (Won > 0)
            return collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect);
        if (Event.IsBroken)
            return Push("FixWagon", string.Format(Localization.Localize("fix_wagon_upper", "FIX · {0}"), LocalNumbers.Show(Event.FixPrice)), Tone.Forward, Fix, icon: Currency.Coins.Icon);
        return IsDayWon ? Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close) : EventLook.PlayButton(this);
    }

    /// <summary>A road through the land, from one camp to the next.</summary>
    SceneObject Trail()
    {
        var road = new SceneObject("road");
        road.Size = new(TrailWidth, TrailHeight);
        for (var i = 0; i < Stones; i++)
        {
            // The first stone is gold even at a share of 0. At 0.5 the limit is 8, so stones 0 to
            // 8 are gold, nine of the 17.
            var stone = new SceneObject("stone") { new Shape { IsOval = true, Fill = i <= Share * (Stones - 1) ? Palette.Gold : Palette.Cream.Fade(0.7f), Touchable = false } };
            stone.Size = new(20, 12);
            road.Add(stone.At(Place(i / (Stones - 1f)), RoadY - 26));
        }
        // Starts at the beginning of the road whatever the progress, so that OnStarted has a way
        // to drive.
        var cart = Wagon.View(Event.IsBroken).At(Place(0), RoadY + 46);
        wagon = cart.Get<Wagon>()!;
        var land = new SceneObject("land") { new Image(Resources.Sprite("backgrounds/red-canyon")) { Fit = ImageFit.Cover, Touchable = false } }.Fill();
        var trail = new SceneObject("trail")
        {
            new Clip { Radius = 40 }, land, road,
            Icon("tent", 150).Object.At(TrailWidth / 2 - 74, RoadY + 52), cart,
            Pill(Status, 36, 0.8f, "status").Object.At(0, -44, Anchors.Top),
        };
        trail.Size = new(TrailWidth, TrailHeight);
        return trail;
    }

    /// <summary>
    /// Turns a share of the road into points from the middle of the trail: 0 gives -320 and 1 gives
    /// 254, which stops the wagon short of the tent at 356.
    /// </summary>
    static float Place(float share) => -TrailWidth / 2 + Inset + share * (TrailWidth - 2.6f * Inset);

    static SceneObject DayView(int day)
    {
        // A past day shows a check if its goal was reached and a cross if not. Today counts as
        // over as soon as it is won; until then it shows its reward, as the days to come do.
        var isOver = day < Event.Today || Event.HasReached(day);
        var view = new SceneObject($"Day{day}")
        {
            day == Event.Today ? new Shape { Fill = Palette.Sand, Radius = 30, Outline = new(5, Palette.Accent) } : Field(30),
            Heading(DayName(day), 32, name: "day").Object.At(0, -26, Anchors.Top),
            isOver ? (Event.HasReached(day) ? Icon("check-sign", 74) : Icon("close", 66, Tone.Danger.Edge)).Object.At(0, -16) : Icon(Currency.Golden.Icon, 70).Object.At(0, 2),
            isOver ? null : Heading(LocalNumbers.Show(Event.RewardOf(day)), 36, name: "amount").Object.At(0, 24, Anchors.Bottom),
        };
        view.Size = new(DayWidth, 160);
        return view;
    }

    protected override void OnCreated() => Currency.Golden.HoldBack(Won, until: this);

    protected override void OnStarted()
    {
        // At a share of 0 the wagon already stands at its mark, so the drive takes next to no
        // time.
        wagon.DriveTo(Place(Share), Share > 0 ? DriveSeconds : 0.01f);
        if (Won > 0)
            AudioController.Sounds?.PlayGameSpecificSound("CoinsLanding", 0);
    }

    void Collect()
    {
        // Disabled before the flight starts, so that a second tap can't start another one. The
        // popup closes when the flight is done.
        collect!.Interactable = false;
        Currency.Golden.Fly(from: Object, amount: Won, then: Close);
    }

    /// <summary>Mended, the wagon stands at the day's start. Without the coins the way leads through the store.</summary>
    void Fix()
    {
        if (Event.FixWagon())
        {
            AudioController.Sounds?.PlayGameSpecificSound("Unlock", 0);
            // The new popup takes over the Closed callback before it is cleared here. Otherwise it
            // would run when this popup closes, while its successor is still to come.
            Popups.OpenNext(new OnTheTrailPopup { Closed = Closed });
            Closed = null;
            Close();
        }
        else
        {
            Close();
            Event.GetCoins();
        }
    }
}
