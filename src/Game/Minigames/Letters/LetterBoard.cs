using System.Collections;
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>
/// A word's empty places above, and below them its letters among others: tapped one after the other they fill the places. Several small games are played on it.
/// </summary>
public sealed class LetterBoard : Component
{
    /// <summary>Of a letter; the gap between two words in its share.</summary>
    const float Size = 150, Gap = 12, Step = Size + Gap, WordGap = 0.42f;

    const float Largest = 1.25f, FlySeconds = 0.16f, FirstHandAfter = 0.6f, HandAfter = 3;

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

    readonly SceneObject places = new("Places"), letters = new("Letters");
    readonly Fitting answerFit, trayFit;

    /// <summary>The places, and the letters to choose from. Both are drawn as large as the room that they are given.</summary>
    public readonly SceneObject AnswerArea, Tray;

    public LetterBoard()
    {
        (answerFit, trayFit) = (new(places) { Largest = Largest }, new(letters) { Largest = Largest });
        (AnswerArea, Tray) = (new("Answer") { answerFit, places }, new("Tray") { trayFit, letters });
    }

    /// <summary>Told the word when all places are filled.</summary>
    public Action<string>? Filled;

    /// <summary>A letter came or went; told the share of places that are filled.</summary>
    public Action<float>? Changed;

    /// <summary>Draws the letters that aren't the word's own.</summary>
    public Func<char> Extra { get; init; } = static () => (char)('A' + Random.Shared.Next(26));

    /// <summary>So many degrees at most the letters to choose from lie crooked.</summary>
    public float Crooked { get; init; }

    /// <summary>Taps are taken.</summary>
    public bool IsOpen { get; set; }

    /// <summary>All its letters, without the gaps between words.</summary>
    public string Word { get; private set; } = "";

    public string CurrentAnswer => string.Concat(slots.Select(slot => slot.Tile?.Letter));

    /// <summary>What the free places lack.</summary>
    public string Missing => string.Concat(slots.Select((slot, i) => slot.Tile == null ? Word[i..(i + 1)] : ""));

    /// <summary>How many letters there are to choose from at a player level.</summary>
    public static int TilesAt(int level) => level switch { <= 25 => 8, <= 75 => 10, <= 125 => 12, <= 200 => 14, <= 300 => 16, <= 400 => 18, _ => 21 };

    /// <summary>How many there are when their number follows from the answer.</summary>
    public static int TilesFor(int letters) => letters switch { <= 8 => 8, <= 18 => letters + letters % 2, _ => 21 };

    static int ColumnsOf(int tiles) => tiles switch { < 8 => tiles, 8 => 4, 10 => 5, 12 => 6, 14 => 7, 16 => 8, 18 => 6, _ => 7 };

    /// <param name="answer">One word or several.</param>
    /// <param name="count">Of letters to choose from.</param>
    /// <param name="teaches">Only the right letter answers, and a hand shows it.</param>
    public void Deal(string answer, int count, bool teaches = false)
    {
        if (isTaught && !teaches)
            hand.Leave();
        (Word, isTaught, IsOpen) = (answer.Replace(" ", ""), teaches, true);
        places.DestroyChildren();
        letters.DestroyChildren();
        slots.Clear();
        tiles.Clear();
        hintOrder = [.. Enumerable.Range(0, Word.Length)];
        hintOrder.Shuffle();
        var all = Word.Select(letter => $"{letter}").ToList();
        while (all.Count < count)
            all.Add($"{Extra()}");
        do
            all.Shuffle();
        while (string.Concat(all).Contains(Word) && Word.Distinct().Count() > 1);
        Skin.Wear(MinigameSkin.Instance, () =>
        {
            SetPlaces(LinesOf(answer));
            SetLetters(all);
            return true;
        });
        ShowNext();
    }

    /// <summary>More than ten places stand on two lines, parted between words where the longer line is shortest.</summary>
    static string[] LinesOf(string answer)
    {
        const int longestLine = 10;
        var words = answer.Split(' ');
        return answer.Length <= longestLine || words.Length == 1 ? [answer]
            : Enumerable.Range(1, words.Length - 1).Select(first => new[] { string.Join(' ', words[..first]), string.Join(' ', words[first..]) }).MinBy(lines => lines.Max(line => line.Length))!;
    }

    void SetPlaces(string[] lines)
    {
        for (var line = 0; line < lines.Length; line++)
        {
            var x = -WidthOf(lines[line]) / 2;
            foreach (var letter in lines[line])
            {
                if (letter != ' ')
                    AddPlace(x + Step / 2, ((lines.Length - 1) / 2f - line) * Step);
                x += letter == ' ' ? WordGap * Step : Step;
            }
        }
        places.Size = new(lines.Max(WidthOf) - Gap, lines.Length * Step - Gap);
        answerFit.Fit();

        static float WidthOf(string line) => line.Sum(letter => letter == ' ' ? WordGap * Step : Step);
    }

    void AddPlace(float x, float y)
    {
        var place = Box($"Slot{slots.Count + 1}", Size, Size);
        var slot = new Slot(place);
        place.Add(CellFace(Size));
        place.Add(new PushButton { Clicked = () => TakeBack(slot) });
        slots.Add(slot);
        places.Add(place.At(x, y));
    }

    void SetLetters(List<string> all)
    {
        var columns = ColumnsOf(all.Count);
        var rows = (all.Count + columns - 1) / columns;
        for (var i = 0; i < all.Count; i++)
        {
            var inRow = Math.Min(columns, all.Count - i / columns * columns);
            var own = new LetterTile(all[i], Size)
            {
                Home = new((i % columns - (inRow - 1) / 2f) * Step, ((rows - 1) / 2f - i / columns) * Step), Turned = (Random.Shared.NextSingle() * 2 - 1) * Crooked,
            };
            own.Chosen = () => Place(own);
            tiles.Add(own);
            letters.Add(own.View());
        }
        letters.Size = new(columns * Step - Gap, rows * Step - Gap);
        trayFit.Fit();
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
        TellChange();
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
            slot.Tile.FlyHome(letters, FlySeconds);
            slot.Tile = null;
        }
        TellChange();
    }

    void TellChange() => Changed?.Invoke(slots.Count(slot => slot.Tile != null) / (float)slots.Count);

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

    /// <summary>The hand shows the first letter, and comes again to those who wait.</summary>
    IEnumerator PointAtNext()
    {
        foreach (var tile in tiles)
            tile.Dim(tile != NextTaught());
        if (!hand.Exists())
            yield break;
        hand.Leave();
        yield return Wait.Seconds(Missing.Length == Word.Length ? FirstHandAfter : HandAfter);
        if (NextTaught() is { } next)
            hand.Trace([next.Object.ScreenPosition]);
    }

    /// <summary>Goes above the letters, in games that teach their first level.</summary>
    public SceneObject Teacher() => SwipingHand.View(hand);

    /// <summary>For scripts, where several boards stand in the scene: where the missing letters lie, or a wrong one that has to be taken back first.</summary>
    public IEnumerable<string> Touches()
    {
        var wrong = slots.Where((slot, i) => slot.Tile is { } tile && tile.Letter != Word[i..(i + 1)]).Select(slot => slot.Place).FirstOrDefault();
        var taken = new HashSet<LetterTile>();
        var missing = Missing.Select(letter => tiles.Find(tile => !tile.IsUsed && tile.Letter == $"{letter}" && taken.Add(tile))?.Object).OfType<SceneObject>();
        return (wrong != null ? [wrong] : missing).Select(place => FormattableString.Invariant($"touch {place.ScreenPosition.X:0},{place.ScreenPosition.Y:0}"));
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
