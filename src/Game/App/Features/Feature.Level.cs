namespace Game;

/// <summary>Where a feature takes part in a level, in the order in which it happens.</summary>
public partial class Feature
{
    /// <summary>A game of its own runs on the level: nobody is taken by the hand there.</summary>
    public virtual bool PlaysOwnGame => false;

    /// <summary>The player works against its clock: nothing else is to catch the eye.</summary>
    public virtual bool HasClock => false;

    /// <summary>The player is choosing or learning something of it, and wants no other news.</summary>
    public virtual bool HoldsEye => false;

    /// <summary>What it last said is still to be read: notices wait.</summary>
    public virtual bool IsTelling => false;

    /// <summary>The level answers to the player and is on record as begun.</summary>
    public virtual void OnLevelBegun(PlayedLevel level) { }

    /// <summary>The level is won and the player's progress has moved on. The chapter's reward comes next.</summary>
    public virtual void OnLevelCompleted(PlayedLevel level) { }

    /// <summary>What it has brought the player in the level just finished.</summary>
    public virtual IEnumerable<LevelResult> Results => [];

    /// <summary>Said once, at the end of the level from which on the clear popup shows something of it.</summary>
    public virtual string? Novelty => null;

    /// <summary>Said at the end of a level that has no such news.</summary>
    public virtual string? Remark => null;

    /// <summary>Coins on top of those of a finished chapter.</summary>
    public virtual ChapterBonus? ChapterBonus => null;

    /// <summary>Something on top of what a daily challenge with so many stars brings.</summary>
    public virtual ChallengeBonus? ExtraForChallenge(int stars) => null;

    /// <summary>Fills the break between two levels, such as with an ad, and then goes on. False when it has nothing.</summary>
    public virtual bool ShowBreak(Action then) => false;

    /// <summary>The clear popup is closed and the next scene on its way.</summary>
    public virtual void OnLevelClosed() { }
}
