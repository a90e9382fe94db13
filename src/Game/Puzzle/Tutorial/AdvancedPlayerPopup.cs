using static Game.Look;

namespace Game;

/// <summary>Lets players who know such games pass over the first levels. The bright answer plays on: a child who taps without reading it must not land among hard levels.</summary>
public sealed class AdvancedPlayerPopup : Popup
{
    bool hasSkipped;

    static int Goal => TutorialManager.Instance?.AdvancedPlayerLevelSkip ?? 0;

    /// <summary>Raised, so that the answer that skips isn't where the button for the next level was a moment ago.</summary>
    const float Rise = 80;

    protected override SceneObject View() => Card(880,
        Shining("graduation", 200),
        Heading(Localization.Localize("advanced_player_upper", "TOO EASY?")),
        Paragraph(string.Format(Localization.Localize("advanced_player_explanation", "You seem to be good at this! Would you like to go straight to level {0}?"), Goal)),
        Push("Skip", string.Format(Localization.Localize("go_to_level_upper_#", "GO TO LEVEL {0}"), Goal), Tone.Quiet, SkipLevels, height: 116),
        Push("Decline", Localization.Localize("no_thanks", "No Thanks").ToUpperInvariant(), Tone.Forward, Close),
        Closer(Close)).At(0, Rise);

    void SkipLevels()
    {
        if (hasSkipped || TutorialManager.Instance is not { } tutorial)
            return;
        hasSkipped = true;
        App.Player.Properties.AdvancedSkipLevel = Goal;
        App.Player.Properties.Save(writePrefs: true);
        tutorial.SkipToLevel(Goal);
        Close();
    }
}
