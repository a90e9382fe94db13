namespace Content.Art;

/// <summary>Where the viewer stands, and how places in metres become places on the picture.</summary>
/// <param name="Eye">Height of the eye in metres.</param>
/// <param name="Horizon">Where the horizon lies on the picture, in pixels from the top.</param>
/// <param name="Zoom">The width in pixels of one metre at a distance of one metre.</param>
readonly record struct View(float Eye, float Horizon, float Zoom)
{
    public float Left(float x, float z) => Landscape.Width / 2f + Zoom * x / z;
    public float Top(float height, float z) => Horizon - Zoom * (height - Eye) / z;
    public float X(float left, float z) => (left - Landscape.Width / 2f) * z / Zoom;

    public float Height(float top, float z) => Eye + (Horizon - top) * z / Zoom;
}
