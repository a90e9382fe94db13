/*
 * Shows the slots of the manager's field as balloons and turns swipes into words. Pressing and
 * entering build the path through Choose; releasing hands a copy to Resolve, which asks the
 * manager for a verdict and bursts, marks or shakes the balloons. Words that the manager spells
 * itself take the same way through Resolve. Hang fills the tiles when the manager hangs a field,
 * and Arrange works out the radius on which places, scale and finger reach depend.
 */
using Game;

namespace Cadrelles;

/// <summary>
/// The balloons under the awning. A swipe runs in a straight line from the balloon that was pressed first; a found word bursts letter by letter, and what hung
/// below it rises. The next word can be swiped at once.
/// </summary>
public sealed class CadrellesGrid : LetterField<CadrellesLetterTile>
{
    /// <summary>Between the middles of two balloons, in radii, and what the lowest one needs below its middle.</summary>
    const float Across = 2.16f, Down = 2.3f, Tail = 1.75f;

    /// <summary>A small grid doesn't grow beyond this.</summary>
    const float LeastColumns = 5.5f;

    const float BetweenBursts = 0.07f, RiseDelay = 0.16f, ArrivalStep = 0.035f, LongestArrival = 0.9f, ArrivalDrop = 900, ExtraSeconds = 0.5f, FingerReach = 1.12f;

    readonly List<CadrellesLetterTile> tiles = [];
    readonly List<CadrellesLetterTile> path = [];
    readonly Polyline line = new() { Width = 60, Color = Palette.Hex("#FFE27A").Fade(0.62f) };
    CadrellesManager manager = null!;
    /// <summary>
    /// The clock time before which PathOf gives null. Settle only ever moves it later.
    /// </summary>
    double settledAt;
    float radius;

    public required TextPreview Preview { get; init; }

    /// <summary>Takes the letters of found words.</summary>
    public required CadrellesRequiredWord List { get; init; }

    /// <summary>Told of each swipe that found a word, when its balloons have left.</summary>
    public event Action? OnWordProcessed;

    /// <summary>A finger came (true) or left.</summary>
    public event Action<bool>? Touched;

    public IReadOnlyList<CadrellesLetterTile> Tiles => tiles;

    protected override IEnumerable<CadrellesLetterTile> Letters => manager.gameState == GameState.Active ? tiles.Where(tile => tile.IsOpen) : [];

    protected override float Reach => radius * FingerReach * Object.ScreenScale;

    public override IEnumerable<string> OpenWords => manager.gameState == GameState.LevelCompleted ? [] : manager.Level.RemainingWords;

    /// <summary>Waits for balloons that are still on their way.</summary>
    public override IReadOnlyList<Vector2>? PathOf(string letters) =>
        manager.gameState == GameState.Active && Clock.Now >= settledAt && manager.Field.Open([letters]).FirstOrDefault() is { } open
            ? [.. open.slotSequence.Select(uid => tiles.Find(tile => tile.Slot.Uid == uid)!.Object.ScreenPosition)] : null;

    protected override void OnCreated()
    {
        manager = CadrellesManager.Instance!;
        Object.Add(new SceneObject("line") { line }.Fill());
        manager.Hung += Hang;
        manager.Revealed += slot => TileOf(slot).Show(BalloonLook.Highlighted);
        manager.Spelt += word => Resolve([.. word.Select(TileOf)]);
    }

    /// <summary>
    /// Place stops running glides and jumps, so no balloon goes on towards a spot worked out for
    /// the old size.
    /// </summary>
    protected override void OnResized() => Arrange(tile => tile.Place(PlaceOf(tile.Slot), Scale));

    float Scale => radius / CadrellesLetterTile.Radius;

    /// <summary>
    /// Finds only balloons still in the list; those of a burst word have left it.
    /// </summary>
    CadrellesLetterTile TileOf(CadrellesLetterSlot slot) => tiles.Find(tile => tile.Slot == slot)!;

    bool IsRevealed(CadrellesLetterTile tile) => manager.Level.currentHintIndex.Contains(tile.Slot.Uid);

