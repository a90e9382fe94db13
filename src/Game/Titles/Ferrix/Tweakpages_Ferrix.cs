/*
 * Gives the debug panel its buttons and read-outs for levels, pets, lives and the shelter. The
 * methods pass the request to the game's controllers or change static switches there; no setting
 * is kept here. The read-outs are computed when asked for, so whatever changes a value behind one
 * must also report the property as changed.
 */
using Game;

namespace Ferrix;

/// <summary>The pets' own page of the debug panel.</summary>
public sealed class Tweakpages_Ferrix : TitlePage
{
    public static Tweakpages_Ferrix Instance { get; } = new();

    /// <summary>
    /// Looked up anew at each use. It throws both when there is no board and when the board isn't
    /// playing, so the callers need no check.
    /// </summary>
    static FerrixGameUIController Board => FerrixGameUIController.Instance is { isPlaying: true } board ? board : throw NotNow("there is no level to play here");

    [Option(Group = "Game")]
    public void FailLevel() => Board.QAHACK_FailLevel();

    public void GiveRandomPet() => Board.QAHACK_GiveRandomPet();

    [Option("-", Group = "Pet Timer Mod")]
    public void ShorterStay() => ChangeStay(-1);

    /// <summary>
    /// Shows the change to the pets' stay, nothing about lives. ChangeStay reports it by this name.
    /// </summary>
    [Option("current:")]
    public string LivesMod => $"{FerrixShelterController.HACK_PetTimerModifier}";

    [Option("+")]
    public void LongerStay() => ChangeStay(1);

    [Option("current:", Group = "Instant Level Fail")]
    public string InstantFail => $"{FerrixGameUIController.HACK_InstantFailEscape}";

    [Option("Toggle")]
    public void ToggleInstantFail()
    {
        FerrixGameUIController.HACK_InstantFailEscape = !FerrixGameUIController.HACK_InstantFailEscape;
        DoOnPropertyChanged(nameof(InstantFail));
    }

    [Option(Group = "Player Lives")]
    public void MaxOutPlayerLives() => FerrixPlayer.Instance?.QAHACK_MaxLives();

    public void EmptyPlayerLives() => FerrixPlayer.Instance?.QAHACK_EmptyLives();

    [Option(Group = "Shelter")]
    public void GivePetToShelter() => FerrixShelterController.Instance?.QAHACK_GiveRandomPet();

    public void FillShelter() => FerrixShelterController.Instance?.QAHACK_MaxOutShelter();
    public void EmptyShelter() => FerrixShelterController.Instance?.QAHACK_EmptyShelter();

    /// <summary>Again for the way out of it.</summary>
    [Option(Group = "Level")]
    public void GoToLevelEdit()
    {
        // The mode is flipped before the game is loaded, so that the load already meets the new
        // one.
        PellixLevelEditor.QAHack_ToggleEditMode();
        FerrixController.Instance?.LoadGame(FerrixController.Mode.ChapterMode);
        DebugPanel.Hide();
    }

    [Option(Group = "Pets")]
    public void Animations()
    {
        Scenes.Load(FerrixAnimationTester.SceneName);
        DebugPanel.Hide();
    }

    /// <summary>
    /// Sets no limit itself; GetMovesBeforeEscape keeps the resulting stay at 1 or more.
    /// </summary>
    void ChangeStay(int by)
    {
        FerrixShelterController.HACK_PetTimerModifier += by;
        DoOnPropertyChanged(nameof(LivesMod));
    }
}
