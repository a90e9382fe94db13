/*
 * Checks the SoundPlayer and the Mixer without a sound device. Read takes samples out of the Mixer
 * as a device would, while Frame moves the clock on, so tests about time need no samples and tests
 * about sound need no frames. Tone writes a test tone into the ContentFolder and returns its clip.
 */
namespace Engine.Tests;

public sealed class SoundTests : World
{
    readonly ContentFolder content = new();
    readonly SoundPlayer player = new();

    public SoundTests()
    {
        Put(player);
        // Takes a tenth of a second out of the Mixer before the test plays anything of its own.
        Read(.1f);
    }

    [Fact]
    public void Playing_ends_on_the_clock_without_a_device()
    {
        player.Clip = Tone(1);
        player.IsMuted = true;
        player.Play();
        Frame(30);
        Assert.Equal((true, .5f), (player.IsPlaying, player.Time), Near);
        player.Pitch = 2;
        // Half a second is left, which lasts 15 frames at double pitch: still playing after 14,
        // over after 16. Muting doesn't stop the time.
        Frame(14);
        Assert.True(player.IsPlaying);
        Frame(2);
        Assert.False(player.IsPlaying);

        player.IsLooping = true;
        player.Play();
        // 45 frames at double pitch are 1.5 seconds of a clip of 1, so Time stands at .5 in the
        // second round.
        Frame(45);
        Assert.Equal((true, .5f), (player.IsPlaying, player.Time), Near);
        player.Pause();
        Frame(10);
        Assert.Equal((false, .5f), (player.IsPlaying, player.Time), Near);
        player.Play();
        Assert.Equal(.5f, player.Time, .001f);
        player.Object.Active = false;
        Assert.False(player.IsPlaying);
    }

    [Theory]
    [InlineData(1, 440)]
    [InlineData(2, 880)]
    public void A_clip_sounds_at_its_height_and_its_pitch(float pitch, int expected)
    {
        player.PlayOnce(Tone(3, .5f), volume: .5f, pitch);
        Read(.1f);
        var heard = Read(1);
        // Each rise through zero is one wave, so the count over one second is the height in hertz.
        Assert.Equal(expected, Enumerable.Range(1, heard.Length - 1).Count(i => heard[i - 1] < 0 && heard[i] >= 0), 1.0);
        // The tone's level of .5 times the volume of .5.
        Assert.Equal(.25f, heard.Max(), .002f);
    }

    [Fact]
    public void Many_sounds_at_once_never_clip_and_the_loudness_comes_back()
    {
        player.PlayOnce(Tone(2, .5f));
        Read(.1f);
        for (var i = 0; i < 40; i++)
            player.PlayOnce(Tone(.2f, 1));
        var loud = Read(.2f);
        // The sum would reach about 40, yet the output must stay loud without passing 1.
        Assert.InRange(loud.Max(MathF.Abs), .9f, 1);
        Read(.5f);
        // The short tones are over, and the long one, still playing, must be back at its own
        // level.
        Assert.Equal(.5f, Read(.1f).Max(), .002f);
    }

    [Fact]
    public void Stopping_muting_and_fading_make_no_click()
    {
        player.Clip = Tone(1);
        player.IsLooping = true;
        player.Play();
        var heard = Read(.1f).ToList();
        player.Volume = .2f;
        heard.AddRange(Read(.1f));
        player.IsMuted = true;
        heard.AddRange(Read(.1f));
        player.IsMuted = false;
        heard.AddRange(Read(.1f));
        player.Stop();
        heard.AddRange(Read(.1f));

        Assert.Equal(0, heard[^1]);
        // The pieces were joined in one list, so the steps between them are checked too. The bound
        // leaves room for the tone's own slope, while a sudden cut near a peak would be a step
        // close to 1.
        Assert.InRange(heard.Zip(heard.Skip(1), (a, b) => MathF.Abs(a - b)).Max(), 0, .08f);
    }

    [Fact]
    public void Without_a_device_music_that_was_stopped_leaves_the_memory()
    {
        var before = GC.GetTotalMemory(true);
        for (var i = 0; i < 4; i++)
        {
            player.Clip = Tone(60);
            player.Play();
            player.Clip.Release();
            player.Clip = null;
        }
        player.PlayOnce(Tone(.1f));
        // Four minutes of sound were started, and less than 2 MB may remain. Only growth counts,
        // so there is no lower bound.
        Assert.InRange(GC.GetTotalMemory(true) - before, long.MinValue, 2 << 20);
    }

    [Fact]
    public void Reading_allocates_nothing()
    {
        player.PlayOnce(Tone(1));
        var buffer = new float[960];
        // The first read stays outside the measurement, so that whatever is set up once doesn't
        // count.
        Mixer.Read(buffer);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++)
            Mixer.Read(buffer);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_file_of_another_kind_is_silent()
    {
        content.Write("broken.wav", "RIFF????WAVEdata");
        player.Clip = Resources.Sound("broken");
        player.Play();
        Assert.False(player.IsPlaying);
        Assert.Single(Errors);
        Assert.Null(Resources.Sound("none"));
    }

    static bool Near((bool, float) a, (bool, float) b) => a.Item1 == b.Item1 && MathF.Abs(a.Item2 - b.Item2) < .001f;

    /// <summary>The left channel of what the device would get.</summary>
    static float[] Read(float seconds)
    {
        // Left and right samples alternate. Doubling after the cast keeps the length even, so no
        // pair is cut in half.
        var buffer = new float[(int)(seconds * Mixer.Rate) * 2];
        Mixer.Read(buffer);
        return [.. buffer.Where((_, i) => i % 2 == 0)];
    }

    SoundClip Tone(float seconds, float level = 1) => content.Tone($"{seconds}-{level}", seconds, level);

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }
}
