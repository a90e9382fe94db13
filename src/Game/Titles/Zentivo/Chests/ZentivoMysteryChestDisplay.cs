/*
 * Plays the opening of a chest as one routine. Open lands the chest, then for each reward waits
 * for a tap and runs Show, which lifts the item into its slot and passes it to Deliver. Taps and
 * the back key only set flags, which AwaitTap polls, until the last reward is out and a tap closes
 * the popup. A raid or an attack holds the routine until its screen is closed, and what it earned
 * takes the item's place.
 */
using System.Collections;
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>
/// A chest that opens tap by tap. What it holds is the player's already: this only shows it, one thing after the other, and lets raids and attacks be played out.
/// After the back key all comes by itself, so that nobody is held up.
/// </summary>
public sealed class ZentivoMysteryChestDisplay(ZentivoWordChestType rarityType, List<ZentivoRewardData> rewardItems) : Popup
{
    const float ChestSize = 440, SlotWidth = 290, SlotHeight = 270, ItemSize = 170;
    const float LandSeconds = 0.4f, OpenSeconds = 0.35f, RiseSeconds = 0.45f, LookSeconds = 0.35f, LeaveSeconds = 0.45f, HandDelay = 2;

    readonly SceneObject table = new("Table"), hand = TappingHand.View();
    readonly Label hint = Pill("", 56, 0.86f, "Hint");
    Image chest = null!;
    SceneObject acorns = null!, shields = null!;
    /// <summary>
    /// AwaitTap clears isTapped before each wait, while isHurried stays set once the back key was
    /// pressed, so that later waits end at once. isDone turns the next tap into Close.
    /// </summary>
    bool isTapped, isHurried, isDone;

    public static ZentivoMysteryChestDisplay Example() => new(ZentivoWordChestType.Silver,
        [new(ZentivoRewardType.Acorn, 12), new(ZentivoRewardType.Shield, 1), new(ZentivoRewardType.Coin, 5), new(ZentivoRewardType.Raid, 1), new(ZentivoRewardType.Attack, 1)]);

    protected override SceneObject View()
    {
        (chest, acorns, shields) = (Icon(rarityType.Icon(), ChestSize), CounterView.Of("acorn", () => LevelAcorns.All), ZentivoShieldStatView.View());
        hand.Active = false;
        Say("");
        var (counters, closed) = (InRow(40, acorns, shields), new SceneObject("Chest") { Rays(1900, Palette.Gold.Fade(0.35f), 8), chest.Object, hint.Object.At(0, -330), hand.At(70, 0) });
        return new SceneObject("OpenChest")
        {
            new TouchArea(),
            new PushButton { Clicked = Tap },
            Stage.View("Things",
                closed.Arrange(isWide => closed.At(isWide ? -420 : 0, isWide ? -20 : -330)),
                counters.Arrange(isWide => _ = isWide ? counters.At(0, -Stage.BarHeight - LevelAcorns.WideRowHeight / 2, Anchors.At(0.25f, 1)) : counters.At(0, -TopLine - 130, Anchors.Top)),
                CounterView.AtTopRight(Currency.Coins),
                table.Arrange(isWide => table.At(isWide ? 210 : 0, isWide ? -80 : 330))),
        }.Fill();
    }

    /// <summary>
    /// An empty text hides the pill as well.
    /// </summary>
    void Say(string text) => hint.Object.Active = (hint.Text = text).Length > 0;

    protected override void OnStarted() => StartRoutine(Open());

    protected internal override void OnBackKey()
    {
        isHurried = true;
        Tap();
    }

    void Tap()
    {
        if (isDone)
            Close();
        isTapped = true;
    }

    IEnumerator Open()
    {
        chest.Object.Scale = Vector2.Zero;
        yield return chest.Object.ScaleTo(1, LandSeconds).Ease(Ease.OutBack);
        // This tap opens the lid and also lets the first item out, so the loop below asks for none
        // at index 0. Three rewards give the hints 3, 2 and 1.
        yield return AwaitTap(rewardItems.Count);
        AudioController.Sounds?.PlayGameSpecificSound("ChestOpen", randomIndex: true);
        chest.Sprite = Resources.Sprite("icons/" + rarityType.Icon(isOpen: true));
        ParticleEffects.StarBurst.PlayOn(chest.Object);
        yield return chest.Object.PunchScale(0.15f, OpenSeconds);
        for (var i = 0; i < rewardItems.Count; i++)
        {
            if (i > 0)
                yield return AwaitTap(rewardItems.Count - i);
            yield return Show(rewardItems[i], Slot(i));
        }
        isDone = true;
        Say(Localization.Localize("tap_to_continue", "Tap to continue"));
        // Without hurry the routine ends here and Tap does the closing. In a hurry nobody may tap,
        // so it closes by itself, after a pause as long as the last item's flight.
        if (!isHurried)
            yield break;
        yield return Wait.Seconds(LeaveSeconds);
        Close();
    }

    IEnumerator AwaitTap(int left)
    {
        Say(string.Format(Localization.Localize("znv_tap_to_open_#", "Tap to Open ({0})"), left));
        // Forgets taps made during the animation before, which would otherwise skip this wait.
        isTapped = false;
        var pointing = After(HandDelay, () => hand.Active = true);
        yield return Wait.For(() => isTapped || isHurried);
        // A quick tap comes before HandDelay is over; without the cancel the hand would still
        // appear later, with nothing to tap for.
        pointing.Cancel();
        hand.Active = false;
        Say("");
    }

