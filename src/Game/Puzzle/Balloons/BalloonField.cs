using static Game.SlotDirection;

namespace Game;

/// <summary>The rules of the balloon grid without a screen: words lie on straight lines of links, and when one leaves, what hangs below it rises.</summary>
public sealed class BalloonField
{
    static readonly SlotDirection[] ways = [Right, Left, Below, Above];

    readonly Dictionary<int, CadrellesLetterSlot> slots = [];
    readonly CadrelleLevelData level;
    readonly List<int> shifts;

    public BalloonField(CadrelleLevelData level)
    {
        this.level = level;
        shifts = [.. level.leftOrRightShift];
        var columns = level.columnLimit;
        for (var uid = 0; uid < level.gridData.Count; uid++)
            if (level.gridData[uid].Length > 0)
                slots[uid] = new(uid, level.gridData[uid], uid % columns, uid / columns);
        foreach (var (uid, slot) in slots)
        {
            if ((uid + 1) % columns != 0)
                CadrellesLetterSlot.Link(slot, Right, slots.GetValueOrDefault(uid + 1));
            CadrellesLetterSlot.Link(slot, Below, slots.GetValueOrDefault(uid + columns));
        }
    }

    /// <summary>What still hangs, row by row as it was at first.</summary>
    public IReadOnlyCollection<CadrellesLetterSlot> Slots => slots.Values;

    public CadrellesLetterSlot? Find(int uid) => slots.GetValueOrDefault(uid);

    /// <summary>The balloons of a word stored by their numbers; null when one of them is gone.</summary>
    public List<CadrellesLetterSlot>? Find(IReadOnlyCollection<int> uids)
    {
        var found = uids.Select(Find).OfType<CadrellesLetterSlot>().ToList();
        return found.Count > 0 && found.Count == uids.Count ? found : null;
    }

    /// <summary>From one balloon to another on a straight line of links, both included; null when there is none.</summary>
    public static List<CadrellesLetterSlot>? Line(CadrellesLetterSlot from, CadrellesLetterSlot to)
    {
        foreach (var way in ways)
        {
            var line = new List<CadrellesLetterSlot>();
            for (var at = from; at != null; at = at[way])
            {
                line.Add(at);
                if (at == to)
                    return line;
            }
        }
        return null;
    }

    /// <summary>The word to find next: the planned one if it lies whole, else any of these that can be swiped.</summary>
    public WordSolutionData? Next(IReadOnlyCollection<string> remaining) =>
        level.gridSolutionData.Find(planned => remaining.Contains(planned.word) && Find(planned.slotSequence) is { } found && Line(found[0], found[^1]) is { } line && line.SequenceEqual(found))
        ?? Open(remaining).FirstOrDefault();

    /// <summary>Every place where one of these words can be swiped now.</summary>
    public IEnumerable<WordSolutionData> Open(IEnumerable<string> words) =>
        from word in words
        from first in slots.Values
        where first.Letter[0] == word[0]
        from way in ways
        let read = Read(first, way, word)
        where read != null
        select new WordSolutionData(word, read);

    static List<int>? Read(CadrellesLetterSlot first, SlotDirection way, string word)
    {
        var read = new List<int>();
        for (var at = first; at != null && at.Letter[0] == word[read.Count]; at = at[way])
        {
            read.Add(at.Uid);
            if (read.Count == word.Length)
                return read;
        }
        return null;
    }

    /// <summary>Whether these balloons are the word to find next. EYE may be swiped from either end.</summary>
    public bool IsNext(IEnumerable<int> uids, IReadOnlyCollection<string> remaining) =>
        Next(remaining) is { slotSequence: var next } && (next.SequenceEqual(uids) || next.SequenceEqual(uids.Reverse()));

    /// <summary>Takes a word out and closes the gap. An upright word takes the last shift that was noted for one.</summary>
    public void Remove(IReadOnlyList<CadrellesLetterSlot> found)
    {
        var isUpright = found.Count > 1 && found[0].ColumnId == found[1].ColumnId;
        var word = found.Count > 1 && found[0][isUpright ? Above : Left] == found[1] ? found.Reverse().ToList() : [.. found];
        var shift = isUpright ? TakeShift() : 0;
        if (shift != 0)
            StepBack(word[0], shift);
        else
            word.ForEach(Close);
        foreach (var slot in word)
        {
            slot.IsGone = true;
            slots.Remove(slot.Uid);
        }
    }

    int TakeShift()
    {
        if (shifts.Count == 0)
            return 1;
        var last = shifts[^1];
        shifts.RemoveAt(shifts.Count - 1);
        return last;
    }

    /// <summary>What hangs under the balloon rises by one row; a column that it leaves empty makes its neighbours neighbours.</summary>
    static void Close(CadrellesLetterSlot gone)
    {
        var (left, right, above, below) = (gone[Left], gone[Right], gone[Above], gone[Below]);
        if (above == null && below == null)
        {
            Join(left, right);
            return;
        }
        CadrellesLetterSlot.Link(above, Below, below);
        while (below != null || left != null || right != null)
        {
            CadrellesLetterSlot.Link(left, Right, below);
            CadrellesLetterSlot.Link(below, Right, right);
            if (below != null)
                below.RowId--;
            (below, left, right) = (below?[Below], left?[Below], right?[Below]);
        }
    }

    /// <summary>Two columns become neighbours, from these two balloons down.</summary>
    static void Join(CadrellesLetterSlot? left, CadrellesLetterSlot? right)
    {
        while (left != null || right != null)
        {
            CadrellesLetterSlot.Link(left, Right, right);
            (left, right) = (left?[Below], right?[Below]);
        }
    }

    /// <summary>The parts of columns that once stepped aside for an upright word step back into its place.</summary>
    static void StepBack(CadrellesLetterSlot top, int shift)
    {
        var (away, back) = shift > 0 ? (Right, Left) : (Left, Right);
        var moved = new List<CadrellesLetterSlot>();
        for (var at = top[away]; at != null && moved.Count < Math.Abs(shift); at = at[away])
            moved.Add(at);
        foreach (var slot in moved)
            if (slot[Above] is { } above)
            {
                CadrellesLetterSlot.Link(above, Below, null);
                CadrellesLetterSlot.Link(above[back], Below, slot);
            }
        Join(top[Left], top[Right]);
        if (top[Above] == null)
            return;
        foreach (var slot in moved)
            if (slot[Above] is { } above)
                for (var at = slot; at != null; at = at[Below])
                    at.ColumnId = above.ColumnId;
    }
}
