/*
 * Runs a clip about another game and decides when it may be closed. View builds the film within
 * that game's skin; OnFrame then adds up the played time, brings up the closer and at the end
 * calls Watched. Having a Watched handler is what makes it a clip for a reward, which changes the
 * closer, the last text of the countdown and whether Leave asks first. OnFrame and OnBackKey use
 * objects that Film creates, so the view has to be built before them.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A short film about another game, with a countdown. One for a reward says what closing it early would cost.</summary>
public sealed class HouseClip : Popup
{
    const float Edge = 106, LogoDrop = 370;

    public required FamilyTitle Advertised;
    public float Seconds = 14;

    /// <summary>From when on it may be closed; a clip for a reward always may.</summary>
    public float SecondsToClose;

    /// <summary>At the end of one that is watched for a reward.</summary>
    public Action? Watched;

    public Action? Tapped;

    readonly Label countdown = Pill("", 46, 0.82f, "countdown");
    SceneObject close = null!, question = null!;
    float played;
    bool isOver;

    public override IWindowFamily? Family => SystemWindowManager.Ready;
    public override WindowBackgroundType Backdrop => WindowBackgroundType.EXCLUSIVE;
    protected override bool HasSound => false;

    bool IsForReward => Watched != null;

    public static HouseClip Example() => new() { Advertised = HouseAds.Next!, Watched = () => { } };

    /// <summary>All in the other game's own colours and shapes.</summary>
    protected override SceneObject View() => Skin.Wear(Title.Of(Advertised.Name).Skin, Film);

    SceneObject Film()
    {
        var title = Title.Of(Advertised.Name);
        close = Closer(Leave).Object.At(-Edge, -TopLine, Anchors.TopRight);
        // Without a reward and with SecondsToClose at 5, the closer starts hidden and OnFrame
        // shows it once 5 seconds are played.
        close.Active = IsForReward || SecondsToClose <= 0;
        countdown.Object.Pivot = new(0, 0.5f);
        var play = Push("PlayGame", string.Format(Localization.Localize("play_game_x_upper", "PLAY {0}"), Advertised.Shown.ToUpperInvariant()), Tone.Action, OpenGame, 720, 170);
        play.Object.Add(Gleam.View(56));
        question = Question();
        ShowCountdown();
        return new SceneObject("clip")
        {
            new TouchArea(),
            new SceneObject("dark") { new Image { Color = Palette.Deep, Touchable = false } }.Fill(),
            title.ClipGround() ?? new SceneObject("landscape") { new Image(Resources.Sprite("backgrounds/" + Landscapes.Of(Advertised.Name)[0])) { Fit = ImageFit.Cover } }.Fill(),
            new SceneObject("shade") { new Image { Color = Palette.Night.Fade(0.2f), Touchable = false } }.Fill(),
            title.Skin.Logo(Advertised.Name, delay: 0.3f).At(0, -LogoDrop, Anchors.Top),
            title.ClipStory(Advertised, Seconds),
            new SceneObject("PlayPlace") { new Beckoning(), new Arrival(0.8f, fromY: -260), play }.At(0, 200, Anchors.Bottom),
            countdown.Object.At(48, -TopLine, Anchors.TopLeft),
            close,
            question,
        }.Fill();
    }

    protected override void OnFrame()
    {
        // Time stands still while the question is open, so the reward can't be earned behind it.
        // After the end nothing counts any more, which keeps Watched to a single call.
        if (isOver || question.Active)
            return;
        played += Clock.Delta;
        // This can only switch the closer on. A plain assignment would hide it again in a reward
        // clip whose SecondsToClose is still ahead.
        close.Active |= played >= SecondsToClose;
        ShowCountdown();
        if (played < Seconds)
            return;
        isOver = true;
        Watched?.Invoke();
    }

    /// <summary>
    /// Rounded up, so 0 is never shown: of 14 seconds, 0.2 played gives 14 and 13.5 played gives 1.
    /// From 14 on the text takes over.
    /// </summary>
    void ShowCountdown() => countdown.Text = played < Seconds ? $"{MathF.Ceiling(Seconds - played):0}"
        : IsForReward ? Localization.Localize("reward_earned", "Reward earned!")
        : Localization.Localize("ad", "Ad");

    /// <summary>
    /// The key can do no more than the closer: while that is hidden, it has no effect.
    /// </summary>
    protected internal override void OnBackKey()
    {
        if (close.Active)
            Leave();
    }

    /// <summary>
    /// The question comes up only before the reward is earned. Leaving a second time while it is
    /// open closes the clip without calling Watched.
    /// </summary>
    void Leave()
    {
        if (IsForReward && !isOver && !question.Active)
            question.Active = true;
        else
            Close();
    }

    SceneObject Question() => new SceneObject("Question")
    {
        Active = false, Content =
        {
            new Image { Color = Palette.Deep.Fade(0.72f) },
            Card(860,
                Heading(Localization.Localize("leave_video_upper", "NO REWARD YET"), 74),
                Paragraph(Localization.Localize("leave_video_explanation", "Only a video that was watched to its end brings the reward.")),
                Push("KeepWatching", Localization.Localize("keep_watching_upper", "KEEP WATCHING"), Tone.Forward, () => question.Active = false, 680, 140).Object,
                Push("LeaveVideo", Localization.Localize("close_upper", "CLOSE"), Tone.Quiet, Close, 420, 120).Object),
        },
    }.Fill();

    void OpenGame()
    {
        Tapped?.Invoke();
        FamilyTitle.Start(Advertised.Name, "");
    }
}
