/*
 * Plays the mixer's sound on the default audio device. Open creates a device stream and gives SDL
 * the callback Fill, which SDL calls whenever the stream wants more samples, apart from the game's
 * own loop. Pausing destroys the stream and resuming opens another, so a null stream means
 * silence.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The sound device, which takes what the mixer gives. Without one the game is silent.</summary>
sealed unsafe class Speakers : IDisposable
{
    static readonly float[] buffer = new float[2048];

    readonly bool areThere = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    SDL_AudioStream* stream;
    bool isPaused;

    public Speakers() => Open();

    /// <summary>Given back meanwhile: a device that is only held on to is sent silence, a hundred times a second.</summary>
    public void SetPaused(bool paused)
    {
        if (isPaused == paused)
            return;
        isPaused = paused;
        if (paused)
            Close();
        else
            Open();
    }

    void Open()
    {
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        // A stream opened this way starts paused, so it is resumed below.
        if (areThere)
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        if (stream == null)
            Log.Info($"No sound device: {SDL_GetError()}");
        else
            SDL_ResumeAudioStreamDevice(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint data, SDL_AudioStream* stream, int wanted, int total)
    {
        // The request counts bytes: 10000 bytes are 2500 floats, sent as 2048 and then 452.
        fixed (float* first = buffer)
            for (var left = wanted / sizeof(float); left > 0; left -= buffer.Length)
            {
                var part = buffer.AsSpan(0, Math.Min(left, buffer.Length));
                Mixer.Read(part);
                SDL_PutAudioStreamData(stream, (nint)first, part.Length * sizeof(float));
            }
    }

    public void Dispose() => Close();

    void Close()
    {
        if (stream != null)
            SDL_DestroyAudioStream(stream);
        // Null lets Close run twice, as when disposed while paused.
        stream = null;
    }
}
