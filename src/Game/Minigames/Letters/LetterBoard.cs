using System.Collections;
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>
/// A word's empty places above, and below them its letters among others: tapped one after the other they fill the places. Several small games are played on it.
/// </summary>
public sealed class LetterBoard : Component
{
    const float LargestSlot = 150, Gap = 12, FlySeconds = 0.16f, HandAfter = 3;

    sealed class Slot(SceneObject place)
    {
        public readonly SceneObject Place = place;
        public LetterTile? Tile;

        /// <summary>Shown by a hint: it stays.</summary>
        public bool IsLocked;
    }

    readonly List<Slot> slots = [];
    readonly List<LetterTile> tiles = [];
    readonly SwipingHand hand = new();
    List<int> hintOrder = [];
    bool isTaught;

    /// <summary>The places, and the letters to choose from. Both fit the room that they are given.</summary>
    public readonly SceneObject AnswerArea = new("Answer"), Tray = new("Tray");

    /// <summary>Told the word when all places are filled.</summary>
    public Action<string>? Filled;

    /// <summary>Taps are taken.</summary>
    public bool IsOpen { get; set; }

    public string Word { get; private set; } = "";

    public string CurrentAnswer => string.Concat(slots.Select(slot => slot.Tile?.Letter));

    /// <summary>What the free places lack.</summary>
    public string Missing => string.Concat(slots.Select((slot, i) => slot.Tile == null ? Word[i..(i + 1)] : ""));

    /// <summary>How many letters there are to choose from at a player level.</summary>
    public static int TilesAt(int level) => level switch { <= 25 => 8, <= 75 => 10, <= 125 => 12, <= 200 => 14, <= 300 => 16, <= 400 => 18, _ => 21 };

    static int ColumnsOf(int tiles) => tiles switch { 8 => 4, 10 => 5, 12 => 6, 14 => 7, 16 => 8, 18 => 6, _ => 7 };

    /// <param name="count">Of letters to choose from; those beside the word's own are any.</param>
    /// <param name="teaches">Only the right letter answers, and a hand shows it.</param>
    public void Deal(string word, int count, bool teaches = false)
    {
        (Word, isTaught, IsOpen) = (word, teaches, true);
        AnswerArea.DestroyChildren();
        Tray.DestroyChildren();
        slots.Clear();
        tiles.Clear();
        hintOrder = [.. Enumerable.Range(0, word.Length)];
        hintOrder.Shuffle();
        var letters = word.Select(letter => $"{letter}").ToList();
        while (letters.Count < count)
            letters.Add($"{(char)('A' + Random.Shared.Next(26))}");
        letters.Shuffle();
        Skin.Wear(MinigameSkin.Instance, () =>
        {
            LayOut(letters);
            return true;
        });
        ShowNext();
    }

    void LayOut(List<string> letters)
    {
        var room = AnswerArea.Width;
        var size = MathF.Min(LargestSlot, (room + Gap) / Word.Length - Gap);
        for (var i = 0; i < Word.Length; i++)
        {
            var place = Box($"Slot{i + 1}", size, size);
            var slot = new Slot(place);
            place.Add(CellFace(size));
            place.Add(new PushButton { Clicked = () => TakeBack(slot) });
            slots.Add(slot);
            AnswerArea.Add(place.At((i - (Word.Length - 1) / 2f) * (size + Gap), 0));
        }
        var columns = ColumnsOf(letters.Count);
        var rows = (letters.Count + columns - 1) / columns;
        var tile = MathF.Min(LargestSlot, MathF.Min((Tray.Width + Gap) / columns - Gap, (Tray.Height + Gap) / rows - Gap));
        for (var i = 0; i < letters.Count; i++)
        {
            var own = new LetterTile(letters[i], tile) { Home = new((i % columns - (columns - 1) / 2f) * (tile + Gap), ((rows - 1) / 2f - i / columns) * (tile + Gap)) };
            own.Chosen = () => Place(own);
            tiles.Add(own);
            Tray.Add(own.View().At(own.Home.X, own.Home.Y));
        }
    }

