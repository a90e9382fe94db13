/*
 * Slides a banner with one reminder in from above, holds it for some seconds and slides it out
 * again. View builds the banner out of sight, OnStarted moves it in and starts the clock, and both
 * a tap (through Follow) and the clock end in Leave, which closes the window when the banner is
 * gone. The field isFollowed joins the two ways out: it decides at the end of the slide whether
 * Missed is called.
 */
using static Game.Look;

namespace Game;

/// <summary>A notification in the game's own window. A tap does what it says; left alone it goes by itself.</summary>
public sealed class ReminderFlyout : Flyout
{
    const float Width = 960, Height = 210, IconSize = 120, Seconds = 7, SlideSeconds = 0.35f;
    static readonly Vector2 Away = new(0, 500);

    public required Reminder Shown;
    public required Action Tapped;

    /// <summary>It went without a tap.</summary>
    public Action? Missed;

    SceneObject banner = null!;
    bool isFollowed;

    /// <summary>Not over popups nor before those that are due at the start, nor while a finger is on the screen.</summary>
    public static bool HasRoom => WordApp.DeferredEventHasFired && WindowFamilies.FlyoutInFront is { CurrentWindow: null } && !Popups.AreShown && !Pointer.IsPressed && !Tools.IsLoadingScene() && !Features.Any(feature => feature.HoldsEye || feature.HasClock);

    public static ReminderFlyout Example() => new()
    {
        Shown = new(NotificationType.FREE_HINT_1, "Free Welcome Hint to help you get started", "Good luck!", default, 0, "{}", ""), Tapped = () => { },
    };

    protected override SceneObject View()
    {
        var (title, text) = (Heading(Shown.Title, 46, name: "title"), Paragraph(Shown.Message, 38, name: "message"));
        (title.Align, text.Align) = (Align.Left, Align.Left);
        (title.MaxLines, text.Size, text.MaxSize, text.MinSize, text.MaxLines) = (1, 0, 38, 24, 2);
        var picture = Icon(Shown.Icon, IconSize);
        // The reminder's own icon shows until the picture has come. It stays when the reminder
        // names no picture, or when the request answers with null.
        if (Shown.Image.Length > 0)
            _ = new varnholt.net.ImageRequest(Shown.Image, Path.GetFileName(Shown.Image), (_, sprite) => picture.Sprite = sprite ?? picture.Sprite, null);
        // The icon takes 46 to 166 from the left edge, so the texts begin at 76 + 120 = 196, which
        // leaves a gap of 30. A change of IconSize moves both.
        banner = new SceneObject("Reminder")
        {
            CardFace(54),
            new PushButton { Clicked = Follow },
            picture.Object.At(46 + IconSize / 2, 4, Anchors.Left),
            title.Object.Fill(76 + IconSize, 26, 40, 122),
            text.Object.Fill(76 + IconSize, 92, 40, 30),
        };
        banner.Size = new(Width, Height);
        banner.Position = Away;
        return new SceneObject("place") { banner }.At(0, -180, Anchors.Top);
    }

    protected override void OnStarted()
    {
        banner.MoveTo(Vector2.Zero, SlideSeconds).Ease(Ease.OutBack);
        // The seconds count from the start of the slide, so the banner rests for less than the
        // full 7.
        After(Seconds, Leave);
    }

    /// <summary>Also on its way out.</summary>
    void Follow()
    {
        if (isFollowed)
            return;
        // Must be set before Leave, whose last step reads it. It also keeps a second tap from
        // calling Tapped again.
        isFollowed = true;
        Tapped();
        Leave();
    }

    void Leave()
    {
        if (IsClosing)
            return;
        // A tap can come while the banner is still sliding in or already sliding out. The running
        // move ends first, so that two don't pull at one position.
        banner.KillTweens();
        banner.MoveTo(Away, SlideSeconds).Ease(Ease.InQuad).Then(() =>
        {
            // Asked only when the slide is over: a tap on the way out still counts, and then
            // Missed isn't called.
            if (!isFollowed)
                Missed?.Invoke();
            Close();
        });
    }
}
