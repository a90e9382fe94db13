/*
 * Runs an event in which tiles won in levels uncover a picture piece by piece. TileEvent asks
 * IsTileDue and Choose for a tile and calls OnTileWon once it is won. That uncovers a random
 * piece, and the last one leads on to Complete, which queues the whole picture, pays coins and
 * chooses the next. The popups call TakeNew and Settle to clear what the player has seen. Pieces,
 * pauses and queued pictures are kept in Progress, the album apart from it.
 */
using System.Numerics;
using SkiaSharp;

namespace Game;

/// <summary>Some levels hide a piece of a picture. Sixteen of them make it whole: it joins the player's collection, brings a prize, and another begins.</summary>
public sealed class PuzzleCollectionHandler : TileEvent
{
    const string Pieces = "pieces", New = "new", Picture = "picture", Completed = "completed", Finished = "finished", Pause = "pause", Lapsed = "lapsed", TipShown = "tip_shown";
    const string AlbumKey = "puzzle_album", Source = "Puzzle Collect Reward";
    /// <summary>
    /// The pieces are bits of one int, so PieceCount must stay below 31. With sixteen pieces All is
    /// 65535, the sixteen lowest bits.
    /// </summary>
    const int PieceCount = JigsawPiece.Side * JigsawPiece.Side, All = (1 << PieceCount) - 1, UsualCoins = 35, UsualPause = 2, LongestPause = 20;

    /// <summary>What the server was last told anew: the same isn't sent twice.</summary>
    string sent = "";

    public override string Type => "PuzzleCollection";
    protected override string AccessName => "pc";
    public override string Icon => "puzzle";
    public override SKColor Color => Palette.Hex("#7CB83F");
    public override string Title => Localization.Localize("puzzle_time_upper", "PUZZLE TIME");
    public override (string, string)? Reminder => ("puzzle_cl_pnl", Localization.Localize("reminder_puzzles", "The Puzzle Challenge is live! Find all the pieces to earn a big prize!"));

    public int Won => Progress[Pieces];
    /// <summary>
    /// Counts the set bits: a mask of 1011 in binary means three pieces uncovered.
    /// </summary>
    public override int Done => BitOperations.PopCount((uint)Won);
    public override int Goal => PieceCount;

    public EventReward Prize => EventReward.Read(Economy.getJsonDictionary("reward_v2"), UsualCoins);

    /// <summary>The pictures that the player has made whole, in all events.</summary>
    public static string[] Album { get => SecretArrays.GetStringArray(AlbumKey); private set => SecretArrays.SetStringArray(AlbumKey, value); }

    /// <summary>
    /// Falls back to the first picture unless exactly one name is kept and a picture goes by it.
    /// </summary>
    public PuzzlePicture Current => Progress.Texts(Picture) is [var name] && PuzzlePicture.Named(name) is { } picture ? picture : PuzzlePicture.All[0];

    /// <summary>Whole, but the player hasn't seen it or played for its prize.</summary>
    PuzzlePicture? Waiting => Progress.Texts(Finished) is [var name, ..] ? PuzzlePicture.Named(name) : null;

    public override bool IsReady => Waiting != null;

    /// <summary>
    /// The text for coins already asks to find the pieces, so this line goes before the texts for
    /// bonus games.
    /// </summary>
    string FindThem => Prize.Game == BonusGame.None ? "" : Localization.Localize("puzzle_find_pieces", "Find the pieces in your levels!") + "\n";

    public override string Explanation => FindThem + Prize.Describe(
        coins: Localization.Localize("puzzle_explanation_coins", "Find the pieces in your levels. Each picture brings {0} Coins!"),
        slots: Localization.Localize("puzzle_event_bonus_slots_desc", "Complete the Puzzle for a chance to earn up to 900 Coins and Golden Apples on the Bonus Spinner!"),
        wheel: Localization.Localize("puzzle_event_bonus_wheel_desc", "Complete the Puzzle for a chance to earn up to {0} Coins or {1} Golden Apples on the Bonus Wheel!"));

    protected override Popup MakePopup() => Waiting is { } whole ? new PuzzleCompletePopup { Picture = whole } : new PuzzleProgressPopup();

    /// <summary>What the server knows to be whole.</summary>
    List<string> Known => LooseValue.TextsOf(Data.getJsonDictionary("puzzles")?.getList("completed")) ?? [];

    protected override void Begin()
    {
        // Must come before ChoosePicture, which leaves out what is listed as completed.
        Progress.SetTexts(Completed, Known);
        ChoosePicture();
    }

    protected override void OnRunUpdated()
    {
        Follow(Known);
        base.OnRunUpdated();
    }

    /// <summary>What was made whole on another device counts here too, and the other way round.</summary>
    void Follow(List<string> known)
    {
        // With own a, b and known b, c, the list here becomes a, b, c, and all three are told to
        // the server because it lacks a.
        var own = Progress.Texts(Completed);
        if (known.Except(own).Any())
            Progress.SetTexts(Completed, own = [.. own.Union(known)]);
        var all = string.Join(',', own);
        if (!own.Except(known).Any() || sent == all)
            return;
        // Kept in memory and not in Progress, so the list can be told once more after a restart.
        sent = all;
        Tell(new() { ["completed_words"] = own });
    }

