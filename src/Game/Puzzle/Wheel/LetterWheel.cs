/*
 * Keeps the level's letters, their tiles and their order on the ring, and passes touches on to
 * WheelSwipe. Load runs in a fixed order: letters, order, tiles, then positions, since each step
 * reads the one before. Outside callers speak of places on the ring, counted from the top; indexes
 * turns a place into a letter. The wheel takes no touches until EnablePan is called.
 */
using System.Collections;

namespace Game;

/// <summary>The letter wheel: lays out the level's letters in a ring, mixes them, and leads the finger's events to the line drawer.</summary>
public sealed partial class LetterWheel : SceneInstance<LetterWheel>, IBeginDrag, IDrag, IEndDrag, IPointerDown, IPointerUp
{
    const int TapsForMessage = 3;
    const float LettersFadeSeconds = 0.5f, Tilt = 10;

    /// <summary>The ring's centre and the parent of the letters.</summary>
    public SceneObject centerPoint = null!;
    public TextPreview? textPreview;
    public GameplayMessage? swipeLettersMessage;
    public FadeCanvasGroup? myFader;

    /// <summary>
    /// In the order of tileStrings, not of the ring; go through TileAt to find the tile at a place.
    /// </summary>
    readonly List<LetterTile> letterTexts = [];
    List<string> tileStrings = [];
    /// <summary>
    /// For each place, the index of its letter. With the letters C, A, T and the order 2, 0, 1,
    /// place 0 shows T, place 1 C and place 2 A. Mixing changes only this list.
    /// </summary>
    List<int> indexes = [];
    /// <summary>
    /// Indexed by place, so it stays valid when the letters are mixed.
    /// </summary>
    Vector2[] letterLocalPositions = [];
    OpacityGroup canvasGroup = null!;
    bool hasInitialized, isShuffling, didDrag;
    int wrongClickCount;

    public int numberOfLetters => tileStrings.Count;
    public IReadOnlyList<string> getTileStrings => tileStrings;

    static GameplayBehavior Rules => App.getBehavior.gameplayBehavior;

