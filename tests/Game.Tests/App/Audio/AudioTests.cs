/*
 * Plays music and effects through an AudioController made from its template and checks clip,
 * volume and state after a given number of frames. Clips are tones written into a content folder,
 * next to a JSON definition that names them for a game. The constructor sets up Tandrel; two tests
 * write a definition for Caskel and switch to it. Sixty frames make a second, and most tones last
 * one second, so fades and endings fall on known frames.
 */
using static Game.AudioDefinition;
using static Game.WordGames;

namespace Game.Tests;

public sealed class AudioTests : GameWorld
{
    readonly ContentFolder content = new();
    readonly AudioController audio;

    SoundPlayer Source => audio.music!.Get<SoundPlayer>()!;

    public AudioTests()
    {
        App.Game = GameNames.Tandrel;
        foreach (var name in new[] { "a", "b", "c", "d" })
            content.Tone(name, 1);
        content.Write("game/Tandrel/Tandrel_AudioDefinition.json", """
            {
                "generalClips": ["a", "b"], "buttonClips": ["c"], "menuMusic": ["a", "b", "c"], "gameplayMusic": ["d"],
                "gameSpecificClips": [{ "id": "Pop", "clips": ["d"] }]
            }
            """);
        Scenes.Active!.Add(new SceneObject("root"));
        audio = Templates.Find("Managers/AudioController")!.For<AudioController>().Create(Scenes.Active.Roots[0]);
    }

    [Fact]
    public void Music_fades_over_to_the_wanted_track()
    {
        // Index 5 lies beyond the three menu tracks and still has to lead to one of them, here
        // "c".
        audio.music!.Play(MusicType.Menu, 5);
        Frame(90);
        Assert.Equal(("c", true, 1f), (Source.Clip!.Name, Source.IsPlaying, Source.Volume));

        audio.music.Play(MusicType.Gameplay, 0);
        // The old track takes a second to fade out and the new one a second to fade in, so after
        // half a second "c" is still heard at about half volume.
        Frame(30);
        Assert.Equal("c", Source.Clip.Name);
        Assert.InRange(Source.Volume, .45f, .55f);
        // Asking again for the same track must not begin the fade anew: 90 frames after the first
        // call "d" is halfway in.
        audio.music.Play(MusicType.Gameplay, 0);
        Frame(60);
        Assert.Equal("d", Source.Clip.Name);
        Assert.InRange(Source.Volume, .4f, .6f);
    }

    [Fact]
    public void Switching_music_off_stops_it_and_on_starts_the_track_again()
    {
        Assert.True(audio.IsMusicEnabled());
        audio.music!.Play(MusicType.Menu, 1);
        Frame(90);
        audio.music.SetEnabled(false, true);
        Assert.False(audio.IsMusicPlaying());
        // While music is off this starts nothing, but the wanted track is now "a" instead of "b",
        // which the end of the test relies on.
        audio.music.Play(MusicType.Menu, 0);
        Frame(90);
        Assert.False(audio.IsMusicPlaying());

        // The argument says whether music is to be off: false starts it, and true given twice
        // leaves it off instead of switching back.
        audio.ToggleMusic(false);
        Assert.True(audio.IsMusicPlaying());
        audio.ToggleMusic(true);
        audio.ToggleMusic(true);
        Assert.False(audio.IsMusicPlaying());
        Assert.False(audio.IsMusicEnabled());

        audio.music.SetEnabled(true, true);
        Frame(2);
        Assert.Equal(("a", true), (Source.Clip!.Name, Source.IsPlaying));
    }

