/*
 * Closes a visit: shows the rank and pays for the checkpoints reached. When there is a reward,
 * home and again sleep until Collect has paid it, set the count to zero and saved; without one,
 * the collect button is hidden and both are awake from the start.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>The end of a visit: the rank that was reached, and what its checkpoints bring. Home and again wake up when that is collected.</summary>
public sealed class MinigamesGameOver_Window : MinigamesWindow
{
    const float Half = 350;

    PushButton collect = null!, home = null!, again = null!;

    /// <summary>
    /// Worked out at each reading: 3 checkpoints at 50 give 150, and 0 as soon as the count is
    /// cleared.
    /// </summary>
    static decimal Reward => Manager.GetCurrentCheckpointReward * Manager.GetCurrentPlayerData.checkpointsReached;

    protected override SceneObject Content()
    {
        var (rank, data, reward) = (Manager.GetCurrentRank, Manager.GetCurrentPlayerData, Reward);
        home = MinigameSkin.Inked(Push("LeaveGame", "", Tone.Quiet, () => Manager.HandleHomeClicked(redirectToGameplay: false), Half, 140, "home-glyph"));
        again = MinigameSkin.Inked(Push("PlayAgain", "", Tone.Quiet, PlayAgain, Half, 140, "replay"));
        collect = Push("Collect", $"{Localization.Localize("collect_upper", "COLLECT")}  {LocalNumbers.Show(reward)}", Tone.Action, Collect, ButtonWidth, 170, "coin");
        collect.Object.Active = reward > 0;
        // Wake goes through both fields, so home and again have to be made before this.
        Wake(reward == 0);
        var (reached, standing) = (data.checkpointsReached, MinigameLevelRank.StandingOf(rank.rankName, data.GetCheckpointsCompletedInRank()));
        return Card(Width,
            Heading(Localization.Localize("well_played_e_upper", "WELL PLAYED!")),
            Badge(rank, 340),
            standing.Length > 0 ? Heading(standing, 80, rank.Color) : null,
            Way(data.checkpointLevel, rank.rankCheckpoints[^1], rank.Color),
            Paragraph(string.Format(reached == 1 ? Localization.Localize("#_checkpoint_reached", "{0} checkpoint reached") : Localization.Localize("#_checkpoints_reached", "{0} checkpoints reached"), reached)),
            collect.Object,
            InRow(40, home.Object, again.Object));
    }

    /// <summary>
    /// Reported as the window starts, so it doesn't matter which button is pressed later.
    /// </summary>
    protected override void OnStarted() => Manager.TrackMinigameSessionEnd();

    void Collect()
    {
        // Taken before the count is cleared below; the flying coins still need the amount when
        // Reward itself is already 0.
        var (reward, data) = (Reward, Manager.GetCurrentPlayerData);
        // Stops a second press from paying again, since the first has set the count to zero.
        if (reward <= 0)
            return;
        // Paid and marked in one frame: both are kept, or neither.
        Currency.Coins.Pay(reward, $"MG {MinigameManager.CurrentMinigameName} REWARD");
        data.checkpointsReached = 0;
        Manager.SaveCurrentPlayerData();
        Currency.Coins.Fly(collect.Object, reward);
        collect.Interactable = false;
        collect.Object.FadeTo(0, 0.3f);
        Wake(true);
    }

    void Wake(bool isAwake)
    {
        foreach (var button in new[] { home, again })
        {
            button.Interactable = isAwake;
            // The group is added at the first call and used again at the next, when Collect wakes
            // the buttons.
            button.Object.GetOrAdd<OpacityGroup>().Alpha = isAwake ? 1 : 0.45f;
        }
    }

    void PlayAgain()
    {
        Close();
        Manager.HandleGameRestart();
    }
}
