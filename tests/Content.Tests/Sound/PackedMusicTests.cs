using Content.Sound;
using Engine;
using Clip = Content.Sound.Clip;

namespace Content.Tests.Sound;

public class PackedMusicTests
{
    /// <summary>Half a second more than a whole number of packets, so that the end falls inside one.</summary>
    [Fact]
    public void A_packed_loop_sounds_as_before_and_joins_its_start()
    {
        const int rate = 24000, length = rate + 1234;
        const float height = 0.4f;
        var loop = new Clip(rate, length);
        for (var i = 0; i < length; i++)
            loop.Left[i] = loop.Right[i] = height * MathF.Sin(2 * MathF.PI * 440 * i / length);
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllBytes(file, PackedMusic.Write(loop));
            Assert.InRange(new FileInfo(file).Length, 1000, length * 4 / 8);

            var player = new SoundPlayer { IsLooping = true, Clip = new("loop", file) };
            Scenes.Create("music", player);
            Assert.Equal((float)length / rate, player.Clip.Length, 5);
            var heard = new float[4 * Mixer.Rate];
            // A voice that is read late leaves out what should have been heard: the mixer is warm before it begins.
            Mixer.Read(heard);
            player.Play();
            Mixer.Read(heard);
            for (var i = Mixer.Rate / 10; i < heard.Length / 2; i++)
            {
                // The device hears it one block late.
                var wanted = height * Math.Sin(2 * Math.PI * 440 * (i - 256) * rate / Mixer.Rate / length);
                Assert.True(Math.Abs(heard[2 * i] - wanted) < 0.035, $"{heard[2 * i]:0.000} instead of {wanted:0.000} after {i} frames of {Mixer.Rate * (double)length / rate:0}");
            }
        }
        finally
        {
            File.Delete(file);
        }
    }
}
