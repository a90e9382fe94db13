namespace Game;

/// <summary>The back key runs the action pushed last. An action is used up by running: who wants another turn pushes it again.</summary>
public sealed class DeviceKeypressManager : Component
{
    const double RepeatSeconds = 0.9;

    static readonly List<Action> BackStack = [];
    static double lastPress = double.NegativeInfinity;

    /// <summary>The key was pressed just before this time, too, perhaps for something that is gone now.</summary>
    public static bool IsRepeated { get; private set; }

    public static void AddBackAction(Action backAction) => BackStack.Add(backAction);
    public static void RemoveBackAction(Action backAction) => BackStack.Remove(backAction);

    public static void DoFirstValidBackAction()
    {
        if (BackStack.Count == 0)
            return;
        var action = BackStack[^1];
        BackStack.RemoveAt(BackStack.Count - 1);
        action();
    }

    internal static void Forget()
    {
        BackStack.Clear();
        (lastPress, IsRepeated) = (double.NegativeInfinity, false);
    }

    protected override void OnFrame()
    {
        if (!Keys.WasReleased(Key.Escape))
            return;
        (IsRepeated, lastPress) = (Clock.RealNow - lastPress < RepeatSeconds, Clock.RealNow);
        DoFirstValidBackAction();
    }
}
