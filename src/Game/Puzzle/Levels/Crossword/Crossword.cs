using System.Runtime.InteropServices;

namespace CrosswordCreator.Crossword;

/// <summary>
/// A layout in the making. Words grow from the middle of a grid that is large enough for any direction; the window is the part in use, and never
/// outgrows the largest size. x counts columns, y counts rows downwards.
/// </summary>
public sealed class Crossword
{
    public const char EMPTY = ' ';

    static readonly int[] HORIZGAIN = [1, 0], VERTGAIN = [0, 1];

    readonly int wMax, hMax;
    readonly char[,] board;

    /// <summary>Whether a letter may still go into a cell.</summary>
    readonly bool[,] isAvail;

    readonly List<Crosspoint> crosspoints = [];
    readonly List<WordTuple> candidates = [];
    readonly Random random;
    int xOffset, yOffset, xWindow, yWindow;
    bool isTurned;

    /// <summary>A letter that a word may cross, in this direction.</summary>
    readonly record struct Crosspoint(int x, int y, char l, int dir);

    public Crossword(int maxWidth, int maxHeight, Random? random = null)
    {
        (wMax, hMax, this.random) = (maxWidth, maxHeight, random ?? Random.Shared);
        board = new char[2 * wMax + 7, 2 * hMax + 7];
        isAvail = new bool[2 * wMax + 7, 2 * hMax + 7];
        Reset();
    }

    public Dictionary<string, WordTuple> WordTuples { get; } = [];
    public int Width => isTurned ? yWindow : xWindow;
    public int Height => isTurned ? xWindow : yWindow;

    /// <summary>A cell of the window: column, then row.</summary>
    public char this[int i, int j]
    {
        get => isTurned ? board[xOffset + j, yOffset + i] : board[xOffset + i, yOffset + j];
        set => board[xOffset + (isTurned ? j : i), yOffset + (isTurned ? i : j)] = value;
    }

    public void Reset()
    {
        (xOffset, yOffset, xWindow, yWindow, isTurned) = (board.GetLength(0) / 2, board.GetLength(1) / 2, 1, 1, false);
        MemoryMarshal.CreateSpan(ref board[0, 0], board.Length).Fill(EMPTY);
        MemoryMarshal.CreateSpan(ref isAvail[0, 0], isAvail.Length).Fill(true);
        WordTuples.Clear();
        crosspoints.Clear();
    }

    public bool HasAvailableCrosspoints() => WordTuples.Count == 0 || crosspoints.Count > 0;

    /// <summary>Places the word at random where it crosses others; false when it fits nowhere.</summary>
    public bool AddWord(string word)
    {
        if (WordTuples.Count == 0)
        {
            PlaceWord(new(word, xOffset, yOffset, random.Next(2)));
            return true;
        }
        candidates.Clear();
        foreach (var point in crosspoints)
            for (var i = word.IndexOf(point.l); i >= 0; i = word.IndexOf(point.l, i + 1))
            {
                var candidate = new WordTuple(word, point.x - i * HORIZGAIN[point.dir], point.y - i * VERTGAIN[point.dir], point.dir);
                if (CanPlaceWord(candidate))
                    candidates.Add(candidate);
            }
        if (candidates.Count == 0)
            return false;
        PlaceWord(candidates[random.Next(candidates.Count)]);
        return true;
    }

    /// <summary>Ends the layout: placements count from the window's corner, and it is never taller than wide.</summary>
    public void Trim()
    {
        isTurned = xWindow < yWindow;
        foreach (var (word, at) in WordTuples)
        {
            var (x, y) = (at.x - xOffset, at.y - yOffset);
            WordTuples[word] = isTurned ? new(word, y, x, 1 - at.dir) : new(word, x, y, at.dir);
        }
    }

    public int CountFreeSpaces()
    {
        var free = 0;
        for (var j = 0; j < Height; j++)
            for (var i = 0; i < Width; i++)
                free += this[i, j] == EMPTY ? 1 : 0;
        return free;
    }

