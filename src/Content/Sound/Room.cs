/*
 * Runs the dry sound through delay lines whose outputs are damped, mixed with one another and
 * written back together with new input. Even lines take from and feed the left channel, odd ones
 * the right, while the mixing carries sound across. Buffers, filters and positions live on between
 * runs, so a room still rings with what it heard last.
 */
namespace Content.Sound;

/// <summary>The sound of a room: sixteen echoes of different lengths that feed one another, fading by 60 dB in the given time.</summary>
sealed class Room
{
    const double Damping = 0.35, LowCut = 220;
    static readonly double[] echoMilliseconds =
        [13.7, 16.1, 18.3, 20.9, 22.7, 25.1, 27.7, 29.9, 32.3, 34.9, 37.1, 39.7, 42.1, 45.7, 48.1, 51.7];

    readonly float[][] echoes;
    readonly double[] feedback, damped;
    readonly int[] positions;
    readonly double lowPace;
    double lowLeft, lowRight;

    public Room(int rate, double seconds)
    {
        // A longer fade also means a larger room: 0.4 s gives a size of 0.5, and from 1.6 s on it
        // stays at 1.1.
        var size = Math.Clamp(0.3 + seconds / 2, 0.3, 1.1);
        echoes = [.. echoMilliseconds.Select(time => new float[(int)(time * size * rate / 1000)])];
        // Each pass costs a line its share of the 60 dB: an echo of 0.05 s in a room of 1 s gets
        // 10^-0.15, about 0.71, which after 20 passes is 0.001.
        feedback = [.. echoes.Select(echo => Math.Pow(10, -3 * echo.Length / (seconds * rate)))];
        damped = new double[echoes.Length];
        positions = new int[echoes.Length];
        lowPace = 2 * Math.PI * LowCut / rate;
    }

    /// <summary>The room's answer alone. For a loop its own end still sounds at the start.</summary>
    public Clip Answer(Clip dry, bool loop)
    {
        var wet = new Clip(dry.Rate, dry.Length);
        // This run matters only for the echoes it leaves behind; the next one overwrites all its
        // samples.
        if (loop)
            Run(dry, wet);
        Run(dry, wet);
        return wet;
    }

    void Run(Clip dry, Clip wet)
    {
        Span<double> heard = stackalloc double[echoes.Length];
        for (var i = 0; i < dry.Length; i++)
        {
            double sum = 0, left = 0, right = 0;
            for (var line = 0; line < heard.Length; line++)
            {
                damped[line] += (1 - Damping) * (echoes[line][positions[line]] - damped[line]);
                heard[line] = damped[line] * feedback[line];
                sum += heard[line];
                var signed = (line & 2) == 0 ? heard[line] : -heard[line];
                if ((line & 1) == 0)
                    left += signed;
                else
                    right += signed;
            }

            lowLeft += lowPace * (dry.Left[i] - lowLeft);
            lowRight += lowPace * (dry.Right[i] - lowRight);
            // Taking an eighth of the sum from every line keeps the energy: a lone 1 becomes 0.875
            // and fifteen times -0.125, whose squares add up to 1. Only damping and feedback make
            // the sound fade.
            var shared = sum * 2 / heard.Length;
            for (var line = 0; line < heard.Length; line++)
            {
                var input = (line & 1) == 0 ? dry.Left[i] - lowLeft : dry.Right[i] - lowRight;
                echoes[line][positions[line]] = (float)(input + heard[line] - shared);
                positions[line] = (positions[line] + 1) % echoes[line].Length;
            }
            wet.Left[i] = (float)left;
            wet.Right[i] = (float)right;
        }
    }
}
