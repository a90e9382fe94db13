/*
 * Turns touches on the tiles into a word and gives it to the controller to judge. Press, enter and
 * release each work out a new path, and Choose carries it over to the tiles, the lines and the
 * preview. A swipe is judged when the finger lifts, while a tapped word waits for the preview's
 * buttons. The controller's events do the rest: Loaded builds the tiles, a submitted word clears
 * those that are done, and a completed level wipes the pane.
 */
using Game;

namespace Ombrel;

/// <summary>
/// The tiles of the board. A word goes from neighbour to neighbour: in one swipe, or letter by letter with taps, which the two buttons beside the word then
/// submit or drop.
/// </summary>
public sealed class OmbrelUIGrid : LetterField<OmbrelLetterTile>
{
    const float StepShare = 1.08f, FingerReach = 0.56f, LargestScale = 1.35f, ArrivalSeconds = 0.35f, ArrivalSpeed = 2400, ClearDelay = 0.12f, ClearStep = 0.07f, WipeDelay = 0.8f, FadeSeconds = 0.7f;

    /// <summary>
    /// The path holds the chosen tiles in order: none twice, each a neighbour of the one before.
    /// </summary>
    readonly List<OmbrelLetterTile> tiles = [], path = [];
    readonly ThingOutline outline = new();
    readonly Polyline glow = new() { Width = 62, Color = Palette.Hex("#FFE890").Fade(0.5f) }, line = new() { Width = 30, Color = Palette.Hex("#FFE27A") };
    OmbrelGameController controller = null!;
    /// <summary>
    /// Set by a press and emptied once the finger enters another tile, so that a tap still finds it
    /// on release.
    /// </summary>
    OmbrelLetterTile? pressed;

    /// <summary>This press began the word: its release doesn't undo it.</summary>
    bool hasBegun;

    public required OmbrelTextPreview Preview { get; init; }

    /// <summary>Behind all tiles.</summary>
    public required Glass Glass { get; init; }

    /// <summary>A finger came or left (false).</summary>
    public event Action<bool>? Touched;

    public IReadOnlyList<OmbrelLetterTile> Tiles => tiles;

    /// <summary>
    /// Cleared tiles, and a game that isn't being played, offer nothing to touch.
    /// </summary>
    protected override IEnumerable<OmbrelLetterTile> Letters => controller.IsPlaying ? tiles.Where(tile => !tile.IsRemoved) : [];

    float Scale => tiles.Count > 0 ? tiles[0].Object.Parent!.ScreenScale : 1;

    /// <summary>
    /// 132 × 0.56 = 73.92, slightly more than half the step of 142.56 between tiles, brought to the
    /// board's scale on the screen.
    /// </summary>
    protected override float Reach => OmbrelLetterTile.Side * FingerReach * Scale;

    public override IEnumerable<string> OpenWords => controller.IsPlaying ? controller.AvailableWords : [];

    public override IReadOnlyList<Vector2>? PathOf(string letters) =>
        controller.IsPlaying && controller.CurrentLevel.FindPath(letters) is { } way ? [.. way.Select(tile => TileOf(tile).Object.ScreenPosition)] : null;

    protected override void OnCreated()
    {
        controller = OmbrelGameController.Instance!;
        controller.Loaded += LoadLevel;
        controller.OnWordSubmitted += _ => ShowCleared();
        controller.OnLevelCompleted += () => After(WipeDelay, Wipe);
        Preview.Decided += isSubmitted =>
        {
            if (isSubmitted)
                Judge();
            else
                Drop();
        };
    }

    protected override void OnResized() => Arrange();

    OmbrelLetterTile TileOf(Tile tile) => tiles.Find(view => view.Tile == tile)!;

