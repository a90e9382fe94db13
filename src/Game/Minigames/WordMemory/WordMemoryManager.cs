/*
 * Runs a game of finding pairs with a limited number of lives. StartLevel draws a theme, doubles
 * and shuffles its words, lays them out as cards and starts Memorize, which shows them all, turns
 * them back and only then clears Locked. After that each touch goes to FaceUpCard: card1 keeps the
 * first card of a try, the second is compared with it, and a match lowers cardsRemaining while a
 * miss costs a life. The themes used are kept in the preferences and so outlast the session.
 */
using System.Collections;
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.WordMemory;

/// <summary>The cards are asleep. A touch wakes one; only a pair may get up.</summary>
public sealed class WordMemoryManager : Minigame<WordMemoryManager>
{
    const string Words = "minigames/WordMemory/word_categories", Levels = "minigames/WordMemory/WordMemory_levels", usedCategoriesKey = "word_memory_category_key";
    const int MostUsed = 50, LivesOfContinue = 3;
    const float Preview = 2, Shown = 0.8f, CardGap = 26, Largest = 400, ThemeSize = 46, LongestTheme = 620, LongestInWide = 330;
    const int MostInTwoRows = 10;

    static readonly Vector2 tall = new(1080, 1540), wide = new(1840, 900);

    /// <summary>How many cards lie in each row of a tall window.</summary>
    static readonly Dictionary<int, int[]> layout = new()
    {
        [3] = [2, 2, 2], [4] = [2, 2, 2, 2], [5] = [2, 3, 3, 2], [6] = [3, 3, 3, 3], [7] = [3, 4, 4, 3], [8] = [4, 4, 4, 4], [9] = [3, 4, 4, 4, 3], [10] = [4, 4, 4, 4, 4],
    };

    readonly Dictionary<string, List<string>> categories = Json.Read<Dictionary<string, List<string>>>(Resources.Text(Words) ?? "") ?? [];
    readonly List<WordMemoryLevel> levels = Json.Read<List<WordMemoryLevel>>(Resources.Text(Levels) ?? "") ?? [];
    readonly List<CardItem> cards = [];
    readonly SceneObject cardHolder = new("Cards");
    readonly Label theme = Pill("", ThemeSize, 0.5f, "Theme"), livesText = Caption(size: 64, name: "Lives");
    /// <summary>
    /// The first card of a try, or null when none is begun.
    /// </summary>
    CardItem? card1;
    int lives, cardsRemaining;

    /// <summary>Cards are being shown, or turned back.</summary>
    bool Locked;

    protected override string Id => "WordMemory";

    [Scene("mg_wordmemory")]
    static void View(Scene scene)
    {
        var game = new WordMemoryManager();
        var lives = InRow(8, Icon("heart", 84).Object, game.livesText.Object);
        lives.Pivot = new(0, 0.5f);
        game.cardHolder.Arrange(game.Arrange);
        MinigameScene.Fill(scene, game, game.cardHolder, (tall, wide), lives, new SceneObject("Head") { game.theme });
    }

    protected override void StartLevel(int level)
    {
        // Levels past the end repeat the last entry.
        var entry = levels[Math.Min(level, levels.Count - 1)];
        var name = DrawTheme(entry.pairs);
        var words = categories[name].OrderBy(_ => Random.Shared.Next()).Take(entry.pairs).SelectMany(word => new[] { word, word }).ToList();
        words.Shuffle();
        (lives, cardsRemaining, card1, Locked) = (entry.lives, words.Count, null, true);
        theme.Text = name.ToUpperInvariant();
        EvenWords.Fit([theme], Screen.IsWide ? LongestInWide : LongestTheme, ThemeSize);
        ShowLives();
        LayOut(words);
        // A preview left over from an earlier start could otherwise clear Locked too soon.
        StopAllRoutines();
        StartRoutine(Memorize());
    }

    /// <summary>The latest fifty don't come again.</summary>
    string DrawTheme(int pairs)
    {
        var used = Json.Read<List<string>>(Preferences.GetText(usedCategoriesKey, "[]")) ?? [];
        // Only themes with enough words; at least one has to fit, or there is nothing to draw
        // from.
        var fitting = categories.Where(category => category.Value.Count >= pairs).Select(category => category.Key).ToList();
        // Draws at random among the fitting themes not in the list; if all are in it, the first
        // fitting one of the list is taken.
        var drawn = fitting.Except(used).DefaultIfEmpty(used.Find(fitting.Contains) ?? fitting[0]).ToList() is var free ? free[Random.Shared.Next(free.Count)] : "";
        used.Add(drawn);
        Preferences.SetText(usedCategoriesKey, Json.Write(used.TakeLast(MostUsed).ToList()));
        PreferenceSaver.SavePlayerPrefs();
        return drawn;
    }

