using static Game.Look;

namespace Game;

/// <summary>Tells new players which feature opens next, and what to do for it.</summary>
public sealed class TaskDisplay : Component
{
    const float Width = 540, Size = 32;

    Label text = null!;

    /// <summary>Null before the line's first level, and when all is open. Of two that open together, the first in the order of the features.</summary>
    public static Prospect? Next
    {
        get
        {
            var (level, first) = (App.Player.level, App.getGameEcon.newUserTaskUnlock);
            return first < 0 || level < first || !PlayMode.IsNormal ? null
                : Features.Collect(feature => feature.Prospects).Where(prospect => prospect.Level > level).MinBy(prospect => prospect.Level);
        }
    }

    internal static SceneObject? View()
    {
        if (Next == null)
            return null;
        var task = new TaskDisplay { text = Caption(size: Size, name: "text") };
        var line = new SceneObject("Task") { Plate(0.66f), new Row { Padding = new(26, 10) }, task, task.text };
        line.Get<Shape>()!.Radius = 34;
        return line;
    }

    protected override void OnCreated()
    {
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnLocalize));
        OnLocalize();
    }

    void OnLocalize()
    {
        if (Next is not { } next)
            return;
        text.Text = string.Format(Localization.Localize("new_user_task_field", "Complete Level {0} to unlock {1}"), next.Level - 1, next.Name);
        // One line leaves more of the landscape free.
        text.FitLine(Size, Size / 2);
        text.Object.Size = new(Width, Size * 1.3f);
    }
}
