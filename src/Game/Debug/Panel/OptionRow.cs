/*
 * Builds one row of the debug panel, with the option's label on the left and a control for its
 * value on the right. View picks the control by what the option allows, and each builder returns
 * it with an action that shows a given text. The OptionRow component calls that action with the
 * option's value, read again every tenth frame, so changes made elsewhere appear too. Taps and
 * typed text go to option.Set within DebugPanel.Try, and the control follows at the next read.
 */
using System.Globalization;
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A value of a debug page, shown as it is now, and to be changed where it can be.</summary>
sealed class OptionRow : Component
{
    const float Height = 92, NameShare = 0.42f;
    const int FramesBetweenReads = 10;

    readonly DebugOption option;
    readonly Action<string> show;
    int frame;

    OptionRow(DebugOption option, Action<string> show) => (this.option, this.show) = (option, show);

    public static SceneObject View(DebugOption option)
    {
        var name = Text(option.Label, SKColors.White.Fade(0.8f));
        name.Object.Anchors = new(Vector2.Zero, new(NameShare, 1));
        name.Object.SizeDelta = Vector2.Zero;
        // Without Write the value is only shown; switches and enums are stepped through by taps,
        // and everything else is typed as text.
        var (value, show) = option.Write == null ? Reading() : option.Type == typeof(bool) || option.Type.IsEnum ? Choice(option) : Field(option);
        value.Anchors = new(new(NameShare, 0), Vector2.One);
        value.SizeDelta = new(-16);
        var row = new SceneObject(option.Name) { new OptionRow(option, show), new Shape { Fill = SKColors.White.Fade(0.07f), Radius = 24 }, name.Object, value };
        row.Height = Height;
        return row;
    }

    protected override void OnFrame()
    {
        // The remainder is taken before the count grows, so the row is filled in its first frame
        // and then after every ten.
        if (frame++ % FramesBetweenReads == 0)
            DebugPanel.Try(() => show(Convert.ToString(option.Read!(), CultureInfo.InvariantCulture) ?? ""));
    }

    static Label Text(string text, SKColor color)
    {
        var label = Paragraph(text, 0, color);
        (label.MaxSize, label.MinSize, label.MaxLines, label.Align, label.Padding, label.Balances) = (40, 22, 2, Align.Left, new(24, 4), false);
        return label;
    }

    static (SceneObject, Action<string>) Reading()
    {
        var label = Text("", SKColors.White);
        return (label.Object, text => label.Text = text);
    }

    static (SceneObject, Action<string>) Field(DebugOption option)
    {
        var input = new TextInput { Label = { Font = Body, Size = 40, Color = SKColors.White } };
        input.Ended = text => DebugPanel.Try(() => option.Set(text));
        var field = new SceneObject("value") { new Shape { Fill = SKColors.White.Fade(0.12f), Radius = 20 }, input };
        return (field, text =>
        {
            // A read during typing would overwrite what has been entered so far.
            if (!input.IsEditing)
                input.Text = text;
        });
    }

    /// <summary>Each tap takes the next one.</summary>
    static (SceneObject, Action<string>) Choice(DebugOption option)
    {
        var label = Caption("", 38, "label");
        var shape = new Shape { Radius = 20 };
        var choices = option.Type.IsEnum ? Enum.GetNames(option.Type) : [bool.FalseString, bool.TrueString];
        // From True, index 1 of 2, (1 + 1) % 2 leads back to False. A value that isn't among the
        // names gives -1 and so the first choice.
        var button = new PushButton { Clicked = () => DebugPanel.Try(() => option.Set(choices[(Array.IndexOf(choices, $"{option.Read!()}") + 1) % choices.Length])) };
        return (new SceneObject("value") { shape, button, label.Object.Fill() }, text =>
        {
            label.Text = text == bool.TrueString ? "ON" : text == bool.FalseString ? "OFF" : text;
            shape.Fill = text == bool.FalseString ? Tone.Dim.Face : Tone.Forward.Face;
        });
    }
}
