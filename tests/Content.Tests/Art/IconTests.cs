using Content.Art;
using SkiaSharp;

namespace Content.Tests.Art;

public class IconTests
{
    static readonly IconPackage Package = new(Authored.Workspace, "fluent-emoji");

    [Theory]
    [InlineData("bell")]
    [InlineData("star")]
    [InlineData("red-heart")]
    public void Colour_reaches_the_edges_of_package_icons(string id)
    {
        var pixels = Draw(Package.Load(id)).Where(pixel => pixel.Alpha == 255).ToList();

        Assert.NotEmpty(pixels);
        Assert.DoesNotContain(pixels, pixel => Math.Min(pixel.Red, Math.Min(pixel.Green, pixel.Blue)) > 235);
    }

    [Theory]
    [InlineData("key")]
    [InlineData("ladder")]
    [InlineData("spiral-calendar")]
    public void Icons_fill_their_square_and_sit_in_its_middle(string id)
    {
        var pixels = Draw(IconBox.Fit(id, Package.Load(id)));
        var covered = Enumerable.Range(0, pixels.Length).Where(index => pixels[index].Alpha > 60).ToList();
        var (left, right) = (covered.Min(index => index % 100), 99 - covered.Max(index => index % 100));
        var (top, bottom) = (covered.Min(index => index / 100), 99 - covered.Max(index => index / 100));

        Assert.InRange(Math.Min(left, top), 0, 7);
        Assert.InRange(left - right, -2, 2);
        Assert.InRange(top - bottom, -2, 2);
    }

    [Fact]
    public void An_icon_that_the_package_lacks_stops_the_build() =>
        Assert.Contains("no-such-icon", Assert.Throws<ContentException>(() => Package.Load("no-such-icon")).Message);

    static SKColor[] Draw(Action<SKCanvas> icon)
    {
        using var bitmap = new SKBitmap(100, 100);
        using (var canvas = new SKCanvas(bitmap))
            icon(canvas);
        return bitmap.Pixels;
    }
}
