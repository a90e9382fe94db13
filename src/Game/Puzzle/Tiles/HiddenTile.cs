namespace Game;

/// <summary>
/// A feature's tile in a level: who finds its word wins it, any other word moves it on. The feature keeps its place, so that it is still there when the
/// player comes back.
/// </summary>
public sealed class HiddenTile
{
    RowTile? tile;

    /// <summary>Makes its picture, for a side of this length.</summary>
    public required Func<float, SceneObject> Picture { get; init; }

    /// <summary>For a tap on it.</summary>
    public Action? Tapped { get; init; }

    /// <summary>It has come to another letter, or to none: then it is lost.</summary>
    public required Action<int?> Moved { get; init; }

    /// <summary>Its word was found. There is no tile to be seen when that was in the last moment before the game was closed.</summary>
    public required Action<RowTile?> Won { get; init; }

    /// <summary>The one that shows a level.</summary>
    public static AnswerBoard? Board => AnswerBoard.instance is { gameLevel: not null, getLines.Count: > 0 } board ? board : null;

    /// <summary>Those with room for a tile, and without one of another feature.</summary>
    public static List<AnswerRow> FreeRows => Board is not { } board ? []
        : [.. board.getAvailableLineIndices.Select(index => board.getLines[index]).Where(row => !row.isShown && RowTile.FreeLetter(row, 0) != null)];

    /// <summary>None when it was won or lost.</summary>
    public RowTile? Shown => tile.OrNone();

    /// <summary>Another board stands.</summary>
    public void Reset() => tile = null;

    /// <param name="isExtra">It came by luck, although none was due.</param>
    public void Put(AnswerRow row, int letter, bool isExtra = false)
    {
        tile = new RowTile { Row = row, IsExtra = isExtra, Picture = Picture, Tapped = Tapped, Moved = Moved, Won = Win };
        tile.PutOn(letter);
    }

    /// <summary>Where it was kept.</summary>
    public void PutBack(AnswerRow? row, int letter)
    {
        if (row is { isShown: true })
            Won(null);
        else
        {
            var free = row == null ? null : RowTile.FreeLetter(row, Math.Max(0, letter));
            Moved(free);
            if (free is { } found)
                Put(row!, found);
        }
    }

    public void OnWord(string word, bool isExtra)
    {
        if (isExtra || !tile.Exists())
            return;
        if (tile.Row.answer == word)
            Win();
        else if (!Board!.isMovingObjectCollected)
            tile.MoveOn();
    }

    public void Win()
    {
        var won = tile.OrNone();
        tile = null;
        Won(won);
    }
}
