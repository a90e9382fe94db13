/*
 * Hides a letter tile in a row of the board, follows it through play, and turns a win into a
 * letter. OnBoardLoaded puts a remembered tile back or, when IsTileDue agrees, lets PlaceNew draw
 * one; the HiddenTile then reports through Keep and Win. The soft-saved fields hold the tile's
 * letter, row and cell, and the level, mode and pack to which it belongs. An empty letter means
 * that no tile is out, while the level fields outlive it for tracking and for the pause.
 */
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

    readonly HiddenTile tile;

    /// <summary>
    /// Picture reads the letter when it is called, so the letter must be set before the tile is put
    /// on a row.
    /// </summary>
    public Alphabet2Manager() => tile = new() { Picture = size => LetterGem.View(RarityOf(letter), size), Tapped = OpenInfo, Moved = Keep, Won = Win };

    /// <summary>No daily challenge, which has objects of its own.</summary>
    static bool CanHaveTile => !PlayMode.IsDailyChallenge;

    /// <summary>Until the first tile was seen: that one fills the box at once.</summary>
    static bool IsFirstTime => Player.ab_nextLevel == 0;

    static string PlayedPack => BoardMode.Current.Parameters?.GetValueOrDefault(PlayingLevel.CategoryId)?.ToString() ?? "";

    /// <summary>
    /// The number alone isn't enough: level 12 of a pack and level 12 of the normal progression
    /// differ in mode and pack. It stays true after the tile is won, as Forget leaves these fields
    /// alone.
    /// </summary>
    public bool IsLevelWithTile => lastLevel == PlayMode.Current.LevelNumber && lastMode == (int)BoardMode.Current.Kind && lastPack == PlayedPack;

    /// <summary>
    /// Null when no tile is out, the level is another one, there is no board, or row lies outside
    /// its lines, as NoPlace does.
    /// </summary>
    AnswerRow? Row => letter.Length > 0 && IsLevelWithTile ? HiddenTile.Board?.getLines.ElementAtOrDefault(row) : null;

    public override int? OwnRow => Row != null ? row : null;

    public override void OnBoardLoaded(GameLevel level)
    {
        tile.Reset();
        if (!IsAvailable || !CanHaveTile || HiddenTile.Board is not { } board)
            return;
        // A tile kept for this level returns to its old place. A new one comes only to a board on
        // which no line is shown yet.
        if (letter.Length > 0 && IsLevelWithTile)
            tile.PutBack(Row, cell);
        else if (IsTileDue(out var isExtra) && board.getLines.TrueForAll(line => !line.isShown))
            PlaceNew(isExtra);
    }

    /// <summary>After a pause of some levels, or by the luck that a feature brings.</summary>
    bool IsTileDue(out bool isExtra)
    {
        // The pause is the way from the last tile's level to ab_nextLevel, held within the limits.
        // With a last tile at level 20, a next level of 24 and limits of 2 and 6, four levels must
        // be completed, the tile's own among them, so level 24 is the first that is due. The inner
        // Math.Max is needed because Math.Clamp throws when the upper limit is below the lower.
        var pause = Math.Clamp(Player.ab_nextLevel - lastLevel, Econ.ab_minLevelsPerTile, Math.Max(Econ.ab_minLevelsPerTile, Econ.ab_maxLevelsPerTile));
        var isDue = levelsLapsed >= pause || IsFirstTime;
        // The chances of the features add up as percentages: a sum of 30 beats the rolls 0 to 29.
        // A tile that is due anyway isn't extra.
        isExtra = !isDue && Features.Collect(feature => new[] { feature.ExtraTileChance }).Sum() > Random.Shared.Next(100);
        return isDue || isExtra;
    }

    void PlaceNew(bool isExtra)
    {
        // The old tile goes before the checks. When they fail, levelsLapsed is left as it was, so
        // a tile that was due is still due on the next board.
        Forget();
        if (HiddenTile.FreeRows is not { Count: > 0 } rows || Data.Draw(Words) is not { Length: > 0 } drawn)
            return;
        var line = rows[Random.Shared.Next(rows.Count)];
        (letter, row) = (drawn, HiddenTile.Board!.getLines.IndexOf(line));
        (lastLevel, lastMode, lastPack, lastRarity) = (PlayMode.Current.LevelNumber, (int)BoardMode.Current.Kind, PlayedPack, $"{RarityOf(drawn)}");
        (isCollected, levelsLapsed) = (false, 0);
        // Read before ab_nextLevel gets its value below, since IsFirstTime goes by its being 0.
        var isFirst = IsFirstTime;
        if (isFirst)
            FillBox(BoxSize - 1);
        // The upper bound of Next is exclusive, hence the + 1: limits of 2 and 6 give 2 to 6
        // levels.
        Player.ab_nextLevel = lastLevel + Random.Shared.Next(Econ.ab_minLevelsPerTile, Math.Max(Econ.ab_minLevelsPerTile, Econ.ab_maxLevelsPerTile) + 1);
        cell = RowTile.FreeLetter(line, 0)!.Value;
        tile.Put(line, cell, isExtra);
        Save();
        if (isFirst)
            DynamicToolTip.Announce(tile.Shown!, Localization.Localize("alphabet_tile_tip", "Find this word to collect the letter tile!"));
        App.Player.SaveState();
    }

    /// <summary>
    /// Called by the tile with its new cell, or with null when it has no place any more; then the
    /// letter is given up too.
    /// </summary>
    void Keep(int? at)
    {
        if (at is { } place)
            cell = place;
        else
            Forget();
        Save();
    }

    public override void OnWord(string word, bool isExtra, bool byHints) => tile.OnWord(word, isExtra);

    /// <summary>
    /// Without a tile to lift the letter is collected all the same; only the news to the features,
    /// the sound and the flyout are left out.
    /// </summary>
    void Win(RowTile? won)
    {
        var flying = won?.Lift();
        if (won != null)
            Features.Tell(feature => feature.OnAlphabetTileWon());
        Collect(letter);
        if (flying == null)
            return;
        AudioController.Sounds?.PlayGameSpecificSound("EventTile", 0);
        Popups.Open(new AlphabetCollectionFlyout { Tile = flying });
    }

    /// <summary>The letter goes into the box, and that was the tile.</summary>
    void Collect(string won)
    {
        Add(won);
        (lastLevel, isCollected, lastRarity) = (PlayMode.Current.LevelNumber, true, $"{RarityOf(won)}");
        // Leaves lastLevel, isCollected and lastRarity as they are, so that Describe can still
        // report the tile of this level as earned.
        Forget();
        Save();
        App.Player.SaveState();
    }

    void Forget() => (letter, row, cell) = ("", NoPlace, NoPlace);

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (!IsAvailable || !CanHaveTile)
            return;
        levelsLapsed++;
        Save();
        if (IsBoxFull)
            OpenBox();
    }

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        // Until the level is complete only the presence of a tile is told; afterwards, whether it
        // was won and how rare it was.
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
