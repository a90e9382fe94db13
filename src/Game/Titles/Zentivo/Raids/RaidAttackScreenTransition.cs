/*
 * Covers the screen with two sheets that slide together and apart, so that a forest can be swapped
 * unseen. View builds the scene, Begin shows it closed with a title, WithdrawCurtains opens it and
 * switches it off, and ExtendCurtains switches it on and closes it again.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>Two sheets of paper that close before a forest while it changes, and say what is about to happen in it.</summary>
sealed class RaidAttackScreenTransition : Component
{
    const float Seconds = 0.7f, Grow = 0.3f;

    readonly SceneObject left = Sheet(0), right = Sheet(1), title = new("title");

    public static RaidAttackScreenTransition View()
    {
        var curtains = new RaidAttackScreenTransition();
        _ = new SceneObject("Curtains") { curtains, new Canvas { Order = Depth.Overlay }, curtains.left, curtains.right, Stage.View("Middle", curtains.title) }.Fill();
        return curtains;
    }

    static SceneObject Sheet(int side)
    {
        var sheet = new SceneObject(side == 0 ? "left" : "right") { new Shape { Fill = Palette.Hex(side == 0 ? "#1F6244" : "#246B4B"), Shadow = Shade(24) } };
        // The left sheet is anchored to the left half and the right one to the right half; each
        // has its pivot on the inner edge, so at position 0 they meet in the middle.
        sheet.Anchors = new(new(side * 0.5f, 0), new(0.5f + side * 0.5f, 1));
        sheet.SizeDelta = new(Screen.WindowPoints.X, 200);
        sheet.Pivot = new(1 - side, 0.5f);
        return sheet;
    }

    /// <summary>Closed from the beginning, with the icon and name of what comes.</summary>
    public void Begin(string icon, string text)
    {
        title.Add(InColumn(10, Icon(icon, 340), Caption(text, 150)));
        (left.Position, right.Position) = (Vector2.Zero, Vector2.Zero);
        title.Scale = Vector2.Zero;
        title.ScaleTo(1, Grow).Ease(Ease.OutBack);
    }

    public void ExtendCurtains(Action onComplete)
    {
        Object.Active = true;
        left.MoveXTo(0, Seconds);
        // Both sheets take equally long, so the callback hangs on one of them and runs once.
        right.MoveXTo(0, Seconds).Then(onComplete);
    }

    public void WithdrawCurtains(float delay, Action? onComplete = null)
    {
        var away = Screen.WindowPoints.X;
        // Nothing scales the title up again except Begin, so a later closing shows bare sheets.
        title.ScaleTo(0, Grow).Ease(Ease.InBack).After(delay);
        left.MoveXTo(-away, Seconds).Ease(Ease.InQuad).After(delay);
        right.MoveXTo(away, Seconds).Ease(Ease.InQuad).After(delay).Then(() =>
        {
            // Switched off before the callback, so that one which closes the curtains again isn't
            // undone.
            Object.Active = false;
            onComplete?.Invoke();
        });
    }
}
