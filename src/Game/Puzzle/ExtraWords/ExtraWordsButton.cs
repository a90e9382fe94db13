/*
 * Builds the jar button and keeps its tag and glow in step with the counts that ExtraWord stores.
 * View assembles the parts, OnCreated publishes the instance, and OnStarted draws the first state.
 * For an accepted word, ExtraWord stores the new counts before it calls Receive, whose flight ends
 * in an animated Refresh. A loaded board or a collected jar calls Refresh without the animation.
 */
using static Game.Look;

namespace Game;

/// <summary>The jar beside the wheel: extra words fly into it, and a tap shows what it holds.</summary>
public sealed class ExtraWordsButton : MyButton
{
    const float FlightSeconds = 0.3f, FadeSeconds = 0.3f, Bow = 0.4f, SizeAtJar = 0.45f;

    static ExtraWordsButton? latest;

    Tag tag = null!;
    SceneObject glow = null!;

    public static ExtraWordsButton? instance => latest.OrNone();

    public static SceneObject View()
    {
        var jar = Disc<ExtraWordsButton>("ExtraWords", "honey-pot");
        jar.tag = Tag.On(jar.Object);
        jar.glow = Rays(330, Palette.Gold.Fade(0.85f), 24).Named("glow");
        jar.glow.Active = false;
        return new SceneObject("jar") { jar.glow, jar };
    }

    /// <summary>
    /// False wherever words are listed instead of collected. With a target of 20, the glow comes on
    /// at 20 words and stays until CollectJar leaves fewer than the next target.
    /// </summary>
    static bool IsFull => !App.Meta.supportsExtraWordsList && Prefs.extraProgress >= App.getGameEcon.ExtraWordsTarget;

    protected override void OnCreated() => latest = this;

    protected override void OnStarted()
    {
        base.OnStarted();
        Refresh(animated: false);
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        Popups.Open<Popup>(App.Meta.supportsExtraWordsList ? new ExtraWordsFoundPopup() : new ExtraWordsPopup());
    }

    /// <summary>Lets the word fly in from where it was spelled.</summary>
    public void Receive(string word)
    {
        // Without a letter template or a preview there is no flight and no refresh, but the word
        // is already stored, so the next Refresh counts it.
        if (LetterTemplates.instance is not { } letters || TextPreview.instance?.text is not { } preview)
            return;
        var text = letters.letter.Create(letters.textFlyTransform);
        (text.Text, text.Outline) = (word, new(12, Palette.Hex("#3F7DE0")));
        var (begin, end) = (preview.Object.ScreenPosition, Object.ScreenPosition);
        text.Object.ScreenPosition = begin;
        text.Object.ScaleTo(SizeAtJar, FlightSeconds);
        // The tag changes only on landing. Refresh reads the stored totals, so with two words in
        // flight the first to land already shows both.
        text.Object.MoveAlong([begin, Tools.GetMiddlePoint(begin, end, Bow * Screen.PointsPerUnit), end], FlightSeconds, space: Space.Screen).Then(() =>
        {
            Refresh(animated: true);
            text.Object.FadeTo(0, FadeSeconds).RealTime().Then(text.Object.Destroy);
        });
    }

    /// <summary>Shows how many there are, with a little joy where one has just arrived.</summary>
    public void Refresh(bool animated)
    {
        var found = ExtraWord.Instance?.extraWordsFound.Count ?? 0;
        // A jar shows progress, such as "7/20"; a list shows its count, such as "3", or EXTRA
        // while it is empty.
        tag.Show(!App.Meta.supportsExtraWordsList ? $"{Prefs.extraProgress}/{App.getGameEcon.ExtraWordsTarget}"
            : found > 0 ? $"{found}" : Localization.Localize("extra_upper", "EXTRA"));
        glow.Active = IsFull;
        if (!animated)
            return;
        Object.PunchRotation(14, 0.5f, vibrato: 5);
        Object.PunchScale(0.18f, 0.4f, vibrato: 4);
        ParticleEffects.StarBurst.PlayOn(Object);
    }
}