    void LoadLevel(OmbrelLevel level)
    {
        var board = new SceneObject("tiles") { new SceneObject("outline") { outline }.Fill(), new SceneObject("glow") { glow }.Fill(), new SceneObject("line") { line }.Fill() };
        board.Size = Vector2.Zero;
        Object.Add(board);
        var (left, right, top, bottom) = (level.Tiles.Min(tile => tile.x), level.Tiles.Max(tile => tile.x), level.Tiles.Min(tile => tile.y), level.Tiles.Max(tile => tile.y));
        const float step = OmbrelLetterTile.Side * StepShare;
        foreach (var tile in level.Tiles)
        {
            var view = OmbrelLetterTile.Create(tile);
            tiles.Add(view);
            // Centres the board on its origin: with columns 0 to 3 the middle is 1.5, so column 0
            // lies at -1.5 × 142.56 = -213.84. Rows count downwards but positions upwards, hence
            // the swapped subtraction.
            board.Add(view.Object.At((tile.x - (left + right) / 2f) * step, ((top + bottom) / 2f - tile.y) * step));
            // A tile cleared before loading needs its clear spot now, as ShowCleared skips removed
            // tiles.
            if (view.IsRemoved)
                Glass.ClearBehind(view.Object, OmbrelLetterTile.Side);
            view.Object.Scale = Vector2.Zero;
            // The tiles arrive from the upper left to the lower right: one at (-200, 200) waits
            // 600 / 2400 = 0.25 seconds, one at (200, -200) about 0.58. The 1000 keeps the delay
            // from going negative on boards of ordinary size.
            view.Object.ScaleTo(1, ArrivalSeconds).Ease(Ease.OutBack).After((view.Object.X - view.Object.Y + 1000) / ArrivalSpeed);
        }
        outline.Show(level.Picture, tiles.Select(tile => tile.Object.Position), step);
        Arrange();
    }

    /// <summary>As large as there is room.</summary>
    void Arrange()
    {
        // A resize may come before any level is loaded.
        if (tiles.Count == 0)
            return;
        var (columns, rows) = (tiles.Max(tile => tile.Tile.x) - tiles.Min(tile => tile.Tile.x) + 1, tiles.Max(tile => tile.Tile.y) - tiles.Min(tile => tile.Tile.y) + 1);
        const float step = OmbrelLetterTile.Side * StepShare;
        // Leaves 0.4 of a step as margin and takes the tighter direction: 5 columns in a width of
        // 1000 give 1000 / (5.4 × 142.56), about 1.3, just under the limit of 1.35.
        tiles[0].Object.Parent!.Scale = new(MathF.Min(LargestScale, MathF.Min(Object.Width / ((columns + 0.4f) * step), Object.Height / ((rows + 0.4f) * step))));
    }

    protected override void OnPressed(OmbrelLetterTile tile)
    {
        pressed = tile;
        // With a word already begun by taps, nothing is chosen yet: only the next event tells
        // whether this is a tap or a new swipe.
        hasBegun = path.Count == 0;
        if (hasBegun)
            Choose([tile]);
        Touched?.Invoke(true);
    }

    protected override void OnEntered(OmbrelLetterTile tile)
    {
        // A swipe that begins elsewhere than where the taps have led is a new word.
        if (pressed != null && path[^1] != pressed)
            Choose(CanFollow(pressed) ? [.. path, pressed] : [pressed]);
        // The pressed tile has now been dealt with; left set, it would restart the word at the
        // next tile.
        pressed = null;
        // Going back one tile takes the last one off: on C-A-T, entering A leaves C-A. Other tiles
        // of the path are ignored.
        if (path.Count > 1 && path[^2] == tile)
            Choose(path[..^1]);
        else if (CanFollow(tile))
            Choose([.. path, tile]);
    }

    protected override void OnReleased(bool wasDragged)
    {
        Touched?.Invoke(false);
        if (wasDragged)
            Judge();
        else
            Tap(pressed!);
    }