    public override string ToString() =>
        string.Join('\n', Enumerable.Range(0, Height).Select(j => string.Concat(Enumerable.Range(0, Width).Select(i => this[i, j]))));

    bool CanPlaceWord(WordTuple at)
    {
        var (across, down) = (HORIZGAIN[at.dir], VERTGAIN[at.dir]);
        var (x, y) = (at.x, at.y);
        foreach (var letter in at.word)
        {
            if (!IsValid(x, y))
                return false;
            if (board[x, y] == EMPTY ? board[x - down, y - across] != EMPTY || board[x + down, y + across] != EMPTY : board[x, y] != letter)
                return false;
            x += across;
            y += down;
        }
        return board[at.x - across, at.y - down] == EMPTY && IsValid(x, y) && board[x, y] == EMPTY;
    }

    /// <summary>Whether a letter there keeps the window within its largest size.</summary>
    bool IsValid(int x, int y) =>
        x >= xOffset + xWindow - wMax && x < xOffset + wMax && y >= yOffset + yWindow - hMax && y < yOffset + hMax && isAvail[x, y];

    void PlaceWord(WordTuple at)
    {
        var (across, down, length) = (HORIZGAIN[at.dir], VERTGAIN[at.dir], at.word.Length);
        Span<bool> isCrossing = stackalloc bool[length];
        for (var i = 0; i < length; i++)
        {
            isCrossing[i] = board[at.x + i * across, at.y + i * down] != EMPTY;
            board[at.x + i * across, at.y + i * down] = at.word[i];
        }
        Extend(at.x, at.y);
        Extend(at.x + (length - 1) * across, at.y + (length - 1) * down);
        Close(at.x - across, at.y - down);
        Close(at.x + length * across, at.y + length * down);
        for (var i = 0; i < length; i++)
            if (isCrossing[i])
                CloseAround(at.x + i * across, at.y + i * down);
        for (var i = 0; i < length; i++)
            if (isAvail[at.x + i * across, at.y + i * down])
                crosspoints.Add(new(at.x + i * across, at.y + i * down, at.word[i], 1 - at.dir));
        WordTuples[at.word] = at;
    }

    void Extend(int x, int y)
    {
        var (right, bottom) = (Math.Max(xOffset + xWindow, x + 1), Math.Max(yOffset + yWindow, y + 1));
        (xOffset, yOffset) = (Math.Min(xOffset, x), Math.Min(yOffset, y));
        (xWindow, yWindow) = (right - xOffset, bottom - yOffset);
    }

    void Close(int x, int y)
    {
        isAvail[x, y] = false;
        for (var i = 0; i < crosspoints.Count; i++)
            if (crosspoints[i].x == x && crosspoints[i].y == y)
            {
                crosspoints.RemoveAt(i);
                return;
            }
    }

    /// <summary>No letter can follow on a crossing, nor beside it where one would touch both words.</summary>
    void CloseAround(int x, int y)
    {
        Close(x, y);
        for (var corner = 0; corner < 4; corner++)
            if (IsLetterCorner(x - 1 + corner % 2 * 2, y - 1 + corner / 2 * 2))
                Close(x - 1 + corner % 2 * 2, y - 1 + corner / 2 * 2);
        CloseSandwiched(x, y - 1, 0);
        CloseSandwiched(x + 1, y, 1);
        CloseSandwiched(x, y + 1, 0);
        CloseSandwiched(x - 1, y, 1);
    }

    bool IsLetterCorner(int x, int y)
    {
        var (above, right, below, left) = (board[x, y - 1] != EMPTY, board[x + 1, y] != EMPTY, board[x, y + 1] != EMPTY, board[x - 1, y] != EMPTY);
        return (above || below) && (left || right);
    }

    /// <summary>Between two cells that can't take a letter, no word can pass.</summary>
    void CloseSandwiched(int x, int y, int dir)
    {
        if (!isAvail[x - HORIZGAIN[dir], y - VERTGAIN[dir]] && !isAvail[x + HORIZGAIN[dir], y + VERTGAIN[dir]])
            Close(x, y);
    }
}