    void LayOut(List<string> words)
    {
        cardHolder.DestroyChildren();
        cards.Clear();
        foreach (var word in words)
        {
            var card = new CardItem(word);
            card.Clicked = () => FaceUpCard(card);
            cards.Add(card);
            cardHolder.Add(card.View());
        }
        Arrange(Screen.IsWide);
    }

    void Arrange(bool isWide)
    {
        // The layout can be asked for before a level has laid out cards, and the loops below would
        // then reach for cards that aren't there.
        if (cards.Count == 0)
            return;
        // The tall table is looked up by pairs, and its rows add up to twice the key: 12 cards are
        // 6 pairs, in four rows of three.
        var (room, rows) = (isWide ? wide : tall, isWide ? WideRows(cards.Count) : layout[Math.Clamp(cards.Count / 2, 3, 10)]);
        // The square that fits both ways: 12 cards in a tall window get min(400, 1080 / 3, 1540 /
        // 4) = 360, and each is scaled to 334 to leave the gap.
        var step = MathF.Min(Largest, MathF.Min(room.X / rows.Max(), room.Y / rows.Length));
        for (int row = 0, i = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row]; column++, i++)
            {
                cards[i].Place.Position = new((column - (rows[row] - 1) / 2f) * step, ((rows.Length - 1) / 2f - row) * step);
                cards[i].Place.Scale = new((step - CardGap) / CardItem.Size);
            }
    }

    static int[] WideRows(int cards)
    {
        var rows = cards <= MostInTwoRows ? 2 : 3;
        // Differences of rounded shares, so the rows add up to the number of cards and differ by
        // one at most: 14 cards in three rows give 4, 9 - 4 = 5 and 14 - 9 = 5.
        return [.. Enumerable.Range(0, rows).Select(row => cards * (row + 1) / rows - cards * row / rows)];
    }

    /// <summary>All lie awake at first and fall asleep one by one.</summary>
    IEnumerator Memorize()
    {
        yield return Wait.Seconds(0.4);
        foreach (var card in cards)
            card.FaceUp();
        yield return Wait.Seconds(Preview);
        foreach (var card in cards)
        {
            card.FaceDown();
            yield return Wait.Seconds(0.04);
        }
        // Not before the last card has been turned, so no touch can meet the preview.
        Locked = false;
    }

    void FaceUpCard(CardItem card)
    {
        // IsFaceUp keeps a card from being paired with itself, and also holds for those that have
        // left, as they never turn back.
        if (Locked || IsPaused || card.IsFaceUp)
            return;
        MinigameAudioController.Instance?.PlayButtonSound(1);
        card.FaceUp();
        if (card1 is not { } first)
        {
            card1 = card;
            return;
        }
        // Cleared for a match and a miss alike. A match doesn't set Locked, so the next try may
        // begin while the pair is still leaving.
        card1 = null;
        if (first.Word == card.Word)
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            cardsRemaining -= 2;
            // The pair leaves after 0.4 seconds and takes 0.35 for it, so it is gone before a win
            // at 0.8.
            After(Shown / 2, () =>
            {
                first.Leave();
                card.Leave();
            });
            if (cardsRemaining == 0)
                After(Shown, Win);
            return;
        }
        // Stays until both cards are turned back, so a third can't be opened beside them.
        Locked = true;
        lives--;
        ShowLives();
        MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong", volumeScale: 0.7f);
        After(Shown, () =>
        {
            Locked = false;
            // On the last life the two cards stay open; ContinueLevel turns them back if play goes
            // on.
            if (lives == 0)
            {
                Lose();
                return;
            }
            first.FaceDown();
            card.FaceDown();
        });
    }

    /// <summary>On the same board, with some tries more.</summary>
    protected override void ContinueLevel()
    {
        lives = LivesOfContinue;
        ShowLives();
        // This also meets pairs that have left, for which FaceDown does nothing.
        foreach (var card in cards.Where(card => card.IsFaceUp))
            card.FaceDown();
    }

    void ShowLives() => livesText.Text = $"{lives}";

    /// <summary>Who remembers everything turns pairs; who loses turns cards that differ.</summary>
    protected override IEnumerable<string> NextMove(bool wins)
    {
        if (Locked)
            return [];
        var asleep = cards.FindAll(card => !card.IsFaceUp);
        if (card1 == null)
            return asleep.Count > 0 ? [Tap(asleep[0])] : [];
        // Compares "is the twin" with wins: true looks for the twin, false for a card that
        // differs. If there is none, the first sleeping card is taken.
        return asleep.Find(card => card.Word == card1.Word == wins) is { } next ? [Tap(next)] : asleep.Count > 0 ? [Tap(asleep[0])] : [];

        // Counts from 1 among the cards still on the table, which matches the names, as Leave
        // renames a card.
        string Tap(CardItem card) => $"tap Card#{cards.FindAll(other => !other.HasLeft).IndexOf(card) + 1}";
    }
}

/// <summary>
/// StartLevel picks an entry by its place in the list, not by level, so the order in the data
/// decides.
/// </summary>
public sealed record WordMemoryLevel(int level, int lives, int pairs);
