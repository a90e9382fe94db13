namespace Game;

public partial class MetaGameBehavior
{
    /// <summary>Opens the popup in whichever scene is in front; absent where no scene can show one.</summary>
    public virtual T? ShowPopup<T>(bool showNext) where T : Component
    {
        if (WindowFamilies.InFront is { } manager)
            return manager.ShowPopup<T>(showNext);
        Log.Error($"MetaGameBehavior.ShowPopup{typeof(T).Name} :No Window Manager Available!");
        return null;
    }

    public virtual T? ShowFlyout<T>() where T : Component => WindowFamilies.FlyoutInFront?.ShowPopup<T>(showNext: false);

    /// <summary>The popup's object.</summary>
    public virtual SceneObject? OpenPauseMenu() => ShowPopup<InGameMenuPopup>(showNext: true)?.Object;

    /// <summary>The popup's object.</summary>
    public virtual SceneObject? OnLeaguesEntryButtonClicked() => WindowManager.Instance?.ShowPopup<LeaguesBenefitsWindow>(showNext: false)?.Object;

    public virtual void ShowTutorialWindow() => WindowManager.Instance?.ShowPopup<TutorialDemoWindow>(showNext: false);
}
