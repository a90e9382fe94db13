using static Game.WGWindowPool;

namespace Game;

/// <summary>Opens a popup, in place of the window it sits in if wanted. Where the title hasn't got that popup, the button isn't there either.</summary>
public sealed class ButtonWindowToggle : MyButton
{
    readonly record struct Way(Func<bool> Exists, Action<bool> Open);

    static readonly Dictionary<WGWindowPool, Way> ToggleActions = new()
    {
        [SETTINGS_MINI] = To<WGSettingsMiniPopup>(),
        [HELP] = To<WGHelpMenuPopup>(),
        [STORE] = To<InGameStorePopup>(),
        [ADS_CONTROL] = To<WGAdsControlPopup>(),
        [LANGUAGE_SELECT] = To<WGLanguageSelectPopup>(),
        [HOW_TO_PLAY] = To<WGHowToPlayPopup>(),
        [MENU] = new(() => App.Meta.supportsFeatureMenu ? WindowFamilies.Has<WGFeatureMenu>() : WindowFamilies.Has<InGameMenuPopup>(), _ => App.Meta.OpenPauseMenu()),
        [INVITE] = To<WGInvite>(),
    };

    public SceneObject? selfWindow;
    public bool closeSelf;
    public WGWindowPool toggleWindow;

    protected override void OnCreated()
    {
        if (ToggleActions.TryGetValue(toggleWindow, out var way) && !way.Exists())
            Object.Active = false;
    }

    public override void OnButtonClick()
    {
        var replaced = closeSelf ? selfWindow.OrNone() : null;
        if (ToggleActions.TryGetValue(toggleWindow, out var way))
            way.Open(replaced != null);
        if (replaced != null)
            QMBWindow.CloseWindow(replaced);
        base.OnButtonClick();
    }

    static Way To<T>() where T : Component => new(WindowFamilies.Has<T>, showNext => WGWindowManager.Instance?.ShowUGUIMonolith<T>(showNext));
}
