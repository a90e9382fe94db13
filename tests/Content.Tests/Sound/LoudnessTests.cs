using Content.Sound;

namespace Content.Tests.Sound;

public class LoudnessTests
{
    [Theory]
    [InlineData(1000, 1, 0)]
    [InlineData(1000, 0.1, -20)]
    [InlineData(100, 1, -1.9)]
    [InlineData(5000, 1, 3.3)]
    public void Matches_the_published_weighting(double frequency, double level, double expected) =>
        Assert.Equal(expected, Loudness.Whole(Wave.Second(time => level * Wave.Sine(time, frequency))), 0.3);

    [Fact]
    public void Pauses_dont_make_music_quieter()
    {
        static double Piece(double time) => time < 0.5 ? Wave.Sine(time) : 0;
        Assert.InRange(Loudness.Whole(Wave.Second(Piece)), -2, 0);
    }
}
