/*
 * Runs the balloon game: picks a theme and words for a level, hangs the board and decides after
 * each word whether it is won, lost or goes on. StartLevel gets its data from the generator, or
 * from Lesson at level 0, and Hang passes it to a new CadrelleBoard and to the grid. The grid
 * calls back into Submit, which changes the board before the grid arranges what is left. The board
 * is shared by hints, the lesson, trap warnings and NextMove, so it is replaced in Hang alone.
 */
using Animals;
using System.Collections;
using Game;
using static Game.Look;

namespace QMB.Minigames.Cadrelle;

/// <summary>Letters float under the ceiling, and a hedgehog would so love to hug them. What hangs below a found word rises, so the order counts.</summary>
public sealed class CadrelleManager : Minigame<CadrelleManager>
{
    const string PREFKEY_USED_CATEGORY = "cadrelle_used_cat";
    const int USED_CATEGORIES_HISTORY_SIZE = 50, LongestWord = 8;
    const float LostSeconds = 1.8f, JoyAfter = 0.9f, FlyoutSeconds = 2.5f, HogSize = 300, Button = 130, CategorySize = 56, LongestCategory = 560;

    static readonly Vector2 tall = new(1080, 1640), wide = new(1840, 900);

    readonly CadrelleGrid grid = new();
    readonly PetFigure hedgehog = new(Rodents.Hedgehog) { Touchable = false };
    readonly SceneObject hog;
    readonly Label category = Pill("", CategorySize, 0.5f, "Theme"), flyout = Pill("", 46, 0.7f, "Flyout");
    readonly SwipingHand hand = new();
    /// <summary>
    /// Each theme maps a word length, written as text, to the words of that length, joined by
    /// hyphens.
    /// </summary>
    readonly List<KeyValuePair<string, Dictionary<string, string>>> themes = [.. MinigameWords.Themes];
    /// <summary>
    /// Null until the first Hang, which is why the layout checks it.
    /// </summary>
    CadrelleBoard board = null!;
    Routine? lesson;

    protected override string Id => "Cadrelles";

    public CadrelleManager()
    {
        // The callbacks read board when they are called, so they follow each new one. At level 0
        // no word is reported as a trap.
        hog = new("Hedgehog") { hedgehog };
        (hog.Size, hog.Pivot) = (new(HogSize), new(0.5f, 0));
        (grid.IsOpen, grid.Chosen, grid.IsTrap) = (() => !IsPaused, Submit, word => Level > 0 && board.IsTrap(word));
        grid.Worried = isWorried =>
        {
            if (isWorried)
                hedgehog.AnimateSad();
            else
                hedgehog.AnimateIdle();
        };
    }

    /// <summary>How many words a board has.</summary>
    public static int GetAmountOfWords(int gameLevel) =>
        gameLevel switch { <= 5 => 3, <= 10 => 4, <= 25 => 5, <= 50 => 6, <= 100 => 7, <= 175 => 8, <= 250 => 9, <= 350 => 10, <= 425 => 11, _ => 12 };

    [Scene("mg_balloons")]
    static void View(Scene scene)
    {
        var game = new CadrelleManager();
        MinigameScene.Fill(scene, game, game.LayOut(), (tall, wide));
        scene.Add(SwipingHand.View(game.hand));
    }

