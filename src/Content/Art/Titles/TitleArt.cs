using SkiaSharp;

namespace Content.Art.Titles;

/// <summary>
/// What is drawn for one title alone. Each title has a folder of its own here with a class named after it, such as CaskelArt; a change there draws only that title anew.
/// </summary>
public abstract class TitleArt : Maker
{
    const int GroundQuality = 88;

    /// <summary>The grounds in the order of the chapters, the first one also for titles without any. Their names are unique among all titles.</summary>
    protected virtual IReadOnlyList<Ground> Grounds => [];

    /// <summary>Grounds of single screens, such as a lobby that isn't where the levels are played.</summary>
    protected virtual IReadOnlyList<Ground> Places => [];

    /// <summary>All other pictures.</summary>
    protected virtual IReadOnlyList<Picture> Pictures => [];

    /// <summary>What the game has to know about the pictures.</summary>
    protected virtual void Describe() { }

    protected string Title => GetType().Name[..^"Art".Length];

    protected Workspace Workspace { get; private set; } = null!;

    public sealed override void Make(Workspace workspace)
    {
        Workspace = workspace;
        Grounds.Concat(Places).AsParallel().ForAll(Write);
        Pictures.AsParallel().ForAll(picture =>
        {
            using var image = Raster.Draw(picture.Width, picture.Height, picture.Paint);
            workspace.Write(picture.Path + ".png", image.ToPng());
        });
        Describe();
        if (Grounds.Count > 0)
            workspace.Write($"game/{Title}/grounds.json", JsonFile.Bytes(Grounds.Select(ground => ground.Name)));
    }

    /// <summary>The title's name in the lobby, in points of the screen; the game shows it at half of these pixels.</summary>
    protected Picture Logo(int width, int height, Action<SKCanvas> paint) => new($"game/{Title}/logo", 2 * width, 2 * height, canvas =>
    {
        canvas.Scale(2);
        paint(canvas);
    });

    /// <summary>A typeface from the packages of the same kind that the game's own come from.</summary>
    /// <param name="file">Such as "limelight/400Regular/Limelight_400Regular.ttf".</param>
    protected SKTypeface Face(string file) => SKTypeface.FromFile(Workspace.Package("@expo-google-fonts", file)) ?? throw new ContentException($"The typeface {file} is missing: run npm ci in content/");

    void Write(Ground ground)
    {
        using var tall = Draw(ground, Ground.Tall, Landscape.Height / Ground.Tall.Height);
        using var wide = Draw(ground, Ground.Wide, 1);
        WriteJpeg($"backgrounds/{ground.Name}", tall);
        WriteJpeg($"backgrounds/{ground.Name}-wide", wide);
        Workspace.Write($"backgrounds/{ground.Name}.json", JsonFile.Bytes(new { ground.Dark, ground.Drift, Veil = $"{Veil.Over(tall, ground.Veil)}" }));
    }

    static SKImage Draw(Ground ground, SKRect room, float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Round(room.Width * scale), (int)MathF.Round(room.Height * scale)));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-room.Left, -room.Top);
        ground.Paint(surface.Canvas, room);
        return surface.Snapshot();
    }

    void WriteJpeg(string path, SKImage picture)
    {
        using var file = picture.Encode(SKEncodedImageFormat.Jpeg, GroundQuality);
        Workspace.Write(path + ".jpg", file.ToArray());
    }
}

/// <param name="Path">Of the resource, without an ending: "icons/NAME" for what is used like the shared icons.</param>
/// <param name="Width">In pixels.</param>
public sealed record Picture(string Path, int Width, int Height, Action<SKCanvas> Paint);
