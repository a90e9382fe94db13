using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.Ladder;

/// <summary>The ladder with the word that is to be reached above and those that were passed below, and the letters that may come in.</summary>
sealed class LadderScreen
{
    const float Rung = 96, RungGap = 26, TopHeight = 140, LetterSize = 170, KeySize = 150, Width = 760;

    static readonly SKColor wood = Palette.Hex("#F2CE94"), edge = Palette.Hex("#B07838"), ink = Palette.Hex("#4A2812");
    static readonly Gradient gold = new(Palette.Hex("#FFE7A0"), Palette.Hex("#F9BC34"));

    readonly SceneObject ladder = new("Ladder"), word = new("Word"), keys = new("Keys"), passed = new("Passed");
    readonly Label top = Plain(92);
    readonly SwipingHand hand = new();
    readonly List<SceneObject> letters = [];
    (int Index, char Letter)? lesson;
    string shown = "";

    public Func<int, List<char>> Offered = _ => [];
    public Action<int, char>? Chosen;

    public (SceneObject Ladder, SceneObject Keys) View()
    {
        var sign = Board("Required", Width * 0.86f, TopHeight, gold);
        sign.Add(top);
        sign.Add(Icon("acorn", 130).Object.At(-30, 24, Anchors.Right));
        ladder.Add(Rails());
        ladder.Add(sign.At(0, -TopHeight / 2 - 24, Anchors.Top));
        ladder.Add(Icon("squirrel", 170).Object.Named("Climber").At(-230, 40 + LetterSize));
        ladder.Add(word.At(0, 20));
        ladder.Add(passed.At(0, -LetterSize / 2 - Rung / 2 - RungGap));
        keys.Add(SwipingHand.View(hand));
        return (ladder, keys);
    }

    public void Begin(string from, string to, (int, char)? teaches)
    {
        lesson = teaches;
        top.Text = to;
        ShowWord(from);
        passed.DestroyChildren();
        ClearKeys();
        if (lesson is { } step)
            PointAt(letters[step.Index]);
    }

    /// <summary>The word becomes a rung, and the squirrel hops up.</summary>
    public void Step(string to, string[] rungs)
    {
        ShowWord(to);
        ClearKeys();
        passed.DestroyChildren();
        for (var i = 0; i < rungs.Length; i++)
        {
            var rung = Board("Rung", Width, Rung, new(wood));
            var label = Plain(54);
            label.Text = rungs[^(i + 1)];
            rung.Add(label);
            passed.Add(rung.At(0, -i * (Rung + RungGap)));
        }
        ladder.Find("Climber")!.Jump(46, 0.34f);
        (lesson, _) = (null, 0);
        hand.Leave();
    }

    public void Cheer()
    {
        for (var i = 0; i < letters.Count; i++)
            letters[i].Jump(50, 0.36f).After(0.06f * i);
        ParticleEffects.StarBurst.PlayOn(ladder);
    }

    void ShowWord(string text)
    {
        shown = text;
        word.DestroyChildren();
        letters.Clear();
        for (var i = 0; i < text.Length; i++)
        {
            var index = i;
            var tile = Skin.Wear(MinigameSkin.Instance, () => Tile(text[index..(index + 1)], LetterSize)).Named($"Letter{i + 1}");
            tile.Add(new PushButton { Clicked = () => Choose(index) });
            letters.Add(tile);
            word.Add(tile.At((i - (text.Length - 1) / 2f) * (LetterSize + 14), 0));
        }
    }

    /// <summary>The letter turns gold, as those that may replace it. One that leads nowhere only shakes its head.</summary>
    void Choose(int index)
    {
        var offered = Offered(index);
        if (lesson is { } step)
            offered = step.Index == index ? [step.Letter] : [];
        if (offered.Count == 0)
        {
            letters[index].ShakeRotation(9, 0.3f);
            return;
        }
        for (var i = 0; i < letters.Count; i++)
        {
            letters[i].Get<Shape>()!.Fill = i == index ? gold : MinigameSkin.Instance.TileFace;
            letters[i].MoveTo(new Vector2(letters[i].X, i == index ? 26 : 0), 0.14f).Ease(Ease.OutBack);
        }
        ShowKeys(index, offered);
    }

    void ShowKeys(int index, List<char> offered)
    {
        ClearKeys();
        var perRow = Math.Max(1, Math.Min(offered.Count, (int)(keys.Width / (KeySize + 14))));
        var rows = (offered.Count + perRow - 1) / perRow;
        var scale = MathF.Min(1, keys.Height / (rows * (KeySize + 14)));
        for (var i = 0; i < offered.Count; i++)
        {
            var letter = offered[i];
            var inRow = Math.Min(perRow, offered.Count - i / perRow * perRow);
            var key = Skin.Wear(MinigameSkin.Instance, () => Tile($"{letter}", KeySize * scale)).Named($"Key{letter}");
            key.Get<Shape>()!.Fill = gold;
            key.Add(new PushButton { Clicked = () => Chosen?.Invoke(index, letter) });
            keys.Add(key.At((i % perRow - (inRow - 1) / 2f) * (KeySize + 14) * scale, ((rows - 1) / 2f - i / perRow) * (KeySize + 14) * scale));
            key.Scale = new(0.6f);
            key.ScaleTo(1, 0.2f).Ease(Ease.OutBack).After(0.02f * i);
        }
        if (lesson != null)
            PointAt(keys.Children[^1]);
    }

    void ClearKeys()
    {
        foreach (var key in keys.Children.Where(child => child.Name.StartsWith("Key")).ToArray())
            key.Destroy();
    }

    void PointAt(SceneObject target) => keys.Children[0].Get<SwipingHand>()!.After(0.1f, () => hand.Trace([target.ScreenPosition]));

    static SceneObject Rails()
    {
        var rails = new SceneObject("Rails").Fill();
        foreach (var side in new[] { -1, 1 })
            rails.Add(new SceneObject("rail") { Anchors = new(new(0.5f, 0), new(0.5f, 1)), X = side * Width * 0.47f, Width = 44, Content = { new Shape { Fill = new(wood, edge), Radius = 22, Touchable = false } } });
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
        label.Wraps = false;
        return label;
    }
}