    /// <summary>Taps that were no swipes; after a few of them the player is told how it's done.</summary>
    public int WrongClickCounter
    {
        get => wrongClickCount;
        set
        {
            // The third tap shows the message and sets the count back to 0, so it takes three more
            // to see it again.
            wrongClickCount = value < TapsForMessage ? value : 0;
            if (value >= TapsForMessage)
                swipeLettersMessage?.ShowMessage(Localization.Localize("gameplay_message_swipe_letters", "Swipe the Letters"));
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        canvasGroup = Object.GetOrAdd<OpacityGroup>();
        (canvasGroup.Interactable, canvasGroup.BlocksTouches) = (false, false);
    }

    protected override void OnStarted() => LevelFlow.instance?.Ended += () =>
    {
        foreach (var tile in letterTexts)
            tile.Object.FadeTo(0, LettersFadeSeconds);
    };

    protected override void OnResized() => RecalculatePanPositions();

    public void EnablePan()
    {
        (canvasGroup.Interactable, canvasGroup.BlocksTouches) = (true, true);
        myFader?.Execute();
    }

    public void Load(GameLevel level)
    {
        var isTutorial = TutorialManager.CanShow;
        tileStrings = LettersOf(level.word);
        indexes = FirstOrder(level, isTutorial);
        MakeTiles();
        hasInitialized = true;
        TellOrder();
        RecalculatePanPositions();
        StartRoutine(AllowLetters());
        Enter();
    }

    /// <summary>
    /// Has to be called after each change of indexes, or the preview would map places to the wrong
    /// letters.
    /// </summary>
    void TellOrder() => textPreview?.tileStrings = [.. Enumerable.Range(0, indexes.Count).Select(GetLetter)];

    public string GetLetter(int p) => tileStrings[indexes[p]];

    public void HighlightLetter(int p, bool state)
    {
        // Before the first Load there are no indexes, and TileAt would throw.
        if (hasInitialized)
            TileAt(p).SetHighlight(state);
    }

    public void UnhighlightAllLetters()
    {
        foreach (var tile in letterTexts)
            tile.SetHighlight(false);
    }

    /// <summary>Fits the ring to the wheel's size.</summary>
    public void RecalculatePanPositions()
    {
        // The shorter side decides, so the ring fits in both directions. This must come first,
        // because ToScreen below and the reach both depend on the scale.
        centerPoint.Scale = new(MathF.Min(Object.Width, Object.Height) / Rules.GetLetterTileContainerScale());
        letterLocalPositions = [.. Enumerable.Range(0, tileStrings.Count).Select(PlaceOnRing)];
        // The drawer gets its own copy in screen points, in the same order of places, to compare
        // with the finger.
        WheelSwipe.instance?.letterPositions = [.. letterLocalPositions.Select(place => Vector2.Transform(place, centerPoint.ToScreen))];
        MeasureReach();
        // While the letters are being mixed their tweens own the positions; setting them here
        // would make the tiles jump.
        if (!isShuffling)
            for (var p = 0; p < letterTexts.Count; p++)
                TileAt(p).Object.Position = letterLocalPositions[p];
    }

    void IPointerDown.OnPointerDown(PointerEvent e) => WheelSwipe.instance?.DoPointerDown(e.Position);

    void IBeginDrag.OnBeginDrag(PointerEvent e)
    {
        didDrag = true;
        WheelSwipe.instance?.BeginDrag();
    }

    void IDrag.OnDrag(PointerEvent e) => WheelSwipe.instance?.DoDrag(e.Position);

    void IEndDrag.OnEndDrag(PointerEvent e)
    {
        didDrag = false;
        WheelSwipe.instance?.EndDrag(checkAnswer: !e.IsCancelled);
    }

    void IPointerUp.OnPointerUp(PointerEvent e)
    {
        if (didDrag)
            WrongClickCounter = 0;
        // A tap that only wants things to go faster is none.
        else if (WheelSwipe.instance is { currentIndexes.Count: > 0 } && OpenWords.Any())
            WrongClickCounter++;
        // A press without a drag brings no OnEndDrag, so the word has to be ended here as well. A
        // cancelled touch ends it without checking the answer.
        WheelSwipe.instance?.EndDrag(checkAnswer: !e.IsCancelled);
    }

    public LetterTile TileAt(int p) => letterTexts[indexes[p]];

    /// <summary>
    /// The split counts only if it gives at least two parts; otherwise each character becomes a
    /// tile.
    /// </summary>
    static List<string> LettersOf(string word) =>
        Tools.BuildListFromString<string>(word.Trim()) is { Count: > 1 } parts ? parts : [.. word.Trim().Select(letter => letter.ToString())];

    List<int> FirstOrder(GameLevel level, bool isTutorial)
    {
        var playerLevel = App.Meta.PlayerLevel;
        // The tutorial's layout wins over the other two. Next, early levels outside a separate
        // mode are laid out from their longest answer; without answers, MaxBy gives null and the
        // general order below applies.
        if (isTutorial)
            return LevelLibrary.GetIndexesForTutorialLevel(playerLevel, tileStrings.Count, tileStrings);
        if (playerLevel <= App.getGameEcon.finalForcedLetterLayoutLevel && !PlayMode.Current.IsApart
            && AnswersOf(level).MaxBy(answer => answer.Length) is { } longest)
            return WheelOrder.Reading(longest, tileStrings);
        return WheelOrder.Of(tileStrings, Prefs.currentLevel, AnswersOf(level));
    }

    static string[] AnswersOf(GameLevel? level) => [.. GameLevel.WordsOf(level?.answers ?? "").Select(AnswerBoard.ScrubStar)];

    void MakeTiles()
    {
        foreach (var old in letterTexts)
            old.Object.Destroy();
        // Cleared along with the objects, as indexes counts from the first tile of the new level.
        letterTexts.Clear();
        var disc = centerPoint.Find("disc")!;
        disc.Get<Shape>()?.Destroy();
        disc.Add(Skin.Current.Wheel(tileStrings.Count));
        foreach (var letter in tileStrings)
        {
            var tile = LetterTemplates.instance!.letterTile.Create(centerPoint);
            tile.letter = letter.ToUpperInvariant();
            tile.Object.Name = tile.letter;
            tile.Object.Scale = new(Rules.SetWordTileScale(tileStrings.Count));
            // Room is set inside the scaled tile, so the scale is divided out: 150 units of room
            // at a scale of 0.75 need a size of 200.
            tile.Room = LetterRoom(disc.Width / 2) / tile.Object.Scale.X;
            tile.Object.Rotation = Random.Shared.Next((int)-Tilt, (int)Tilt);
            letterTexts.Add(tile);
        }
    }

    /// <summary>Between the neighbours, and up to the wheel's rim.</summary>
    float LetterRoom(float discRadius)
    {
        const float tight = 0.95f, rim = 0.965f;
        var ring = Rules.GetWordPanRadius(tileStrings.Count);
        // Neighbours stand 2 * ring * sin(180° / count) apart. With six letters, a ring of 200 and
        // a disc radius of 300, that gives 200 * 0.95 = 190, and the rim gives 2 * (289.5 - 200) =
        // 179, so 179 holds.
        return MathF.Min(2 * ring * MathF.Sin(MathF.PI / tileStrings.Count) * tight, 2 * (discRadius * rim - ring));
    }

    Vector2 PlaceOnRing(int p)
    {
        // Place 0 is on top and the rest follow counter-clockwise. The oval widens one axis as it
        // narrows the other: at 1.1 and a radius of 200, the ring reaches 220 sideways and about
        // 182 upwards.
        var (sin, cos) = MathF.SinCos(MathF.PI / 2 + p * MathF.Tau / tileStrings.Count);
        var oval = Rules.GetPanEllipseAdjustment();
        return new Vector2(oval * cos, sin / oval) * Rules.GetWordPanRadius(0);
    }

    IEnumerator AllowLetters()
    {
        yield return null;
        // Runs a frame after Load, with the order of that moment. Once a word is found, or without
        // a controller, the level passed is int.MaxValue.
        if (WheelSwipe.instance is { } drawer)
            drawer.allowedPositions = LevelLibrary.GetAllowedLetters(RestrictedLevel, drawer.letterPositions.Count, tileStrings, indexes);
    }

    internal void ShowHeldBack(IReadOnlyList<bool> allowed)
    {
        // The list goes by place, not by letter, so the tile is looked up through the current
        // order.
        foreach (var (place, isAllowed) in allowed.Index())
            TileAt(place).IsHeldBack = !isAllowed;
    }

    /// <summary>Letters are only held back on a level on which nothing was found yet.</summary>
    static int RestrictedLevel => GameController.instance is { WordsCompleted: "|" } ? App.Meta.PlayerLevel : int.MaxValue;
}
