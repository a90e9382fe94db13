/*
 * Checks that popups sound as they open and close by listening to what the mixer puts out. The
 * constructor writes a short tone and a definition that uses it for both events, which have to be
 * there before the AudioController is created.
 */
using Engine;
using static Game.WordGames;

namespace Game.Tests;

public sealed class PopupSoundTests : PopupWorld
{
    readonly ContentFolder content = new();

    public PopupSoundTests()
    {
        App.Game = GameNames.Tandrel;
        content.Tone("tone", 0.2f);
        content.Write("game/Tandrel/Tandrel_AudioDefinition.json", """
            { "gameSpecificClips": [{ "id": "PopupOpen", "clips": ["tone"] }, { "id": "PopupClose", "clips": ["tone"] }] }
            """);
        Scenes.Active!.Add(Templates.Find("Managers/AudioController")!.Create());
        // What was mixed for the world before is still to be handed out.
        _ = IsHeard();
    }

    static bool IsHeard()
    {
        // One second in two channels. Reading uses the sound up, so a tone of 0.2 seconds is over
        // by the next read.
        var second = new float[2 * Mixer.Rate];
        Mixer.Read(second);
        return second.Any(sample => sample != 0);
    }

    [Fact]
    public void Popups_are_heard_as_they_come_and_go()
    {
        Assert.False(IsHeard());
        var a = Popups.Open(new A());
        Assert.True(IsHeard());
        // Silence here proves that the opening tone has ended, so what is heard after Close is the
        // closing one.
        Assert.False(IsHeard());
        Frame(10);
        a.Close();
        Assert.True(IsHeard());
        // A ClickableMask comes and goes without either sound.
        Popups.Open(new ClickableMask()).Close();
        Assert.False(IsHeard());
    }

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }
}