    /// <summary>
    /// On C-A-T, tapping T takes it off, tapping C cuts back to C, a free neighbour of T is added,
    /// and anything else shakes. The tap that began the word falls into the second case and changes
    /// nothing.
    /// </summary>
    void Tap(OmbrelLetterTile tile)
    {
        var place = path.IndexOf(tile);
        if (place == path.Count - 1 && !hasBegun)
            Choose(path[..^1]);
        else if (place >= 0)
            Choose(path[..(place + 1)]);
        else if (CanFollow(tile))
            Choose([.. path, tile]);
        else
            tile.Shake();
        // Must follow Choose, which hides the buttons through Preview.Show.
        Preview.ShowButtons(path.Count > 0);
    }

    /// <summary>
    /// Needs a path that isn't empty; OnPressed sees to that before a tile is entered or tapped.
    /// </summary>
    bool CanFollow(OmbrelLetterTile tile) => !path.Contains(tile) && path[^1].Tile.IsNeighbor(tile.Tile);

    /// <summary>
    /// The argument must be a new list, never path itself, which is emptied before the tiles are
    /// copied in.
    /// </summary>
    void Choose(List<OmbrelLetterTile> chosen)
    {
        // Only a longer word sounds, with the place of its last letter as index: 0 for the first,
        // 1 for the second.
        if (chosen.Count > path.Count)
            AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", chosen.Count - 1);
        foreach (var tile in path.Except(chosen))
            tile.Choose(false);
        path.Clear();
        path.AddRange(chosen);
        path.ForEach(tile => tile.Choose(true));
        Vector2[] way = [.. path.Select(tile => tile.Object.Position)];
        glow.SetPoints(way);
        line.SetPoints(way);
        Preview.Show(string.Concat(path.Select(tile => tile.Tile.letter)));
    }

    void Drop()
    {
        LetGo();
        var word = path.ToList();
        path.Clear();
        word.ForEach(tile => tile.Choose(false));
        glow.Clear();
        line.Clear();
        Preview.Leave(null);
    }

    void Judge()
    {
        LetGo();
        var word = path.ToList();
        if (word.Count == 0)
            return;
        // A single letter never reaches the controller. It counts as wrong, but leaves like a
        // dropped word, without shake, colour or sound.
        var verdict = word.Count > 1 ? controller.CheckAnswer(string.Concat(word.Select(tile => tile.Tile.letter)), word.ConvertAll(tile => tile.Tile)) : WordVerdict.Wrong;
        if (verdict == WordVerdict.Wrong && word.Count > 1)
            word.ForEach(tile => tile.Shake());
        Preview.Leave(word.Count > 1 ? verdict : null);
        // Emptied only after CheckAnswer, so that a ShowCleared run from within that call can
        // still sort by the path.
        path.Clear();
        foreach (var tile in word.Where(tile => !tile.IsRemoved))
            tile.Choose(false);
        glow.Clear();
        line.Clear();
    }

    /// <summary>The last word goes on as a wipe over the whole pane.</summary>
    void Wipe()
    {
        Glass.Wipe();
        tiles[0].Object.Parent!.FadeTo(0, FadeSeconds);
    }

    /// <summary>Along the word first, so that the mist goes where the finger went.</summary>
    void ShowCleared()
    {
        var delay = ClearDelay;
        // Tiles outside the word get the path's length as their place and so come last. If a word
        // of three clears with one other tile, the delays are 0.12, 0.19, 0.26 and 0.33. Sorting
        // collects the tiles first, so Clear may set IsRemoved inside the loop.
        foreach (var tile in tiles.Where(tile => tile.Tile.IsCleared && !tile.IsRemoved).OrderBy(tile => path.IndexOf(tile) is >= 0 and var place ? place : path.Count))
        {
            tile.Clear(delay);
            // The same delay as the tile's own, so the pane opens just as the tile turns to glass.
            After(delay, () => Glass.ClearBehind(tile.Object, OmbrelLetterTile.Side));
            delay += ClearStep;
        }
        // Tiles that stay may be needed by fewer words now, so their dots are refreshed too.
        foreach (var tile in tiles)
            tile.ShowNeeds();
    }
}
