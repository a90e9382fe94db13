/*
 * Slides in a banner with the box, lets the won tile fly into it, and slides out again. OnStarted
 * brings the banner, TakeIn sends the tile, and ShowBox swaps in the box as it now is and sets the
 * time to leave. The end of the level, a press elsewhere, OPEN and the time running out all lead
 * to Leave, where isLeaving lets just the first act. Without a tile, TakeIn goes straight to
 * ShowBox.
 */
using static Game.Look;

namespace Game;

/// <summary>Slides in when a tile is won, takes it in, and shows how full the box is. A full one can be opened.</summary>
public sealed class AlphabetCollectionFlyout : Flyout
{
    const float Top = -250, Away = 440, SlideSeconds = 0.4f, FlightSeconds = 0.5f, GemSize = 92, StaySeconds = 3.5f, StayFullSeconds = 8;

    /// <summary>On its way from the board.</summary>
    public SceneObject? Tile { get; init; }

    SceneObject banner = null!, box = null!;
    LevelFlow? level;
    bool hasSettled, isLeaving;

    static Alphabet2Manager Alphabet => Alphabet2Manager.Instance!;

    protected override SceneObject View()
    {
        // The manager collects the letter before it opens this flyout, so the newest one is left
        // out until its tile has landed.
        box = new("place") { new Row(), LetterBoxView.Of(Tile == null ? Alphabet.Box : [.. Alphabet.Box.SkipLast(1)], GemSize) };
        banner = new SceneObject("banner") { CardFace(54), new Row { Spacing = 28, Padding = new(40, 26), Align = Align.Center }, box };
        return new SceneObject("place") { banner }.At(0, Top, Anchors.Top);
    }

    protected override void OnCreated()
    {
        level = LevelFlow.instance;
        level?.Ended += Leave;
    }

    /// <summary>
    /// Otherwise the level would go on holding and calling a flyout that is gone.
    /// </summary>
    protected override void OnDestroyed() => level?.Ended -= Leave;

    protected override void OnStarted()
    {
        banner.Position = new(0, Away);
        banner.MoveTo(Vector2.Zero, SlideSeconds).Ease(Ease.OutBack).Then(TakeIn);
    }

    /// <summary>Who plays on needs the board below.</summary>
    protected override void OnFrame()
    {
        if (hasSettled && Pointer.WasPressed && !banner.ContainsScreenPoint(Pointer.Position))
            Leave();
    }

    void TakeIn()
    {
        if (!Tile.Exists())
        {
            ShowBox();
            return;
        }
        // The place of the newest letter: three letters give index 2. The clamp keeps the index
        // between 0 and BoxSize - 1, also for an empty box.
        var place = box.Children[0].Children[Math.Clamp(Alphabet.Box.Count, 1, Alphabet2Manager.BoxSize) - 1];
        Tile.Parent!.Get<Canvas>()!.Order = Depth.Flyouts + 1;
        Tile.KillTweens();
        Tile.FlyTo(place, FlightSeconds, bow: 0.2f).Ease(Ease.InOutQuad).Then(ShowBox);
        Tile.ScaleTo(GemSize / Tile.Width, FlightSeconds);
    }

    void ShowBox()
    {
        if (Tile.Exists())
            Tile.Parent!.Destroy();
        // Leave may have come during the flight; a banner on its way out gets neither a button nor
        // a timer.
        if (isLeaving)
            return;
        box.Children[0].Destroy();
        box.Add(LetterBoxView.Of(Alphabet.Box, GemSize));
        var newest = box.Children[^1].Children[Math.Clamp(Alphabet.Box.Count, 1, Alphabet2Manager.BoxSize) - 1];
        newest.PunchScale(0.3f, 0.4f, vibrato: 4);
        ParticleEffects.StarBurst.PlayOn(newest);
        if (Alphabet.IsBoxFull)
            banner.Add(Push("OpenBox", Localization.Localize("open_upper", "OPEN"), Tone.Action, OpenBox, 250, 104));
        hasSettled = true;
        After(Alphabet.IsBoxFull ? StayFullSeconds : StaySeconds, Leave);
    }

    void OpenBox()
    {
        Alphabet.OpenBox();
        Leave();
    }

    void Leave()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        if (Tile.Exists())
            Tile.Parent!.Destroy();
        banner.KillTweens();
        banner.MoveTo(new(0, Away), SlideSeconds).Ease(Ease.InQuad).Then(() => Close());
    }
}
