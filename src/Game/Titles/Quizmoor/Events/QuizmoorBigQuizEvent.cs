/*
 * Counts the levels gained since the event began. Begin stores the starting level in Progress, and
 * Done is the distance from it, never below 0, to be held against a goal that the economy can set.
 * Quizzes aren't counted one by one: a finished category only calls Succeed.
 */
using Game;
using SkiaSharp;

namespace Quizmoor;

/// <summary>Many levels within the event's time.</summary>
public sealed class QuizmoorBigQuizEvent : QuizEvent
{
    const string StartLevel = "level";
    const int UsualGoal = 100, UsualGems = 100;

    public override string Type => "BigQuiz";
    public override string Icon => "hundred";
    public override SKColor Color => Palette.Hex("#E0508C");
    public override string Title => Localization.Localize("the_big_quiz_upper", "THE BIG QUIZ");
    public override string TrackedAs => "Big Quiz Event";
    protected override string RewardSource => "BigQuizEvent";

    public override int Done => Math.Max(0, Level - Progress[StartLevel]);
    public override int Goal => Math.Max(1, Economy.getInt("lvls", UsualGoal));
    public override EventReward Reward => new(Gems: Economy.getInt("g_rew", UsualGems));
    public override string Explanation => string.Format(Localization.Localize("big_quiz_explanation", "Complete {0} levels before the time is up to get a huge reward!"), Goal);

    protected override void Begin() => Progress[StartLevel] = Level;

    public override void OnCategoryComplete(string category) => Succeed();

    /// <summary>
    /// Moves the stored start back until Done equals Goal: at level 130 with a goal of 100 it
    /// becomes 30.
    /// </summary>
    public override void Win() => Progress[StartLevel] = Level - Goal;
}