    /// <summary>New balloons rise into the grid. Those that hang already glide to their new places.</summary>
    void Hang()
    {
        LetGo();
        // Empties the path while its tiles still have their old slots, before they are bound anew
        // or destroyed below.
        Choose([]);
        var isFirst = tiles.Count == 0;
        var old = tiles.ToList();
        tiles.Clear();
        foreach (var slot in manager.Field.Slots)
        {
            // Matches by letter alone, wherever the balloon hung. Taking each match out of the old
            // list keeps it from serving twice: with two old A's and three new ones, two glide
            // over and one is created.
            var tile = old.Find(candidate => candidate.Slot.Letter == slot.Letter);
            if (tile != null)
            {
                old.Remove(tile);
                tile.Bind(slot);
            }
            else
                Object.Add(tile = CadrellesLetterTile.Create(slot));
            tiles.Add(tile);
            tile.Choose(false, IsRevealed(tile));
        }
        old.ForEach(left => left.Object.Destroy());
        // Lower ones cover the cords of those above.
        foreach (var tile in tiles.OrderBy(tile => tile.Slot.RowId))
            tile.Object.SiblingIndex = Object.Children.Count;
        // On the first hanging the balloons start 0.035 s apart, but the whole row of starts is
        // kept within 0.9 s: 45 balloons go 0.02 s apart. Later hangings move all at once.
        var (index, step) = (0, isFirst ? MathF.Min(ArrivalStep, LongestArrival / tiles.Count) : 0);
        Arrange(tile =>
        {
            var place = PlaceOf(tile.Slot);
            // Starts each balloon 900 below its place, so that the glide brings it up from there.
            if (isFirst)
                tile.Place(place - new Vector2(0, ArrivalDrop), Scale);
            tile.Glide(place, Scale, step * index++);
        });
        Settle(step * tiles.Count);
    }

    /// <summary>
    /// The 0.4 s outlasts a tile's glide of 0.34 s. The later time wins, so a short move can't cut
    /// a longer wait short.
    /// </summary>
    void Settle(float delay) => settledAt = Math.Max(settledAt, Clock.Now + delay + 0.4);

    void Arrange(Action<CadrellesLetterTile> place)
    {
        // A resize can come before anything hangs; there is nothing to place then.
        if (tiles.Count == 0)
            return;
        var level = manager.Level.CurrentLevelData;
        // Counts the grid as the level defines it, not what is left, so balloons keep their size
        // as words leave. Four columns are measured as 5.5, which makes the width 5.5 * 2.16 =
        // 11.88 radii.
        var (columns, rows) = (MathF.Max(LeastColumns, level.columnLimit), level.gridData.Count / level.columnLimit);
        radius = MathF.Min(Object.Width / (columns * Across), Object.Height / ((rows - 1) * Down + 1.06f + Tail));
        // The radius has to be set by now, since the callbacks read it through PlaceOf and Scale.
        tiles.ForEach(place);
    }

    /// <summary>Columns that became empty are gone: the others stand close together in the middle.</summary>
    Vector2 PlaceOf(CadrellesLetterSlot slot)
    {
        // With columns 0, 1 and 3 left, column 3 has index 2 and stands (2 - 1) * 2.16 radii right
        // of the middle. Row 0 is the top one, its middle 1.06 radii below the upper edge.
        var columns = manager.Field.Slots.Select(other => other.ColumnId).Distinct().Order().ToList();
        return new((columns.IndexOf(slot.ColumnId) - (columns.Count - 1) / 2f) * Across * radius, Object.Height / 2 - (1.06f + slot.RowId * Down) * radius);
    }

    protected override void OnPressed(CadrellesLetterTile tile)
    {
        Choose([tile]);
        Preview.FadeIn();
        Touched?.Invoke(true);
    }

    protected override void OnEntered(CadrellesLetterTile tile)
    {
        // Going back to a balloon already on the path cuts off what follows it. Otherwise the line
        // is drawn anew from the first balloon, so a swipe may change direction and skipped
        // balloons are filled in. Without a straight line of open balloons the path stays as it
        // was.
        var back = path.IndexOf(tile);
        if (back >= 0)
            Choose(path[..(back + 1)]);
        else if (BalloonField.Line(path[0].Slot, tile.Slot) is { } straight && straight.TrueForAll(slot => TileOf(slot).IsOpen))
            Choose([.. straight.Select(TileOf)]);
    }

