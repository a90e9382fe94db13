/*
 * Makes saving impossible, expects a message that says so in the lobby, then removes the cause and
 * expects the message to close by itself.
 */
using Engine;

namespace Game.Tests;

/// <summary>The player hears when nothing can be saved, and the notice goes with its reason.</summary>
public sealed class SavedGameNoticeTests : BoardWorld
{
    readonly TemporaryFolder folder = new();

    [Fact]
    public void What_cant_be_saved_is_told_as_long_as_it_is_so()
    {
        // A plain file stands where the preferences need a folder, so nothing can be created below
        // it until it is deleted.
        var obstacle = Path.Combine(folder.Path, "obstacle");
        File.WriteAllText(obstacle, "");
        Preferences.Open(Path.Combine(obstacle, "Game"));
        OpenLobby();
        Frame(300);
        Assert.Contains("can't be saved", Popups.Find<Message>()?.Text);
        Errors.Clear();

        File.Delete(obstacle);
        // Polls in real time, for at most 30 seconds.
        for (var end = Environment.TickCount64 + 30_000; Popups.IsOpen<Message>() && Environment.TickCount64 < end;)
        {
            Thread.Sleep(20);
            Frame();
        }
        Assert.False(Popups.IsOpen<Message>());
    }

    public override void Dispose()
    {
        Preferences.Close();
        base.Dispose();
        folder.Dispose();
    }
}
