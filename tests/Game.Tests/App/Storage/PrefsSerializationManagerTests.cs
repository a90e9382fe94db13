/*
 * Checks that a save request runs at once and answers true without a PreferenceSaver, but answers
 * false and waits once one exists, even after another scene has loaded.
 */
namespace Game.Tests;

public sealed class PrefsSerializationManagerTests : GameWorld
{
    [Fact]
    public void A_request_waits_for_the_end_of_the_frame_once_there_is_a_manager()
    {
        Assert.True(PreferenceSaver.SavePlayerPrefs());
        Scenes.Active!.Add(new PreferenceSaver());
        Assert.All(Enumerable.Range(0, 10), _ => Assert.False(PreferenceSaver.SavePlayerPrefs()));
        Frame();
        Scenes.Load("next");
        Frame();
        Assert.False(PreferenceSaver.SavePlayerPrefs());
    }
}
