namespace Engine;

/// <summary>One sounding clip. Its player's volume, pitch and switches hold while it sounds; they are read by the audio thread.</summary>
sealed class Voice(SoundPlayer player, SoundClip clip, float volume, float pitch, bool isLooping, float from)
{
    readonly Recording recording = clip.Recording;
    readonly long begun = Environment.TickCount64;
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

        var samples = recording.Samples;
        var (channels, frames) = (recording.Channels, recording.Frames);
        var step = Math.Max(0, (double)recording.Rate / Mixer.Rate * pitch * player.Pitch);
        var target = IsStopped || player.IsMuted ? 0 : player.Volume * player.Presence * volume;
        if (position < 0)
            Begin(target);
        var ramp = (target - gain) / (output.Length / 2);
        for (var i = 0; i < output.Length; i += 2)
        {
            if (position >= frames)
            {
                if (!isLooping)
                    break;
                position %= frames;
            }
            var whole = (int)position;
            var part = (float)(position - whole);
            var (before, here, next, after) = (Index(whole - 1), whole * channels, Index(whole + 1), Index(whole + 2));
            gain += ramp;
            output[i] += gain * Between(samples[before], samples[here], samples[next], samples[after], part);
            var right = channels - 1;
            output[i + 1] += gain * Between(samples[before + right], samples[here + right], samples[next + right], samples[after + right], part);
            position += step;
        }
        gain = target;
        IsOver = IsStopped || !isLooping && position >= frames;

        int Index(int frame) =>
            channels * ((uint)frame < (uint)frames ? frame : isLooping ? (frame + frames) % frames : Math.Clamp(frame, 0, frames - 1));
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
