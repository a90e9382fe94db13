using Game;

namespace QMB.Minigames.Cadrelle;

/// <summary>A board as it is played: what hangs, what is still to be found, and whether it can still be cleared.</summary>
public sealed class CadrelleBoard(CadrelleLevelData level)
{
    /// <summary>So many positions are looked at before a board counts as open.</summary>
    const int MostLooks = 400;

    readonly List<IReadOnlyList<int>> removed = [];

    public CadrelleLevelData Level => level;
    public BalloonField Field { get; } = new(level);
    public List<string> RemainingWords { get; } = [.. level.requiredWords];

    /// <summary>The next word on a safe way; null when there is none.</summary>
    public WordSolutionData? Next => Field.Next(RemainingWords) is { } planned && !IsTrap(planned) ? planned : Field.Open(RemainingWords).FirstOrDefault(open => !IsTrap(open));

    /// <summary>The next word on a way to a dead end; null when every way clears the board.</summary>
    public WordSolutionData? Worst => Field.Open(RemainingWords).FirstOrDefault(open => LeadsTo(clears: false, open));

    public bool HasMoves => Field.Open(RemainingWords).Any();

    public void Remove(string word, IReadOnlyList<CadrellesLetterSlot> slots)
    {
        removed.Add([.. slots.Select(slot => slot.Uid)]);
        RemainingWords.Remove(word);
        Field.Remove(slots);
    }

    /// <summary>After this word the others can't all be found.</summary>
    public bool IsTrap(WordSolutionData word) => !LeadsTo(clears: true, word);

    bool LeadsTo(bool clears, WordSolutionData word)
    {
        var looks = MostLooks;
        return Reaches(clears, [.. removed, word.slotSequence], [.. RemainingWords.Where(other => other != word.word)], ref looks);
    }

    /// <summary>Whether some order from here on clears the board, or leaves words that nobody can find.</summary>
    bool Reaches(bool clears, List<IReadOnlyList<int>> gone, List<string> remaining, ref int looks)
    {
        if (remaining.Count == 0 || looks-- <= 0)
            return clears;
        var field = new BalloonField(level);
        foreach (var uids in gone)
            field.Remove(field.Find([.. uids])!);
        var isEnd = true;
        foreach (var open in field.Open(remaining))
        {
            if (Reaches(clears, [.. gone, open.slotSequence], [.. remaining.Where(word => word != open.word)], ref looks))
                return true;
            isEnd = false;
        }
        return isEnd && !clears;
    }
}
