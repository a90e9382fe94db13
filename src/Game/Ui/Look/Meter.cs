/*
 * Puts a fill and a fitted text into a bar from Look. View has to make it, because the setters
 * work on the objects that the fill and the text were added to. After that Show sets both from two
 * amounts, or Share and Text are set singly.
 */
using SkiaSharp;

namespace Game;

/// <summary>A bar that fills up, with a text on it. A little of it is seen, too.</summary>
public sealed class Meter : Component
{
    const float TextShare = 0.66f;

    readonly ExtraProgress fill = new() { target = 1 };
    readonly Label text = Look.Caption(name: "amount");

    public static Meter View(string name, float width, float height = 56)
    {
        var (meter, bar) = (new Meter(), Look.Bar(name, width, height));
        bar.Find("fill")!.Add(meter.fill);
        bar.Add(meter);
        bar.Add(meter.text);
        (meter.text.Size, meter.text.MaxSize, meter.text.MinSize, meter.text.Wraps) = (0, height * TextShare, height * TextShare / 2, false);
        meter.text.Object.Size = new(width - height / 2, height);
        return meter;
    }

    public SKColor Color { set => fill.Get<Shape>()!.Fill = value; }

    public string Text { set => text.Text = value; }

    /// <summary>How much of it is filled: 1 is all.</summary>
    public float Share
    {
        get => fill.current;
        set
        {
            fill.current = value;
            fill.Object.Active = value > 0;
            // Keeps a very small share at least as wide as it is high.
            fill.Object.Width = MathF.Max(fill.Object.Width, fill.Object.Height);
        }
    }

    public void Show(decimal done, decimal goal)
    {
        // A goal of 0 or less gives 0, since dividing a decimal by zero throws; 3 of 12 gives
        // 0.25.
        Share = goal > 0 ? (float)(done / goal) : 0;
        Text = $"{LocalNumbers.Show(done)}/{LocalNumbers.Show(goal)}";
    }
}
