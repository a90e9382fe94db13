using System.Collections;

namespace Game;

/// <summary>
/// Golden currency that the player wins is also the club's, point for point. It is collected here and sent at most every half minute. A delivery
/// has a number of its own and is sent until the server has answered: it counts once.
/// </summary>
public partial class LeaguesManager
{
    const double BetweenDeliveries = 30;
    const int LargestDelivery = 100_000;

    [SoftSaved("PP_iuon213-xzc", Least = 0)] public int CachedPoints;
    [SoftSaved("leagues_delivery")] string delivery = "";
    [SoftSaved("leagues_delivery_points", Least = 0)] int deliveryPoints;
    [SoftSaved("leagues_last_cont_day")] DateTime lastDayWithoutClub;
    [SoftSaved("leagues_offers_club")] public bool OffersClub;

    double lastDelivery = -BetweenDeliveries;
    bool isDelivering;

    /// <summary>Won and not yet in the club.</summary>
    public int PointsUnderWay => CachedPoints + deliveryPoints;

    public override void OnGoldenEarned(int amount)
    {
        if (!IsAvailable() || amount <= 0)
            return;
        if (KnownGuild < 0)
        {
            // Once a day, who has no club is reminded of what it would have brought.
            OffersClub |= lastDayWithoutClub != DateTimeCheat.Today;
            lastDayWithoutClub = DateTimeCheat.Today;
            Save();
            return;
        }
        CachedPoints = (int)Math.Min((long)CachedPoints + amount, int.MaxValue);
        Save();
        if (Clock.RealNow - lastDelivery >= BetweenDeliveries)
            Deliver();
    }

    void Flush()
    {
        if (PointsUnderWay > 0)
            Deliver();
    }

    void Deliver()
    {
        if (isDelivering || KnownGuild < 0 || !CanAsk)
            return;
        if (deliveryPoints == 0)
        {
            if (CachedPoints == 0)
                return;
            (delivery, deliveryPoints) = (Guid.NewGuid().ToString("N"), Math.Min(CachedPoints, LargestDelivery));
            CachedPoints -= deliveryPoints;
            Save();
        }
        (isDelivering, lastDelivery) = (true, Clock.RealNow);
        var sent = delivery;
        Data.GivePoints(KnownGuild, deliveryPoints, delivery, Arrived, refusal =>
        {
            isDelivering = false;
            // Who is no longer in that club can't bring it anything.
            if (refusal != null && sent == delivery)
                EndDelivery();
        });

        void Arrived(IDictionary answer)
        {
            isDelivering = false;
            if (sent != delivery || !this.Exists())
                return;
            TrackPoints(deliveryPoints);
            var reward = LooseValue.Read<decimal>(answer["reward"], 0);
            if (reward > 0)
                Currency.Coins.Pay(reward, Events.LEAGUES_DAILY_REWARD);
            EndDelivery();
            // Between two scenes there is nowhere to say so.
            if (reward > 0 && WindowFamilies.InFront != null)
                Popups.Open(new MessageFlyout { Text = string.Format(Localization.Localize("club_daily_reward", "+{0} coins: today's first points for your club!"), LocalNumbers.Show(reward)) });
        }
    }

    void EndDelivery()
    {
        (delivery, deliveryPoints) = ("", 0);
        Save();
    }

    /// <summary>They were won for a club that the player has left.</summary>
    void ForgetPoints() => (CachedPoints, delivery, deliveryPoints) = (0, "", 0);
}
