/*
 * Asks for a review and offers scratch cash as long as the service's reward isn't zero. Rate
 * reports it to the service, asks for the in-app review and closes.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>A review brings scratch cash, which the prize service gives once.</summary>
public sealed class RubblonReviewPopup : ReviewPopup
{
    static int Cents => SweepstakesController.Instance.RateReward;

    protected override SceneObject?[] Reward() => Cents == 0
        ? [Paragraph(Localization.Localize("rvk_review_again", "Would you tell others about it?"))]
        :
        [
            Paragraph(Localization.Localize("rvk_review", "Would you tell others about it? There is Scratch Cash in it for you.")),
            InRow(20, Icon("rubblon-ticket", 110), Heading("+" + RubblonCurrencyDisplay.Dollars(Cents / 100m), 84, Palette.DeepAccent, "amount")),
        ];

    protected override void Rate()
    {
        // Read before the report, so that the popup opened later names the amount offered here,
        // even if the service's reward has changed by then.
        var cents = Cents;
        if (cents > 0)
            SweepstakesController.Instance.Rated(given: () => Popups.OpenNext(new RubblonGotScratchCashPopup { Cents = cents }));
        ReviewManager.ShowInAppReview(MostStars);
        Close();
    }
}
