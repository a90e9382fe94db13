namespace Game;

/// <summary>Where a feature takes part in a level of words on a board.</summary>
public partial class Feature
{
    /// <summary>Adds its buttons and displays to the board's scene, beside what it adds to that of any level.</summary>
    public virtual void AddTo(BoardScreen screen) { }

    /// <summary>Another level in place of the one that is due. Each feature sees what those before it made of it.</summary>
    public virtual GameLevel? Replace(GameLevel level) => null;

    /// <summary>The player has chosen harder levels: none is skipped, and hints cost less.</summary>
    public virtual bool PlaysHarderLevels => false;

    /// <summary>The rows stand, and tiles may be put on them. <see cref="OwnRow"/> keeps others away.</summary>
    public virtual void OnBoardLoaded(GameLevel level) { }

    /// <summary>The index of the row that carries its tile.</summary>
    public virtual int? OwnRow => null;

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

    /// <summary>A word of a run has earned something; the level's record says how much that is in all.</summary>
    public virtual void OnStreakEarned(GameLevel level) { }

    /// <summary>A word of a run has earned this much, which was paid already. The level's record says what it has brought in all.</summary>
    public virtual void OnStreakPaid(GameLevel level, int earned) { }
}

/// <summary>A hint that showed a cell.</summary>
/// <param name="IsPicked">The player chose the cell.</param>
/// <param name="GivenBy">Whose free hint it was.</param>
public sealed record HintUse(AnswerRow Row, Cell Cell, bool IsFree, bool IsPicked, Feature? GivenBy);

/// <param name="TrackedAs">The name under which analytics learn of it.</param>
public sealed record HintDiscount(decimal Amount, string TrackedAs);