    protected override void OnReleased(bool wasDragged)
    {
        // A copy, because Resolve clears the path before it uses the word.
        Resolve([.. path]);
        Touched?.Invoke(false);
    }

    void Choose(List<CadrellesLetterTile> chosen)
    {
        // Sounds only when the path grows, not when the finger goes back; the index follows the
        // length.
        if (chosen.Count > path.Count)
            AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", chosen.Count - 1);
        // Only those that drop out are reset, and a balloon may have been destroyed since it was
        // chosen.
        foreach (var tile in path.Except(chosen).Where(tile => tile.Exists()))
            tile.Choose(false, IsRevealed(tile));
        path.Clear();
        path.AddRange(chosen);
        path.ForEach(tile => tile.Choose(true, false));
        line.SetPoints([.. path.Select(tile => tile.Object.LocalPosition)]);
        if (path.Count > 0)
            Preview.SetText(TextOf(path));
        Preview.SetActive(true, false);
    }

    static string TextOf(IEnumerable<CadrellesLetterTile> word) => string.Concat(word.Select(tile => tile.Slot.Letter));

    void Resolve(List<CadrellesLetterTile> word)
    {
        LetGo();
        // Cleared at once, so that by the time Rest runs the path holds only what a newer swipe
        // has taken.
        path.Clear();
        line.Clear();
        Preview.SetText(TextOf(word));
        Preview.SetActive(true, false);
        Preview.FadeIn();
        // What the word was before it leaves the grid.
        var slots = word.ConvertAll(tile => tile.Slot);
        switch (manager.Submit(slots))
        {
            case WordVerdict.Required:
                Preview.SetAnswerColor();
                Burst(word);
                break;
            case WordVerdict.Extra:
                Preview.SetValidColor();
                AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ExtraWordFound);
                word.ForEach(tile => tile.Show(BalloonLook.Extra));
                After(ExtraSeconds, () => Rest(word));
                break;
            case WordVerdict.Known:
                Preview.SetExistColor();
                AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ExtraWordExist);
                word.ForEach(tile => tile.Shake(IsRevealed(tile)));
                break;
            default:
                Preview.SetWrongColor();
                // A mere tap on one balloon shakes it without the sound.
                if (word.Count > 1)
                    AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordIncorrect);
                word.ForEach(tile => tile.Shake(IsRevealed(tile)));
                break;
        }
        Preview.FadeOut();
    }

    /// <summary>Those that the next swipe has taken stay as they are.</summary>
    void Rest(List<CadrellesLetterTile> word)
    {
        foreach (var tile in word.Where(tile => tile.Exists() && !path.Contains(tile)))
            tile.Choose(false, IsRevealed(tile));
    }

    void Burst(List<CadrellesLetterTile> word)
    {
        // Taken out first, so that the rearranging below moves only the others and the word bursts
        // where it hangs.
        tiles.RemoveAll(word.Contains);
        var landing = List.Expect(TextOf(word));
        for (var i = 0; i < word.Count; i++)
        {
            // The callback runs later, when the loop's own i has already moved on; it needs its
            // own copy.
            var (tile, index) = (word[i], i);
            tile.Burst(i * BetweenBursts, from =>
            {
                AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", index);
                landing.Receive(index, from);
            });
        }
        After(word.Count * BetweenBursts, () => AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordFound));
        // When the word ended the level nothing rises any more. Otherwise the rest set off after
        // 0.16 s, while a longer word is still bursting.
        if (manager.gameState == GameState.Active)
        {
            Arrange(tile => tile.Glide(PlaceOf(tile.Slot), Scale, RiseDelay));
            Settle(RiseDelay);
        }
        // For five letters this comes after 0.16 + 5 * 0.07 = 0.51 s, past the last burst at 0.28
        // s.
        After(RiseDelay + BetweenBursts * word.Count, () => OnWordProcessed?.Invoke());
    }
}
