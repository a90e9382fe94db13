using SkiaSharp;

namespace Engine.Tests;

/// <summary>What is seen of the objects, pixel by pixel.</summary>
public class DrawingTests : World
{
    static SKColor[] Draw()
    {
        Painter.Background = SKColors.Black;
        Screen.Resize(270, 480);
        Frame();
        using var bitmap = new SKBitmap(270, 480);
        using var canvas = new SKCanvas(bitmap);
        Painter.Draw(canvas);
        return bitmap.Pixels;
    }

    [Fact]
    public void A_fading_group_keeps_all_that_reaches_beyond_it()
    {
        var group = new SceneObject("group") { Size = new(200, 200), Rotation = 90, Position = new(100, 50) };
        group.Add(new Shape { Lip = new(30, SKColors.Red), Shadow = new(60, 8, SKColors.Blue) });
        var child = new SceneObject("child") { Position = new(200, 300), Size = new(10, 10) };
        child.Add(new Label("far too long for its place") { Wraps = false, Lip = new(6, SKColors.Green) });
        group.Add(child);
        Scenes.Active!.Add(group);
        var whole = Draw();
        group.Add(new OpacityGroup { Alpha = .5f });
        var faded = Draw();
        Assert.Contains(whole, pixel => pixel.Red > 200 && pixel.Green < 50);
        Assert.All(whole.Zip(faded), pair => Assert.InRange(Light(pair.Second) - Light(pair.First) / 2, -6, 6));
    }

    static int Light(SKColor color) => color.Red + color.Green + color.Blue;
}