    void Place(LetterTile tile)
    {
        if (!IsOpen || tile.IsUsed || slots.Find(slot => slot.Tile == null) is not { } free || isTaught && tile != NextTaught())
            return;
        MinigameAudioController.Instance?.PlayButtonSound(1);
        Put(tile, free);
        ShowNext();
        if (slots.TrueForAll(slot => slot.Tile != null))
        {
            IsOpen = false;
            After(FlySeconds, () => Filled?.Invoke(CurrentAnswer));
        }
    }

    void Put(LetterTile tile, Slot slot)
    {
        slot.Tile = tile;
        tile.IsUsed = true;
        tile.Fly(slot.Place, FlySeconds);
    }

    /// <summary>This letter and all that were placed after it.</summary>
    void TakeBack(Slot first)
    {
        if (!IsOpen || isTaught || first.Tile == null)
            return;
        MinigameAudioController.Instance?.PlayButtonSound(0, 0.6f);
        TakeBackFrom(slots.IndexOf(first));
    }

    void TakeBackFrom(int first)
    {
        foreach (var slot in slots.Skip(first).Where(slot => slot is { IsLocked: false, Tile: not null }))
        {
            slot.Tile!.IsUsed = false;
            slot.Tile.FlyHome(Tray, FlySeconds);
            slot.Tile = null;
        }
    }

    /// <summary>Shows one letter in its place; false when all are shown.</summary>
    public bool ShowHint()
    {
        if (!IsOpen || hintOrder.Count == 0)
            return false;
        TakeBackFrom(0);
        Reveal();
        if (slots.TrueForAll(slot => slot.Tile != null))
        {
            IsOpen = false;
            After(FlySeconds, () => Filled?.Invoke(CurrentAnswer));
        }
        return true;
    }

    void Reveal()
    {
        var place = hintOrder[0];
        hintOrder.RemoveAt(0);
        var tile = tiles.Find(tile => !tile.IsUsed && tile.Letter == Word[place..(place + 1)])!;
        Put(tile, slots[place]);
        slots[place].IsLocked = true;
        tile.ShowAsHint();
    }

    /// <summary>After a wrong answer: the word comes into its places letter by letter.</summary>
    public void RevealAll()
    {
        TakeBackFrom(0);
        while (hintOrder.Count > 0)
            Reveal();
    }

    /// <summary>All letters hop, one after the other.</summary>
    public void Cheer()
    {
        for (var i = 0; i < slots.Count; i++)
            slots[i].Tile?.Object.Jump(40, 0.34f).After(0.05f * i);
    }

    LetterTile? NextTaught() => Missing is { Length: > 0 } missing ? tiles.Find(tile => !tile.IsUsed && tile.Letter == missing[..1]) : null;

    void ShowNext()
    {
        StopAllRoutines();
        if (isTaught)
            StartRoutine(PointAtNext());
    }

    /// <summary>The hand comes to those who wait.</summary>
    IEnumerator PointAtNext()
    {
        foreach (var tile in tiles)
            tile.Dim(tile != NextTaught());
        if (!hand.Exists())
            yield break;
        hand.Leave();
        yield return Wait.Seconds(HandAfter);
        if (NextTaught() is { } next)
            hand.Trace([next.Object.ScreenPosition]);
    }

    /// <summary>Goes above the letters, in games that teach their first level.</summary>
    public SceneObject Teacher() => SwipingHand.View(hand);

    /// <summary>For scripts, where several boards stand in the scene: the places of the letters that are missing.</summary>
    public IEnumerable<string> Touches()
    {
        var taken = new HashSet<LetterTile>();
        foreach (var letter in Missing)
            if (tiles.Find(tile => !tile.IsUsed && tile.Letter == $"{letter}" && taken.Add(tile)) is { } next)
                yield return FormattableString.Invariant($"touch {next.Object.ScreenPosition.X:0},{next.Object.ScreenPosition.Y:0}");
    }

    /// <summary>For scripts: the letters that fill the places rightly, or wrongly.</summary>
    public IEnumerable<string> NextMove(bool wins)
    {
        if (!IsOpen)
            return [];
        if (wins)
            return [$"spell {Missing}"];
        var free = string.Concat(tiles.Where(tile => !tile.IsUsed).Select(tile => tile.Letter).Take(Missing.Length));
        return [$"spell {(free == Missing ? string.Concat(free.Reverse()) : free)}"];
    }
}