    SceneObject LayOut() => Skin.Wear(MinigameSkin.Instance, () =>
    {
        var hint = Push("Hint", Localization.Localize("hint_upper", "HINT"), Tone.Quiet, Hint, 360, Button, "bulb").Object;
        var again = Disc("ResetBoard", "replay", Button / 2, 0.8f);
        // The first button hangs the same data again, the second draws a new theme and new words
        // for the same level.
        var other = Disc("NewBoard", "shuffle", Button / 2, 0.8f);
        (again.Clicked, other.Clicked) = (() => Change(() => Hang(board.Level)), () => Change(() => StartLevel(Level)));
        flyout.Object.GetOrAdd<OpacityGroup>().Alpha = 0;
        var balloons = grid.View();
        var field = new SceneObject("Field") { category, balloons, hog, hint, MinigameSkin.Inked(again), MinigameSkin.Inked(other), flyout };
        field.Arrange(isWide =>
        {
            var side = wide.X * 0.32f;
            category.Object.At(isWide ? side : 0, -50, Anchors.Top);
            balloons.At(isWide ? -wide.X * 0.17f : 0, isWide ? 0 : 90);
            balloons.Size = isWide ? new(1160, wide.Y) : new(1060, tall.Y - 390);
            hog.At(isWide ? side : -370, isWide ? 260 : 10, Anchors.Bottom);
            hint.At(isWide ? side : -10, 90, Anchors.Bottom);
            again.Object.At(isWide ? side - 270 : 270, 90, Anchors.Bottom);
            other.Object.At(isWide ? side + 270 : 430, 90, Anchors.Bottom);
            flyout.Object.At(isWide ? side : 0, isWide ? 160 : 340, isWide ? Anchors.Center : Anchors.Bottom);
            // The size of the field decides the radius, so balloons that already hang are placed
            // anew, without a glide.
            if (board != null)
                grid.Arrange(glides: false);
        });
        return field;
    });

    void Change(Action hang)
    {
        if (!IsPaused)
            hang();
    }

    protected override void StartLevel(int level)
    {
        if (level == 0)
        {
            Hang(Lesson);
            return;
        }
        var used = PreferenceArrays.GetStringArray(PREFKEY_USED_CATEGORY);
        var count = GetAmountOfWords(level);
        // Takes the theme whose last use is longest ago. LastIndexOf gives -1 for one that isn't
        // in the history, so these come first, in random order: after A, B, A the order is C (-1),
        // B (1), A (2). Themes with too few words of up to LongestWord letters are left out, and
        // First throws if none remains.
        var (name, words) = themes.Select(theme => (theme.Key, Words: theme.Value.Where(same => int.Parse(same.Key) <= LongestWord).SelectMany(same => same.Value.Split('-')).ToList())).Where(theme => theme.Words.Count >= count)
            .OrderBy(theme => Array.LastIndexOf(used, theme.Key)).ThenBy(_ => Random.Shared.Next()).First();
        PreferenceArrays.SetStringArray(PREFKEY_USED_CATEGORY, [.. used.Append(name).TakeLast(USED_CATEGORIES_HISTORY_SIZE)]);
        // Apart keeps the earliest words that fit together, so the shuffle is what varies the
        // choice.
        words.Shuffle();
        Hang(new CadrelleGridGenerator(Random.Shared).Generate(name, Apart(words, count)));
    }

    /// <summary>A word that holds another would leave two places for it.</summary>
    static List<string> Apart(List<string> words, int count)
    {
        // Once CAR is drawn, SCARF is skipped, and so is a second CAR. The result can hold fewer
        // than count words.
        var drawn = new List<string>();
        foreach (var word in words)
            if (drawn.Count < count && !drawn.Exists(other => other.Contains(word) || word.Contains(other)))
                drawn.Add(word);
        return drawn;
    }

    /// <summary>The same board once more.</summary>
    protected override void ContinueLevel() => Hang(board.Level);

    void Hang(CadrelleLevelData level)
    {
        // The board keeps its own list of remaining words, so the same level data can be hung
        // again in full. It is set before grid.Show and Teach, as both lead to code that reads it.
        board = new(level);
        category.Text = level.category.ToUpperInvariant();
        EvenWords.Fit([category], LongestCategory, CategorySize);
        hedgehog.AnimateIdle();
        grid.Show(board);
        Teach();
    }

