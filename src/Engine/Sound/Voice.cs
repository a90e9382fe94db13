namespace Engine;

/// <summary>One sounding clip. Its player's volume, pitch and switches hold while it sounds; they are read by the audio thread.</summary>
sealed class Voice(SoundPlayer player, SoundClip clip, float volume, float pitch, bool isLooping, float from)
{
    /// <summary>What one voice after the other reads of its recording; they are mixed on one thread.</summary>
    static short[] stretch = [];

    readonly Recording recording = clip.Recording;
    readonly long begun = Environment.TickCount64;
    ISamples? samples;
    double position = -1;
    float gain;

    /// <summary>Set to end it; it fades within one block, so that it doesn't click.</summary>
    public volatile bool IsStopped;

    public bool IsLooping => isLooping;
    public bool IsOver { get; private set; }

    /// <summary>No device ever took it, and by now it would be silent again.</summary>
    public bool IsMissed => position < 0 && (IsStopped || !isLooping && Environment.TickCount64 - begun > 1000L * recording.Frames / recording.Rate);

    /// <summary>Adds the next stretch to interleaved stereo.</summary>
    public void Mix(Span<float> output)
    {
        if (recording.Frames == 0)
            IsOver = true;
        if (IsOver)
            return;

        var (channels, frames) = (recording.Channels, recording.Frames);
        var step = Math.Max(0, (double)recording.Rate / Mixer.Rate * pitch * player.Pitch);
        var target = IsStopped || player.IsMuted ? 0 : player.Volume * player.Presence * volume;
        if (position < 0)
            Begin(target);
        var ramp = (target - gain) / (output.Length / 2);
        // One frame before and two after each place are heard with it.
        var first = (int)position - 1;
        Read(first, (int)(step * output.Length / 2) + 5);
        for (var i = 0; i < output.Length && (isLooping || position < frames); i += 2)
        {
            var whole = (int)position;
            var part = (float)(position - whole);
            var around = stretch.AsSpan((whole - 1 - first) * channels, 4 * channels);
            gain += ramp;
            output[i] += gain * Between(around[0], around[channels], around[2 * channels], around[3 * channels], part);
            var right = channels - 1;
            output[i + 1] += gain * Between(around[right], around[channels + right], around[2 * channels + right], around[3 * channels + right], part);
            position += step;
        }
        if (isLooping)
            position %= frames;
        gain = target;
        IsOver = IsStopped || !isLooping && position >= frames;
    }

    /// <summary>Beyond its ends a loop goes on with the other one, and anything else stays as it is there.</summary>
    void Read(int first, int count)
    {
        samples ??= recording.Open();
        var (channels, frames) = (recording.Channels, recording.Frames);
        if (stretch.Length < count * channels)
            stretch = new short[count * channels];
        for (int done = 0, length; done < count; done += length)
        {
            var at = first + done;
            var inside = isLooping ? (at % frames + frames) % frames : Math.Clamp(at, 0, frames - 1);
            length = isLooping || at == inside ? Math.Min(count - done, frames - inside) : 1;
            samples.Read(inside, stretch.AsSpan(done * channels, length * channels));
        }
    }

    /// <summary>Starts late where the device did: what should have been heard by then is left out.</summary>
    void Begin(float target)
    {
        const int tolerable = 250;
        var late = Environment.TickCount64 - begun;
        position = (from + (late > tolerable ? late / 1000.0 : 0)) * recording.Rate;
        gain = position > 0 ? 0 : target;
    }

    /// <summary>A smooth curve through the two middle samples.</summary>
    static float Between(float a, float b, float c, float d, float part)
    {
        const float scale = 1f / 32768;
        var slope = (c - a) / 2;
        var bend = a - 2.5f * b + 2 * c - d / 2;
        var twist = (d - a) / 2 + 1.5f * (b - c);
        return (((twist * part + bend) * part + slope) * part + b) * scale;
    }
}
