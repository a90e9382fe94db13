using Game;

namespace Quizmoor;

/// <summary>A live event of the quiz: it takes part in what the player is offered, and counts quizzes.</summary>
public abstract class QuizEvent : LiveEvent
{
    public static IEnumerable<QuizEvent> All => Features.All<QuizEvent>().Where(one => one.IsOn);

    /// <summary>Marks the offers for which it counts, or puts others in their place.</summary>
    public virtual void Register(List<QuizmoorCategorySelectionInfo> offers) { }

    public virtual void OnCategorySelected(QuizmoorCategorySelectionInfo choice) { }

    /// <summary>A quiz was won.</summary>
    public virtual void OnCategoryComplete(string category) { }

    /// <summary>What a paid quiz brings on top.</summary>
    public virtual int BonusStars(QuizResult result) => 0;

    protected static int Level => App.Meta.PlayerLevel;

    /// <summary>The level at which it comes next.</summary>
    protected static int LevelIn(int least, int most) => Level + Random.Shared.Next(least, Math.Max(least, most) + 1);
}
