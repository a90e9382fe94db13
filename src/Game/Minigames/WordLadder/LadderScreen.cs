/*
 * Shows a ladder of words and turns touches into letter changes, while the rules come from outside
 * through Offered, IsDeadEnd and Chosen. A touched letter goes to Choose, which asks for its
 * replacements and has ShowKeys lay them out; a touched key calls Chosen, and Climb then shows the
 * new word. The callbacks have to be set before Begin, as the default Offered gives no letters.
 * chosen and offered hold the current selection, and lesson narrows it to one step until the first
 * climb.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.Ladder;

/// <summary>The ladder with the word that is to be reached on top and those that were passed below, and the letters that may come in.</summary>
sealed class LadderScreen
{
    /// <summary>
    /// Middle is a share of the ladder's height: at a height of 1260 the word lies 126 below the
    /// centre.
    /// </summary>
    const float Width = 800, SignHeight = 150, Rung = 92, Bare = 44, Step = 124, LetterSize = 176, LetterGap = 14, KeySize = 160, KeyGap = 18, ClimberSize = 250, Middle = -0.1f;

    static readonly SKColor wood = Palette.Hex("#F2CE94"), edge = Palette.Hex("#8E5426"), ink = Palette.Hex("#4A2812");
    static readonly Gradient gold = new(Palette.Hex("#FFE7A0"), Palette.Hex("#F9BC34")), dead = new(Palette.Hex("#C9B39A"));

    readonly SceneObject ladder = new("Ladder"), rungs = new("Rungs"), word = new("Word"), keys = new("Keys"), climber, sign = Board("Required", Width * 0.8f, SignHeight, gold);
    readonly PetFigure squirrel = new(Rodents.Squirrel) { Touchable = false };
    readonly Label top = Plain(100);
    readonly SwipingHand hand = new();
    readonly List<SceneObject> letters = [];
    (int Index, char Letter)? lesson;
    /// <summary>
    /// Oldest first; ShowRungs reads it from the end.
    /// </summary>
    string[] passed = [];
    List<char> offered = [];
    /// <summary>
    /// The place in the word that the keys would change. It outlasts a climb, so that the search
    /// for the next place can start behind it.
    /// </summary>
    int chosen;

    public Func<int, List<char>> Offered = _ => [];
    public Action<int, char>? Chosen;

    /// <summary>Whether nothing could be changed any more after this letter.</summary>
    public Func<int, char, bool> IsDeadEnd = (_, _) => false;

    public LadderScreen()
    {
        climber = new("Climber") { squirrel };
        (climber.Size, climber.Pivot) = (new(ClimberSize), new(0.5f, 0));
        sign.Add(top);
        sign.Add(Icon("acorn", 150).Object.At(-20, 20, Anchors.Right));
    }

    public SceneObject View(Vector2 tall, Vector2 wide)
    {
        ladder.Add(Rails());
        ladder.Add(rungs);
        ladder.Add(sign.At(0, -SignHeight / 2 - 20, Anchors.Top));
        ladder.Add(climber);
        ladder.Add(word);
        var field = new SceneObject("Field") { ladder, keys };
        field.Arrange(isWide =>
        {
            ladder.At(isWide ? -wide.X * 0.24f : 0, isWide ? 0 : 190);
            ladder.Size = new(Width, isWide ? wide.Y : tall.Y - 380);
            keys.At(isWide ? wide.X * 0.26f : 0, isWide ? 0 : 180 - tall.Y / 2);
            keys.Size = isWide ? new(wide.X * 0.44f, wide.Y - 100) : new(tall.X - 40, 340);
            word.Y = ladder.Height * Middle;
            // The climber's pivot is at its lower middle, so this stands it on the upper edge of
            // the letters.
            climber.Position = new(-Width * 0.26f, word.Y + LetterSize / 2 - 4);
            // Comes after the sizes and word.Y, from which the rungs are counted.
            ShowRungs();
            // ShowKeys needs at least one letter: with none there is no row count to choose from,
            // and MaxBy would throw.
            if (offered.Count > 0)
                ShowKeys();
        });
        return field;
    }

    public SceneObject Teacher() => SwipingHand.View(hand);

    public void Begin(string from, string to, (int, char)? teaches)
    {
        (lesson, passed, top.Text) = (teaches, [], to);
        squirrel.AnimateIdle();
        ShowWord(from);
        ShowRungs();
        // Without a lesson the search starts behind the last letter and so wraps round to the
        // first.
        Choose(lesson?.Index ?? NextFree(from.Length - 1));
    }

    /// <summary>The word becomes a rung, and the squirrel hops up.</summary>
    public void Climb(string to, string[] rungsBelow)
    {
        passed = rungsBelow;
        // Has to go before Choose runs again, or only the taught letter would be offered for the
        // new word.
        lesson = null;
        hand.Leave();
        ShowWord(to);
        ShowRungs();
        climber.Jump(60, 0.36f);
        // NextFree begins behind the place just changed and tries that one last: with three
        // letters and chosen 1 it asks for 2, 0, 1. At the top, or when no letter can change, no
        // key is left to touch.
        if (to == top.Text || NextFree(chosen) is not { } next)
            ClearKeys();
        else
            Choose(next);
    }

    public void Cheer()
    {
        for (var i = 0; i < letters.Count; i++)
            letters[i].Jump(50, 0.36f).After(0.06f * i);
        squirrel.AnimateJoy();
        ParticleEffects.StarBurst.PlayOn(ladder, sign.LocalPosition);
    }

    public void Mourn() => squirrel.AnimateSad();

    /// <summary>Bare ones lead on to the top; below are the words that one came from.</summary>
    void ShowRungs()
    {
        rungs.DestroyChildren();
        // At a height of 1260 the word is at -126, so bare rungs lie at 86, 210 and 334; the next,
        // at 458, would pass the limit of 420 under the sign.
        for (var y = word.Y + LetterSize / 2 + Step; y < ladder.Height / 2 - SignHeight - 60; y += Step)
            rungs.Add(Board("rung", Width, Bare, wood).At(0, y));
        rungs.Add(Board("rung", Width, Bare, wood).At(0, word.Y - LetterSize / 2 - 6));
        var below = word.Y - LetterSize / 2 - Step;
        // Goes down as far as there is room, not as far as there are words. At a height of 1260
        // rungs fit at -338 and -462, so the two latest words show, the newest on top; places
        // without a word stay bare.
        for (var i = 0; below - i * Step > -ladder.Height / 2 + Rung / 2; i++)
        {
            var text = i < passed.Length ? passed[^(i + 1)] : "";
            var rung = Board("rung", Width, text.Length > 0 ? Rung : Bare, wood);
            if (text.Length > 0)
            {
                var label = Plain(66);
                label.Text = text;
                rung.Add(label);
            }
            rungs.Add(rung.At(0, below - i * Step));
        }
    }

    void ShowWord(string text)
    {
        word.DestroyChildren();
        letters.Clear();
        for (var i = 0; i < text.Length; i++)
        {
            // The loop has a single i for all its turns; the copy lets each tile keep its own
            // place.
            var index = i;
            var tile = Skin.Wear(MinigameSkin.Instance, () => Tile(text[index..(index + 1)], LetterSize)).Named($"Letter{i + 1}");
            tile.Add(new PushButton { Clicked = () => Choose(index) });
            letters.Add(tile);
            word.Add(tile.At((i - (text.Length - 1) / 2f) * (LetterSize + LetterGap), 0));
        }
    }

    /// <summary>There is always a letter to begin with, so that gold shows what goes with gold. Null at a dead end.</summary>
    int? NextFree(int last) => Enumerable.Range(last + 1, letters.Count).Select(index => index % letters.Count).Cast<int?>().FirstOrDefault(index => Offered(index!.Value).Count > 0);

    /// <summary>The letter turns gold, as those that may replace it. One that can't change only shakes its head.</summary>
    void Choose(int? wanted)
    {
        if (wanted is not { } index)
            return;
        // During a lesson only the taught place has a letter, so touching any other ends in the
        // shake below.
        var free = lesson is { } step ? step.Index == index ? [step.Letter] : [] : Offered(index);
        if (free.Count == 0)
        {
            letters[index].ShakeRotation(9, 0.3f);
            return;
        }
        MinigameAudioController.Instance?.PlayButtonSound(1);
        (chosen, offered) = (index, free);
        // Runs over all tiles, so the one chosen before loses its gold and sinks back.
        for (var i = 0; i < letters.Count; i++)
        {
            letters[i].Get<Shape>()!.Fill = i == index ? gold : MinigameSkin.Instance.TileFace;
            letters[i].MoveTo(new Vector2(letters[i].X, i == index ? 30 : 0), 0.14f).Ease(Ease.OutBack);
        }
        // After chosen is set, because Key reads it for the touch and for the dead end test.
        ShowKeys();
        // A lesson offers a single letter, so the last child is its key.
        if (lesson != null)
            PointAt(keys.Children[^1]);
    }

    void ShowKeys()
    {
        // Each row count is tried and the largest scale wins. Seven letters in 1040 x 340: one row
        // gives 1040 / (7 * 178) = 0.83, two rows of up to four are held by the height to 340 /
        // 356 = 0.96, three by 340 / 534 = 0.64, so two rows are taken.
        keys.DestroyChildren();
        // The fewest rows in which they are as large as they can be.
        var (rows, scale) = Enumerable.Range(1, offered.Count).Select(rows => (Rows: rows, Scale: MathF.Min(1.2f, MathF.Min(
            keys.Width / ((offered.Count + rows - 1) / rows * (KeySize + KeyGap)), keys.Height / (rows * (KeySize + KeyGap)))))).MaxBy(fit => fit.Scale);
        var perRow = (offered.Count + rows - 1) / rows;
        for (var i = 0; i < offered.Count; i++)
        {
            // Seven keys lie as four and three, and the three are centred by their own count.
            var inRow = Math.Min(perRow, offered.Count - i / perRow * perRow);
            var key = Key(offered[i]);
            keys.Add(key.At((i % perRow - (inRow - 1) / 2f) * (KeySize + KeyGap) * scale, ((rows - 1) / 2f - i / perRow) * (KeySize + KeyGap) * scale));
            key.Scale = new(0.6f * scale);
            key.ScaleTo(scale, 0.2f).Ease(Ease.OutBack).After(0.02f * i);
        }
    }

    /// <summary>One that leads nowhere is no gold, and says so.</summary>
    SceneObject Key(char letter)
    {
        // Copied, so that the key keeps the place it was made for even if chosen changes.
        var (index, isDead) = (chosen, IsDeadEnd(chosen, letter));
        var key = Skin.Wear(MinigameSkin.Instance, () => Tile($"{letter}", KeySize)).Named($"Key{letter}");
        key.Get<Shape>()!.Fill = isDead ? dead : gold;
        key.Add(new PushButton { Clicked = () => Chosen?.Invoke(index, letter) });
        if (isDead)
            key.Add(NewsMark(60));
        return key;
    }

    void ClearKeys()
    {
        // Emptied as well, or the next change of layout would bring the keys back.
        offered = [];
        keys.DestroyChildren();
    }

    /// <summary>
    /// The squirrel carries the delay because it stays while keys are replaced. The key may be gone
    /// after 0.3 seconds, hence the test, and its position is read only then.
    /// </summary>
    void PointAt(SceneObject target) => squirrel.After(0.3f, () =>
    {
        if (target.Exists())
            hand.Trace([target.ScreenPosition]);
    });

    static SceneObject Rails()
    {
        var rails = new SceneObject("Rails").Fill();
        foreach (var side in new[] { -1, 1 })
            rails.Add(new SceneObject("rail") { Anchors = Anchors.StretchCenter, X = side * Width * 0.44f, Width = 52, Content = { new Shape { Fill = new(Palette.Hex("#F6D49C"), Palette.Hex("#D9A662")), Radius = 26, Outline = new(5, edge), Shadow = new(12, 12, ink.Fade(0.3f)), Touchable = false } } });
        return rails;
    }

    static SceneObject Board(string name, float width, float height, Gradient face)
    {
        var board = Box(name, width, height);
        board.Add(new Shape { Fill = face, Radius = 24, Lip = new(12, edge), Shadow = new(8, 10, ink.Fade(0.35f)), Touchable = false });
        return board;
    }

    static Label Plain(float size)
    {
        var label = Heading(size: size, color: ink);
        (label.Size, label.Wraps) = (size, false);
        return label;
    }
}
