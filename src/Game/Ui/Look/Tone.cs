using SkiaSharp;

namespace Game;

/// <summary>What a button's colour says.</summary>
public sealed record Tone(Gradient Face, SKColor Edge, SKColor Text)
{
    /// <summary>The one thing to do now.</summary>
    public static readonly Tone Action = Of("#FFB24D", "#FF8A1F", "#D65F06");

    /// <summary>Moving on.</summary>
    public static readonly Tone Forward = Of("#62D993", "#35B66B", "#1F8A4B");

    public static readonly Tone Calm = Of("#7FA4F0", "#4F77D6", "#3156AC");
    public static readonly Tone Danger = Of("#FF8A8F", "#E8505B", "#B02F3A");

    /// <summary>An offer that may be passed over.</summary>
    public static readonly Tone Quiet = new(new(SKColors.White, Palette.Mist), Palette.MistEdge, Palette.Ink);

    /// <summary>A way out that mustn't draw the eye from what is lit up.</summary>
    public static readonly Tone Dim = Of("#4A5C99", "#3B4B85", "#2A3768");

    static Tone Of(string top, string bottom, string edge) => new(new(Palette.Hex(top), Palette.Hex(bottom)), Palette.Hex(edge), SKColors.White);
}
