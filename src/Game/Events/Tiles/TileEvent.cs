namespace Game;

/// <summary>An event with a tile in some levels. Where it sits is kept, so that it is still there when the player comes back.</summary>
public abstract class TileEvent : LiveEvent
{
    const string Level = "tile_level", Word = "tile_word", Letter = "tile_letter", WonIn = "tile_won";

    RowTile? tile;

    /// <summary>This level shall have one.</summary>
    protected abstract bool IsTileDue { get; }

    /// <summary>The row and the letter for a new tile, among the rows that are free. Null leaves the level without one.</summary>
    protected abstract (AnswerRow Row, int Letter)? Choose(List<AnswerRow> rows);

    protected abstract void OnTileWon();

    /// <summary>The won tile has arrived where the player sees what it is for.</summary>
    protected virtual void OnTileArrived() { }

    /// <summary>What is said of a tile when it appears.</summary>
    protected virtual string? TileTip => null;

    static AnswerBoard? Board => AnswerBoard.instance is { gameLevel: not null, getLines.Count: > 0 } board ? board : null;

    /// <summary>The level has got its tile; by now it may be won or lost.</summary>
    protected bool HadTile(GameLevel level) => level.playerLevel > 0 && Progress[Level] == level.playerLevel;

    protected bool HasWonTile(GameLevel level) => HadTile(level) && Progress[WonIn] == level.playerLevel;

    AnswerRow? TileRow => PlayMode.IsNormal && Board is { } board && HadTile(board.gameLevel!) && Progress.Texts(Word) is [var word] ? board.getLines.Find(row => row.answer == word) : null;

    public override int? OwnRow => TileRow is { } row ? Board!.getLines.IndexOf(row) : null;

    public override void OnBoardLoaded(GameLevel level)
    {
        tile = null;
        Place();
    }

    /// <summary>An event may begin in the middle of a level.</summary>
    protected override void OnRunUpdated()
    {
        if (IsOn)
            Place();
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (isExtra || !tile.Exists())
            return;
        if (tile.Row.answer == word)
            Win(tile);
        else if (!Board!.isMovingObjectCollected)
            tile.MoveOn();
    }

    void Place()
    {
        if (!IsCounting || tile.Exists() || Board is not { } board)
            return;
        var level = board.gameLevel!;
        if (HadTile(level) && Progress.Texts(Word).Count == 0)
            return;
        if (TileRow is { } row)
        {
            // Found in the last moment before the game was closed.
            if (row.isShown)
                Settle();
            else if (RowTile.FreeLetter(row, Progress[Letter]) is { } letter)
                Put(row, letter);
            else
                Forget();
        }
        else if ((HadTile(level) || IsTileDue) && Choose([.. board.getAvailableLineIndices.Select(index => board.getLines[index]).Where(line => !line.isShown && RowTile.FreeLetter(line, 0) != null)]) is { } place)
        {
            Progress[Level] = level.playerLevel;
            Progress.SetTexts(Word, [place.Row.answer]);
            Progress[Letter] = place.Letter;
            Put(place.Row, place.Letter);
        }
    }

    void Put(AnswerRow row, int letter)
    {
        RowTile placed = null!;
        tile = placed = new RowTile
        {
            Row = row, Picture = size => Look.Icon(Icon, size).Object,
            Won = () => Win(placed),
            Moved = to =>
            {
                if (to is { } next)
                    Progress[Letter] = next;
                else
                    Forget();
            },
        };
        placed.PutOn(letter);
        if (TileTip is { } tip)
            DynamicToolTip.Announce(placed, tip);
    }

    void Win(RowTile won)
    {
        tile = null;
        Settle();
        PlaySound();
        won.FlyTo(EventBadge.Show(this), OnTileArrived);
    }

    void Settle()
    {
        Forget();
        Progress[WonIn] = Progress[Level];
        OnTileWon();
        Succeed();
    }

    void Forget() => Progress.SetTexts(Word, []);
}
