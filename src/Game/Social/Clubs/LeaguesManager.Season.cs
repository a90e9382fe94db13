using System.Collections;

namespace Game;

/// <summary>The end of a season: its result is kept here until the player collects the reward. The server sends it until it hears that it is kept.</summary>
public partial class LeaguesManager
{
    [SoftSaved("leagues_season_result")] string keptSeason = "";
    [SoftSaved("leagues_season_taken")] internal int SeasonTaken;

    SeasonResult? season;

    /// <summary>The last season's result while its reward waits to be collected.</summary>
    public SeasonResult? Season => keptSeason.Length == 0 ? null : season ??= SeasonResult.Read(Json.Read(keptSeason) as IDictionary);

    /// <summary>The server still has to hear that the result is kept.</summary>
    internal bool OwesThanks { get; private set; }

    void TakeSeason(IDictionary answer)
    {
        OwesThanks = false;
        // The next one comes when this one is collected.
        if (SeasonResult.Read(answer) is not { } result || result.Season > SeasonTaken && Season != null)
            return;
        OwesThanks = true;
        if (result.Season <= SeasonTaken)
            return;
        SeasonTaken = result.Season;
        if (result.Reward >= 0)
            (season, keptSeason) = (null, SeasonResult.Keep(answer));
        else
            OffersClub = true;
        Save();
    }

    /// <summary>Pays the reward, once.</summary>
    public void CollectSeason()
    {
        if (Season is not { } result)
            return;
        TrackSeason(result);
        ForgetSeason();
        Save();
        if (result.Reward > 0)
            SeasonCurrency.Pay(result.Reward, Events.LEAGUES_SEASON_REWARD);
    }

    public static Currency SeasonCurrency => App.Meta.leaguesRewardsCoins ? Currency.Coins : Currency.Gems;

    /// <summary>Only who is in a club is paid.</summary>
    public void DropSeason()
    {
        ForgetSeason();
        Save();
    }

    void ForgetSeason() => (keptSeason, season) = ("", null);
}
