using SkiaSharp;

namespace Game;

public static partial class Look
{
    /// <summary>A large button with a text, and an icon before it if wanted. T is the kind of button, or what stands beside one and says what it does.</summary>
    public static T Push<T>(string name, string text, Tone tone, float width = 620, float height = 150, string? icon = null) where T : Component, new()
    {
        var size = height * 0.52f;
        var label = Caption(text, size, "label");
        label.FitLine(size, size * 0.4f);
        var side = MathF.Min(height * 0.22f, width * 0.1f);
        var content = new SceneObject("content") { new Row { Spacing = size * 0.3f, Align = Align.Center }, label }.Fill(side, 0, side, height * 0.02f);
        if (icon != null)
            Icon(icon, size * 1.15f).Object.MoveTo(content, index: 0);

        var push = new SceneObject(name) { new Shape() };
        push.Size = new(width, height);
        var part = MakeButton<T>(push);
        push.Add(content);
        push.Paint(tone);
        if (tone == Tone.Forward)
            push.Get<ButtonSound>()?.Clip = AudioDefinition.ButtonClip.Forward;
        if (part is NetworkedButton networked)
            Waits(networked, content, size, tone.Text);
        return part;
    }

    /// <summary>Gives a large button another colour, and so another meaning.</summary>
    public static void Paint(this SceneObject push, Tone tone)
    {
        Skin.Current.PaintPush(push.Get<Shape>()!, tone, push.Height);
        var label = LabelOf(push);
        (label.Color, label.Lip) = (tone.Text, tone.IsBright ? new(3, tone.Edge.Fade(0.7f)) : null);
    }

    /// <summary>Makes the object a button that clicks, and returns the part of it that was asked for.</summary>
    static T MakeButton<T>(SceneObject made) where T : Component, new()
    {
        var part = new T();
        if (part is not Button)
            made.Add(new PushButton());
        if (part is not MyButton)
            made.Add(new ButtonSound());
        return made.Add(part);
    }

    /// <summary>While the button finds out whether it may go on, dots run in place of its content.</summary>
    static void Waits(NetworkedButton button, SceneObject content, float size, SKColor color)
    {
        button.waitingDisplay = new SceneObject("waiting") { Active = false, Content = { new WaitingRing { Color = color } } };
        button.waitingDisplay.Size = new(size * 1.3f);
        button.hiddenWhileWaiting.Add(content);
        button.Object.Add(button.waitingDisplay);
    }

    public static PushButton Push(string name, string text, Tone tone, float width = 620, float height = 150, string? icon = null) =>
        Push<PushButton>(name, text, tone, width, height, icon);

    /// <inheritdoc cref="Push{T}"/>
    public static PushButton Push(string name, string text, Tone tone, Action clicked, float width = 620, float height = 150, string? icon = null)
    {
        var push = Push(name, text, tone, width, height, icon);
        push.Clicked = clicked;
        return push;
    }

    /// <summary>The one button of a popup that only tells something.</summary>
    public static PushButton Ok(Action clicked) => Push("Ok", Localization.Localize("ok_upper", "OK"), Tone.Forward, clicked, 420, 136);

    static void WriteAlike(ReadOnlySpan<PushButton> buttons)
    {
        var size = float.PositiveInfinity;
        foreach (var button in buttons)
            size = MathF.Min(size, SizeThatFits(button.Object));
        foreach (var button in buttons)
            LabelOf(button.Object).MaxSize = size;
    }

    /// <summary>Beside the icon, if it has one.</summary>
    static float SizeThatFits(SceneObject push)
    {
        var (label, content) = (LabelOf(push), push.Find("content")!);
        var room = content.Width;
        foreach (var part in content.Children)
            if (part != label.Object)
                room -= part.Width + content.Get<Row>()!.Spacing;
        return MathF.Floor(label.MaxSize * MathF.Min(1, room / label.PreferredWidth));
    }

    public static Label LabelOf(SceneObject push) => push.Find("content/label")!.Get<Label>()!;

    /// <summary>A white disc with a colour icon.</summary>
    public static T Disc<T>(string name, string icon, float radius = 66, float iconShare = 1.15f) where T : Component, new() =>
        RoundButton<T>(name, icon, radius, iconShare, Tone.Quiet);

    public static PushButton Disc(string name, string icon, float radius = 66, float iconShare = 1.15f) => Disc<PushButton>(name, icon, radius, iconShare);

    /// <summary>The cross over a card's upper right corner, wherever among the card's parts it is named.</summary>
    public static PushButton Closer(Action clicked)
    {
        var cross = Cross("Close", 48);
        cross.Clicked = clicked;
        cross.Object.Add(new LayoutItem { Ignored = true });
        cross.Object.At(-22, -22, Anchors.TopRight);
        return cross;
    }

    /// <summary>A white cross on a red disc.</summary>
    public static PushButton Cross(string name, float radius)
    {
        var cross = RoundButton<PushButton>(name, "close", radius, 0.96f, Tone.Danger);
        cross.Get<ButtonSound>()!.Clip = AudioDefinition.ButtonClip.Back;
        return cross;
    }

    static T RoundButton<T>(string name, string icon, float radius, float iconShare, Tone tone) where T : Component, new()
    {
        var disc = new SceneObject(name) { Skin.Current.Knob(radius, tone) };
        disc.Size = new(radius * 2);
        var part = MakeButton<T>(disc);
        disc.Add(Icon(icon, radius * iconShare));
        return part;
    }
}
