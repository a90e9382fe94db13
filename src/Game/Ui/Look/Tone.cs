using SkiaSharp;

namespace Game;

/// <summary>What a button's colour says.</summary>
public sealed record Tone(Gradient Face, SKColor Edge, SKColor Text)
{
    /// <summary>The one thing to do now.</summary>
    public static Tone Action => Skin.Current.Action;

    /// <summary>Moving on.</summary>
    public static Tone Forward => Skin.Current.Forward;

    public static Tone Calm => Skin.Current.Calm;
    public static Tone Danger => Skin.Current.Danger;

    /// <summary>An offer that may be passed over.</summary>
    public static Tone Quiet => Skin.Current.Quiet;

    /// <summary>A way out that mustn't draw the eye from what is lit up.</summary>
    public static Tone Dim => Skin.Current.Dim;

    /// <summary>Its text is light, and keeps a dark edge.</summary>
    public bool IsBright => Text.Red + Text.Green + Text.Blue > 3 * 128;

    public static Tone Of(string top, string bottom, string edge) => Of(top, bottom, edge, SKColors.White);
    public static Tone Of(string top, string bottom, string edge, SKColor text) => new(new(Palette.Hex(top), Palette.Hex(bottom)), Palette.Hex(edge), text);
}
