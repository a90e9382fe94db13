/*
 * Plays the mystery gift from its arrival to the flying coins. OnStarted hides all but the gift
 * and starts Arrive, which brings the parts in and rocks the gift until it is opened. Collect,
 * from the button or the back key, pays at once and swaps that routine for Open, which shows the
 * coins and closes at the end. The button's Interactable flag marks whether the gift is still
 * unopened, and isSeen whether a touch may close.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>A wrapped gift drops in, shakes, and bursts into coins when the player opens it.</summary>
public sealed class MysteryGiftPopup : Popup
{
    const float GiftSize = 440, RaysSize = 1150;

    readonly SceneObject rays = Rays(RaysSize, Palette.Gold.Fade(0.7f), 14), gift = Icon("gift", GiftSize).Object, coins = Icon("coins-hoard", GiftSize).Object;
    SceneObject title = null!, amount = null!;
    PushButton collect = null!;
    bool isSeen;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.DARKEN;
    protected override WindowTransitionTween? Transition => null;

    protected override SceneObject View()
    {
        var heading = Caption(Localization.Localize("mystery_gift_upper", "MYSTERY GIFT"), 110, "title");
        heading.Lip = new(8, Palette.Night);
        title = heading.Object.At(0, 500);
        var number = Caption("+" + LocalNumbers.Show(App.getGameEcon.mysteryGiftReward), 130, "amount");
        number.Lip = new(8, Palette.DeepAccent);
        amount = number.Object.At(0, -330);
        collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect);
        return new SceneObject("gift stage") { rays, gift, coins, title, amount, collect.Object.At(0, -500) }.Fill();
    }

    /// <summary>
    /// Opens the gift instead of closing the popup, so the reward isn't passed over. It does
    /// nothing while the button is still at scale 0.
    /// </summary>
    protected internal override void OnBackKey()
    {
        if (collect.Object.Scale.X > 0)
            Collect();
    }

    protected override void OnStarted()
    {
        // Scale 0 hides the parts until their turn, and the back key reads the button's scale to
        // know whether it has come.
        foreach (var part in new[] { rays, title, collect.Object, coins, amount })
            part.Scale = Vector2.Zero;
        StartRoutine(Arrive());
    }

    IEnumerator Arrive()
    {
        // The gift starts unseen and 700 above its place, then fades in while it falls.
        var group = gift.GetOrAdd<OpacityGroup>();
        (group.Alpha, gift.Position) = (0, new(0, 700));
        yield return Wait.Seconds(0.3f);
        group.FadeTo(1, 0.3f);
        yield return gift.MoveTo(Vector2.Zero, 0.3f).Ease(Ease.InQuad);
        gift.ShakeScale(0.3f, 0.4f);
        rays.ScaleTo(1, 0.7f).Ease(Ease.OutCubic);
        ParticleEffects.Sparkle.PlayOn(gift);
        yield return Wait.Seconds(0.4f);
        title.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.3f);
        yield return collect.Object.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        // Rocks every 1.8 seconds for as long as the player waits.
        while (collect.Interactable)
        {
            gift.ShakeRotation(9, 0.5f);
            yield return Wait.Seconds(1.8f);
        }
    }

    void Collect()
    {
        // The back key calls this without going through the button, so a second call has to be
        // stopped here.
        if (!collect.Interactable)
            return;
        collect.Interactable = false;
        // Paid before anything moves, so closing early costs the player nothing. It is 0 if the
        // gift was received before.
        var won = MysteryGiftManager.Collect();
        Currency.Coins.HoldBack(won, until: this);
        // Arrive may still be running, as the back key works while the button grows. It would go
        // on moving the gift while Open shrinks it.
        StopAllRoutines();
        StartRoutine(Open(won));
    }

    /// <summary>A touch ends the wait, once the coins were seen: they are paid already.</summary>
    protected override void OnFrame()
    {
        if (isSeen && Pointer.WasPressed)
            Close();
    }

    IEnumerator Open(int won)
    {
        collect.Object.ScaleTo(0, 0.2f);
        yield return gift.ScaleTo(0, 0.3f).Ease(Ease.InBack);
        ParticleEffects.StarBurst.PlayOn(coins);
        ParticleEffects.Confetti.PlayOn(coins);
        AudioController.Sounds?.PlayGameSpecificSound("ChestOpen", 0);
        yield return coins.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        // Set only now, so that the touch that opened the gift, or an impatient one after it,
        // doesn't close the popup before the coins are there.
        isSeen = true;
        yield return amount.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.8f);
        // Close is handed over to be called by the flight, so the popup isn't closed here
        // directly.
        Currency.Coins.Fly(coins, won, Close);
    }
}
