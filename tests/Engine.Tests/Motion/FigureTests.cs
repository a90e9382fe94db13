/*
 * Checks how a figure plays, loops, queues and blends its animations, judged mainly by the pixels
 * it draws. The constructor puts a figure made by Block into the world; the tests start
 * animations, let time pass with Frame and read Shown, which renders the whole scene afresh at
 * every call. Block takes its lift height as a parameter, so a test can swap in data whose result
 * looks different.
 */
using SkiaSharp;

namespace Engine.Tests;

public class FigureTests : World
{
    /// <summary>A white block, ten wide, that its animations lift.</summary>
    static FigureData Block(float height = 50) => new(
        new FigurePart("Block", new VectorShape("M-5-10H5V0H-5Z", SKColors.White)) { Parts = { new("Eye", new VectorShape("M-5-10H5V0H-5Z", SKColors.Red)) { IsHidden = true } } },
        new(100, 100))
    {
        // The last key sets the length: one second for Rise, half a second for Wink. Wink holds
        // Active at 1, so the hidden red Eye, which has the block's own outline, covers the white
        // while it plays.
        Animations =
        {
            ["Rise"] = new() { { "Block", Channel.Y, (0, 0), (1, height) } },
            ["Wink"] = new() { { "Eye", Channel.Active, (0, 1), (0.5f, 1) } },
        },
    };

    readonly Figure figure = new(Block());

    public FigureTests()
    {
        // Shown finds the block by its difference from this colour, so no part or tint under test
        // may be green.
        Painter.Background = SKColors.Green;
        var subject = Put(figure);
        subject.Size = new(100, 100);
        subject.Position = new(0, 50);
    }

    /// <summary>How high the block is drawn, and in which colour.</summary>
    (int Height, SKColor Color) Shown
    {
        get
        {
            using var surface = SKSurface.Create(new SKImageInfo(1080, 1920));
            Painter.Draw(surface.Canvas);
            using var pixels = surface.PeekPixels();
            // Climbs the middle column from just above the centre of the picture, where the
            // resting block stands. The colour is read four rows above the first hit, inside the
            // ten-high block and clear of its blended edge.
            for (var y = 0; y < 200; y++)
                if (pixels.GetPixelColor(540, 959 - y) != Painter.Background)
                    return (y, pixels.GetPixelColor(540, 959 - y - 4));
            return (-1, default);
        }
    }

    [Fact]
    public void It_plays_once_and_holds_or_repeats_a_part_and_obeys_its_speed()
    {
        figure.Play("Rise");
        Frame(20, 0.1);
        Assert.Equal(50, Shown.Height);
        Assert.True(figure.IsOver);

        // The start is also where the loop returns to: 0.9 s at half speed reaches 0.95 (height
        // 47.5), and 0.11 s more wraps to 0.505, about 25 high instead of 0.
        figure.Play("Rise", start: 0.5f, loop: true, speed: 0.5f);
        figure.Rewind();
        Assert.Equal(25, Shown.Height);
        Frame(9, 0.1);
        Assert.InRange(Shown.Height, 47, 49);
        Frame(1, 0.11);
        Assert.InRange(Shown.Height, 24, 27);
        figure.IsFrozen = true;
        Frame(3, 0.1);
        Assert.InRange(Shown.Height, 24, 27);
    }

    [Fact]
    public void Queued_animations_follow_and_other_tracks_join_in()
    {
        figure.Play("Wink").Queue("Rise");
        Frame(4, 0.1);
        Assert.Equal(("Wink", SKColors.Red), (figure.Playing(), Shown.Color));
        Frame(2, 0.1);
        Assert.Equal(("Rise", SKColors.White), (figure.Playing(), Shown.Color));
        figure.Play("Wink", loop: true, track: 1);
        Frame(10, 0.1);
        Assert.Equal((50, SKColors.Red), Shown);
        figure.Stop();
        Assert.Equal((0, SKColors.White), Shown);
    }

    /// <summary>Also when nothing was drawn in between.</summary>
    [Fact]
    public void One_animation_runs_softly_into_the_next()
    {
        figure.Play("Rise");
        Frame(10, 0.1);
        figure.Play("Wink");
        Frame(3, 0.01);
        figure.Play("Rise", loop: true);
        Frame(1, 0.01);
        // A hard cut to the start of Rise would show a height near 0; the blend still carries most
        // of the 50 held before.
        Assert.InRange(Shown.Height, 30, 46);
    }

    [Fact]
    public void Tint_and_data_can_change()
    {
        figure.Color = SKColors.Black;
        Assert.Equal(SKColors.Black, Shown.Color);
        figure.Play("Rise");
        figure.Data = Block(height: 20);
        Assert.Equal("", figure.Playing());
        figure.Play("Rise");
        Frame(11, 0.1);
        Assert.Equal(20, Shown.Height);
        figure.Data = null;
        Assert.Equal(-1, Shown.Height);
    }

    [Fact]
    public void Data_tells_its_lengths_and_its_faults()
    {
        var data = Block();
        Assert.True(data.IsValid);
        Assert.Equal((1, 0), (data.LengthOf("Rise"), data.LengthOf("Sing")));
        data.Animations["Nod"] = new() { { "Head", Channel.Rotation, (0, 0), (1, 9) } };
        data.Animations["Stand"] = new();
        Assert.Equal(["'Nod' moves 'Head', which it hasn't", "'Stand' has no length"], data.Faults);
    }
}
