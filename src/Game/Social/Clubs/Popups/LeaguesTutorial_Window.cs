using static Game.Look;

namespace Game;

/// <summary>A tour of the club: lifts one part of its screen after the other, each with a sentence. A tap leads on.</summary>
public sealed class LeaguesTutorial_Window : Popup
{
    /// <summary>By the names of the parts; a tab is also opened.</summary>
    static readonly (string Part, string Key, string Text)[] pages =
    [
        ("about", "club_tour_about", "This is your club. Coins from its members raise its level."),
        ("season", "club_tour_season", "Each week your club races against 14 others. Everything you win counts!"),
        ("Members", "club_tour_members", "Here are all members, and who did most."),
        ("Chat", "club_tour_chat", "Say hello to the others."),
        ("Ranks", "club_tour_ranks", "The first two clubs rise, the last four fall. All get coins."),
    ];

    readonly PopupTutorialHighlights highlights = new();
    readonly SceneObject stage = new SceneObject("stage").Fill();
    readonly Label text = Paragraph(size: 50, color: Palette.Ink);
    SceneObject bubble = null!;
    int page = -1;

    protected override SceneObject View()
    {
        text.Object.Width = 700;
        bubble = new SceneObject("bubble") { CardFace(54), new Column { Spacing = 24, Padding = new(48, 36), Align = Align.Center }, text, Push("SkipTour", Localization.Localize("skip_upper", "SKIP"), Tone.Quiet, Skip, 300, 104) };
        return new SceneObject("tour") { highlights, stage, new SceneObject("Advance") { new TouchArea(), new Button { Clicked = Advance } }.Fill(), bubble }.Fill();
    }

    /// <summary>What it lifts keeps its size.</summary>
    protected override WindowTransitionTween? Transition => null;

    protected override void OnStarted() => Advance();

    protected internal override void OnBackKey() => Skip();

    /// <summary>The lifted part goes back first: it would be closed as well.</summary>
    void Skip()
    {
        highlights.UnhighlightCurrent();
        Close();
    }

    void Advance()
    {
        highlights.UnhighlightCurrent();
        if (++page == pages.Length)
        {
            Skip();
            return;
        }
        text.Text = Localization.Localize(pages[page].Key, pages[page].Text);
        var isHigh = Lift(pages[page].Part) is { } part && part.ScreenBox.Center.Y > 0;
        bubble.At(0, isHigh ? 260 : -330, isHigh ? Anchors.Bottom : Anchors.Top);
        bubble.PunchScale(0.08f, 0.3f);
    }

    /// <summary>Null where the screen isn't there.</summary>
    SceneObject? Lift(string name)
    {
        if (Scenes.FindAll<ClubsScreen>().FirstOrDefault()?.PartNamed(name) is not { } part)
            return null;
        part.Get<PushButton>()?.Click();
        highlights.Highlights = [part];
        return highlights.HighlightByIndex(0, stage);
    }
}
