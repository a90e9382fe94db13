/*
 * Counts completed levels towards a goal while a stock of prizes shrinks by the clock. No timer
 * runs: the progress holds the stock, the start of the current interval and its length, and
 * PrizesLeft works off the elapsed intervals whenever it is read. Begin sets these up.
 * OnLevelCompleted first asks whether the prizes are gone, which brings the stock up to date, and
 * only then counts the level.
 */
using SkiaSharp;

namespace Game;

/// <summary>A number of levels while there are prizes left. They become fewer with time, also while the game is closed.</summary>
public sealed class LevelChallengeHandler : LiveEvent
{
    const string Levels = "levels", Prizes = "prizes", Interval = "interval", StartSeconds = "start", LossTold = "loss_told";
    const int PrizesAtFirst = 97, FewerAtMost = 3, MoreBelow = 3, ShortestInterval = 90, LongestInterval = 240;

    public override string Type => "LevelChallenge";
    protected override string AccessName => "lc";
    public override string Icon => "trophy";
    public override SKColor Color => Palette.Hex("#E0A020");
    public override string Title => Localization.Localize("level_challenge_upper", "LEVEL CHALLENGE");
    public override (string, string)? Reminder => ("level_ch_pnl", Localization.Localize("reminder_level_challenge", "A special Level Challenge event is now active!"));
    protected override string RewardSource => Events.WG_LEVEL_CHALLENGE;

    /// <summary>Players are divided into groups with goals of their own.</summary>
    JsonDictionary Terms => Economy.getJsonDictionary("buckets")?.getJsonDictionary(App.Player.playerBucket) ?? new();

    public override int Done => Progress[Levels];
    public override int Goal => Math.Max(1, Terms.getInt("levels_required", 100));
    public override EventReward Reward => new(Terms.getInt("reward", 225), Terms.getInt("golden_currency_reward", 50));

    /// <summary>Who has reached the goal in time has a prize for sure.</summary>
    public override bool IsLost => Done < Goal && PrizesLeft == 0;

    public override string Explanation => string.Format(Localization.Localize("level_challenge_explanation", "Complete {0} levels to win!\n{1} prizes are left, and they become fewer."), Goal, PrizesLeft);

    public override string? Notice => IsCounting && Done < Goal && PrizesLeft is > 0 and var left
        ? string.Format(Localization.Localize("level_challenge_notice", "{0}/{1} levels, {2} prizes left"), Done, Goal, left) : null;

    protected override void Begin()
    {
        // The upper bound of Next is excluded, so −3 to 2 is added: 97 becomes 94 to 99. At least
        // one prize is there at the start.
        Progress[Prizes] = Math.Max(1, Terms.getInt("num_prizes_remaining", PrizesAtFirst) + Random.Shared.Next(-FewerAtMost, MoreBelow));
        Progress[StartSeconds] = Now;
        Progress[Interval] = NextInterval();
    }

    static int Now => (int)JsonDictionary.TotalSeconds(DateTimeCheat.UtcNow);

    /// <summary>Catches up on the time that has passed.</summary>
    public int PrizesLeft
    {
        // Reading this writes to the progress. It stops for good once the goal is reached, which
        // is what secures the prize.
        get
        {
            // An interval of 0 would never use up any time, so the loop requires a positive one.
            while (Progress[Prizes] > 0 && Done < Goal && Progress[Interval] is > 0 and var interval && Now - Progress[StartSeconds] >= interval)
            {
                Progress[Prizes]--;
                // Moves on by the interval and not to the present, so the remainder counts for the
                // next. After 250 seconds with intervals of 100 and 120, two prizes are gone and
                // 30 seconds are already spent of the third interval.
                Progress[StartSeconds] += interval;
                Progress[Interval] = NextInterval();
            }
            return Progress[Prizes];
        }
    }

    int NextInterval()
    {
        var shortest = Math.Max(1, Terms.getInt("cd_min", ShortestInterval));
        // The longest value is excluded: 90 and 240 give 90 to 239 seconds. The bound is at least
        // one above the shortest, so the range is never empty.
        return Random.Shared.Next(shortest, Math.Max(shortest + 1, Terms.getInt("cd_max", LongestInterval)));
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (!IsCounting)
            return;
        // Checked before the level is counted: if the last prize went during this level, even the
        // one that would have reached the goal comes too late.
        if (IsLost)
        {
            // The loss is told once; later levels pass without a word.
            if (Progress[LossTold] == 0)
                Popups.Open(new EventNotice { Event = this, Text = Localization.Localize("level_challenge_lost", "All prizes are gone. Be quicker next time!") });
            Progress[LossTold] = 1;
            return;
        }
        Progress[Levels]++;
        Succeed();
    }

    public override void Win() => Progress[Levels] = Goal;

    public override IEnumerable<LevelResult> Results => IsCounting && !IsLost ? [new(Icon, ProgressText)] : [];
}
