/*
 * Plays Ferrix one frame at a time, kills it after a random number of frames and compares the
 * board that comes back with the last one seen. Live moves the hand, a Script with the current
 * move, and Seen notes the state after each frame. Kill copies the preferences as they are and
 * starts the game on the copy, whose folder then serves the next round.
 */
using Engine;
using Ferrix;

namespace Game.Tests;

/// <summary>The game ends between any two frames, and comes back with what the player had seen.</summary>
public sealed class FerrixKillTests : FerrixWorld
{
    /// <summary>
    /// In frames: 1500 are 25 seconds at 60 a second.
    /// </summary>
    const int LongestLife = 1500;

    /// <summary>
    /// Text that isn't a number also gives 10.
    /// </summary>
    static readonly int kills = int.TryParse(Environment.GetEnvironmentVariable("FERRIX_KILLS"), out var value) ? value : 10;

    readonly DirectoryInfo root = Directory.CreateTempSubdirectory();
    readonly Random random = new(7);
    Script? hand;
    bool isRetrying;

    /// <summary>The level, its letters and what lies on them, and who is home; no letters for one that hasn't begun.</summary>
    static (int Level, string Board, int Home)? Seen()
    {
        // Between two states, while the board is being set up or takes no input, there is nothing
        // to compare.
        if (FerrixGameUIController.Instance is not { initilizing: false } board || !board.AllowUserInput())
            return null;
        var (level, home) = (App.Player.level, FerrixShelterController.Instance!.GetPetCount());
        // Pets caught in a running level aren't in the shelter yet, so they are added: 7 at home
        // and 2 caught make 9. Once the player's level is ahead of the board's, the level is won
        // and the shelter has them already.
        return level == board.currentData!.level ? (level, Letters(board.currentData), home + Level.PetsCaptured) : (level, "", home);
    }

    static string Letters(FerrixLevelData level) => string.Join('|', level.colData.Select(column =>
        string.Join(' ', column.letterData, column.tileCrateData, column.tileSpiderwebData, column.tileBalloonData, column.initialPet ? column.petType : "")));

    [Fact]
    public void The_board_comes_back_letter_by_letter()
    {
        var folder = root.CreateSubdirectory("0").FullName;
        Preferences.Open(folder);
        KillAndStart();
        WaitFor(() => App.HasAppStarted);
        (App.Player.level, App.Player.RemovedAds) = (20, true);
        App.Player.SaveState();
        (int Level, string Board, int Home)? seen = null;
        for (var kill = 1; kill <= kills; kill++)
        {
            Play("until Play", "wait 1");
            // A chapter's reward that was still to be taken.
            while (NextStep() is { Length: > 0 } step)
                Play(step);
            Play("tap Play");
            WaitFor(() => Seen() != null);
            var now = Seen();
            // The next level's letters weren't known before the kill, so only its number and the
            // pets are compared.
            if (seen is { Board: "" } fresh)
                Assert.Equal((fresh.Level, fresh.Home), (now!.Value.Level, now.Value.Home));
            else if (seen != null)
                Assert.Equal(seen, now);
            // May be 0, a kill right after the start; seen then keeps its value from the round
            // before.
            for (var frames = random.Next(LongestLife); frames > 0; frames--)
            {
                Live();
                // Another try deals other letters.
                seen = Seen() ?? (isRetrying ? null : seen);
            }
            folder = Kill(folder, kill);
        }
    }

    /// <summary>One frame of play, whatever is on the screen.</summary>
    void Live()
    {
        // A new move is chosen only when the last is over. If there is none, the frame passes and
        // the next one asks again.
        if (hand is null or { IsOver: true })
        {
            var move = NextStep();
            hand = move.Length > 0 ? new Script(new ScriptLines(move), TextWriter.Null) : null;
            isRetrying = move is ["tap RetryLevel", ..];
        }
        // The script advances by the same sixtieth of a second as the game.
        hand?.Frame(1 / 60.0);
        Frame();
    }

    static string[] NextStep()
    {
        // The order of the names decides when several are shown. A button counts only if it also
        // has a spot that can be tapped.
        if (Array.Find(["Continue", "Reward2", "OfferShuffle", "RetryLevel"], name => Elements.FindVisible(name) is { } shown && Elements.FindSpot(shown) != null) is { } button)
            return button == "Reward2" ? ["tap Reward2", "wait 0.6", "tap CollectReward", "wait 0.6"] : [$"tap {button}", "wait 0.6"];
        return NextMove();
    }

    /// <summary>What is on the disk now is all that is left.</summary>
    string Kill(string folder, int number)
    {
        var left = root.CreateSubdirectory($"{number}").FullName;
        foreach (var file in Directory.GetFiles(folder))
            File.Copy(file, Path.Combine(left, Path.GetFileName(file)));
        hand = null;
        // Opened before the restart, so that the new game reads the copy; the old folder goes
        // last, when it is no longer in use.
        Preferences.Open(left);
        KillAndStart();
        Directory.Delete(folder, recursive: true);
        return left;
    }

    public override void Dispose()
    {
        base.Dispose();
        Preferences.Close();
        root.Delete(recursive: true);
    }
}
