namespace Game;

/// <summary>A number of levels before the weekend is over.</summary>
public sealed class WildWeekendHandler : LiveEvent
{
    const int econ_default_levels = 50, econ_default_award = 200;
    const string Levels = "levels";

    public override string Type => "WildWordWeekend";
    protected override string AccessName => "www";
    public override string Icon => "rocket";
    public override string Title => Localization.Localize("wild_word_event_upper", "WILD WORD EVENT");
    protected override string RewardSource => "Wild Weekend Complete";

    public override int Done => Progress[Levels];
    public override int Goal => Economy.getInt(Levels, econ_default_levels) is >= 1 and var levels ? levels : econ_default_levels;
    public override EventReward Reward => EventReward.Read(Economy.getJsonDictionary("rew_v2"), econ_default_award);

    public override string Explanation => string.Format(Reward.Game == BonusGame.None
        ? Localization.Localize("wild_word_coins", "Complete {0} levels before the time is up to earn {1} Coins!")
        : Localization.Localize("wild_word_game", "Complete {0} levels before the time is up to play for a big prize!"), Goal, Reward.Coins);

    public override void OnLevelCompleted(GameLevel level)
    {
        if (!IsCounting)
            return;
        Progress[Levels]++;
        Succeed();
    }

    public override void Win() => Progress[Levels] = Goal;

    public override IEnumerable<LevelResult> Results => IsCounting ? [new(Icon, ProgressText)] : [];
}
