/*
 * Shows the word being selected, colours it by the verdict and fades it away. During a swipe
 * WheelSwipe sets the text with SetIndexes, then calls SetActive and FadeIn; a colour setter and
 * FadeOut can follow. The alpha of canvasGroup and isFading together tell whether a word is still
 * open, and WheelSwipe.EndDrag relies on that to ignore a second end of the same drag. OnCreated
 * reads content and backgroundRT, so both must be set before it runs.
 */
using SkiaSharp;

namespace Game;

/// <summary>The word under the finger, above the wheel; its colour tells what the board made of it.</summary>
public sealed partial class TextPreview : SceneInstance<TextPreview>
{
    public const string ON_DRAG_BEGIN = "OnDragBegin", ON_FADE_OUT_BEGIN = "OnFadeOutBegin", ON_FADE_OUT_COMPLETE = "OnFadeOutComplete";

    const float FadeDelay = 0.1f, FadeSeconds = 0.4f, StreakFadeSeconds = 0.1f;
    /// <summary>
    /// From this many correct words in a row the fade is short, so that it holds up a fast player
    /// less.
    /// </summary>
    const int StreakFrom = 2;

    public SceneObject content = null!, backgroundRT = null!;
    public Label text = null!;
    public float extraBackgroundWidth = 50;

    public bool useColors, useSprites;
    public SKColor answerColor, validColor, wrongColor, existColor, defaultColor;
    public Sprite? answerSprite, validSprite, wrongSprite, existSprite, defaultSprite;

    /// <summary>Only where words are submitted by hand.</summary>
    public Button? submitButton, denyButton;

    /// <summary>The letters in the order of the wheel.</summary>
    public IReadOnlyList<string> tileStrings = [];

    OpacityGroup canvasGroup = null!;
    Graphic backgroundImage = null!;
    Tween? fade;
    bool isFading;

    protected override void OnCreated()
    {
        base.OnCreated();
        canvasGroup = content.GetOrAdd<OpacityGroup>();
        backgroundImage = backgroundRT.Get<Graphic>()!;
        submitButton?.Clicked += () => EndDrag(checkAnswer: true);
        denyButton?.Clicked += () => EndDrag(checkAnswer: false);
    }

    protected override void OnStarted()
    {
        ClearText();
        canvasGroup.Alpha = 0;
        canvasGroup.BlocksTouches = false;
        LevelFlow.instance?.Ended += () => SetActive(false, false);
    }

    /// <summary>
    /// Each index must lie within tileStrings. With the tiles C, A, T the indexes 2, 1 give "TA".
    /// </summary>
    public void SetIndexes(IEnumerable<int> indexes) => SetText(string.Concat(indexes.Select(index => tileStrings[index])).ToUpperInvariant());

    public void SetText(string shown)
    {
        text.Text = shown;
        // The plate follows the text: a word 200 wide with 96 extra gets a plate of 296.
        backgroundRT.Width = text.PreferredWidth + extraBackgroundWidth;
    }

    public string GetText() => text.Text;
    public void ClearText() => SetText("");

    public void SetActive(bool isActive, bool useButtons)
    {
        // Without text the plate stays hidden, so the text has to be set before this call. The
        // buttons don't depend on the text.
        content.Active = isActive && text.Text.Length > 0;
        submitButton?.Object.Active = isActive && useButtons;
        denyButton?.Object.Active = isActive && useButtons;
    }

    public void SetAnswerColor() => Welcome(answerColor, answerSprite);
    public void SetValidColor() => Welcome(validColor, validSprite);
    public void SetExistColor() => Show(existColor, existSprite);
    public void SetDefaultColor() => Show(defaultColor, defaultSprite);

    public void SetWrongColor()
    {
        Show(wrongColor, wrongSprite);
        content.ShakePosition(new Vector2(22, 0), 0.4f, randomness: 0);
    }

    /// <summary>At once: a quick tap must find the word visible.</summary>
    public void FadeIn()
    {
        // A fade still under way would go on lowering the alpha that is set below.
        StopFade();
        SetDefaultColor();
        canvasGroup.Alpha = 1;
        canvasGroup.BlocksTouches = true;
    }

    public void FadeOut()
    {
        // An invisible word has nothing to fade, so neither notification is posted for it.
        if (canvasGroup.Alpha == 0)
            return;
        StopFade();
        // Set before the tween, because the alpha is still full during FadeDelay and
        // IsInvisibleOrFading must already say true.
        isFading = true;
        canvasGroup.BlocksTouches = false;
        NotificationCenter.DefaultCenter.PostNotification(null, ON_FADE_OUT_BEGIN);
        // With a chain of 2 or more the word is gone after 0.1 + 0.1 = 0.2 seconds, otherwise
        // after 0.1 + 0.4 = 0.5. Without a board the chain counts as 0.
        fade = canvasGroup.FadeTo(0, (AnswerBoard.instance?.correctChainCount ?? 0) >= StreakFrom ? StreakFadeSeconds : FadeSeconds).After(FadeDelay).Then(() =>
        {
            isFading = false;
            NotificationCenter.DefaultCenter.PostNotification(null, ON_FADE_OUT_COMPLETE);
            ClearText();
        });
    }

    public bool IsInvisibleOrFading() => canvasGroup.Alpha == 0 || isFading;

    void StopFade()
    {
        fade?.Kill();
        isFading = false;
    }

    void Welcome(SKColor color, Sprite? sprite)
    {
        Show(color, sprite);
        content.PunchScale(0.12f, 0.35f, vibrato: 5);
    }

    /// <summary>
    /// The two switches are independent: colour, sprite, both or neither may apply. A sprite needs
    /// a background that is an Image; other graphics skip it.
    /// </summary>
    void Show(SKColor color, Sprite? sprite)
    {
        if (useColors)
            backgroundImage.Color = color;
        if (useSprites && backgroundImage is Image image)
            image.Sprite = sprite;
    }

    void EndDrag(bool checkAnswer)
    {
        // A press while the word is fading or gone is dropped, so one word isn't ended twice by
        // its buttons.
        if (!IsInvisibleOrFading())
            WheelSwipe.instance?.EndDrag(checkAnswer);
    }
}
