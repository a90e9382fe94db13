/*
 * Joins the board with the theme, the traced word, the honey pot and the lesson's message, and
 * stands between the game's rules and the board. Show starts a level and keeps the squares of its
 * answers; Spread strikes them off, and ShowAnswers spreads those that are left. The board reports
 * its trace through ShowWord and FadeWord. Teach and EndLesson control the message and the swiping
 * hand.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames.WordFill;

/// <summary>The theme, the bread, the word that is traced, and the honey pot that drips seconds.</summary>
sealed class ToastScreen
{
    const float ThemeSize = 56, LongestTheme = 620, WordSize = 84, Pot = 300, WordSeconds = 2;

    readonly ToastBoard board;
    readonly Label theme = Pill("", ThemeSize, 0.5f, "Theme"), word, message = Caption(size: 54, name: "Message");
    readonly SceneObject pot = Icon("honey-pot", Pot).Object.Named("Pot"), plate = new("Word");
    readonly SwipingHand hand = new();

    /// <summary>The squares of those that are still to be found.</summary>
    List<Cell[]> answers = [];

    public ToastScreen(Func<bool> isOpen, Func<string, IReadOnlyList<Cell>, bool> check)
    {
        board = new(isOpen, check) { Traced = ShowWord, Released = FadeWord };
        word = Skin.Wear(MinigameSkin.Instance, static () => Heading(size: WordSize));
        word.Wraps = false;
        plate.Add(new Shape { Fill = MinigameSkin.Instance.Cream, Radius = Shape.Round, Touchable = false });
        plate.Add(word);
        plate.Active = false;
    }

    public bool IsFull => board.IsFull;
    public IEnumerable<string> OpenWords => board.OpenWords;

    public SceneObject View(Vector2 tall, Vector2 wide)
    {
        var toast = board.View();
        var field = new SceneObject("Field") { theme.Object, toast, pot, message, plate };
        // A wide window has the bread on the right and the rest in a column on the left: for a
        // width of 1840, at about 313 and -534.
        field.Arrange(isWide =>
        {
            var side = -wide.X * 0.29f;
            toast.At(isWide ? wide.X * 0.17f : 0, isWide ? -20 : -10);
            toast.Size = isWide ? new(1060, wide.Y - 20) : new(1040, tall.Y - 360);
            theme.Object.At(isWide ? side : 0, isWide ? -70 : -50, Anchors.Top);
            message.Object.At(isWide ? side : 0, isWide ? 130 : 210, isWide ? Anchors.Center : Anchors.Bottom);
            message.Object.Size = new(isWide ? 640 : 980, 160);
            plate.At(isWide ? side : 0, isWide ? -30 : 70, isWide ? Anchors.Center : Anchors.Bottom);
            pot.At(isWide ? side : -400, isWide ? 160 : 90, Anchors.Bottom);
            pot.Scale = new(isWide ? 1 : 0.6f);
        });
        return field;
    }

    public SceneObject Teacher() => SwipingHand.View(hand);

    /// <summary>
    /// Turning comes first, since the tiles and the kept answers are both made from the level's
    /// cells: 3 by 4 becomes 4 by 3. It changes the caller's own level, so later checks of a path
    /// use the same turned cells.
    /// </summary>
    public void Show(WordFillLevel level)
    {
        // A wide window has more room across.
        if (Screen.IsWide && level.Height > level.Width)
            level.Turn('r');
        theme.Text = level.Category.ToUpperInvariant();
        EvenWords.Fit([theme], LongestTheme, ThemeSize);
        board.Show(level);
        answers = [.. level.Answers.Select(answer => answer.Path)];
    }

    public void Spread(IReadOnlyList<Cell> path)
    {
        board.Spread(path);
        // Compared as sets, because a path may hold the squares in another order.
        answers.RemoveAll(answer => answer.ToHashSet().SetEquals(path));
    }

    /// <summary>Time has run out: one sees what was there.</summary>
    public void ShowAnswers()
    {
        // Goes through a copy, as Spread removes from the list meanwhile.
        foreach (var answer in answers.ToArray())
            Spread(answer);
    }

    public void Cheer() => board.Cheer();

    public void ShowExtra(int seconds)
    {
        pot.Jump(60, 0.4f);
        var gain = Caption($"+{seconds}", 90, "gain");
        pot.Add(gain.Object.At(0, Pot / 2));
        gain.Object.MoveBy(new(0, 160), 1);
        gain.Object.FadeTo(0, 0.4f).After(0.7f);
        // The fade ends at 1.1 seconds, just before the object goes.
        gain.Object.Destroy(afterSeconds: 1.2f);
    }

    public void Teach(string text, string asked)
    {
        message.Text = text;
        // The way is looked up after the delay, so it fits the letters' places and use at that
        // moment. If there is none, or the board is closed, the hand is not sent.
        board.After(0.6f, () =>
        {
            if (board.PathOf(asked) is { } way)
                hand.Trace(way);
        });
    }

    public void EndLesson()
    {
        message.Text = "";
        if (hand.Object.Active)
            hand.Leave();
    }

    void ShowWord(string traced)
    {
        // FadeWord may still be waiting its two seconds or be fading the last word. Stopping it
        // and setting the opacity back to 1 keeps the new word from vanishing under the finger.
        plate.KillTweens();
        plate.Active = traced.Length > 0;
        word.Text = traced;
        plate.Size = new(word.PreferredWidth + 110, 140);
        plate.GetOrAdd<OpacityGroup>().Alpha = 1;
    }

    /// <summary>A word that was let go stays for a moment.</summary>
    void FadeWord() => plate.FadeTo(0, 0.3f).After(WordSeconds);
}
