/*
 * Builds two pages in one card, the question and the thanks, of which one is active at a time.
 * Picking a journey stores it and turns to the thanks, whose button closes the popup. Declining
 * stores a refusal and closes at once, without thanks.
 */
using static Game.Look;

namespace Game;

/// <summary>A letter that asks what story the player would like to be told. The answer is kept with the player.</summary>
public sealed class StoryModePopup : Popup
{
    const float Width = 960;

    /// <summary>
    /// Vote is what gets stored and also names the button, so it stays the same in every language;
    /// only Key and Text decide what the player reads.
    /// </summary>
    static readonly (string Vote, string Icon, string Key, string Text)[] journeys =
        [("Mystery", "magnifier", "mystery_upper", "MYSTERY"), ("Adventure", "compass", "adventure_upper", "ADVENTURE"), ("Romance", "rose", "romance_upper", "ROMANCE")];

    SceneObject question = null!, thanks = null!;

    protected override SceneObject View()
    {
        question = Page("question",
            Shining("envelope", 170),
            Heading(Localization.Localize("mysterious_letter_upper", "A MYSTERIOUS LETTER"), 70),
            Paragraph(string.Join("\n\n",
                Localization.Localize("story_mode_popup_text_1", "An envelope slides under your front door.\nYou open the door, but no one is there."),
                Localization.Localize("story_mode_popup_text_2", "You know whatever is inside\nthe envelope will lead you on\na new journey."),
                Localization.Localize("story_mode_popup_text_3", "What kind of journey would you like?")), 42),
            InColumn(20, [.. journeys.Select(journey => Push(journey.Vote, Localization.Localize(journey.Key, journey.Text), Tone.Action, () => Choose(journey.Vote), icon: journey.Icon, height: 130).Object)]),
            Push("NoThanks", Localization.Localize("no_thanks", "No Thanks") + " – " + Localization.Localize("just_for_puzzles", "I'm just here for puzzles"), Tone.Quiet, Decline, Width - 2 * CardPadding, 96));
        thanks = Page("thanks",
            Icon("scroll", 170),
            Paragraph(Localization.Localize("story_coming_soon", "Story Mode is coming soon!") + "\n" + Localization.Localize("thanks_for_feedback", "Thanks for your feedback!"), 50),
            Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close));
        // Both pages are made up front, so Choose only has to swap which one is active.
        thanks.Active = false;
        return Card(Width, question, thanks);
    }

    /// <summary>
    /// While the question is open, going back counts as a refusal and is stored. On the thanks page
    /// a vote is already stored, and declining there would overwrite it.
    /// </summary>
    protected internal override void OnBackKey()
    {
        if (question.Active)
            Decline();
        else
            Close();
    }

    static SceneObject Page(string name, params ReadOnlySpan<SceneObject?> parts) => InColumn(34, parts).Named(name);

    void Choose(string vote)
    {
        Store(vote);
        (question.Active, thanks.Active) = (false, true);
    }

    void Decline()
    {
        // A refusal is stored like a vote, which keeps StoryModeVote from asking again, as that
        // asks only while the value is "None".
        Store("No Thanks");
        Close();
    }

    static void Store(string vote)
    {
        App.Player.Properties.story_mode_vote = vote;
        App.Player.Properties.Save(writePrefs: true);
    }
}
