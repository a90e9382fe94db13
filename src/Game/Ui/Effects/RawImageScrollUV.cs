namespace Game;

/// <summary>Lets the picture on its object run on endlessly, such as stripes or clouds.</summary>
public sealed class RawImageScrollUV : Component
{
    /// <summary>Widths and heights of the picture in a second.</summary>
    public Vector2 scrollSpeed;

    Vector2 currentUV;

    protected override void OnFrame()
    {
        if (Get<Image>() is not { } image)
            return;
        currentUV += scrollSpeed * Clock.Delta;
        currentUV = new(currentUV.X % 1, currentUV.Y % 1);
        image.Area = new(currentUV, currentUV + image.Area.Size);
    }
}
