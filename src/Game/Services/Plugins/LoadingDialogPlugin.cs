namespace Game;

/// <summary>The device's own loading view, up until the app has begun.</summary>
public static class LoadingDialogPlugin
{
    public static void RemoveView() => NativePlugins.Tell(nameof(LoadingDialogPlugin), "RemoveView");
}
