namespace Game;

public partial class MetaGameBehavior
{
    /// <summary>Opens the popup in whichever scene is in front; absent where no scene can show one.</summary>
    public virtual T? ShowUGUIMonolith<T>(bool showNext) where T : Component
    {
        if (WindowFamilies.InFront is { } manager)
            return manager.ShowUGUIMonolith<T>(showNext);
        Log.Error($"MetaGameBehavior.ShowUGUIMonolith{typeof(T).Name} :No Window Manager Available!");
        return null;
    }

    public virtual T? ShowUGUIFlyOut<T>() where T : Component => WindowFamilies.FlyoutInFront?.ShowUGUIMonolith<T>(showNext: false);

    /// <summary>The popup's object.</summary>
    public virtual SceneObject? OpenPauseMenu() => ShowUGUIMonolith<InGameMenuPopup>(showNext: true)?.Object;

    /// <summary>The popup's object.</summary>
    public virtual SceneObject? OnLeaguesEntryButtonClicked() => WGWindowManager.Instance?.ShowUGUIMonolith<WGLeaguesBenefitsWindow>(showNext: false)?.Object;

    public virtual void ShowFTUXWindow() => WGWindowManager.Instance?.ShowUGUIMonolith<FTUXDemoWindow>(showNext: false);
}
