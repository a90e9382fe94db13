/*
 * Lays a level's letters out on a slice of bread and turns the finger's way into a word. A press
 * starts the trace, entering letters lengthens or shortens it, and letting go empties it and
 * passes word and cells to the check callback. Show has to run before cells are looked up, since
 * it sets the level and makes the tiles. Spread marks letters as used, which takes them out of
 * tracing, OpenWords and PathOf and in the end makes IsFull true.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.WordFill;

/// <summary>The bread with its letters. A word is traced from a letter to its neighbours; going back takes letters away.</summary>
sealed class ToastBoard : LetterField<ToastLetter>
{
    public const float Square = 222;

    const float Largest = 1.3f;

    const float Crust = 44, Top = 96, Bump = 0.26f, ShakeSeconds = 0.3f;

    readonly SceneObject slice = new("Slice"), bread = new("Bread"), spreads = new("Spreads"), letters = new("Letters");
    readonly Spread honey = WordFill.Spread.Honey;
    readonly List<ToastLetter> tiles = [], trace = [];
    readonly Func<bool> isOpen;
    readonly Func<string, IReadOnlyList<Cell>, bool> check;
    readonly Fitting fitting;
    WordFillLevel? level;

    /// <summary>Told what is traced.</summary>
    public Action<string> Traced = _ => { };

    /// <summary>The finger has left the word.</summary>
    public Action Released = () => { };

    public ToastBoard(Func<bool> isOpen, Func<string, IReadOnlyList<Cell>, bool> check)
    {
        (this.isOpen, this.check) = (isOpen, check);
        fitting = new(slice) { Largest = Largest };
    }

    /// <summary>
    /// This is also true of an empty list, so it tells something only after Show.
    /// </summary>
    public bool IsFull => tiles.TrueForAll(tile => tile.IsUsed);

    protected override IEnumerable<ToastLetter> Letters => isOpen() ? tiles.Where(tile => !tile.IsUsed) : [];

    /// <summary>Between two letters the finger is on neither, so that it can cut a corner.</summary>
    protected override float Reach => Square * 0.46f * slice.ScreenScale;

    public SceneObject View()
    {
        bread.Add(new Shape { Form = Slice, Fill = Palette.Hex("#D9944A"), Lip = new(20, Palette.Hex("#9A5420")), Shadow = new(34, 22, Palette.Hex("#400818").Fade(0.36f)), Finish = new(PaintCrumb) });
        // Added from back to front, so that jam and honey lie on the bread but under the letters.
        foreach (var part in new[] { bread, spreads.Fill(), new SceneObject("Honey") { honey }.Fill(), letters.Fill() })
            slice.Add(part);
        return new SceneObject("Toast") { this, fitting, new TouchArea(), slice };
    }

    public void Show(WordFillLevel shown)
    {
        LetGo();
        level = shown;
        bread.Size = new(level.Width * Square + 2 * Crust, level.Height * Square + 2 * Crust + Top);
        // Raising the bread by half of Top puts the middle of the letters at the slice's origin.
        // With 3 by 2 letters the bread is 628 high and reaches from -266 to 362; without crust
        // and dome that leaves -222 to 222. The slice is 724 high, just enough to hold 362 both
        // ways.
        bread.Y = Top / 2;
        slice.Size = bread.Size + new Vector2(0, Top);
        fitting.Fit();
        spreads.DestroyChildren();
        letters.DestroyChildren();
        tiles.Clear();
        trace.Clear();
        // With the trace empty this wipes the honey and reports an empty word.
        ShowTrace();
        foreach (var cell in level.Cells)
        {
            var tile = ToastLetter.View(level[cell], cell);
            tiles.Add(tile);
            // Cells count rows downward from the upper left, the scene counts upward from the
            // middle: on 3 by 2 letters, cell (0, 0) comes to (-222, 111).
            letters.Add(tile.Object.At((cell.X - (level.Width - 1) / 2f) * Square, ((level.Height - 1) / 2f - cell.Y) * Square));
        }
    }

    /// <summary>
    /// Find gives null for a cell without a tile, so pass cells of the shown level.
    /// </summary>
    public ToastLetter this[Cell cell] => tiles.Find(tile => tile.Cell == cell)!;

    public void Spread(IReadOnlyList<Cell> path)
    {
        var jam = WordFill.Spread.Jam;
        spreads.Add(new SceneObject("jam") { jam }.Fill());
        jam.Run([.. path.Select(cell => this[cell].Object.Position)], Square);
        foreach (var cell in path)
            this[cell].Use();
    }

    /// <summary>All letters hop, row by row.</summary>
    public void Cheer()
    {
        // The delay grows with X + Y, so letters on one diagonal hop together: (0, 0) at once, (1,
        // 2) after 0.15 seconds.
        foreach (var tile in tiles)
            tile.Object.Jump(40, 0.36f).After(0.05f * (tile.Cell.X + tile.Cell.Y));
    }

    protected override void OnPressed(ToastLetter letter)
    {
        trace.Clear();
        Add(letter);
    }

    /// <summary>
    /// Needs a trace that OnPressed has begun, as it looks at the last letter. With R, E, D traced,
    /// entering E again takes D away; any other letter is added if it is new to the trace and
    /// beside D.
    /// </summary>
    protected override void OnEntered(ToastLetter letter)
    {
        if (trace.Count > 1 && trace[^2] == letter)
        {
            trace[^1].Choose(false);
            trace.RemoveAt(trace.Count - 1);
            ShowTrace();
        }
        else if (!trace.Contains(letter) && trace[^1].Cell.IsBeside(letter.Cell))
            Add(letter);
    }

    void Add(ToastLetter letter)
    {
        MinigameAudioController.Instance?.PlayButtonSound(1);
        trace.Add(letter);
        letter.Choose(true);
        ShowTrace();
    }

    protected override void OnReleased(bool wasDragged)
    {
        // Both are taken before the trace is emptied, because Text is put together from it.
        var (word, path) = (Text, trace.ConvertAll(letter => letter.Cell));
        foreach (var letter in trace)
            letter.Choose(false);
        var traced = trace.ToArray();
        trace.Clear();
        // Traced is not called here, so the owner can leave the finished word on show.
        honey.Run([], Square);
        Released();
        // If the board has closed meanwhile, the word is dropped without a check. A single letter
        // is checked too, but does not shake when refused, as it may be a mere tap.
        if (isOpen() && !check(word, path) && traced.Length > 1)
        {
            MinigameAudioController.Instance?.PlayButtonSound(3);
            foreach (var letter in traced)
                letter.Object.ShakeRotation(8, ShakeSeconds);
        }
    }

    string Text => string.Concat(trace.Select(letter => letter.Text));

    void ShowTrace()
    {
        honey.Run([.. trace.Select(letter => letter.Object.Position)], Square);
        Traced(Text);
    }

    /// <summary>
    /// The first square stands for the whole answer, since Spread uses up a path in one go.
    /// </summary>
    public override IEnumerable<string> OpenWords => isOpen() && level != null ? level.Answers.Where(answer => !this[answer.Path[0]].IsUsed).Select(answer => answer.Word) : [];

    /// <summary>
    /// Null when the board is closed or no free letters spell the word. An answer's own path comes
    /// first; if there is none, its default tuple has a null Path and the search starts from each
    /// cell in turn.
    /// </summary>
    public override IReadOnlyList<Vector2>? PathOf(string letters) =>
        isOpen() && WayOf(letters) is { } way ? [.. way.Select(cell => this[cell].Object.ScreenPosition)] : null;

    /// <summary>An answer's own way, or any other over free letters.</summary>
    IReadOnlyList<Cell>? WayOf(string word) => (IReadOnlyList<Cell>?)level!.Answers.FirstOrDefault(answer => answer.Word == word && !this[answer.Path[0]].IsUsed).Path
        ?? level.Cells.Select(cell => Follow(word, [cell])).FirstOrDefault(way => way != null);

    /// <summary>
    /// Searches depth first and gives the first way that spells the word, or null. Only the newest
    /// cell is compared, as the earlier ones have passed already: for HOW, a way of two cells tests
    /// its second against O. The word needs at least one letter.
    /// </summary>
    List<Cell>? Follow(string word, List<Cell> way)
    {
        if (this[way[^1]] is not { IsUsed: false } last || last.Text != word[(way.Count - 1)..way.Count])
            return null;
        return way.Count == word.Length ? way : level!.Cells.Where(next => next.IsBeside(way[^1]) && !way.Contains(next)).Select(next => Follow(word, [.. way, next])).FirstOrDefault(found => found != null);
    }

    /// <summary>
    /// Joins a loaf that begins Top below the upper edge with a dome that stands out 14 on both
    /// sides. The dome reaches down by Top and 0.26 of the width, so the two overlap and form one
    /// outline. PaintCrumb uses the same outline.
    /// </summary>
    static SKPath Slice(SKRect bounds)
    {
        using var loaf = new SKPathBuilder();
        loaf.AddRoundRect(new(bounds.Left, bounds.Top + Top, bounds.Right, bounds.Bottom), 90, 90);
        using var body = loaf.Detach();
        using var top = new SKPathBuilder();
        top.AddRoundRect(new(bounds.Left - 14, bounds.Top, bounds.Right + 14, bounds.Top + Top + bounds.Width * Bump), 130, 130);
        using var dome = top.Detach();
        return body.Op(dome, SKPathOp.Union);
    }

    void PaintCrumb(SKCanvas canvas, SKRect bounds)
    {
        using var slice = Slice(bounds);
        canvas.Save();
        // The strokes run along the outline, so the clip leaves their inner half: 15 of the
        // crust's 30.
        canvas.ClipPath(slice, antialias: true);
        using (var crumb = Brush.Fill("#FFF3D6"))
            canvas.DrawPath(slice, crumb);
        using (SKPaint soft = Brush.Line("#F6CF8E", 64).Blurred(10), crust = Brush.Line("#D08A42", 30))
        {
            canvas.DrawPath(slice, soft);
            canvas.DrawPath(slice, crust);
        }
        canvas.Restore();
        if (level == null)
            return;
        // A fixed seed puts the pores in the same places at each repaint, so they do not jump
        // about.
        var random = new Random(3);
        using SKPaint pore = Brush.Fill("#30D9A050"), edge = Brush.Line("#38B06A28", 5);
        // The corner of cell (0, 0), to agree with the places given in Show. Rows count downward
        // here as in cells, so Y is not turned over.
        var (left, top) = (bounds.MidX - level.Width * Square / 2, bounds.Bottom - Crust - level.Height * Square);
        for (var i = 0; i < 4 * level.Width * level.Height; i++)
            canvas.DrawCircle(left + random.NextSingle() * level.Width * Square, top + random.NextSingle() * level.Height * Square, 4 + random.Next(7), pore);
        foreach (var cell in level.Cells)
            canvas.DrawRoundRect(SKRect.Create(left + cell.X * Square + 8, top + cell.Y * Square + 8, Square - 16, Square - 16), 40, 40, edge);
    }
}
