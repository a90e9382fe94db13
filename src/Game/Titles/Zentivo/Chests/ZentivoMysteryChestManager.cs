using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>A chest that rides on a word of each new level. Who finds the word gets it; any other word moves it on, and behind the last hidden letter it is lost.</summary>
public sealed class ZentivoMysteryChestManager : Feature
{
    const float ShakeSeconds = 0.5f, FlightSeconds = 0.5f;

    readonly HiddenTile tile;

    /// <summary>Where it is: the level, its word, and the letter. Without a word it was won or lost.</summary>
    [SoftSaved("myschst_level")] int chestLevel;
    [SoftSaved("myschst_word")] string chestWord = "";
    [SoftSaved("myschst_letter")] int chestLetter;

    public static ZentivoMysteryChestManager? Instance => Features.Get<ZentivoMysteryChestManager>();

    public static bool IsFeatureUnlocked => ZentivoPlayer.Instance.currentForestID >= ZentivoGameEcon.Instance.MysteryChestUnlockLevel;

    public ZentivoMysteryChestManager() => tile = new()
    {
        Picture = size => Icon("chest-gold", size).Object,
        Moved = place => Keep(place is { } found ? chestWord : "", place ?? 0),
        Won = CollectMysteryChest,
    };

    AnswerRow? Row => HiddenTile.Board is { } board && board.gameLevel!.playerLevel == chestLevel && chestWord.Length > 0 ? board.getLines.Find(row => row.answer == chestWord) : null;

    public override int? OwnRow => Row is { } row ? HiddenTile.Board!.getLines.IndexOf(row) : null;

    public override void OnBoardLoaded(GameLevel loaded)
    {
        tile.Reset();
        if (!IsFeatureUnlocked || !PlayMode.IsNormal)
            return;
        if (loaded.playerLevel == chestLevel)
        {
            if (Row is { } row)
                tile.PutBack(row, chestLetter);
            return;
        }
        // Nobody finds one who has begun the level already.
        var rows = HiddenTile.FreeRows;
        if (rows.Count == 0 || HiddenTile.Board!.getLines.Exists(row => row.isShown))
            return;
        var chosen = rows[Random.Shared.Next(rows.Count)];
        chestLevel = loaded.playerLevel;
        Keep(chosen.answer, 0);
        tile.Put(chosen, 0);
    }

    public override void OnWord(string word, bool isExtra, bool byHints) => tile.OnWord(word, isExtra);

    /// <summary>For the debug panel.</summary>
    public void Hack_CollectMysteryChest() => tile.Win();

    public bool IsInPlay => tile.Shown != null;

    void CollectMysteryChest(RowTile? won)
    {
        Keep("", 0);
        var type = ChestRewards.DrawType();
        ChestFlow.Show(type, ChestRewards.GetRandomRewardForChest(type), won == null ? 0 : ShakeSeconds + FlightSeconds);
        if (won == null)
            return;
        var chest = won.Lift();
        chest.ShakeRotation(30, ShakeSeconds);
        new Sequence().Wait(ShakeSeconds).Append(chest.MoveTo(Vector2.Zero, FlightSeconds, Space.Screen)).Join(chest.ScaleTo(2.2f, FlightSeconds)).On(chest).Then(() => chest.Parent!.Destroy());
    }

    void Keep(string at, int place)
    {
        (chestWord, chestLetter) = (at, place);
        Save();
    }
}
