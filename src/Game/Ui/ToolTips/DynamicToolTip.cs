using static Game.Look;

namespace Game;

/// <summary>Where a balloon lies, seen from what it points at.</summary>
public enum ToolTipSide { Above, Below, Left, Right }

/// <summary>A small balloon with a text that points at something for a few seconds. It moves with what it points at, and goes with it.</summary>
public sealed class DynamicToolTip : Component
{
    const float FadeInSeconds = 0.1f, FadeOutSeconds = 0.2f, WidestText = 560, Tip = 44, Gap = 30;

    /// <summary>How much of the balloon lies towards the screen's middle when it points at the edge.</summary>
    const float EdgeShift = 0.9f;

    OpacityGroup cGroup = null!;
    bool isOnGame, isLeaving;

    /// <summary>Tells what is new about something on the board, in its turn.</summary>
    /// <param name="isStillSo">Asked when that comes.</param>
    public static void Announce(Component target, string text, ToolTipSide side = ToolTipSide.Above, Func<bool>? isStillSo = null) => Notices.InTurn(target, () =>
    {
        if (isStillSo?.Invoke() != false)
            ShowInLevel(target.Object, text, side);
    });

    /// <summary>In its usual size, however large or small the board is drawn.</summary>
    public static void ShowInLevel(SceneObject target, string text, ToolTipSide side = ToolTipSide.Above) => Show(target, text, side, size: 1 / target.ScreenScale);

    /// <param name="limits">What the balloon's middle must not leave, as shares of the screen.</param>
    public static DynamicToolTip Show(SceneObject target, string text, ToolTipSide side = ToolTipSide.Above, float seconds = 3.5f, float? width = null, PopupViewportSettings? limits = null, float size = 1)
    {
        var message = Paragraph(text, 40, Palette.Ink);
        message.Object.Width = MathF.Min(width ?? WidestText, message.PreferredWidth);
        var box = new SceneObject("box") { CardFace(40), new Column { Padding = new(40, 26) }, message };
        var pointer = new SceneObject("pointer") { Rotation = 45, Content = { new Shape { Fill = Palette.Cream, Radius = 8, Touchable = false } } };
        pointer.Size = new(Tip);
        var group = new OpacityGroup { Alpha = 0, BlocksTouches = false };
        var tip = new DynamicToolTip { cGroup = group };
        var (edge, way) = side switch
        {
            ToolTipSide.Above => (Anchors.Top, Vector2.UnitY),
            ToolTipSide.Below => (Anchors.Bottom, -Vector2.UnitY),
            ToolTipSide.Left => (Anchors.Left, -Vector2.UnitX),
            _ => (Anchors.Right, Vector2.UnitX),
        };
        box.Pivot = (Vector2.One - way) / 2;
        var view = new SceneObject("ToolTip") { new Canvas { Order = Depth.ToolTips }, group, tip, box.At(Gap * way.X, Gap * way.Y), pointer.At(Gap * way.X, Gap * way.Y) };
        view.Size = Vector2.Zero;
        view.Scale = new(size);
        target.Add(view.At(0, 0, edge));
        Layouts.RebuildNow(box);
        if (side is ToolTipSide.Above or ToolTipSide.Below)
            tip.KeepInside(box, limits);
        tip.After(seconds, tip.Dismiss);
        group.FadeTo(1, FadeInSeconds);
        return tip;
    }

    protected override void OnCreated() => isOnGame = !Popups.AreShown;

    /// <summary>A popup doesn't open under it, and who plays on needs what it covers.</summary>
    protected override void OnFrame()
    {
        if (Pointer.WasPressed || isOnGame && Popups.AreShown)
            Dismiss();
    }

    public void Dismiss()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        cGroup.Object.KillTweens();
        cGroup.FadeTo(0, FadeOutSeconds).Then(Object.Destroy);
    }

    /// <summary>Near an edge the balloon moves towards the middle, while the pointer stays on the target.</summary>
    void KeepInside(SceneObject box, PopupViewportSettings? limits)
    {
        var place = Object.ScreenPosition.X / Screen.Room.X;
        box.X = -place * EdgeShift * box.Width;
        if (limits == null)
            return;
        var middle = box.ScreenBox.Center / Screen.Room + new Vector2(0.5f);
        var inside = Vector2.Clamp(middle, new(limits.minX, limits.minY), new(limits.maxX, limits.maxY));
        box.ScreenPosition += (inside - middle) * Screen.Room;
    }
}
