/*
 * Shows a short text that fades in and closes after Seconds, or earlier when the pointer is
 * pressed anywhere. Whoever opens it can wait for it to be gone, as the question screen does
 * before it shows its board.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>A few words before a question. It goes by itself, or with a tap.</summary>
public sealed class QuizmoorFlyout : Flyout
{
    const float Width = 860, FadeSeconds = 0.2f;

    public required string Text;
    public float Seconds = 3;

    public static QuizmoorFlyout Example() => new() { Text = "Good luck!" };

    protected override SceneObject View()
    {
        var sign = Card(Width, Paragraph(Text, 56, Palette.Ink));
        // It starts invisible, and OnStarted looks up this group to fade it in.
        sign.Add(new OpacityGroup { Alpha = 0 });
        return new SceneObject("place") { sign.At(0, 260) }.Fill();
    }

    protected override void OnStarted()
    {
        Object.GetBelow<OpacityGroup>()!.FadeTo(1, FadeSeconds);
        After(Seconds, Close);
    }

    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            Close();
    }
}
