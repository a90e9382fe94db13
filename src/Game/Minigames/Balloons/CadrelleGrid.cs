/*
 * Hangs the board's letters as balloons in columns and turns a swipe over them into a word. Show
 * makes a tile for each slot and Arrange places them; OnPressed and OnEntered then hand the line
 * under the finger to Choose, and OnReleased asks Chosen about it. It is the answering side that
 * takes the word off the board, so the Arrange that follows just reads the slots' new places. Show
 * must have run before anything that reads the board.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.Cadrelle;

/// <summary>The balloons under the ceiling. Words are swiped along straight lines; a found one bursts, and what hung below it bobs up.</summary>
sealed class CadrelleGrid : LetterField<CadrelleLetterTile>
{
    public const float SettleSeconds = 0.6f;

    /// <summary>
    /// Across, Down and Tail are multiples of the radius, while Ceiling is a fixed height. Tail
    /// leaves room for the strings under the last row.
    /// </summary>
    const float Across = 2.12f, Down = 2.26f, Ceiling = 30, Tail = 1.2f, LargestRadius = 104, BetweenBursts = 0.07f;

    readonly SceneObject balloons = new("Balloons"), ceiling = new("Ceiling");
    readonly List<CadrelleLetterTile> tiles = [], path = [];
    CadrelleBoard? board;
    double settledAt;
    float radius;
    /// <summary>
    /// What Worried was last told, so that it is called on a change and not for each letter the
    /// finger enters.
    /// </summary>
    bool isTrap;

    public Func<bool> IsOpen = () => false;

    /// <summary>Told a word and its balloons; whether it is one of those to find.</summary>
    public Func<string, IReadOnlyList<CadrellesLetterSlot>, bool> Chosen = (_, _) => false;

    /// <summary>After it, the others can't all be found.</summary>
    public Func<WordSolutionData, bool> IsTrap = _ => false;

    /// <summary>The finger lies on such a word, or no longer does.</summary>
    public Action<bool> Worried = _ => { };

    protected override IEnumerable<CadrelleLetterTile> Letters => IsOpen() ? tiles : [];
    protected override float Reach => radius * 1.1f * Object.ScreenScale;

    public SceneObject View()
    {
        ceiling.Add(new Shape { Fill = Palette.Hex("#FFD9E8"), Radius = Shape.Round, Lip = new(12, Palette.Hex("#8A1850")), Touchable = false });
        ceiling.Anchors = Anchors.StretchTop;
        ceiling.SizeDelta = new(0, Ceiling / 2);
        return new SceneObject("Grid") { this, new TouchArea(), ceiling, balloons.Fill() };
    }

    public void Show(CadrelleBoard shown)
    {
        LetGo();
        board = shown;
        balloons.DestroyChildren();
        tiles.Clear();
        path.Clear();
        foreach (var slot in board.Field.Slots)
        {
            var tile = CadrelleLetterTile.View(slot);
            tiles.Add(tile);
            balloons.Add(tile.Object);
        }
        // Has to come before the flight below: HangAt kills the tweens of its tile and would stop
        // it.
        Arrange(glides: false);
        for (var i = 0; i < tiles.Count; i++)
            tiles[i].Object.ComeFrom(new(0, -700), SettleSeconds, Ease.OutBack).After(0.012f * i);
        // Replaces the time set by Arrange, because the tiles start one after another: 25 of them
        // need 0.6 + 0.3 seconds.
        settledAt = Clock.Now + SettleSeconds + 0.012f * tiles.Count;
    }

    /// <summary>Columns that are empty are gone: the others stand close together in the middle.</summary>
    public void Arrange(bool glides)
    {
        var level = board!.Level;
        var rows = level.gridData.Count / level.columnLimit;
        // The tightest of three limits. With 7 columns and 5 rows in 1060 by 1250, the width
        // allows 71.4 and the height 99.7, so the radius is 71.4. The width counts columnLimit,
        // not the columns still in use, so balloons keep their size as columns empty.
        radius = MathF.Min(LargestRadius, MathF.Min(Object.Width / (level.columnLimit * Across), (Object.Height - Ceiling) / ((rows - 1) * Down + 2 + Tail)));
        var columns = tiles.Select(tile => tile.Slot.ColumnId).Distinct().Order().ToList();
        foreach (var tile in tiles)
        {
            // The index among the used columns counts, not the ColumnId: if 0, 2 and 3 are left,
            // they stand at -1, 0 and 1 steps from the middle.
            var place = new Vector2((columns.IndexOf(tile.Slot.ColumnId) - (columns.Count - 1) / 2f) * Across * radius, Object.Height / 2 - Ceiling - (1.1f + tile.Slot.RowId * Down) * radius);
            tile.HangAt(place, radius, isLowest: tile.Slot[SlotDirection.Below] == null, glides);
        }
        settledAt = Clock.Now + SettleSeconds;
    }

    public void Highlight(IEnumerable<int> uids)
    {
        foreach (var tile in tiles.Where(tile => uids.Contains(tile.Slot.Uid)))
            tile.Highlight();
    }

    protected override void OnPressed(CadrelleLetterTile letter) => Choose([letter]);

    protected override void OnEntered(CadrelleLetterTile letter)
    {
        // The line is drawn anew from the first letter to this one, so moving back shortens it and
        // skipped letters are filled in. Without a straight line the path stays as it was.
        if (path.Count > 0 && BalloonField.Line(path[0].Slot, letter.Slot) is { } line)
            Choose([.. line.Select(slot => tiles.Find(tile => tile.Slot == slot)!)]);
    }

    void Choose(List<CadrelleLetterTile> chosen)
    {
        if (chosen.Count > path.Count)
            MinigameAudioController.Instance?.PlayButtonSound(1);
        // Needs the old path, so it comes before the path is replaced.
        foreach (var tile in path.Except(chosen))
            tile.Choose(false);
        path.Clear();
        path.AddRange(chosen);
        var isWorrying = WordOf(path) is { } word && IsTrap(new(word, [.. path.Select(tile => tile.Slot.Uid)]));
        foreach (var tile in path)
            tile.Choose(true, isWorrying);
        if (isWorrying != isTrap)
            Worried(isTrap = isWorrying);
    }

    /// <summary>The one to find that these letters spell, from either end.</summary>
    string? WordOf(List<CadrelleLetterTile> letters)
    {
        // A swipe over D, E, R gives RED, spelled as in the list, while the letters keep the order
        // of the swipe.
        var text = string.Concat(letters.Select(letter => letter.Slot.Letter));
        return board!.RemainingWords.Find(word => word == text) ?? board.RemainingWords.Find(word => word.SequenceEqual(text.Reverse()));
    }

    protected override void OnReleased(bool wasDragged)
    {
        // A copy, since Choose([]) empties the path.
        List<CadrelleLetterTile> chosen = [.. path];
        var word = WordOf(chosen) ?? string.Concat(chosen.Select(tile => tile.Slot.Letter));
        // Also ends a worry, and does so before Chosen is asked, so that the reaction to the
        // answer isn't overwritten.
        Choose([]);
        if (!IsOpen() || chosen.Count < 2)
            return;
        if (!Chosen(word, chosen.ConvertAll(tile => tile.Slot)))
        {
            foreach (var tile in chosen)
                tile.Object.ShakeRotation(9, 0.35f);
            return;
        }
        // Bursting balloons leave the list first, so Arrange neither moves them nor counts their
        // columns.
        tiles.RemoveAll(chosen.Contains);
        for (var i = 0; i < chosen.Count; i++)
            chosen[i].Burst(i * BetweenBursts);
        Arrange(glides: true);
    }

    public override IEnumerable<string> OpenWords => IsOpen() && board != null ? board.RemainingWords : [];

    /// <summary>Once all balloons have come to rest.</summary>
    public override IReadOnlyList<Vector2>? PathOf(string letters) => IsOpen() && Clock.Now >= settledAt && board!.Field.Next([letters]) is { } open
        ? [.. open.slotSequence.Select(uid => tiles.Find(tile => tile.Slot.Uid == uid)!.Object.ScreenPosition)] : null;
}
