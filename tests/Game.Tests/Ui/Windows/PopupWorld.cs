using Engine;

namespace Game.Tests;

/// <summary>A scene with a window family and a few popups to open in it.</summary>
public abstract class PopupWorld : TitleWorld
{
    protected abstract class Plain : Popup
    {
        protected override WindowTransitionTween? Transition => null;
        protected override SceneObject View() => new("view");
    }

    protected sealed class A : Plain;
    protected sealed class B : Plain;

    protected sealed class C : Plain
    {
        public override bool HearsBackKey => false;
    }

    /// <summary>Slides in from the left and takes its time to leave.</summary>
    protected sealed class Sliding : Plain
    {
        protected override WindowTransitionTween? Transition => new() { enterDirection = WindowTransitionTween.Direction.Left };
    }

    /// <summary>Closes as soon as it is shown.</summary>
    protected sealed class Shy : Plain
    {
        protected override void OnEnabled() => Close();
    }

    protected sealed class Broken : Plain
    {
        protected override SceneObject View() => throw new InvalidOperationException("broken");
    }

    protected static WindowManager Windows => WindowManager.Instance!;

    protected PopupWorld() => Scenes.Active!.Add(WindowManager.View());

    protected static string Shown => Windows.CurrentWindow?.Name ?? "";

    protected static void PressBack()
    {
        Keys.Press(new(Key.Escape));
        Keys.Release(Key.Escape);
        Frame();
    }
}
