/*
 * Builds a popup of five pages that explain the quiz, one after the other under a shared heading.
 * Each page method makes a small scene from the controls and parts of the real game and hands it
 * to Page, which frames it and sets a sentence below. PageDisplay holds the pages, and OnCreated
 * puts it on the first. Numbers that depend on the economy are read when the popup is built.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The quiz on a few pages, each a picture made of its own parts and a sentence.</summary>
public sealed class QuizmoorHowToPlay : Popup
{
    const float Width = 760, PictureHeight = 480, TextHeight = 190;

    readonly PageDisplay pages = new() { refreshOnEnable = false, maxPageDots = 5 };

    /// <summary>
    /// The card is wider than the pages by its padding on both sides, so a page of 760 fits between
    /// them.
    /// </summary>
    protected override SceneObject View() => Card(Width + 2 * CardPadding,
        Heading().Localize("how_to_play_upper", "HOW TO PLAY", isTitle: true),
        PageDisplay.View(pages, Choosing(), Answering(), Helps(), Cards(), Lives()),
        Closer(Close));

    /// <summary>
    /// Forced, since the pages are all created inactive and the first has to be shown without a
    /// turn of the page.
    /// </summary>
    protected override void OnCreated() => pages.SetToPage(0, force: true);

    static SceneObject Choosing() => Page("how_to_quiz_choose", Localization.Localize("how_to_quiz_choose", "Choose what you want to be asked about. New categories open as you play."),
        InRow(30, [.. new[] { "paw", "burger", "baseball" }.Select(icon => (SceneObject?)Tile(icon))]));

    static SceneObject Tile(string icon)
    {
        var tile = new SceneObject(icon) { CardFace(40), Icon(icon, 130) };
        tile.Size = new(210, 290);
        return tile;
    }

    static SceneObject Answering()
    {
        // The number on the board is the count of lit bulbs below, 18 in both places: change them
        // together, or the picture contradicts its sentence.
        var content = new SceneObject("content") { Heading("18", 130) };
        // The board has as many bulbs as a quiz has seconds, as the economy sets it.
        var board = Theatre.Board(new((int)QuizmoorEcon.Current.quizDuration) { Lit = 18 }, content);
        board.Size = new(620, 400);
        return Page("how_to_quiz_answer", Localization.Localize("how_to_quiz_answer", "Each second a bulb goes out. Every bulb that is still lit at the right answer is a star!"), board);
    }

    static SceneObject Helps() => Page("how_to_quiz_helps", Localization.Localize("how_to_quiz_helps", "In doubt? Take two wrong answers away, or get another question."),
        InColumn(50, Push("Fifty", "50:50", Tone.Action, 420, 130), Push("NewQuestion", Localization.Localize("new_upper", "NEW"), Tone.Action, 420, 130, "die")));

    static SceneObject Cards() => Page("how_to_quiz_cards", Localization.Localize("how_to_quiz_cards", "All answers right? Open the trunk and pick a card: it multiplies your stars and coins."), CardFan.View(4, [2, 3, 4, 5]));

    /// <summary>
    /// The minutes come from the economy, so the sentence follows a changed cool-down.
    /// </summary>
    static SceneObject Lives() => Page("how_to_quiz_lives", string.Format(Localization.Localize("how_to_quiz_lives",
        "Use an Extra Life if you get a question wrong. Get a free Extra Life every {0} minutes."), QuizmoorEcon.Current.extraLifeCoolDown), Shining("heart", 250));

    static SceneObject Page(string name, string text, SceneObject shown)
    {
        // Picture and sentence have fixed sizes on each page, so nothing jumps when the player
        // turns to a longer text.
        var picture = Box("picture", Width, PictureHeight);
        picture.Add(new Shape { Fill = new(Palette.Hex("#6A31AC"), Palette.Hex("#2E1058")), Radius = 44, Touchable = false });
        // It is only a picture of them.
        picture.Add(new SceneObject("shown") { new OpacityGroup { Interactable = false }, shown });
        var sentence = Paragraph(text, 48);
        (sentence.Object.Width, sentence.Object.Height) = (Width, TextHeight);
        return new SceneObject(name) { Active = false, Content = { new Column { Spacing = 24 }, picture, sentence } };
    }
}
