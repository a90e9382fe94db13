namespace Game;

/// <summary>Where a feature takes part in a level, in the order in which it happens.</summary>
public partial class Feature
{
    /// <summary>Another level in place of the one that is due. Each feature sees what those before it made of it.</summary>
    public virtual GameLevel? Replace(GameLevel level) => null;

    /// <summary>The player has chosen harder levels: none is skipped, and hints cost less.</summary>
    public virtual bool PlaysHarderLevels => false;

    /// <summary>A game of its own runs on the level: nobody is taken by the hand there.</summary>
    public virtual bool PlaysOwnGame => false;

    /// <summary>The player works against its clock: nothing else is to catch the eye.</summary>
    public virtual bool HasClock => false;

    /// <summary>The rows stand, and tiles may be put on them. <see cref="OwnRow"/> keeps others away.</summary>
    public virtual void OnBoardLoaded(GameLevel level) { }

    /// <summary>The index of the row that carries its tile.</summary>
    public virtual int? OwnRow => null;

    /// <summary>The wheel is in use and the level is on record as begun.</summary>
    public virtual void OnLevelBegun(GameLevel level) { }

    /// <summary>An answer was placed or an extra word found.</summary>
    /// <param name="byHints">A hint showed the answer's last letter.</param>
    public virtual void OnWord(string word, bool isExtra, bool byHints) { }

    /// <summary>A word of three letters or more that is none here.</summary>
    public virtual void OnWrongWord(string word) { }

    /// <summary>Leads the next hint to another row, such as the one with its tile.</summary>
    public virtual AnswerRow? RowForHint(IReadOnlyList<AnswerRow> rows, bool isPickerHint) => null;

    /// <summary>What it takes off the price of a hint.</summary>
    public virtual HintDiscount? HintDiscount => null;

    /// <summary>The next hint costs nothing because of it, unless the player chooses the cell. <see cref="HintUse.GivenBy"/> tells whose was taken.</summary>
    public virtual bool GivesFreeHint => false;

    public virtual void OnHint(HintUse hint) { }

    /// <summary>The level just finished was the last one of its book.</summary>
    public virtual void OnBookCompleted() { }

    /// <summary>The last answer stands and the player's progress has moved on. The chapter's reward comes next.</summary>
    public virtual void OnLevelCompleted(GameLevel level) { }

    /// <summary>What it has brought the player in the level just finished.</summary>
    public virtual IEnumerable<LevelResult> Results => [];

    /// <summary>Coins on top of those of a finished chapter.</summary>
    public virtual ChapterBonus? ChapterBonus => null;

    /// <summary>Something on top of what a daily challenge with so many stars brings.</summary>
    public virtual ChallengeBonus? ExtraForChallenge(int stars) => null;

    /// <summary>Fills the break between two levels, such as with an ad, and then goes on. False when it has nothing.</summary>
    public virtual bool ShowBreak(Action then) => false;

    /// <summary>The clear popup is closed and the next scene on its way.</summary>
    public virtual void OnLevelClosed() { }
}

/// <summary>A hint that showed a cell.</summary>
/// <param name="IsPicked">The player chose the cell.</param>
/// <param name="GivenBy">Whose free hint it was.</param>
public sealed record HintUse(AnswerRow Row, Cell Cell, bool IsFree, bool IsPicked, Feature? GivenBy)
{
    public bool CompletesRow => Row.isShown;
}

/// <param name="TrackedAs">The name under which analytics learn of it.</param>
public sealed record HintDiscount(decimal Amount, string TrackedAs);
