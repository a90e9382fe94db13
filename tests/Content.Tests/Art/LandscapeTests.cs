using Content.Art;
using SkiaSharp;

namespace Content.Tests.Art;

public class LandscapeTests
{
    [Theory]
    [InlineData("#000000", true)]
    [InlineData("#FFFFFF", false)]
    [InlineData("#FFE040", false)]
    [InlineData("#2040C0", true)]
    public void White_letters_can_be_read_on_the_shade_of_any_picture(string colour, bool dark)
    {
        using var surface = SKSurface.Create(new SKImageInfo(160, 234));
        surface.Canvas.Clear(SKColor.Parse(colour));
        using var picture = surface.Snapshot();

        var record = BackgroundRecord.Of(picture, new PineSunset());

        Assert.Equal(dark, record.Dark);
        Assert.True(Contrast(SKColor.Parse(record.Shade)) > 7, record.Shade);
    }

    [Fact]
    public void Every_build_paints_the_same_picture() => Assert.Equal(Paint(), Paint());

    static byte[] Paint()
    {
        using var painting = new Painting();
        new LavenderHills().Paint(painting, new IconPackage(Authored.Workspace, "fluent-emoji"));
        using var picture = painting.Copy();
        using var pixels = picture.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }

    /// <summary>Between a colour and white.</summary>
    static double Contrast(SKColor colour)
    {
        static double Linear(byte part) => Math.Pow(part / 255.0, 2.2);
        return 1.05 / (.05 + .2126 * Linear(colour.Red) + .7152 * Linear(colour.Green) + .0722 * Linear(colour.Blue));
    }
}
