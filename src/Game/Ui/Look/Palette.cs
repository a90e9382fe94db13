/*
 * Hands on the colours and gradients of Skin.Current, with two helpers to parse and fade colours.
 * Nothing is kept here: each read asks for the skin worn at that moment, so what is built inside
 * Skin.Wear gets that skin's colours, and a colour already read stays as it was.
 */
using SkiaSharp;

namespace Game;

/// <summary>The colours that everything on screen is made of, as the running title has them.</summary>
public static class Palette
{
    public static SKColor Ink => Skin.Current.Ink;
    public static SKColor SoftInk => Skin.Current.SoftInk;
    public static SKColor Light => Skin.Current.Light;
    public static SKColor Night => Skin.Current.Night;
    public static SKColor Deep => Skin.Current.Deep;
    public static SKColor Cream => Skin.Current.Cream;
    public static SKColor Sand => Skin.Current.Sand;
    public static SKColor SandEdge => Skin.Current.SandEdge;
    public static SKColor Mist => Skin.Current.Mist;
    public static SKColor MistEdge => Skin.Current.MistEdge;
    public static SKColor Accent => Skin.Current.Accent;
    public static SKColor DeepAccent => Skin.Current.DeepAccent;
    public static SKColor Green => Skin.Current.Green;
    public static SKColor Gold => Skin.Current.Gold;
    public static Gradient PanelFace => Skin.Current.PanelFace;
    public static Gradient TileFace => Skin.Current.TileFace;
    public static Gradient DiscFace => Skin.Current.DiscFace;

    public static SKColor Hex(string text) => SKColor.Parse(text);

    /// <summary>
    /// Replaces the alpha and doesn't multiply it. Expects 0 to 1; the cast drops the fraction, so
    /// 0.5 gives 127.
    /// </summary>
    public static SKColor Fade(this SKColor color, float alpha) => color.WithAlpha((byte)(alpha * 255));
}
