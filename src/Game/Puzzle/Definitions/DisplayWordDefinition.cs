/*
 * Shows a word at once and its meaning as soon as that is known. The card slides in with a waiting
 * ring, and Show or Fail puts a text in its place through Fill. LeaveInTime counts only from then
 * on, while a press dismisses the card at any time. Both go through Leave, which slides it out and
 * closes it.
 */
using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>What a word means, on a card over the wheel. The next touch takes it away and goes on to what lies below; so does time, while a level is played.</summary>
public sealed class DisplayWordDefinition : Flyout
{
    /// <summary>
    /// Five seconds last for up to 71 letters. Beyond that the length decides: 100 letters stay for
    /// 7 seconds.
    /// </summary>
    const float Width = 900, SlideSeconds = 0.25f, ShortestSeconds = 5, SecondsPerLetter = 0.07f;
    static readonly Vector2 away = new(0, -700);

    public required string Word;

    public override bool AnswersTouch => true;

    /// <summary>
    /// Made with the object and not in View, so that a meaning can be filled in before the card is
    /// built, as Example does.
    /// </summary>
    readonly Label category = Paragraph(size: 40, name: "category"), definition = Paragraph(size: 46, color: Palette.Ink, name: "definition");

    SceneObject card = null!, waiting = null!;
    bool isLeaving;

    public static DisplayWordDefinition Example()
    {
        var popup = new DisplayWordDefinition { Word = "RIVER" };
        popup.Show(new("RIVER", "noun", "a large natural stream of water"));
        return popup;
    }

    protected override SceneObject View()
    {
        waiting = new SceneObject("waiting") { new WaitingRing { Color = Palette.SoftInk } };
        waiting.Size = new(70);
        card = Box("card", Width);
        card.Add(CardFace(60));
        card.Add(new Column { Spacing = 14, Padding = new(CardPadding, 40), Align = Align.Center });
        foreach (var part in new SceneObject[] { Heading(Word, 78, name: "word"), category, waiting, definition })
            card.Add(part);
        // Lets touches pass through the card to what lies below.
        card.Add(new OpacityGroup { BlocksTouches = false });
        card.Pivot = new(0.5f, 0);
        return card.At(0, 220, Anchors.Bottom);
    }

    protected override void OnCreated()
    {
        // No ring if the text was there before the card.
        waiting.Active = definition.Text.Length == 0;
        // The resting place must be read before the card is moved away, since it is where the
        // slide ends.
        var place = card.Position;
        card.Position = place + away;
        card.MoveTo(place, SlideSeconds).Ease(Ease.OutBack);
        StartRoutine(LeaveInTime());
    }

    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            Leave();
    }

    public void Show(WordMeaning meaning) => Fill(meaning.Category, meaning.Text);

    public void Fail() => Fill("", Localization.Localize("definition_failure", "Oops! We're having trouble finding this definition."));

    void Fill(string category, string text)
    {
        (this.category.Text, definition.Text) = (category, text);
        // A failure has no category, so its label is hidden.
        this.category.Object.Active = category.Length > 0;
        // The ring doesn't exist yet when the text arrives before View has run.
        if (waiting.Exists())
            waiting.Active = false;
    }

    /// <summary>Over a list of words it stays: there the player is here to read.</summary>
    IEnumerator LeaveInTime()
    {
        // A slow answer doesn't use up reading time. A failure also sets a text, so that card
        // leaves by itself too.
        yield return Wait.For(() => definition.Text.Length > 0);
        yield return Wait.Seconds(Math.Max(ShortestSeconds, definition.Text.Length * SecondsPerLetter));
        if (!Popups.AreShown)
            Leave();
    }

    void Leave()
    {
        // A press and the timer can both get here, and without this the card would be moved and
        // closed twice.
        if (isLeaving)
            return;
        isLeaving = true;
        card.MoveTo(card.Position + away, SlideSeconds).Ease(Ease.InQuad).Then(Close);
    }
}