    /// <returns>Whether it was one of the words.</returns>
    bool Submit(string word, IReadOnlyList<CadrellesLetterSlot> slots)
    {
        // The grid has already turned a backward swipe into the listed spelling, so a plain
        // comparison is enough.
        if (!board.RemainingWords.Contains(word))
        {
            ShowFlyoutStatus(string.Format(Localization.Localize("balloons_not_used", "{0} is not used in this level"), word));
            MinigameAudioController.Instance?.PlayButtonSound(3);
            return false;
        }
        // Comes before the checks below, which ask about the words and balloons that are left. A
        // cleared board is tested first, since it has no moves either.
        board.Remove(word, slots);
        MinigameAudioController.Instance?.PlayButtonSound(2);
        if (board.RemainingWords.Count == 0)
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            hedgehog.AnimateJoy();
            Rest(JoyAfter, Win);
        }
        else if (!board.HasMoves)
        {
            ShowFlyoutStatus(Localization.Localize("balloons_no_moves", "No Moves Left\nPlan ahead to identify every word!"));
            MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
            hedgehog.AnimateSad();
            Rest(LostSeconds, Lose);
        }
        else
        {
            hedgehog.AnimateJoy();
            Teach();
        }
        return true;
    }

    void Hint()
    {
        if (IsPaused)
            return;
        // Next skips words known to lead to a dead end, so there may be no hint although some word
        // can still be swiped.
        if (board.Next is { } next)
            grid.Highlight(next.slotSequence);
        else
            ShowFlyoutStatus(Localization.Localize("balloons_no_hints", "No hints found!"));
    }

    void ShowFlyoutStatus(string message)
    {
        flyout.Text = message;
        var view = flyout.Object;
        // The fade of an earlier message would otherwise hide this one too soon.
        view.KillTweens();
        view.GetOrAdd<OpacityGroup>().Alpha = 1;
        view.PunchScale(new Vector2(0.08f), 0.3f);
        view.FadeTo(0, 0.3f).After(FlyoutSeconds);
    }

    /// <summary>On the first board a hand runs along each word.</summary>
    void Teach()
    {
        // Runs after each found word as well, so the hand and the waiting routine for the previous
        // word have to go first.
        if (hand.Object.Active)
            hand.Leave();
        StopRoutine(lesson);
        if (Level == 0 && board.Next is { } next)
            lesson = StartRoutine(Show(next.word));
    }

    /// <summary>When the balloons hang still.</summary>
    IEnumerator Show(string word)
    {
        // PathOf is null while the balloons are moving or the game is paused; a path taken earlier
        // would miss them.
        yield return Wait.For(() => grid.PathOf(word) != null);
        hand.Trace(grid.PathOf(word)!);
    }

    /// <summary>Who wants to lose takes a board on which that can be done, and wins the beginner's ones before.</summary>
    protected override IEnumerable<string> NextMove(bool wins)
    {
        // Beginner's boards have no way to a dead end, so looking for the worst word there would
        // find nothing.
        var clears = wins || board.Level.requiredWords.Count <= CadrelleGridGenerator.BeginnersWords;
        // An empty list means that there is nothing to do now: the balloons still move, or no safe
        // word is left. If losing is wanted but this board has no dead end, a new one is asked
        // for.
        return (clears ? board.Next : board.Worst) is { } next ? grid.PathOf(next.word) != null ? [$"swipe {next.word}"] : [] : clears ? [] : ["tap NewBoard"];
    }

    /// <summary>
    /// Slots are numbered row by row, 7 to a row, so 9 is row 1, column 2. The order of the words
    /// matters: GREEN fills column 2, and once it is gone R, E, D at 1, 3, 4 are neighbours. When
    /// RED has burst, the letters at 8, 10 and 11 rise into the top row and complete ORANGE.
    /// </summary>
    static CadrelleLevelData Lesson => new()
    {
        category = "Colors",
        columnLimit = 7,
        gridData = [.. ("ORGEDGE" + "-RRAN--" + "--E----" + "--E----" + "--N----").Select(letter => letter == '-' ? "" : $"{letter}")],
        requiredWords = ["GREEN", "RED", "ORANGE"],
        gridSolutionData = [new("GREEN", [2, 9, 16, 23, 30]), new("RED", [1, 3, 4]), new("ORANGE", [0, 8, 10, 11, 5, 6])],
        leftOrRightShift = [0, 0, 0],
    };
}
