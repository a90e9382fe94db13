/*
 * Builds small scenes, renders them into memory and compares colours, mostly between two
 * renderings of the same scene. Draw is the usual path: it sizes the screen, runs a frame so that
 * changes take effect, and paints into a bitmap. Place adds an object of a given size to the
 * scene. At 270x480 a pixel is four points wide, so the middle of the scene is pixel (135, 240).
 * Painter's settings are static and outlast a test unless they are set back.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>What is seen of the objects, pixel by pixel.</summary>
public class DrawingTests : World
{
    /// <summary>
    /// Gives the pixels row by row from the top, so pixel (x, y) is at y * width + x. The black
    /// background makes Light measure only what was drawn.
    /// </summary>
    static SKColor[] Draw(int width = 270, int height = 480)
    {
        Painter.Background = SKColors.Black;
        Screen.Resize(width, height);
        Frame();
        using var bitmap = new SKBitmap(width, height);
        // The surface paints straight into the bitmap's own memory, so nothing has to be copied
        // back before the pixels are read.
        using var surface = SKSurface.Create(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes);
        Painter.Draw(surface.Canvas);
        return bitmap.Pixels;
    }

    static SceneObject Place(Vector2 size, params ReadOnlySpan<Component> components)
    {
        var placed = Scenes.Create("drawn", components);
        placed.Size = size;
        return placed;
    }

    [Fact]
    public void A_fading_group_keeps_all_that_reaches_beyond_it()
    {
        var group = new SceneObject("group") { Size = new(200, 200), Rotation = 90, Position = new(100, 50) };
        group.Add(new Shape { Lip = new(30, SKColors.Red), Shadow = new(60, 8, SKColors.Blue) });
        // At (200, 300) the child lies outside the group's 200x200 box, and its unwrapped text
        // reaches beyond its own 10x10, so fading by the group's box alone would cut it off.
        var child = new SceneObject("child") { Position = new(200, 300), Size = new(10, 10) };
        child.Add(new Label("far too long for its place") { Wraps = false, Lip = new(6, SKColors.Green) });
        group.Add(child);
        Scenes.Active!.Add(group);
        var whole = Draw();
        group.Add(new OpacityGroup { Alpha = .5f });
        var faded = Draw();
        // Makes sure that the red lip is in the picture, as two empty pictures would pass the next
        // check.
        Assert.Contains(whole, pixel => pixel.Red > 200 && pixel.Green < 50);
        // On black, an alpha of one half must halve the light of a pixel. The 6 allows for
        // rounding, two steps in each of three channels.
        Assert.All(whole.Zip(faded), pair => Assert.InRange(Light(pair.Second) - Light(pair.First) / 2, -6, 6));
    }

    /// <summary>A diamond: its corners stay free, and what is drawn on it follows its size and fades with it.</summary>
    [Fact]
    public void A_shape_takes_any_outline_and_what_is_drawn_on_it()
    {
        var shape = new Shape
        {
            Fill = SKColors.Red, Lip = new(40, SKColors.Blue),
            Form = box => SKPath.ParseSvgPathData(FormattableString.Invariant($"M{box.MidX} {box.Top} L{box.Right} {box.MidY} L{box.MidX} {box.Bottom} L{box.Left} {box.MidY} Z")),
            Finish = new((canvas, box) => canvas.DrawCircle(box.MidX, box.MidY, box.Width / 8, new() { Color = SKColors.Lime })),
        };
        var diamond = Place(new(400, 400), shape);
        // A diamond 400 wide holds points with |x| + |y| up to 200: (-180, 180) gives 360 and
        // stays black, (0, 150) is red. The lime circle has a radius of 400 / 8 = 50, and (0,
        // -215) is just below the lower tip, on the 40 points of lip.
        Assert.Equal([SKColors.Black, SKColors.Red, SKColors.Lime, SKColors.Blue], At(Draw(), (-180, 180), (0, 150), (0, 0), (0, -215)));
        diamond.Size = new(800, 800);
        // At 800 the limit is 400, so (-180, 180) is now inside, and the circle's radius of 100
        // reaches (90, 0). An outline or finish kept from the old size would fail here.
        Assert.Equal([SKColors.Red, SKColors.Lime], At(Draw(), (-180, 180), (90, 0)));
        shape.Alpha = 0;
        Assert.All(Draw(), pixel => Assert.Equal(SKColors.Black, pixel));

        // In points from the middle, four to a pixel.
        static IEnumerable<SKColor> At(SKColor[] picture, params (int X, int Y)[] points) => points.Select(point => picture[(480 / 2 - point.Y / 4) * 270 + 270 / 2 + point.X / 4]);
    }

    [Fact]
    public void What_waited_outside_the_window_is_seen_when_it_comes_in()
    {
        var panel = Place(new(200, 200), new Shape { Fill = SKColors.Red, Shadow = new(6, 8, SKColors.Black) });
        // The scene is 1920 points high, so at -4000 neither the panel nor its shadow can be seen.
        panel.Y = -4000;
        Draw();
        Draw();
        panel.Y = 0;
        Assert.Contains(SKColors.Red, Draw());
    }

    [Fact]
    public void Kept_pixels_are_those_of_the_drawing()
    {
        // Translucent shapes on top of each other show a layer that is blended twice or left out,
        // which opaque ones would hide.
        foreach (var (side, color) in new[] { (700, SKColors.Red), (500, SKColors.Green), (600, SKColors.Blue) })
            Place(new(side, side), new Shape { Fill = color.WithAlpha(90), Radius = side / 3, Shadow = new(60, 30, color.WithAlpha(90)) });
        // Several unchanged frames come first, so that the fourth picture can be made from kept
        // pixels.
        for (var i = 0; i < 3; i++)
            Draw();
        var kept = Draw();
        Painter.KeepsPixels = false;
        var drawn = Draw();
        // The setting is static, so later tests would otherwise draw without kept pixels.
        Painter.KeepsPixels = true;
        Assert.All(kept.Zip(drawn), pair => Assert.InRange(Light(pair.First) - Light(pair.Second), -6, 6));
    }

    [Fact]
    public void What_is_covered_costs_nothing_and_is_there_again_when_the_cover_goes()
    {
        Screen.Resize(270, 480);
        using var surface = SKSurface.Create(new SKImageInfo(270, 480));
        var (picture, below) = (new KeptPicture(surface), new Image { Color = SKColors.Red });
        Place(new(400, 400), below);
        var cover = Scenes.Create("cover", new Image { Color = SKColors.Green }).Fill();
        Assert.Equal(SKColors.Green, Middle());
        below.Color = SKColors.Blue;
        Frame();
        // Draw gives the areas it painted anew. The change of colour below the opaque cover must
        // not bring the middle among them.
        Assert.DoesNotContain(picture.Draw().ToArray(), area => area.Contains(135, 240));
        cover.Get<Image>()!.Alpha = 0;
        // The blue was set while the image was covered, so this shows that the change was put off
        // and not lost.
        Assert.Equal(SKColors.Blue, Middle());
        cover.Get<Image>()!.Alpha = 1;
        Assert.Equal(SKColors.Green, Middle());

        // Reads the same surface each time, so an area that wasn't painted anew still shows its
        // earlier colour.
        SKColor Middle()
        {
            Frame();
            picture.Draw();
            using var pixels = surface.PeekPixels();
            return pixels.GetPixelColor(135, 240);
        }
    }

    [Fact]
    public void A_new_scene_settles_as_soon_as_nothing_moves()
    {
        Frame(90);
        Draw();
        // CollectionCount(1) also counts collections of generation 2, so either kind in the next
        // frame satisfies the test.
        var before = GC.CollectionCount(1);
        Frame();
        Assert.True(GC.CollectionCount(1) > before);
    }

    [Fact]
    public void What_fills_the_picture_fills_a_wide_window_and_hears_its_touches()
    {
        var land = Scenes.Create("land", new Image { Color = SKColors.Green });
        land.Fill();
        land.Add(new SceneObject("inner") { new Image { Color = SKColors.Red } }.Fill(left: 1));
        var pixels = Draw(800, 400);
        // The top row is green at both ends, where only the outer object reaches, and red in the
        // middle, where the inner one stays within the picture.
        Assert.Equal((SKColors.Green, SKColors.Red, SKColors.Green), (pixels[0], pixels[400], pixels[799]));
        Assert.Equal("land", Hits.Front(Screen.FromWindow(new(5, 200)))?.Name);
    }

    [Theory]
    [InlineData(SKEncodedImageFormat.Jpeg, "jpg")]
    [InlineData(SKEncodedImageFormat.Png, "png")]
    public void A_picture_read_for_a_small_window_is_sharp_in_a_large_one_too(SKEncodedImageFormat format, string extension)
    {
        using var content = new ContentFolder();
        using var bitmap = new SKBitmap(1620, 2880);
        bitmap.Erase(SKColors.Blue);
        bitmap.Erase(SKColors.Yellow, new SKRectI(810, 0, 1620, 2880));
        content.Write($"large.{extension}", bitmap.Encode(format, 95).ToArray());
        // The size must be set before the sprite is asked for, so that the picture is first read
        // for the small window.
        Screen.Resize(270, 480);
        Scenes.Create("land", new Image(Resources.Sprite("large"))).Fill();
        foreach (var width in new[] { 270, 540, 1620 })
        {
            var row = Draw(width, width * 16 / 9)[..width];
            // Two pixels on either side of the colour edge are left out, as scaling blends them.
            // At a width of 270 that checks 0 to 132 and 137 to 269. The limits of 240 and 15
            // allow for JPEG's losses.
            Assert.All(row[..(width / 2 - 2)], pixel => Assert.True(pixel.Blue > 240 && pixel.Red < 15));
            Assert.All(row[(width / 2 + 2)..], pixel => Assert.True(pixel.Blue < 15 && pixel.Red > 240));
        }
    }

    [Theory]
    [InlineData(400, 130, 56)]
    [InlineData(300, 300, 20)]
    public void Gloss_stays_within_the_edge(float width, float height, float radius)
    {
        var shape = new Shape { Fill = SKColors.Red, Radius = radius };
        Place(new(width, height), shape);
        var plain = Draw();
        shape.Gloss = 1;
        var glossy = Draw();
        // Plain red has no green in it, so a high green value can only come from the gloss.
        Assert.Contains(glossy, pixel => pixel.Green > 200);
        // Where the plain shape left a pixel without red, the glossy one must too, the round
        // corners included.
        Assert.All(plain.Zip(glossy), pair => Assert.True(pair.First.Red > 0 || pair.Second.Red == 0));
    }

    [Fact]
    public void Frost_blurs_what_lies_below_and_keeps_its_picture()
    {
        var below = Place(new(400, 400), new Image { Color = SKColors.White });
        Place(new(1080, 1920), new Frost());
        var frosted = Draw();
        // Grey between the white square and the black background exists only where the edge was
        // blurred.
        Assert.Contains(frosted, pixel => pixel.Red is > 60 and < 190);
        Assert.InRange(frosted[240 * 270 + 135].Red, 240, 255);
        below.Active = false;
        // The square is gone, yet the picture must stay identical, because the frost shows what it
        // took the first time.
        Assert.Equal(frosted, Draw());
    }

    [Fact]
    public void A_group_can_lose_its_colours()
    {
        Place(new(400, 400), new Image { Color = new(200, 40, 40) }, new OpacityGroup { Saturation = 0 });
        Assert.All(Draw(), pixel => Assert.True(pixel.Red == pixel.Green && pixel.Green == pixel.Blue));
    }

    /// <summary>
    /// Adds the channels up to one number from 0 to 765; alpha isn't counted.
    /// </summary>
    static int Light(SKColor color) => color.Red + color.Green + color.Blue;
}
