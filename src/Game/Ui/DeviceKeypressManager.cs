namespace Game;

/// <summary>The back key runs the action pushed last. An action is used up by running: who wants another turn pushes it again.</summary>
public sealed class DeviceKeypressManager : Component
{
    static readonly List<Action> BackStack = [];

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

    internal static void Forget() => BackStack.Clear();

    protected override void OnFrame()
    {
        if (Keys.WasReleased(Key.Escape))
            DoFirstValidBackAction();
    }
}
