/*
 * Pays more for finished chapters once the player has joined, and joining takes one finished
 * chapter. OnLevelClosed records it in Progress, and HasJoined reads it back for the texts, the
 * results, the notice and ChapterBonus. Until then the texts only invite, and no bonus is given.
 */
using SkiaSharp;

namespace Game;

/// <summary>Who finishes a chapter while it goes on gets more for every further one.</summary>
public sealed class ExtraChapterEventHandler : LiveEvent
{
    const string Joined = "joined";

    public override string Type => "ExtraChapterRewards";
    protected override string AccessName => "ecr";
    public override string Icon => "gift";
    public override SKColor Color => Palette.Hex("#D24B4B");
    public override string Title => Localization.Localize("extra_chapter_reward_upper", "EXTRA CHAPTER REWARDS");
    public override (string, string)? Reminder => ("extra_chp_pnl", Localization.Localize("reminder_chapter_rewards", "Extra Chapter Rewards are now available! Earn DOUBLE the coins for every Chapter completed!"));

    /// <summary>
    /// Texts show the whole factor, but ChapterBonus adds just Factor - 1 of the usual reward: with
    /// a factor of 3 and a reward of 100 it brings 200 on top.
    /// </summary>
    static float Factor => App.getGameEcon.extraChapterEventMultiplier;

    bool HasJoined => Progress[Joined] > 0;

    /// <summary>The way through the present chapter.</summary>
    public override int Done => PlayMode.IsNormal ? PlayMode.Current.ChapterProgress.Done : 0;
    /// <summary>
    /// Outside normal play the pair reads 0/1, an empty bar whose goal still isn't zero.
    /// </summary>
    public override int Goal => PlayMode.IsNormal ? PlayMode.Current.ChapterProgress.All : 1;

    public override string ProgressText => HasJoined
        ? string.Format(Localization.Localize("x_chapter_rewards_upper", "{0}X CHAPTER REWARDS"), Factor)
        : Localization.Localize("complete_a_chapter_upper", "COMPLETE A CHAPTER");

    public override string LevelText => $"{Done}/{Goal}";

    public override string Explanation => string.Format(HasJoined
        ? Localization.Localize("chapter_rewards_unlocked", "{0}X Chapter Rewards unlocked for a limited time!")
        : Localization.Localize("complete_chapter", "Complete a Chapter to unlock {0}X Chapter Rewards!"), Factor);

    /// <summary>The chapter by which the player joins brings what it always does.</summary>
    public override ChapterBonus? ChapterBonus => HasJoined && PlayMode.IsNormal && IsRunning
        ? new("Extra Chapter Rewards", Icon, "extra_chapter_reward_upper", "EXTRA CHAPTER REWARDS", (decimal)((float)App.getGameEcon.InitialChapterClearedReward * (Factor - 1)), IsEarned: true)
        : null;

    public override IEnumerable<LevelResult> Results => IsCounting && HasJoined ? [new(Icon, $"{Factor}X")] : [];

    public override string? Notice => IsCounting && HasJoined ? string.Format(Localization.Localize("chapter_complete_reward_upper", "{0} X CHAPTER COMPLETE REWARD"), Factor) : null;

    /// <summary>From here on there is something new to read about it.</summary>
    public override void OnLevelClosed()
    {
        // Who has joined stops here, so further chapters don't mark the event as unseen again.
        if (!IsCounting || HasJoined || !PlayMode.Current.IsChapterComplete)
            return;
        Progress[Joined] = 1;
        Progress.IsSeen = false;
    }
}
