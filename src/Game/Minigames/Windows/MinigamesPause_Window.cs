/*
 * Offers to resume, to change settings or to leave. Settings leads back to a new pause window, and
 * leaving goes by way of the game over window, because that is where the reward is collected.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>The game stands still behind it.</summary>
public sealed class MinigamesPause_Window : MinigamesWindow
{
    protected override SceneObject Content() => Card(Width,
        Heading(Localization.Localize("paused_upper", "PAUSED")),
        Push("Resume", Localization.Localize("resume_upper", "RESUME"), Tone.Action, Close, ButtonWidth, 170, "play").Object,
        Push("Settings", Localization.Localize("settings_upper", "SETTINGS"), Tone.Quiet, () => LeadTo(new SettingsMiniPopup(), static () => new MinigamesPause_Window()), ButtonWidth, 140, "gear").Object,
        MinigameSkin.Inked(Push("LeaveGame", Localization.Localize("leave_game_upper", "LEAVE GAME"), Tone.Quiet, Leave, ButtonWidth, 140, "home-glyph")).Object);

    /// <summary>
    /// The base window ignores the back key; here it resumes, as the button does.
    /// </summary>
    protected internal override void OnBackKey() => Close();

    /// <summary>Checkpoints of this visit are still to be paid.</summary>
    void Leave()
    {
        Close();
        Popups.Open(new MinigamesGameOver_Window());
    }
}
