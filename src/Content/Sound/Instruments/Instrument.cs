using System.Text.Json.Serialization;

namespace Content.Sound;

/// <summary>Turns single notes into sound. The presets are authored in instruments.json.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "kind")]
[JsonDerivedType(typeof(Struck), "struck")]
[JsonDerivedType(typeof(Plucked), "plucked")]
[JsonDerivedType(typeof(Sustained), "sustained")]
[JsonDerivedType(typeof(Air), "air")]
public abstract record Instrument
{
    /// <summary>Seconds from silence to full level.</summary>
    public double Attack { get; init; } = 0.003;

    /// <summary>The note that plays where the score only says "x".</summary>
    public string Pitch { get; init; } = "a4";

    /// <summary>Seconds between the notes of a chord.</summary>
    public double Strum { get; init; }

    public abstract Clip Play(Tone tone, int rate, Random random);

    /// <summary>Rises from 0 to 1 without a corner that could click.</summary>
    protected static double Rise(double time, double duration) =>
        time >= duration ? 1 : 0.5 - 0.5 * Math.Cos(Math.PI * time / duration);
}
