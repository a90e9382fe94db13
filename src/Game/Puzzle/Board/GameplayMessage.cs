using static Game.Look;

namespace Game;

/// <summary>A short message in the place of the word under the finger, after it and until there is another. One that comes while another is up is dropped, unless that was only a notice.</summary>
public sealed class GameplayMessage : SceneInstance<GameplayMessage>
{
    const float Delay = 0.4f, FadeSeconds = 0.3f, ShownSeconds = 3, LeaveSeconds = 0.1f, WidestText = 700, Size = 46, SmallSize = 38;

    public SceneObject message_group = null!;
    public OpacityGroup message_canvas_group = null!;
    public Label message_text = null!;

    Tween? motion;
    bool isNotice;

    public bool isMessageShowing { get; set; }

    public static SceneObject View()
    {
        var text = Pill("", Size, 0.86f, "message");
        text.Balances = true;
        var group = new OpacityGroup { BlocksTouches = false };
        text.Object.Add(group);
        return new SceneObject("GameplayMessage")
        {
            new GameplayMessage { message_group = text.Object, message_canvas_group = group, message_text = text },
            text,
        };
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        message_group.Active = false;
        message_canvas_group.Alpha = 0;
        NotificationCenter.DefaultCenter.AddObserver(this, TextPreview.ON_DRAG_BEGIN);
    }

    /// <param name="isNotice">It answers nothing that the player has done.</param>
    public bool ShowMessage(string message, bool isNotice = false)
    {
        if (isMessageShowing && !this.isNotice)
            return false;
        motion?.Kill();
        (isMessageShowing, this.isNotice) = (true, isNotice);
        (message_text.Text, message_text.Size, message_text.Wraps) = (message, Size, false);
        if (message_text.PreferredWidth > WidestText)
            (message_text.Size, message_text.Wraps, message_text.Object.Width) = (SmallSize, true, WidestText);
        message_canvas_group.Alpha = 0;
        message_group.Active = true;
        motion = new Sequence().Wait(Delay).On(this).Then(Appear);
        return true;
    }

    /// <summary>After a word of praise, whose place it touches when it has two lines.</summary>
    void Appear() => motion = AnswerBoard.instance?.compliment.OrNone() is { IsUp: true }
        ? new Sequence().Wait(LeaveSeconds).On(this).Then(Appear)
        : new Sequence()
            .Append(message_canvas_group.FadeTo(1, FadeSeconds)).Wait(ShownSeconds).Append(message_canvas_group.FadeTo(0, FadeSeconds))
            .On(this).Then(Hide);

    /// <summary>A notice makes way for whatever the player does.</summary>
    protected override void OnFrame()
    {
        if (isNotice && Pointer.WasPressed)
            Leave();
    }

    void OnDragBegin() => Leave();

    void Leave()
    {
        if (!isMessageShowing)
            return;
        motion?.Kill();
        motion = message_canvas_group.FadeTo(0, LeaveSeconds).Then(Hide);
    }

    void Hide() => message_group.Active = isMessageShowing = false;
}
