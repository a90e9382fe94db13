using Game;
using SkiaSharp;

namespace Zentivo;

/// <summary>A kind of land: its papers, from the light at the back to the frame in front, and what grows and lives there.</summary>
sealed record Land(string Name)
{
    public static readonly SKColor Glow = Palette.Hex("#FFE27A");

    /// <summary>From the light outwards.</summary>
    public required SKColor[] Sky { get; init; }

    /// <summary>From far to near.</summary>
    public required SKColor[] Ground { get; init; }

    /// <summary>From back to front.</summary>
    public required SKColor[] Frame { get; init; }

    public required SKColor Bark { get; init; }
    public required SKColor Flower { get; init; }

    public required (string Kind, SKColor Color)[] Trees { get; init; }

    /// <summary>What lies about.</summary>
    public required string[] Finds { get; init; }

    /// <summary>Who looks out.</summary>
    public required string[] Faces { get; init; }

    /// <summary>How sky, hills and way are cut, and what hangs into the frame.</summary>
    public required string Heaven { get; init; }
    public required string Terrain { get; init; }
    public required string Way { get; init; }
    public required string Edge { get; init; }

    /// <summary>How far the frame grows into the four corners: upper left, upper right, lower right, lower left.</summary>
    public required float[] Wings { get; init; }

    public bool Snow { get; init; }
    public bool Night { get; init; }
    public bool Lights { get; init; }

    /// <summary>Its own, for flowers keep their colours under another one.</summary>
    public SKColor[] HomeSky { get => field ?? Sky; init; }

    public SKColor Light => Sky[0];
    public SKColor Shade => Frame[^1];

    /// <summary>The same papers under the sky of another land, which tints the ground.</summary>
    public Land Under(Land other) => this with
    {
        HomeSky = Sky, Sky = other.Sky, Heaven = other.Heaven, Night = other.Night, Ground = [.. Ground.Select(color => color.Toward(other.Sky[2], .16f))],
    };

    /// <summary>The colour of the ground, from 0 far away to 1 in front.</summary>
    public SKColor GroundAt(float near) => Ground.At(near);
}
