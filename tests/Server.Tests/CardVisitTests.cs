/*
 * Plays two scratch cards through the popups against a running prize service: a blank one, then
 * one worth 5 that leads on to the review popup. The steps build on each other, as the second card
 * starts from the screen that the first one leaves.
 */
using Game.Tests;
using Rubblon;
using varnholt.plugins;

namespace Server.Tests;

public sealed class CardVisitTests : CardWorld
{
    [Fact]
    public void A_blank_card_is_over_in_one_tap_and_a_good_one_asks_for_a_review()
    {
        WaitForService();
        SweepstakesController.Instance.RedeemHack(0);
        Play("tap Card1", "tap Play", "until Scratch", "tap Scratch", "until Card1", "wait 1");
        Assert.False(Popups.AreShown);

        SweepstakesController.Instance.RedeemHack(5);
        Play("tap Play", "until Scratch", "tap Scratch", "until Collect");
        // With a time long past, the next review is due at once.
        ReviewManager.Instance!.NextReviewTime = DateTime.MinValue;
        NetworkConnectivityPinger.Connected = true;
        Play("tap Collect", "until Star5", "wait 1", "tap Star5", "tap Submit", "wait 0.5");
        var before = SweepstakesController.Instance.Glintmotes;
        Play("tap Rate");
        ServerWorld.Until(() => SweepstakesController.Instance.Glintmotes == before + 20);
        // Asks the service afresh, which must now offer nothing more for rating.
        SweepstakesController.Instance.Init();
        ServerWorld.Until(() => SweepstakesController.Instance.RateReward == 0);
        Play("tap NotNow", "until Collect", "wait 0.5", "tap Collect", "wait 2");
        Assert.False(Popups.IsOpen<ReviewPopup>());
    }
}
