/*
 * Reads the standings, the prize tiers and the player's rank from the server's data each time they
 * are asked for, and keeps only the last known rank in the progress. OnRunUpdated compares that
 * with the new rank and notes a climb, which OnLevelBegun announces on the event's badge. Once a
 * final rank is there and the run has ended, the event is settled: Reward then finds the tier that
 * holds the rank, and the popup changes from the standings to the result.
 */
using System.Collections;
using SkiaSharp;

namespace Game;

/// <summary>The golden currency earned in a few days against that of a hundred others. The server ranks.</summary>
public sealed class LeaderboardEventHandler : GoldenRace
{
    const string KnownRank = "rank";

    /// <summary>
    /// Set when new data arrives and used up when the climb is announced, which may be some levels
    /// later.
    /// </summary>
    bool hasClimbed;

    public override string Type => "Leaderboard";
    protected override string AccessName => "lb";
    public override string Icon => "medal-gold";
    public override SKColor Color => Palette.Hex("#3F7FD0");
    public override string Title => Localization.Localize("leaderboard_upper", "LEADERBOARD");
    public override (string, string)? Reminder => ("leadrbrd_pnl", Localization.Localize("reminder_leaderboard", "Leaderboards are active! Come compete to earn coins!"));
    protected override string RewardSource => "Leaderboard Reward";
    protected override string Unit => "apples";
    public override string Explanation => string.Format(Localization.Localize("leaderboard_explanation", "Earn {0} and climb!"), App.Meta.GetGoldenCurrencyName());

    /// <summary>Every word counts for it: in a level the others come first.</summary>
    public override bool IsInPlay => false;

    /// <summary>What the first has.</summary>
    public override int Goal => Math.Max(1, Ranking.FirstOrDefault()?.Apples ?? 1);
    public override string ProgressText => RankText;

    /// <summary>
    /// The final rank goes before the running one; 0 means that there is none yet.
    /// </summary>
    public int Rank => Data.getInt("final_rank", Data.getInt("rank", 0));
    /// <summary>
    /// In an open tier the tier's range stands for the rank: if it begins at 51, rank 70 reads as
    /// 51+.
    /// </summary>
    public string RankText => Rank == 0 ? "-" : Tiers.Find(tier => tier.Last < 0 && tier.Holds(Rank)) is { } open ? open.Ranks : LocalNumbers.Show(Rank);

    public List<LeaderboardTier> Tiers => [.. (Economy.getList("value") ?? []).OfType<IDictionary>()
        .Select(tier => new LeaderboardTier(LooseValue.Read(tier["min"], 0), LooseValue.Read(tier["max"], 0), LooseValue.Read(tier["rew"], 0)))];

    /// <summary>
    /// Keeps the order of the data. Goal takes the first entry for the leader and Rival the last
    /// one ranked before the player, so both rely on the best coming first.
    /// </summary>
    public List<LeaderboardPlayerInfo> Ranking => [.. (Data.getList("leaderboard") ?? []).OfType<IDictionary>().Select(Read)];

    /// <summary>Who is just before the player, and by how much.</summary>
    public (string Name, int Lead)? Rival => Ranking.LastOrDefault(player => player.Rank < Rank) is { } next && !IsSettled ? (next.Name, Math.Max(1, next.Apples - Done + 1)) : null;

    /// <summary>The server has told how it ended.</summary>
    public bool IsSettled => Data.Contains("final_rank") && Run?.GetPhase() == GameEventV2.Phase.Ended;

    /// <summary>
    /// A tier that pays 0 gives no reward at all, just like a rank outside the tiers.
    /// </summary>
    public override EventReward? Reward => IsSettled && Tiers.Find(tier => tier.Holds(Rank))?.Reward is > 0 and var coins ? new(Coins: coins) : null;
    public override bool IsReady => Reward != null && !IsCollected;

    /// <summary>Not for who took no part.</summary>
    public override bool IsOver => App.Meta.supportsEvents && IsSettled && !IsCollected && (Reward != null || Done > 0);
    /// <summary>
    /// Stays on after the run for as long as there is a result to tell.
    /// </summary>
    public override bool IsOn => base.IsOn && Data.Contains("leaderboard") || IsOver;

    protected override void OnRunUpdated()
    {
        base.OnRunUpdated();
        if (IsSettled || Data.getInt("rank", 0) is not (> 0 and var rank) || rank == Progress[KnownRank])
            return;
        // Must come before the known rank is overwritten. From 40 to 30 is a climb; a first rank
        // is not, because the known one is still 0. A rank within an open tier does not count, and
        // a fall wipes out a climb not yet told.
        hasClimbed = rank < Progress[KnownRank] && RankText == LocalNumbers.Show(rank);
        Progress[KnownRank] = rank;
    }

    /// <summary>A better rank is worth a word, unless it is among those that bring nothing.</summary>
    public override void OnLevelBegun(PlayedLevel level)
    {
        // If the badge cannot be shown now, the climb stays noted for a later level.
        if (!hasClimbed || !IsRunning || !PlayMode.IsNormal || EventBadge.Show(this) is not { } badge)
            return;
        hasClimbed = false;
        PlaySound();
        badge.Announce(string.Format(Localization.Localize("leaderboard_rank_up", "You've climbed to rank {0}!"), RankText));
    }

    public override IEnumerable<StartPopup> StartPopups => TellResultIn<LeaderboardCompletePopup>();

    protected override Popup MakePopup() => IsSettled ? new LeaderboardCompletePopup { Board = this } : new LeaderboardPopup { Board = this };

    public override void Win() => OnGoldenEarned(5000);

    LeaderboardPlayerInfo Read(IDictionary entry)
    {
        var (rank, person) = (LooseValue.Read(entry["rank"], 0), entry["membership"] as IDictionary);
        // The player's entry is the one whose rank equals the index in the data. Name and picture
        // then come from the local profile instead of the server's entry.
        var isPlayer = rank == Data.getInt("index", 0);
        return new(rank, isPlayer ? SocialManager.ProfileName : $"{person?["name"]}", isPlayer ? SocialManager.AvatarID : LooseValue.Read(person?["avatar"], 0),
            LooseValue.Read(entry["stats"], 0), LooseValue.Read(person?["is_own"], false), isPlayer);
    }
}
