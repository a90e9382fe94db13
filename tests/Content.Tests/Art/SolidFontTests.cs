using Content.Art;
using SkiaSharp;

namespace Content.Tests.Art;

public class SolidFontTests
{
    const string Letters = "ABDHKMRabdghklmnpqrstuñÁ&%8";

    static readonly byte[] Original =
        File.ReadAllBytes(Authored.Workspace.Package("@expo-google-fonts", "baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf"));

    static readonly byte[] Solid = SolidFont.From(Original);

    [Fact]
    public void Letters_keep_their_form()
    {
        foreach (var letter in Letters)
        {
            var (before, after) = (Draw(Original, letter), Draw(Solid, letter));
            var changed = before.Zip(after).Average(pair => Math.Abs(pair.First - pair.Second) / 255.0);
            Assert.True(before.Any(pixel => pixel > 0) && changed < 0.002, $"{letter} changed by {changed:p2}");
        }
    }

    /// <summary>The stem of an l is drawn as two strokes that meet half way up.</summary>
    [Fact]
    public void Edges_run_straight_where_strokes_overlap()
    {
        Assert.True(DistinctRows(Original) > 1);
        Assert.Equal(1, DistinctRows(Solid));
    }

    static int DistinctRows(byte[] font)
    {
        var pixels = Draw(font, 'l');
        return Enumerable.Range(75, 30).Select(row => Convert.ToHexString(pixels, row * 160, 160)).Distinct().Count();
    }

    static byte[] Draw(byte[] file, char letter)
    {
        using var font = new SKFont(SKTypeface.FromData(SKData.CreateCopy(file)), 120) { Hinting = SKFontHinting.None, Subpixel = true };
        using var bitmap = new SKBitmap(new SKImageInfo(160, 160, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.DrawText(letter.ToString(), 20.3f, 130, SKTextAlign.Left, font, paint);
        return bitmap.Bytes;
    }
}