    /// <summary>One that the player doesn't have, as long as there are any.</summary>
    void ChoosePicture()
    {
        var last = Progress.Texts(Picture);
        // Names without a picture here are dropped, so the server may list pictures that this
        // program doesn't have.
        var pool = (LooseValue.TextsOf(Economy.getList("puzzles")) ?? []).Where(name => PuzzlePicture.Named(name) != null).ToList();
        if (pool.Count == 0)
            pool = [.. PuzzlePicture.All.Select(picture => picture.Name)];
        // From the strictest wish to the loosest: new to the album, not yet completed in this
        // event, not the last one, any. If the whole pool is completed, the third list still
        // avoids showing the same picture twice running. The pool isn't empty here, so First finds
        // a list.
        string[][] choices = [[.. pool.Except(Progress.Texts(Completed)).Except(Album)], [.. pool.Except(Progress.Texts(Completed))], [.. pool.Except(last)], [.. pool]];
        var names = choices.First(names => names.Length > 0);
        Progress.SetTexts(Picture, [names[Random.Shared.Next(names.Length)]]);
    }

    /// <summary>
    /// Pause is 0 until a first tile is chosen, so that one is due at once. With a pause of 2 and a
    /// tile in level 10, completing levels 10, 11 and 12 brings Lapsed to 3, and level 13 is due.
    /// </summary>
    protected override bool IsTileDue => Progress[Pause] == 0 || Progress[Lapsed] > Progress[Pause];

    protected override (AnswerRow, int)? Choose(List<AnswerRow> rows)
    {
        // Leaves before the pause is drawn anew, so a tile that found no free row stays due for
        // the next level.
        if (rows.Count == 0)
            return null;
        var bounds = Economy.getJsonDictionary("intervals");
        // At least 1, because IsTileDue takes a pause of 0 to mean that there was no tile yet.
        var least = Math.Clamp(bounds?.getInt("min", UsualPause) ?? UsualPause, 1, LongestPause);
        // The upper bound of Next is exclusive, hence the 1 added. A maximum below the minimum is
        // raised to it: 3 and 1 give a pause of 3.
        Progress[Pause] = Random.Shared.Next(least, Math.Clamp(bounds?.getInt("max", UsualPause) ?? UsualPause, least, LongestPause) + 1);
        Progress[Lapsed] = 0;
        var row = rows[Random.Shared.Next(rows.Count)];
        return (row, RowTile.FreeLetter(row, 0)!.Value);
    }

    protected override string? TileTip
    {
        get
        {
            if (Progress[TipShown] > 0)
                return null;
            // Reading the property uses the tip up. TileEvent reads it after checking that a tile
            // is shown, so it isn't spent on a level without one.
            Progress[TipShown] = 1;
            return Localization.Localize("puzzle_tile_tip", "Find this word to win the puzzle piece!");
        }
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        if (IsCounting)
            Progress[Lapsed]++;
    }

    protected override void OnTileWon()
    {
        // Can't be empty: as soon as the mask equals All, Complete sets it back to 0.
        var covered = Enumerable.Range(0, PieceCount).Where(piece => (Won >> piece & 1) == 0).ToArray();
        var piece = 1 << covered[Random.Shared.Next(covered.Length)];
        Progress[Pieces] |= piece;
        Progress[New] |= piece;
        if (Won == All)
            Complete();
    }

    /// <summary>Coins are paid at once; a bonus game waits until it is played.</summary>
    void Complete()
    {
        var name = Current.Name;
        // A queue that may hold a name twice, unlike the two lists below, where Union keeps each
        // name once.
        Progress.SetTexts(Finished, [.. Progress.Texts(Finished), name]);
        Progress.SetTexts(Completed, [.. Progress.Texts(Completed).Union([name])]);
        Album = [.. Album.Union([name])];
        // The next picture starts covered; the popup for the whole one takes its picture from the
        // Finished queue instead.
        Progress[Pieces] = Progress[New] = 0;
        if (Prize.Coins > 0)
        {
            Prize.Pay(Source);
            if (GameController.instance is { } level)
                Currency.Coins.HoldBack(Prize.Coins, until: level);
        }
        // Comes after the lists are updated, so that the picture just completed is passed over
        // while others are left.
        ChoosePicture();
        Tell(new() { ["completed"] = name });
    }

    protected override void OnTileArrived()
    {
        // An ordinary piece opens nothing; a popup comes when a whole picture is waiting.
        if (IsReady && !Popups.IsOpen<PuzzleCompletePopup>())
            Open();
    }

    /// <summary>The player has seen the whole picture and has its prize.</summary>
    public void Settle(PuzzlePicture picture)
    {
        var waiting = Progress.Texts(Finished);
        // Takes out one entry, so a picture queued twice needs settling twice. A name that isn't
        // queued changes nothing.
        if (waiting.Remove(picture.Name))
            Progress.SetTexts(Finished, waiting);
    }

    /// <summary>The pieces won since this was last asked.</summary>
    public int TakeNew()
    {
        var pieces = Progress[New];
        if (pieces != 0)
            Progress[New] = 0;
        return pieces;
    }

    public override IEnumerable<LevelResult> Results => IsCounting ? [new(Icon, ProgressText)] : [];

    public override void Describe(PlayedLevel played, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || played is not GameLevel level)
            return;
        tracked["Puzzle Piece Earned"] = HasWonTile(level);
        tracked["Puzzles Completed"] = Progress.Texts(Completed).Count;
    }

    /// <summary>All but one piece, and that one now.</summary>
    public override void Win()
    {
        // Shifting All right by one leaves just the highest bit clear, so OnTileWon has a single
        // piece to draw and completes the picture.
        Progress[Pieces] = All >> 1;
        OnTileWon();
    }
}
