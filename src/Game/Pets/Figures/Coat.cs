using SkiaSharp;

namespace Pets;

/// <summary>A colour under light from the upper left: where it falls, in between, and at the edges.</summary>
sealed record Coat(SKColor Light, SKColor Mid, SKColor Dark)
{
    public Coat(string light, string mid, string dark) : this(SKColor.Parse(light), SKColor.Parse(mid), SKColor.Parse(dark)) { }
}
