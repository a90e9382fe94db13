/*
 * Checks the colours that gradients give to the corners of a mesh, and how a gradient moves when a
 * button changes state or a spinner turns it. The still cases go through Colors, which builds
 * white quads, lets the gradient modify them and returns the vertex colours. The moving cases put
 * the gradient into a scene with its driver and read its fields after some frames.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class GradientTests : GameWorld
{
    static readonly SKColor red = SKColors.Red, blue = SKColors.Blue, white = SKColors.White;

    /// <summary>The colours that a white rectangle of 400 by 100 gets: top left, top right, bottom right, bottom left.</summary>
    static SKColor[] Colors<T>(T gradient, int quads = 1) where T : Component, IMeshModifier
    {
        Scenes.Create("graphic", gradient).Size = new(400, 100);
        var mesh = new Mesh();
        for (var i = 0; i < quads; i++)
            mesh.AddBox(gradient.Object.Box, white);
        gradient.Modify(mesh);
        return [.. mesh.Vertices.Select(vertex => vertex.Color)];
    }

    /// <summary>
    /// The letters follow the corners from top left clockwise. At 0 red is at the top, at 90 on the
    /// right, at 180 at the bottom.
    /// </summary>
    [Theory]
    [InlineData(0, "RRBB")]
    [InlineData(90, "BRRB")]
    [InlineData(180, "BBRR")]
    public void Two_colours_run_across_the_angle(float angle, string expected)
    {
        SKColor[] wanted = [.. expected.Select(letter => letter == 'R' ? red : blue)];
        Assert.Equal(wanted, Colors(new UIGradient { m_color1 = red, m_color2 = blue, m_angle = angle }));
        // A text gradient starts anew in each quad, so the four colours come twice.
        Assert.Equal([.. wanted, .. wanted], Colors(new UITextGradient { m_color1 = red, m_color2 = blue, m_angle = angle }, quads: 2));
    }

    [Fact]
    public void The_angle_can_be_the_one_that_is_seen()
    {
        // On a box four times as wide as high, 45 degrees turns into the direction (1, 4). Divided
        // by its length, the root of 17, that is (0.243, 0.970).
        var dir = UIGradientUtils.CompensateAspectRatio(Box.Around(Vector2.Zero, new(400, 100)), UIGradientUtils.RotationDir(45));
        Assert.Equal((0.243f, 0.970f), (MathF.Round(dir.X, 3), MathF.Round(dir.Y, 3)));
    }

    [Fact]
    public void Corners_have_their_own_colours()
    {
        Assert.Equal([red, white, white, blue], Colors(new UICornersGradient { m_topLeftColor = red, m_bottomLeftColor = blue }));
        // In the middle each corner weighs a quarter. Red has no green, so three whites leave 255
        // * 3/4, about 191.
        Assert.InRange(UIGradientUtils.Bilerp(white, white, red, white, new(0.5f)).Green, 190, 192);
    }

    [Fact]
    public void An_edge_gradient_replaces_what_was_there()
    {
        // With no settings the colours run from white at the top to black at the bottom. An offset
        // of 0.5 moves the top to the middle grey, 128. A horizontal gradient has its start colour
        // on the right.
        Assert.Equal([white, white, SKColors.Black, SKColors.Black], Colors(new EdgeGradient()));
        Assert.Equal(128, Colors(new EdgeGradient { Offset = 0.5f })[0].Red);
        Assert.Equal([blue, red, red, blue], Colors(new EdgeGradient { GradientType = GradientDirection.Horizontal, StartColor = red, EndColor = blue }));
    }

    [Fact]
    public void A_button_runs_from_the_look_it_has_into_the_next()
    {
        var (gradient, button) = (new UIGradient(), new PushButton());
        var states = new GradientButton { targetGradient = gradient, gradient_disabled = new(red, red, 90) };
        Scenes.Create("button", new Image(), gradient, button, states);
        Frame();
        button.Interactable = false;
        Frame(4);
        // After 4 frames the angle is between its start and 90, which shows that it runs there and
        // doesn't jump.
        Assert.InRange(gradient.m_angle, 10, 80);
        Frame(10);
        Assert.Equal((red, 90f), (gradient.m_color1, gradient.m_angle));
    }

    [Fact]
    public void A_spinner_turns_on_past_half_a_turn()
    {
        var gradient = new UIGradient { m_angle = 170 };
        Scenes.Create("spinning", new Image(), gradient, new UIGradientSpinner());
        Frame(66);
        // Angles wrap at 180. From 170, a value between -180 and -100 means a turn of 10 to 90
        // degrees in these 1.1 s.
        Assert.InRange(gradient.m_angle, -180, -100);
    }
}