    IEnumerator Show(ZentivoRewardData reward, Vector2 slot)
    {
        var item = Item(reward);
        // Not awaited, so the chest bounces while the item rises.
        chest.Object.PunchScale(0.1f, RiseSeconds);
        // Item has already put it on the table, so it is set onto the chest in screen coordinates,
        // and then moves to a slot counted from the table's middle.
        item.ScreenPosition = chest.Object.ScreenPosition;
        item.Scale = new(0.2f);
        yield return new Sequence().Append(item.MoveTo(slot, RiseSeconds)).Join(item.ScaleTo(1, RiseSeconds).Ease(Ease.OutBack)).On(item);
        yield return Wait.Seconds(LookSeconds);
        if (reward.rewardType is ZentivoRewardType.Raid or ZentivoRewardType.Attack)
        {
            var earned = 0;
            var isBack = false;
            ForestVisit visit = reward.rewardType == ZentivoRewardType.Raid ? new RaidScreenMain() : new AttackScreenMain();
            // Set before the screen opens. The callback copies the earnings and raises isBack
            // together, so the wait below never sees one without the other.
            visit.Closed = () => (earned, isBack) = (visit.AcornsEarned, true);
            // The player may just be on the way to the store or back.
            yield return Wait.For(() => !Tools.IsLoadingScene());
            FeatureScreens.Open(visit);
            yield return Wait.For(() => isBack);
            // What the visit has brought comes out of the chest after all.
            reward = earned > 0 ? new(ZentivoRewardType.Acorn, earned) : new(ZentivoRewardType.None, 0);
            // The raid or attack icon gives way to acorns in the same slot. With nothing earned
            // the type is None with amount 0, which shows a dash and which Deliver leaves lying.
            item.Destroy();
            item = Item(reward);
            item.Position = slot;
        }
        else if (reward.rewardType == ZentivoRewardType.Shield && !ZentivoPlayer.Instance.Knows(TutorialId.Shield))
        {
            // Learned at once, so the hint comes with the first shield only.
            ZentivoPlayer.Instance.Learn(TutorialId.Shield);
            Say(Localization.Localize("znv_shield_hint", "A shield stops one axe!"));
            yield return Wait.Seconds(1);
        }
        Deliver(reward, item);
    }

    /// <summary>
    /// Starts the flights and returns without waiting, so the next tap can be asked for while
    /// things are still in the air. Types without a case stay on the table.
    /// </summary>
    void Deliver(ZentivoRewardData reward, SceneObject item)
    {
        var icon = item.Find("icon")!;
        switch (reward.rewardType)
        {
            case ZentivoRewardType.Coin:
                Currency.Coins.Fly(icon, reward.amount, departure: Departure.Direct);
                break;
            case ZentivoRewardType.Acorn:
                // The acorns are released on landing, not at the start of the flight.
                Leave(acorns.Get<Counter>()!.icon, () => LevelAcorns.Release((int)reward.amount));
                break;
            case ZentivoRewardType.Shield:
                Leave(shields, () => { });
                break;
        }

        void Leave(SceneObject goal, Action arrived)
        {
            // A copy flies, and the item itself stays in its slot.
            var flying = Icon(reward.rewardType.Icon(), ItemSize).Object;
            Object.Add(flying);
            flying.ScreenPosition = icon.ScreenPosition;
            flying.ScaleTo(0.4f, LeaveSeconds);
            flying.FlyTo(goal, LeaveSeconds, 0.2f).Ease(Ease.InOutQuad).Then(() =>
            {
                flying.Destroy();
                arrived();
            });
        }
    }

    SceneObject Item(ZentivoRewardData reward)
    {
        var text = Caption(reward.amount > 0 ? $"+{LocalNumbers.Show(reward.amount)}" : "–", 62);
        text.Outline = new(7, Palette.Deep);
        var item = InColumn(2, Icon(reward.rewardType.Icon(), ItemSize).Object.Named("icon"), text);
        table.Add(item);
        return item;
    }

    /// <summary>Seven stand in rows of two, three and two, others in rows of three.</summary>
    Vector2 Slot(int index)
    {
        // Other counts fill rows of three and put the rest last: 4 gives 3 and 1, 8 gives 3, 3 and
        // 2. The rows have to add up to the count, or the loop below runs past their end.
        int[] rows = rewardItems.Count switch { 7 => [2, 3, 2], 5 => [3, 2], var count => [.. Enumerable.Repeat(3, count / 3), .. count % 3 > 0 ? new[] { count % 3 } : []] };
        var row = 0;
        // Takes off full rows until the index counts within its own. Of seven items, index 5
        // becomes 3, then 0 in row 2.
        while (index >= rows[row])
            index -= rows[row++];
        // Centres each row by its own length and the rows around zero. That item, first of two in
        // the last of three rows, lands at (-145, -270).
        return new((index - (rows[row] - 1) / 2f) * SlotWidth, ((rows.Length - 1) / 2f - row) * SlotHeight);
    }
}
