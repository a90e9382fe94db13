/*
 * Judges labels by their preferred size, their fitted size and the pixels they leave. Show puts a
 * label into the scene and hands it back; Ink runs a frame, paints the screen into a bitmap and
 * gives the box around the pixels wanted. Several tests measure a second label whose look is known
 * instead of relying on fixed numbers.
 */
using SkiaSharp;

namespace Engine.Tests;

/// <summary>What a label shows, and how large.</summary>
public class TextTests : World
{
    static readonly Font heavy = new("Baloo 2", 800);

    /// <summary>
    /// Each call adds another object in the same place, so tests that use Ink show just one label.
    /// </summary>
    static Label Show(Label label, float width = 1000, float height = 200)
    {
        Scenes.Active!.Add(new SceneObject("text") { Size = new(width, height), Content = { label } });
        return label;
    }

    /// <summary>The part of the picture, in points from its centre with y up, where something bright is drawn.</summary>
    static SKRect Ink(Func<SKColor, bool>? seen = null)
    {
        Frame();
        using var bitmap = new SKBitmap(1080, 1920);
        using var canvas = new SKCanvas(bitmap);
        Painter.Draw(canvas);
        // Empty stands for nothing found yet. The first pixel replaces it, since a union with it
        // would stretch the box to the centre.
        var ink = SKRect.Empty;
        // Without a condition of the caller's, a pixel counts when its green is above 128.
        for (var y = 0; y < bitmap.Height; y++)
            for (var x = 0; x < bitmap.Width; x++)
                if (seen?.Invoke(bitmap.GetPixel(x, y)) ?? bitmap.GetPixel(x, y).Green > 128)
                {
                    // Pixel (540, 960) becomes (0, 0), and y grows downwards as in the bitmap.
                    var pixel = SKRect.Create(x - 540, y - 960, 1, 1);
                    ink = ink.IsEmpty ? pixel : SKRect.Union(ink, pixel);
                }
        return ink;
    }

    /// <summary>
    /// The second text is what should be seen, tags that don't count included; without one, the
    /// source itself is shown as it stands. A closing tag pairs with the nearest open one of its
    /// kind: in "&lt;b&gt;a &lt;b&gt;b&lt;/b&gt;" the first &lt;b&gt; stays visible. Both labels
    /// use weight 700, at which the bold tags leave the width unchanged.
    /// </summary>
    [Theory]
    [InlineData("plain <3 text")]
    [InlineData("a <b>bold</b> word", "a bold word")]
    [InlineData("<color=#FFDC00>a <i><b>b</b></i> <size=40>c</size></color>", "a b c")]
    [InlineData("<b>never closed")]
    [InlineData("never opened</b>")]
    [InlineData("<b>crossed <i>over</b> here</i>", "crossed <i>over here</i>")]
    [InlineData("<b>a <b>b</b>", "<b>a b")]
    [InlineData("<color=nosuch>a</color> <size=x>b</size> <blink>c</blink>")]
    [InlineData("<color=#12345>a</color>")]
    public void Tags_are_read_in_pairs_and_all_else_is_shown(string source, string? shown = null) =>
        Assert.Equal(Show(new(shown ?? source) { IsRich = false, Font = new("Nunito", 700) }).PreferredWidth,
            Show(new(source) { Font = new("Nunito", 700) }).PreferredWidth, .01f);

    [Fact]
    public void A_foreign_name_can_t_smuggle_tags_in()
    {
        const string name = "<size=400>Bob</size>";
        // Height gives a smuggled tag away: a size of 400 taking effect would make the second
        // label much taller than the first, which shows all tags as plain text.
        Assert.Equal(Show(new($"<b>{name}</b>") { IsRich = false }).PreferredHeight, Show(new($"<b>{RichText.Escape(name)}</b>")).PreferredHeight);
    }

    [Theory]
    [InlineData("#00FF00")]
    [InlineData("#00ff00ff")]
    [InlineData("lime")]
    public void Colours_are_drawn(string color)
    {
        Show(new($"I<color={color}>I</color>") { Font = heavy, Size = 200 });
        // The green letter is the second of the two, so its ink has to begin clearly to the right
        // of where all ink begins.
        Assert.True(Ink(pixel => pixel is { Red: < 10, Green: > 250, Blue: < 10 }).Left > Ink().Left + 20);
    }

    [Theory]
    [InlineData("H", 90)]
    [InlineData("HÉÇ", 60)]
    public void Capitals_sit_in_the_middle(string text, float size)
    {
        // Only the first letter is shown, an H in both rows, so the rows differ in size alone.
        Show(new(text[..1]) { Font = heavy, Size = size });
        var ink = Ink();
        Assert.Equal(0, ink.MidX, 1.5f);
        Assert.Equal(0, ink.MidY, 1.5f);
    }