    [Fact]
    public void The_older_player_fades_its_music_too()
    {
        var source = new SoundPlayer { IsLooping = true };
        // Clips are picked by the number of the type: Menu leads to "a" and Main_0 to "b", so the
        // empty first place is passed over.
        var older = new Music { audioSource = source, musicClips = [null, Resources.Sound("a"), Resources.Sound("b")] };
        Scenes.Create("older", source, older);
        older.Play(Music.Type.Menu);
        Frame(90);
        older.Play((int)Music.Type.Main_0);
        Frame(30);
        Assert.Equal("a", source.Clip!.Name);
        Frame(90);
        Assert.Equal(("b", true), (source.Clip.Name, source.IsPlaying));
        older.Stop();
        Frame(90);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Effects_go_on_muted_while_sound_is_off()
    {
        // Switching sound off only mutes the players. Effects still run their full length, so code
        // that asks whether one is playing gets the same answer as with sound on.
        audio.sound!.SetEnabled(false, isTracking: false);
        audio.sound.PlayGeneralSound(GeneralClip.ChapterComplete, oneshot: false);
        Assert.True(audio.sound.IsSoundPlaying(GeneralClip.ChapterComplete));
        Assert.False(audio.sound.IsSoundPlaying(GeneralClip.LevelComplete));
        Assert.All(audio.sound.Object.GetAll<SoundPlayer>(), player => Assert.True(player.IsMuted));
        // One frame more than the second that the tone lasts.
        Frame(61);
        Assert.False(audio.sound.IsSoundPlaying());
    }

    [Fact]
    public void Music_goes_round_three_times_then_the_world_is_heard_alone_before_another_piece()
    {
        content.Tone("air", 1);
        content.Write("game/Caskel/Caskel_AudioDefinition.json", """
            { "gameplayMusic": ["a", "b"], "gameSpecificClips": [{ "id": "Air", "clips": ["air"] }] }
            """);
        App.Game = GameNames.Caskel;
        audio.music!.Play(MusicType.Gameplay, 0);
        var heard = new List<string>();
        // Looks once a second and notes a name only when it changes, so the rounds of "a" and the
        // stretch of "air" each appear as a single entry.
        for (var second = 0; second < 75; second++)
        {
            Frame(60);
            if (heard.LastOrDefault() != Source.Clip!.Name)
                heard.Add(Source.Clip.Name);
        }
        Assert.Equal("a air b air", string.Join(' ', heard));
    }

    [Fact]
    public void Of_all_that_begins_in_one_frame_only_the_greatest_is_heard()
    {
        content.Tone("soft", .5f, .1f);
        content.Tone("great", 3, .3f);
        content.Write("game/Caskel/Caskel_AudioDefinition.json", """
            { "generalClips": ["soft", "great"] }
            """);
        App.Game = GameNames.Caskel;
        // Both clips are asked for twice. Were the two loud ones added up, the peak would be .6
        // instead of .3.
        foreach (var clip in new[] { GeneralClip.LevelComplete, GeneralClip.ChapterComplete, GeneralClip.LevelComplete, GeneralClip.ChapterComplete })
            audio.sound!.PlayGeneralSound(clip);
        // One second of sound for two channels.
        var second = new float[2 * Mixer.Rate];
        Mixer.Read(second);
        Assert.Equal(.3f, second.Max(), .01f);

        Frame(30);
        // Half a second into the loud clip the music is held down to about a third. The clip lasts
        // three seconds, so five more are enough for the music to come back in full.
        Assert.Equal(.355f, Source.Presence, .01f);
        Frame(60 * 5);
        Assert.Equal(1, Source.Presence);
    }

    [Fact]
    public void A_titles_own_sound_is_found_in_any_letter_case()
    {
        // Neither the odd letter case nor index 7 of a list with one clip may log an error; only
        // the unknown "Bang" does.
        audio.sound!.PlayGameSpecificSound("pOP", 0);
        audio.sound.PlayGameSpecificSound("Pop", 7);
        audio.sound.PlayGeneralSound(GeneralClip.ShowChapters);
        Assert.Empty(Errors);
        audio.sound.PlayGameSpecificSound("Bang", randomIndex: true);
        Assert.StartsWith("PlayGameSpecificSound for Sound ID: Bang not found!", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }
}
