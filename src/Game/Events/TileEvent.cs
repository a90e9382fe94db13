namespace Game;

/// <summary>An event with a tile in some levels. Where it sits is kept, so that it is still there when the player comes back.</summary>
public abstract class TileEvent : LiveEvent
{
    const string Level = "tile_level", Word = "tile_word", Letter = "tile_letter", WonIn = "tile_won";

    readonly HiddenTile tile;

    protected TileEvent() => tile = new() { Picture = size => Look.Icon(Icon, size).Object, Moved = Keep, Won = Win };

    /// <summary>This level shall have one.</summary>
    protected abstract bool IsTileDue { get; }

    /// <summary>The row and the letter for a new tile, among the rows that are free. Null leaves the level without one.</summary>
    protected abstract (AnswerRow Row, int Letter)? Choose(List<AnswerRow> rows);

    protected abstract void OnTileWon();

    /// <summary>The won tile has arrived where the player sees what it is for.</summary>
    protected virtual void OnTileArrived() { }

    /// <summary>What is said of a tile when it appears.</summary>
    protected virtual string? TileTip => null;

    /// <summary>The level has got its tile; by now it may be won or lost.</summary>
    protected bool HadTile(GameLevel level) => level.playerLevel > 0 && Progress[Level] == level.playerLevel;

    protected bool HasWonTile(GameLevel level) => HadTile(level) && Progress[WonIn] == level.playerLevel;

    AnswerRow? TileRow => PlayMode.IsNormal && HiddenTile.Board is { } board && HadTile(board.gameLevel!) && Progress.Texts(Word) is [var word] ? board.getLines.Find(row => row.answer == word) : null;

    public override int? OwnRow => TileRow is { } row ? HiddenTile.Board!.getLines.IndexOf(row) : null;

    public override void OnBoardLoaded(GameLevel level)
    {
        tile.Reset();
        Place();
    }

    /// <summary>An event may begin in the middle of a level.</summary>
    protected override void OnRunUpdated()
    {
        if (IsOn)
            Place();
    }

    public override void OnWord(string word, bool isExtra, bool byHints) => tile.OnWord(word, isExtra);

    void Place()
    {
        if (!IsCounting || tile.Shown != null || HiddenTile.Board is not { gameLevel: { } level })
            return;
        if (HadTile(level) && Progress.Texts(Word).Count == 0)
            return;
        if (TileRow is { } row)
            tile.PutBack(row, Progress[Letter]);
        else if ((HadTile(level) || IsTileDue) && Choose(HiddenTile.FreeRows) is { } place)
        {
            Progress[Level] = level.playerLevel;
            Progress.SetTexts(Word, [place.Row.answer]);
            Progress[Letter] = place.Letter;
            tile.Put(place.Row, place.Letter);
        }
        if (tile.Shown is { } shown && TileTip is { } tip)
            DynamicToolTip.Announce(shown, tip);
    }

    void Keep(int? letter)
    {
        if (letter is { } place)
            Progress[Letter] = place;
        else
            Progress.SetTexts(Word, []);
    }

    void Win(RowTile? won)
    {
        Keep(null);
        Progress[WonIn] = Progress[Level];
        OnTileWon();
        Succeed();
        if (won == null)
            return;
        PlaySound();
        won.FlyTo(EventBadge.Show(this), OnTileArrived);
    }
}
