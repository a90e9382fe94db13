/*
 * Offers the question of the day with a play button while the manager finds the player eligible,
 * and otherwise only a note to come back tomorrow. Play closes the popup first, then lets the
 * manager use up the day and load the game.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The way into the question of the day.</summary>
public sealed class QuizmoorQotdPopup : Popup
{
    const float Width = 880;

    static bool IsOpen => QuizmoorQuestionOfTheDayManager.Instance.IsEligible;

    protected override SceneObject View() => Card(Width,
        Shining("calendar", 250),
        Heading(Localization.Localize("question_of_the_day_upper", "QUESTION OF THE DAY"), 72),
        Paragraph(IsOpen ? Localization.Localize("qotd_invitation", "One question, and a prize for who knows the answer!") : Localization.Localize("qotd_tomorrow", "The next question comes tomorrow."), 48),
        IsOpen ? Push("PlayQuestion", Localization.Localize("play_upper", "PLAY"), Tone.Action, Play) : Ok(Close),
        Closer(Close));

    void Play()
    {
        Close();
        QuizmoorQuestionOfTheDayManager.Instance.Play();
    }
}
