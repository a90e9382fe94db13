namespace Game;

/// <summary>Keeps the letters under the finger, draws the line through them, and hands the word to the board.</summary>
public sealed class WheelSwipe : SceneInstance<WheelSwipe>
{
    public const string Event_OnEnableAllLetters = "OnEnableAllLetters";

    /// <summary>A quick finger is followed in steps no longer than this, so that it skips no letter.</summary>
    const float Stride = 40;

    /// <summary>A letter taken back plays the one before it again, softly.</summary>
    const float TakenBackVolume = 0.6f;

    public TextPreview? textPreview;
    public SwipeLine lineRenderer = null!;
    public LineDrawerParticles? lineDrawerParticles;

    /// <summary>Of the wheel's letters, in points of the screen.</summary>
    public IReadOnlyList<Vector2> letterPositions = [];

    /// <summary>Which of them may be used. The others are pale.</summary>
    public List<bool> allowedPositions
    {
        get;
        set
        {
            field = value;
            LetterWheel.instance?.ShowHeldBack(value);
        }
    } = [];

    /// <summary>The places on the wheel that make the word, in its order.</summary>
    public readonly List<int> currentIndexes = [];

    /// <summary>The line's corners, and the smooth curve through them.</summary>
    public IReadOnlyList<Vector2> points => lineRenderer.Points;
    public IReadOnlyList<Vector2> positions => lineRenderer.Curve;

    Vector2 mousePoint;
    FingerTrail trail;
    bool isDragging, isFound;
    int downOnIndex = -1;

    /// <summary>The level is over.</summary>
    public bool IsFrozen => LevelFlow.IsOver;

    protected override void OnCreated()
    {
        base.OnCreated();
        NotificationCenter.DefaultCenter.AddObserver(this, Event_OnEnableAllLetters);
    }

    protected override void OnStarted() => AnswerBoard.instance?.onWordFound += OnWordFound;

    public bool IsDragging() => isDragging;
    public bool NearestEnabled(int letterIndex) => letterIndex >= 0 && letterIndex < allowedPositions.Count && allowedPositions[letterIndex];
    public void AllowAll() => allowedPositions = [.. letterPositions.Select(_ => true)];

    void OnEnableAllLetters() => AllowAll();

    public void DoPointerDown(Vector2 at)
    {
        if (IsFrozen || isDragging)
            return;
        mousePoint = at;
        trail = new(at);
        downOnIndex = -1;
        if (currentIndexes.Count == 0 && LetterAt(at) is { } touched)
        {
            Append(touched);
            downOnIndex = touched;
        }
        ShowWord(withButtons: false);
        DrawLine(toFinger: false);
    }

    public void BeginDrag()
    {
        if (IsFrozen)
            return;
        NotificationCenter.DefaultCenter.PostNotification(null, TextPreview.ON_DRAG_BEGIN);
        isDragging = true;
    }

    public void DoDrag(Vector2 at)
    {
        if (IsFrozen)
            return;
        var (from, steps) = (mousePoint, MathF.Ceiling(Vector2.Distance(mousePoint, at) / Stride));
        for (var step = 1; step <= steps; step++)
            PassOver(Vector2.Lerp(from, at, step / steps));
        mousePoint = at;
        ShowWord(withButtons: false);
        DrawLine(toFinger: true);
    }

    /// <summary>Taps letter by letter, for titles that submit with a button.</summary>
    public void DoPointerUp(Vector2 at)
    {
        if (IsFrozen || isDragging)
            return;
        if (LetterAt(at) is { } touched)
        {
            var place = currentIndexes.IndexOf(touched);
            if (place < 0)
                Append(touched);
            else if (place < currentIndexes.Count - 1)
                CutAfter(place + 1);
            else if (touched != downOnIndex)
                CutAfter(place);
        }
        ShowWord(withButtons: true);
        DrawLine(toFinger: false);
    }

    /// <summary>The wheel reports both the release and the end of the drag; the second one finds nothing left to do.</summary>
    public void EndDrag(bool checkAnswer)
    {
        if (isDragging && !IsFrozen)
            TakeNew(LetterAt(mousePoint));
        isDragging = false;
        if (textPreview is { } preview && !IsFrozen)
        {
            if (preview.IsInvisibleOrFading())
                return;
            if (checkAnswer)
                AnswerBoard.instance?.CheckAnswer(preview.GetText());
            else
                preview.FadeOut();
        }
        currentIndexes.Clear();
        lineRenderer.FadeOut(isFound);
        isFound = false;
        LetterWheel.instance?.UnhighlightAllLetters();
    }

    public void OnWordFound()
    {
        if (currentIndexes.Count == 0)
            return;
        isFound = true;
        lineDrawerParticles?.PlayInSequence([.. currentIndexes.Select(index => letterPositions[index])]);
        AllowAll();
    }

    void PassOver(Vector2 at)
    {
        if (trail.Turn(at) is { } corner)
            TakeNew(LetterAt(corner));
        if (Usable(LetterWheel.instance?.IsOnAnyTile(at)) is not { } touched)
            return;
        if (currentIndexes.Count >= 2 && currentIndexes[^2] == touched)
            CutAfter(currentIndexes.Count - 1);
        else if (!currentIndexes.Contains(touched))
            Append(touched);
    }

    void TakeNew(int? meant)
    {
        if (meant is { } index && currentIndexes.Count > 0 && !currentIndexes.Contains(index))
            Append(index);
    }

    int? LetterAt(Vector2 at) => Usable(LetterWheel.instance?.IsInAnyTile(at));
    int? Usable(int? index) => index is { } found && NearestEnabled(found) ? found : null;

    void Append(int index)
    {
        LetterWheel.instance?.HighlightLetter(index, true);
        currentIndexes.Add(index);
        textPreview?.SetIndexes(currentIndexes);
        AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", currentIndexes.Count - 1);
    }

    /// <summary>Keeps this many letters.</summary>
    void CutAfter(int count)
    {
        foreach (var index in currentIndexes[count..])
            LetterWheel.instance?.HighlightLetter(index, false);
        if (count > 0 && count < currentIndexes.Count)
            AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", count - 1, TakenBackVolume);
        currentIndexes.RemoveRange(count, currentIndexes.Count - count);
        textPreview?.SetIndexes(currentIndexes);
    }

    void ShowWord(bool withButtons)
    {
        textPreview?.SetActive(currentIndexes.Count > 0, withButtons);
        if (currentIndexes.Count > 0)
            textPreview?.FadeIn();
    }

    /// <summary>The line trails to the finger from a single letter, and from the last one while the finger is between letters.</summary>
    void DrawLine(bool toFinger)
    {
        var letters = currentIndexes.Select(index => letterPositions[index]);
        var trails = toFinger && currentIndexes.Count > 0 && (currentIndexes.Count == 1 || LetterWheel.instance?.IsOnAnyTile(mousePoint) < 0);
        lineRenderer.Show([.. trails ? letters.Append(mousePoint) : letters], trails);
    }
}
