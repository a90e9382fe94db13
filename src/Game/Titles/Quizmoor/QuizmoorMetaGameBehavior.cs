/*
 * Answers the shared meta game's questions for this title: which store packs appear, which
 * features are on, what the golden currency is called and what a new player starts with. Many
 * members are fixed answers; others read the economy, the balances or a stored counter. Two do
 * more than answer: the bundle check counts its own showings, and the home button asks first when
 * a challenge is being played.
 */
using Game;

namespace Quizmoor;

public sealed class QuizmoorMetaGameBehavior : MetaGameBehavior
{
    /// <summary>
    /// Compared exactly with a pack's SalePrice, so a pack stays in the store only if its price is
    /// one of these float values; one at 3.99 is dropped.
    /// </summary>
    static readonly float[] coinPackPrices = [0.99f, 2.99f, 4.99f, 9.99f, 19.99f, 49.99f];

    public override bool AsksOnlyTheUnhappy => true;
    public override Type getDefinitions<T>() => typeof(QuizmoorPackageDefinitions);
    public override List<PurchaseModel> FilterStoreCoinPacksPerGame(List<PurchaseModel> unfiltered) => [.. unfiltered.Where(pack => coinPackPrices.Contains(pack.SalePrice))];

    /// <summary>Tickets bring gems here, and have prices of their own.</summary>
    public override Package FilterSubscription(Package ticket) => ticket with { SalePrice = ticket.Id == "id_golden_ticket_subscription" ? 16.99f : 3.99f, RegularPrice = null };
    public override bool subscriptionGrantsGems => true;
    public override bool canShowGoldenTicketStoreItem => false;
    public override bool offersTicketInLobby => true;

    public override string GetShareTextScreenShot() => "I found a new quiz game! {0}";

    public override bool supportsAdaptiveRewardedVideoReward => false;
    public override bool supportsEvents => true;
    public override bool supportsFeatureMenu => true;
    public override bool supportsGOTDPopup => false;
    public override bool supportsEmailCollectPopup => false;
    public override bool supportsRecommendPopup => false;
    public override bool supportsFBConnect => false;
    public override bool supportsChallenges => false;
    public override bool supportsRecaptureNotifications => false;
    public override bool supportsWordIQ => false;
    public override bool supportsFBShare => false;
    public override bool purchasesAlwaysRemoveAds => false;
    public override bool leaguesRewardsCoins => false;
    public override bool playMusicInLeagues => false;
    public override bool supportsLeaguesUnlockingAnimation => true;
    public override bool supportsLeaguesLowPointJoinLock => true;
    public override bool PiggyBankUsesGems => true;

    /// <summary>Until one is bought, and not for ever.</summary>
    public override bool ShouldShowLTBPopup(int levelSincePopup, int Interval)
    {
        const string timesShownKey = "ltbtotal";
        const int mostTimes = 8;
        var shown = Preferences.GetInt(timesShownKey);
        // Each condition is enough to refuse. The player's level must be above the unlock level,
        // not equal to it, while levelSincePopup may equal Interval. An empty list of bundles
        // refuses too, and only the first available bundle is checked for an earlier purchase.
        if (App.Player.level <= App.getGameEcon.ltb_unlockLevel || shown >= mostTimes || levelSincePopup < Interval || LimitedTimeBundlesManager.Instance is not { Available: [var first, ..] } bundles || bundles.BoughtOf(first) > 0)
            return false;
        // A yes is counted here, so call this only when the popup will really be shown: with 7
        // stored, this call stores 8 and returns true, and the next one returns false. Refusals
        // leave the count alone.
        Preferences.SetInt(timesShownKey, shown + 1);
        return true;
    }

    public override string GetGoldenCurrencyName() => Localization.Localize("stars", "Stars", false);
    public override string GetGoldenCurrencyNameUpper() => Localization.Localize("stars_upper", "STARS", false);
    public override decimal PlayerInitialCoins => QuizmoorEcon.Current.startingCoins;
    public override int PlayerInitialGems => QuizmoorEcon.Current.startingGems;

    public override IReadOnlyList<(string Key, string Default)> LeagueHints() => [("QZTleague_loading_hint_1", "Earn League Points by answering questions correctly!")];

    /// <summary>
    /// Writes into the caller's dictionary, which must exist, and replaces the two entries if they
    /// are there already. The amounts are those at the moment of the call.
    /// </summary>
    public override void AppendPurchaseTracking(ref Dictionary<string, object> properties, PurchaseModel purchase) =>
        (properties["Current Gems"], properties["Current Stars"]) = (Currency.Gems.Count, Currency.Golden.Count);

    /// <summary>A friend's challenge can't be taken up again.</summary>
    public override void OnClickHome()
    {
        if (PlayMode.Current is not ChallengeMode { IsPlaying: true } challenge)
        {
            base.OnClickHome();
            return;
        }
        // Opening the message abandons nothing yet: Abandon is only handed over as the action of
        // HOME, and CANCEL has none.
        Popups.OpenNext(new Message
        {
            Title = Localization.Localize("are_you_sure", "Are You Sure?"),
            Text = Localization.Localize("leave_challenge", "Returning home will abandon the challenge."),
            Answers = { new(Localization.Localize("home_upper", "HOME"), challenge.Abandon), new(Localization.Localize("cancel_upper", "CANCEL")) },
        });
    }
}
