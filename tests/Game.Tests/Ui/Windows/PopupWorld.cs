using Engine;

namespace Game.Tests;

/// <summary>A scene with a window family and a few popups to open in it.</summary>
public abstract class PopupWorld : TitleWorld
{
    protected class Plain : Component;

    protected sealed class A : Plain
    {
        [Template("ui/A")]
        static SceneObject View(A popup) => new() { popup };
    }

    protected sealed class B : Plain
    {
        [Template("ui/B")]
        static SceneObject View(B popup) => new() { popup };
    }

    protected sealed class C : Plain
    {
        [Template("ui/C")]
        static SceneObject View(C popup) => new() { popup, new WindowSetting { backButtonCanClose = false } };
    }

    /// <summary>Slides in from the left and takes its time to leave.</summary>
    protected sealed class Sliding : Plain
    {
        [Template("ui/Sliding")]
        static SceneObject View(Sliding popup) => new() { popup, new WindowTransitionTween { enterDirection = WindowTransitionTween.Direction.Left } };
    }

    /// <summary>Closes as soon as it is shown.</summary>
    protected sealed class Shy : Plain
    {
        [Template("ui/Shy")]
        static SceneObject View(Shy popup) => new() { popup };

        protected override void OnEnabled() => Close(this);
    }

    static PopupWorld() => Templates.AddFrom(typeof(PopupWorld).Assembly);

    protected static WindowManager Windows => WindowManager.Instance!;

    protected PopupWorld() => Scenes.Active!.Add(WindowManager.View());

    protected static T Open<T>(bool showNext = false) where T : Component => Windows.ShowPopup<T>(showNext)!;

    protected static void Close(Component popup) => Window.CloseWindow(popup.Object);

    protected static string Shown => Windows.CurrentWindow?.Name ?? "";

    protected static void PressBack()
    {
        Keys.Press(new(Key.Escape));
        Keys.Release(Key.Escape);
        Frame();
    }
}
