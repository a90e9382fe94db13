namespace Game;

/// <summary>The tile in a level. Where it sits is kept, so that it is still there when the player comes back to the level.</summary>
public sealed partial class Alphabet2Manager
{
    const int NoPlace = -1;

    [SoftSaved("ab_curr_coll_ltr")] string letter = "";
    [SoftSaved("ab_curr_lineword")] int row = NoPlace;
    [SoftSaved("ab_curr_cell")] int cell = NoPlace;

    // The latest level with a tile.
    [SoftSaved("ab_last_lvl")] int lastLevel;
    [SoftSaved("ab_last_gmode")] int lastMode = (int)GameplayMode.NormalProgression;
    [SoftSaved("ab_last_gsubmode")] string lastPack = "";
    [SoftSaved("ab_last_rarity")] string lastRarity = "";
    [SoftSaved("ab_collected_last")] bool isCollected;

    /// <summary>Levels completed since then.</summary>
    [SoftSaved("ab_lvls_lapsed")] int levelsLapsed;

    RowTile? tile;

    static AnswerBoard? Board => AnswerBoard.instance is { gameLevel: not null, getLines.Count: > 0 } board ? board : null;

    /// <summary>No daily challenge, which has objects of its own.</summary>
    static bool CanHaveTile => !GameController.IsDailyChallenge;

    /// <summary>Until the first tile was seen: that one fills the box at once.</summary>
    static bool IsFirstTime => Player.ab_nextLevel == 0;

    static string PlayedPack => PlayMode.Current.Parameters?.GetValueOrDefault(PlayingLevel.CategoryId)?.ToString() ?? "";

    public bool IsLevelWithTile => lastLevel == PlayMode.Current.LevelNumber && lastMode == (int)PlayMode.Current.Kind && lastPack == PlayedPack;

    AnswerRow? Row => letter.Length > 0 && IsLevelWithTile ? Board?.getLines.ElementAtOrDefault(row) : null;

    public override int? OwnRow => Row != null ? row : null;

    public override void OnBoardLoaded(GameLevel level)
    {
        tile = null;
        if (!IsAvailable || !CanHaveTile || Board is not { } board)
            return;
        if (letter.Length > 0 && IsLevelWithTile)
            PutBack();
        else if (IsTileDue(out var isExtra) && board.getLines.TrueForAll(line => !line.isShown))
            PlaceNew(board, isExtra);
    }

    /// <summary>After a pause of some levels, or by the luck that a feature brings.</summary>
    bool IsTileDue(out bool isExtra)
    {
        var pause = Math.Clamp(Player.ab_nextLevel - lastLevel, Econ.ab_minLevelsPerTile, Math.Max(Econ.ab_minLevelsPerTile, Econ.ab_maxLevelsPerTile));
        var isDue = levelsLapsed >= pause || IsFirstTime;
        isExtra = !isDue && Features.Collect(feature => new[] { feature.ExtraTileChance }).Sum() > Random.Shared.Next(100);
        return isDue || isExtra;
    }

    void PutBack()
    {
        // Found in the last moment before the game was closed.
        if (Row is { isShown: true })
            Collect(letter);
        else if (Row is { } line && RowTile.FreeLetter(line, Math.Max(0, cell)) is { } free)
            Put(line, free, isExtra: false);
        else
        {
            Forget();
            Save();
        }
    }

    void PlaceNew(AnswerBoard board, bool isExtra)
    {
        Forget();
        var rows = board.getAvailableLineIndices.Where(index => RowTile.FreeLetter(board.getLines[index], 0) != null).ToArray();
        if (rows.Length == 0 || Data.Draw(Words) is not { Length: > 0 } drawn)
            return;
        (letter, row) = (drawn, rows[Random.Shared.Next(rows.Length)]);
        (lastLevel, lastMode, lastPack, lastRarity) = (PlayMode.Current.LevelNumber, (int)PlayMode.Current.Kind, PlayedPack, $"{RarityOf(drawn)}");
        (isCollected, levelsLapsed) = (false, 0);
        var isFirst = IsFirstTime;
        if (isFirst)
            FillBox(BoxSize - 1);
        Player.ab_nextLevel = lastLevel + Random.Shared.Next(Econ.ab_minLevelsPerTile, Math.Max(Econ.ab_minLevelsPerTile, Econ.ab_maxLevelsPerTile) + 1);
        Put(board.getLines[row], RowTile.FreeLetter(board.getLines[row], 0)!.Value, isExtra);
        if (isFirst)
            DynamicToolTip.Announce(tile!, Localization.Localize("alphabet_tile_tip", "Find this word to collect the letter tile!"));
        App.Player.SaveState();
    }

    void Put(AnswerRow line, int at, bool isExtra)
    {
        cell = at;
        var rarity = RarityOf(letter);
        tile = new RowTile
        {
            Row = line, IsExtra = isExtra, Picture = size => LetterGem.View(rarity, size), Tapped = OpenInfo, Won = Win,
            Moved = to =>
            {
                if (to is { } next)
                    cell = next;
                else
                    Forget();
                Save();
            },
        };
        tile.PutOn(at);
        Save();
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (isExtra || !tile.Exists())
            return;
        if (tile.Row.answer == word)
            Win();
        else if (!Board!.isMovingObjectCollected)
            tile.MoveOn();
    }

    void Win()
    {
        var won = tile!;
        tile = null;
        Features.Tell(feature => feature.OnAlphabetTileWon());
        Collect(letter);
        AudioController.Sounds?.PlayGameSpecificSound("EventTile", 0);
        Popups.Open(new AlphabetCollectionFlyout { Tile = won.Lift() });
    }

    /// <summary>The letter goes into the box, and that was the tile.</summary>
    void Collect(string won)
    {
        Add(won);
        (lastLevel, isCollected, lastRarity) = (PlayMode.Current.LevelNumber, true, $"{RarityOf(won)}");
        Forget();
        Save();
        App.Player.SaveState();
    }

    void Forget() => (letter, row, cell) = ("", NoPlace, NoPlace);

    public override void OnLevelCompleted(GameLevel level)
    {
        if (!IsAvailable || !CanHaveTile)
            return;
        levelsLapsed++;
        Save();
        if (IsBoxFull)
            OpenBox();
    }

    public override void Describe(GameLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete)
            tracked["Alphabet Tile Available"] = IsLevelWithTile;
        else if (IsLevelWithTile)
            (tracked["Alphabet Tile Earned"], tracked["Alphabet Tile Rarity"]) = (isCollected, lastRarity);
    }

    /// <summary>The blank at the end is part of the name.</summary>
    public override void DescribeSpending(string source, Dictionary<string, object> tracked)
    {
        if (IsAvailable)
            tracked["Alphabet Tile Available "] = letter.Length > 0;
    }
}
