/*
 * Checks that `KeptPainting` paints a picture once, stores it as a PNG under "painted" and paints
 * again when the file is damaged or the name changes. `Get` asks for the picture and counts the
 * paintings, and `Keep` also waits until the file is there.
 */
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class KeptPaintingTests : GameWorld
{
    static readonly SKSizeI size = new(8, 6);

    readonly string folder = Directory.CreateTempSubdirectory("painting").FullName;
    int painted;

    public KeptPaintingTests() => Preferences.Open(folder);

    [Fact]
    public void Only_the_first_start_paints_unless_the_picture_was_lost()
    {
        var whole = Keep("one").Length;
        Get("one");
        Assert.Equal(1, painted);

        // Cuts the last 30 bytes off, which leaves a PNG that begins well but is incomplete.
        File.WriteAllBytes(Files[0], File.ReadAllBytes(Files[0])[..^30]);
        // Passing the full length makes the wait last until the cut file has been replaced.
        Assert.Equal(whole, Keep("one", whole).Length);
        Assert.Equal(2, painted);
        // `Keep` accepts just one file, so the picture of the old name must be gone as well.
        Assert.Contains("another", Keep("another").Name);
    }

    string[] Files => Directory.Exists(Path.Combine(folder, "painted")) ? Directory.GetFiles(Path.Combine(folder, "painted"), "*.png") : [];

    /// <summary>Its file, which is written beside the game.</summary>
    FileInfo Keep(string name, long length = 0)
    {
        Get(name);
        // The file may appear after the picture was returned, hence the polling for up to five
        // seconds.
        Assert.True(SpinWait.SpinUntil(() => Files is [var only] && only.Contains(name) && new FileInfo(only).Length >= length, 5000));
        return new(Files[0]);
    }

    void Get(string name)
    {
        using var pixels = KeptPainting.Get("land", name, size, () =>
        {
            painted++;
            using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
            surface.Canvas.Clear(SKColors.Red);
            return Task.FromResult(new Sprite(surface.Snapshot()));
        }).Result.Image.PeekPixels();
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(4, 3));
    }

    public override void Dispose()
    {
        base.Dispose();
        Preferences.Close();
        Directory.Delete(folder, recursive: true);
    }
}
