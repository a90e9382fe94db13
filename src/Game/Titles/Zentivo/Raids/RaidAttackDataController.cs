/*
 * Holds the forest profiles by their numbers, two pools that list only such numbers, and the
 * player's news. Cache fills a pool through Remember, and GetRandomOpponent turns the numbers back
 * into profiles, so a number is of use only once its profile is remembered. News come in through
 * ProcessNewsArticles, which stores them and reports the new ones to analytics. The news and the
 * times up to which they were processed and seen are kept in Preferences; profiles and pools live
 * only in memory.
 */
using System.Collections;
using Game;

namespace Zentivo;

/// <summary>The forests that can be visited, and the news of the player's own.</summary>
public sealed class RaidAttackDataController
{
    const string NewsKey = "znv_news_list", ProcessedKey = "znv_news_lastproc_ts", SeenKey = "znv_news_lastseen_ts";
    const float LeastMadeUp = 0.3f;

    readonly Dictionary<int, UserForestProfile> profiles = [];
    /// <summary>
    /// Null until NewsArticles is first read, which loads the kept news; ProcessNewsArticles
    /// replaces the whole list.
    /// </summary>
    List<NewsArticle>? articles;

    /// <summary>Whom the player may raid, and whom attack: their forests' numbers.</summary>
    public List<int> cachedOpponentPoolRaid { get; } = [];
    public List<int> cachedOpponentPoolAttack { get; } = [];

    /// <summary>The player's own, as the server first told of it.</summary>
    public UserForestProfile? myself { get; set; }

    /// <summary>The latest first.</summary>
    public List<NewsArticle> NewsArticles => articles ??= [.. (Json.Read(Preferences.GetText(NewsKey, "[]")) as IList ?? Array.Empty<object>()).OfType<IDictionary>().Select(NewsArticle.From)];

    DateTime LastProcessedNewsTimestamp { get => Time(ProcessedKey); set => Preferences.SetText(ProcessedKey, value.ToString("O")); }

    public DateTime LastSeenNewsTimestamp { get => Time(SeenKey); set => Preferences.SetText(SeenKey, value.ToString("O")); }

    public int UnseenNewsCount => NewsArticles.Count(article => article.time > LastSeenNewsTimestamp);

    public string QA_RaidPoolIds => Describe(cachedOpponentPoolRaid);
    public string QA_AttackPoolIds => Describe(cachedOpponentPoolAttack);

    /// <summary>What the server offers takes the place of what there was; one that was made up joins it. Without an offer all stays.</summary>
    public void Cache(List<int> pool, IReadOnlyList<UserForestProfile> offered, bool areDummies)
    {
        if (offered.Count > 0 && !areDummies)
            pool.Clear();
        foreach (var profile in offered)
            pool.Add(Remember(profile).serverId);
    }

    /// <summary>
    /// Returns the profile that is kept, which needn't be the one passed in: for a known number the
    /// new data is merged into the existing object, so use the result and not the argument.
    /// </summary>
    public UserForestProfile Remember(UserForestProfile profile)
    {
        if (profiles.TryGetValue(profile.serverId, out var known))
            known.Merge(profile);
        else
            profiles[profile.serverId] = known = profile;
        // A forest has trees, whatever is told of it.
        if (known.map?.Trees.Any() != true)
            known.map = ZentivoGameEconHelper.CreateMap(known.level, 0, float.Lerp(LeastMadeUp, 1, Random.Shared.NextSingle()));
        return known;
    }

    public UserForestProfile? GetUserProfile(int serverId) => profiles.GetValueOrDefault(serverId);

    /// <summary>A player if there is one; null when nobody is there.</summary>
    public UserForestProfile? GetRandomOpponent(List<int> pool)
    {
        var there = pool.Select(GetUserProfile).OfType<UserForestProfile>().ToArray();
        var players = there.Where(profile => !profile.IsDummyAccount).ToArray();
        // Made-up forests are drawn from only when the pool has no player's: with 2 players'
        // numbers and 5 made-up ones, each of the 2 has an even chance.
        var choice = players.Length > 0 ? players : there;
        return choice.Length > 0 ? choice[Random.Shared.Next(choice.Length)] : null;
    }

    public void ProcessNewsArticles(List<NewsArticle>? news)
    {
        // Null or empty news leave the kept list and its times as they are.
        if (news is not { Count: > 0 })
            return;
        articles = [.. news.OrderByDescending(article => article.time)];
        Preferences.SetText(NewsKey, Json.Write(articles.ConvertAll(article => (object)article.Encode())));
        var shields = Currency.Shields.Count;
        // The list runs latest first, so it is reversed to count the shields down in the order of
        // events: with 2 shields, two new blocked attacks report 1 and then 0. The filter reads
        // the processed time anew for each article, so that time may move on only after the loop.
        foreach (var article in Enumerable.Reverse(articles).Where(article => article.time > LastProcessedNewsTimestamp))
            Track(article, ref shields);
        // The sorting above makes the first article the latest, so only later ones are tracked
        // next time.
        LastProcessedNewsTimestamp = articles[0].time;
        PreferenceSaver.SavePlayerPrefs();
    }

    static void Track(NewsArticle article, ref int shields)
    {
        var tracked = new Dictionary<string, object>();
        // Attack is asked first, so a message with the words of both is tracked as an attack only.
        if (article.IsAttack)
        {
            if (article.IsBlocked)
                shields = Math.Max(0, shields - 1);
            if (article.sender.IsPlayer)
                tracked["Attacker ID"] = article.sender.userServerId;
            (tracked["Shield Used"], tracked["Shields Remaining"]) = (article.IsBlocked, shields);
            App.Tracker.track("Attacked", tracked);
        }
        else if (article.IsRaid)
        {
            if (article.sender.IsPlayer)
                tracked["Raider ID"] = article.sender.userServerId;
            App.Tracker.track("Raided", tracked);
        }
    }

    /// <summary>
    /// One line for each number with a known profile, red for a made-up forest and green for a
    /// player's.
    /// </summary>
    string Describe(List<int> pool) => string.Join("\n", pool.Select(GetUserProfile).OfType<UserForestProfile>()
        .Select(profile => $"<color=#{(profile.IsDummyAccount ? "EE0000" : "00EE00")}>{RichText.Escape(profile.name)}: lvl{profile.level}</color>"));

    static DateTime Time(string key) => KeptTime.Last(DateReader.Parse(Preferences.GetText(key), DateTime.MinValue).ToUniversalTime());
}
