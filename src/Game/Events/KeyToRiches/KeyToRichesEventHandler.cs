/*
 * Decides which levels hide a key, counts the keys and trades them for chest rewards. Found keys
 * live in the event's progress and bought ones in a currency of their own; KeyCount adds the two,
 * and readiness and the popup go by that sum. A won tile adds a key, and its arrival opens the
 * popup once three are held. The popup then calls DrawChests for the contents and OpenChest for
 * each chest chosen.
 */
using SkiaSharp;

namespace Game;

/// <summary>A key hides in some levels. Three of them open treasure chests.</summary>
public sealed class KeyToRichesEventHandler : TileEvent
{
    public const int KeysForChests = 3;

    const string Keys = "keys", Levels = "levels", TipShown = "tip_shown";
    const int UsualPause = 25;
    const string Source = "Key to Riches Event Reward";

    public override string Type => "KeyToRiches";
    public override string Icon => "key";
    public override SKColor Color => Palette.Hex("#8A5AC8");
    public override string Title => Localization.Localize("key_riches_upper", "KEY TO RICHES");

    int LevelsPerKey => Math.Max(1, Economy.getInt("lvls_pk", UsualPause));

    /// <summary>
    /// One found and two bought keys make three, enough for the chests.
    /// </summary>
    public int KeyCount => Progress[Keys] + Currency.Keys.Count;

    public override int Done => KeyCount;
    public override int Goal => KeysForChests;
    public override bool IsReady => KeyCount >= KeysForChests;

    public override string Explanation => string.Format(Localization.Localize("key_riches_event_text", "Keys appear every {0} levels.\nCollect 3 Keys to open Chests!"), LevelsPerKey);

    protected override Popup MakePopup() => new KeyToRichesPopup();

    public List<ChestReward> DrawChests(bool isBought) => ChestReward.Draw(Economy, App.Player.level, isBought, Random.Shared);

    /// <summary>Takes a key and pays what is in the chest. False without a key.</summary>
    public bool OpenChest(ChestReward reward)
    {
        // Found keys go first, since the bought ones outlast the event.
        if (Progress[Keys] > 0)
            Progress[Keys]--;
        else if (!Currency.Keys.TryCharge(1, Source))
            return false;
        reward.Pay(Source);
        return true;
    }

    /// <summary>
    /// Zero means that no key level was completed yet, so the first one is due at once. With 25, a
    /// key level sets the count to 1 and the 24 levels after it bring it to 25, which makes the
    /// next one due.
    /// </summary>
    protected override bool IsTileDue => Progress[Levels] == 0 || Progress[Levels] >= LevelsPerKey;

    /// <summary>The middle letter of the middle one among the words of the most common length.</summary>
    protected override (AnswerRow, int)? Choose(List<AnswerRow> rows)
    {
        // Of word lengths 4, 4, 5, 5 and 6 the two pairs tie and the longer one wins: the first of
        // the two fives is taken, and its letter at index 2 is asked for. Without rows there is no
        // group, and so no tile.
        if (rows.GroupBy(row => row.cells.Count).OrderByDescending(group => group.Count()).ThenByDescending(group => group.Key).FirstOrDefault()?.ToList() is not { } alike)
            return null;
        var row = alike[(alike.Count - 1) / 2];
        return (row, RowTile.FreeLetter(row, (row.cells.Count - 1) / 2) ?? RowTile.FreeLetter(row, 0)!.Value);
    }

    protected override string? TileTip
    {
        // Reading this changes the progress: the first read returns the introduction and marks it
        // as shown, later ones return the number of missing keys.
        get
        {
            var missing = Math.Max(0, KeysForChests - KeyCount);
            if (Progress[TipShown] > 0)
                return string.Format(missing > 1 ? Localization.Localize("key_riches_next_plural", "{0} Keys until next reward!") : Localization.Localize("key_riches_next_single", "{0} Key until next reward!"), missing);
            Progress[TipShown] = 1;
            return Localization.Localize("key_riches_ftux_tooltip", "Identify words to collect Keys");
        }
    }

    protected override void OnTileWon() => Progress[Keys]++;

    protected override void OnTileArrived()
    {
        if (IsReady && !Popups.IsOpen<KeyToRichesPopup>())
            Open();
    }

    /// <summary>A level without room for its key leaves it to the next.</summary>
    public override void OnLevelCompleted(PlayedLevel played)
    {
        // A key level restarts the count at 1 because it is itself the first of the next stretch.
        // A level that was due but had no tile leaves the count alone, so the next is still due.
        if (IsCounting && played is GameLevel level && (HadTile(level) || !IsTileDue))
            Progress[Levels] = HadTile(level) ? 1 : Progress[Levels] + 1;
    }

    public override void Describe(PlayedLevel played, bool isComplete, Dictionary<string, object> tracked)
    {
        if (isComplete && played is GameLevel level && HadTile(level))
            tracked["Key Earned"] = HasWonTile(level);
    }

    public override void DescribeSpending(string source, Dictionary<string, object> tracked) =>
        tracked["Key Level"] = GameController.instance.OrNone()?.gameLevel is { } level && HadTile(level);

    public override IEnumerable<LevelResult> Results => IsCounting ? [new(Icon, ProgressText)] : [];

    public override void Win() => Progress[Keys] = KeysForChests;
}