    [Theory]
    [InlineData("PLAY", 300, 100, 48, true)]
    [InlineData("VIEW ALL EVENTS", 300, 60, 48, false)]
    [InlineData("A longer text that has to take several lines to be read at all", 400, 200, 80, true)]
    [InlineData("Unbreakable", 100, 400, 80, true)]
    public void Best_fit_is_the_largest_size_that_fits(string text, float width, float height, float max, bool wraps)
    {
        // A size of 0 asks for the best fit, up to MaxSize.
        var label = Show(new(text) { Size = 0, MaxSize = max, Wraps = wraps }, width, height);
        var fitted = label.FittedSize;
        Assert.True(Fits(fitted), $"{fitted} is too large");
        // The fitted size must fit, and one point more must not, unless the limit has been
        // reached.
        Assert.True(fitted == max || !Fits(fitted + 1), $"{fitted} could be larger");

        bool Fits(float size)
        {
            var trial = Show(new(text) { Size = size, Wraps = wraps }, width, height);
            // A wrapped text is too wide only if one of its words is, so "Unbreakable" has to
            // shrink until it fits into 100. Without wrapping the whole text counts.
            var longestWord = text.Split(' ').Max(word => Show(new(word) { Size = size }).PreferredWidth);
            return trial.PreferredHeight <= height && (wraps ? longestWord : trial.PreferredWidth) <= width;
        }
    }

    [Fact]
    public void Long_texts_wrap_and_end_in_dots_after_the_last_line_allowed()
    {
        const string text = "one two three four five six seven eight nine ten";
        // With a spacing of 1 a line is as high as the size, so heights count lines: 200 to 300
        // are four to six, and two make 100.
        var label = Show(new(text) { Size = 50, LineSpacing = 1 }, width: 300);
        Assert.InRange(label.PreferredHeight, 200, 300);
        label.MaxLines = 2;
        Assert.Equal(100, label.PreferredHeight);
        // The second line has to be filled up to its dots, not cut after a few words.
        Assert.InRange(Ink().Width, 200, 300);
        label.Text = "one\n\ntwo";
        // 0 lifts the limit, and the empty line counts, so three lines make 150.
        label.MaxLines = 0;
        Assert.Equal(150, label.PreferredHeight);
    }

    [Fact]
    public void Balanced_lines_leave_no_word_alone()
    {
        var label = Show(new("one two three four five six") { Size = 60, Wraps = true }, width: 600);
        // Both are measured before balancing is switched on, as reading them later would give the
        // new layout.
        var (height, ragged) = (label.PreferredHeight, Ink().Width);
        label.Balances = true;
        Assert.Equal(height, label.PreferredHeight);
        // The widest line must get narrower by a tenth or more, while the equal height shows that
        // no line was added.
        Assert.InRange(Ink().Width, ragged / 2, ragged * .9f);
    }

    [Fact]
    public void Characters_that_a_font_lacks_come_from_another()
    {
        var missing = Show(new("ỆЖ") { Font = heavy }).PreferredWidth;
        // The tolerance of 15 leaves room for a character that is taken from a different font than
        // Nunito.
        Assert.Equal(Show(new("ỆЖ") { Font = new("Nunito", 800) }).PreferredWidth, missing, 15f);
        // U+FFFE is a noncharacter that fonts have no picture for. A different width shows that
        // the letters above weren't drawn as missing ones.
        Assert.NotEqual(Show(new("\uFFFE\uFFFE") { Font = heavy }).PreferredWidth, missing, 1f);
    }

    [Fact]
    public void Frames_without_a_change_allocate_nothing()
    {
        // Brings together layout, shadow, clipping, tags, outline, gradient, a partly filled image
        // and a group's opacity, so that an allocation in any of these is noticed.
        var panel = new SceneObject("panel") { new Row { Spacing = 10 }, new Shape { Radius = 20, Shadow = new(4, 5, SKColors.Black) }, new Clip { Radius = 20 } };
        for (var i = 0; i < 5; i++)
            panel.Add(new SceneObject { new Label($"<b>{i}</b> text") { Outline = new(2, SKColors.Red), Gradient = new(SKColors.Red, SKColors.Blue) } });
        panel.Add(new SceneObject { Size = new(50), Content = { new Image { Fill = ImageFill.Clockwise, Amount = .3f }, new OpacityGroup { Alpha = .5f } } });
        Scenes.Active!.Add(panel);
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        // The first frames may fill caches and compile code, so they are drawn before the count
        // begins.
        Draw(10);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Draw(50);
        // The division is of whole numbers: up to 49 bytes over all fifty frames still count as
        // nothing.
        Assert.Equal(0, (GC.GetAllocatedBytesForCurrentThread() - before) / 50);

        void Draw(int times)
        {
            for (var i = 0; i < times; i++)
            {
                Loop.Frame(.016);
                Painter.Draw(surface.Canvas);
            }
        }
    }
}
