/*
 * Draws a level with the editor's own buttons, saves it, then restarts without edit mode and plays
 * it. The preferences lie in a temporary folder, so that the restarted game reads what this one
 * wrote.
 */
using Engine;
using Ferrix;

namespace Game.Tests;

public sealed class FerrixEditorTests : FerrixWorld
{
    const int Number = 12;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    /// <summary>
    /// Each change builds the board anew, so this waits for the expected number of columns and for
    /// the buttons; a tap before that could miss.
    /// </summary>
    static void WaitForBoard(int columns) => WaitFor(() => FerrixGameUIController.Instance is { initilizing: false } board && board.currentColumns.Count == columns && Elements.FindVisible("AddCol") != null);

    [Fact]
    public void A_level_is_drawn_on_an_empty_board_saved_and_played()
    {
        Preferences.Open(folder.FullName);
        KillAndStart();
        WaitFor(() => App.HasAppStarted);
        (App.Player.level, App.Player.RemovedAds) = (Number, true);
        PellixLevelEditor.QAHack_ToggleEditMode();
        Play("until Play", "tap Play", "until EditColumn1", "wait 1");
        // Counts the columns that remain after each deletion, down to 0; the first column is the
        // one deleted each time.
        for (var left = Board.currentColumns.Count - 1; left >= 0; left--)
        {
            Play("tap EditColumn1", "until DeleteCol", "tap DeleteCol");
            WaitForBoard(left);
        }
        for (var column = 1; column <= 3; column++)
        {
            Play("tap AddCol");
            WaitForBoard(column);
        }
        foreach (var (index, letter) in "cat".Index())
            Play($"tap EditColumn{index + 1}", "until InitialLetters", "tap InitialLetters", $"type {letter}", "key Enter", "wait 0.5", "tap Ok", "wait 1.5");
        Play("tap EditColumn2", "until HasPet", "tap HasPet", "wait 0.5", "tap Ok", "wait 1.5", "tap SaveLevel", "wait 0.5");

        Assert.Equal("", PellixLevelEditor.getDiff());
        PellixLevelEditor.QAHack_ToggleEditMode();
        KillAndStart();
        Enter();
        Assert.Equal(["c", "a", "t"], Board.currentData!.colData.Select(column => column.letterData));
        Play("spell CAT", "tap Submit");
        // The board has a single pet, so catching it can end the level before the count is read;
        // either sign will do.
        WaitFor(() => Level.PetsCaptured == 1 || App.Player.level > Number);
    }

    public override void Dispose()
    {
        // Toggled only if still on, as after a failure halfway; otherwise this would switch it on
        // for the tests that follow.
        if (PellixLevelEditor.levelEditEnabled)
            PellixLevelEditor.QAHack_ToggleEditMode();
        base.Dispose();
        Preferences.Close();
        folder.Delete(recursive: true);
    }
}
