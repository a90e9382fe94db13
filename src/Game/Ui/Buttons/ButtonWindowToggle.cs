/*
 * Connects a button to a popup through a table from window names to a pair of functions: one tells
 * whether the popup exists in this title, the other opens it. The first is asked once, on
 * creation, to hide a button that would lead nowhere; the second runs at each click.
 */
using static Game.WindowPool;

namespace Game;

/// <summary>Opens a popup, in place of the window it sits in if wanted. Where the title hasn't got that popup, the button isn't there either.</summary>
public sealed class ButtonWindowToggle : MyButton
{
    readonly record struct Way(Func<bool> Exists, Action<bool> Open);

    /// <summary>
    /// The entries hold functions, not answers, so App.Meta and the window manager are asked only
    /// when needed. The menu has a way of its own because the meta game decides what opens.
    /// </summary>
    static readonly Dictionary<WindowPool, Way> ToggleActions = new()
    {
        [SETTINGS_MINI] = To<SettingsMiniPopup>(),
        [HELP] = To<HelpMenuPopup>(),
        [STORE] = To<InGameStorePopup>(),
        [ADS_CONTROL] = To<AdsControlPopup>(),
        [LANGUAGE_SELECT] = To<LanguageSelectPopup>(),
        [HOW_TO_PLAY] = To<HowToPlayPopup>(),
        [MENU] = new(() => App.Meta.supportsFeatureMenu ? WindowFamilies.Has<FeatureMenu>() : WindowFamilies.Has<InGameMenuPopup>(), _ => App.Meta.OpenPauseMenu()),
        [INVITE] = To<Invite>(),
    };

    public SceneObject? selfWindow;
    public bool closeSelf;
    public WindowPool toggleWindow;

    protected override void OnCreated()
    {
        // A window name without an entry leaves the button visible; only a known way whose popup
        // is missing hides it.
        if (ToggleActions.TryGetValue(toggleWindow, out var way) && !way.Exists())
            Object.Active = false;
    }

    public override void OnButtonClick()
    {
        // Null unless closeSelf is set and there is a window to close. Its presence also tells the
        // new popup that it replaces another.
        var replaced = closeSelf ? selfWindow.OrNone() : null;
        if (ToggleActions.TryGetValue(toggleWindow, out var way))
            way.Open(replaced != null);
        // The new popup is asked for first and the old window closed after. This happens even when
        // the table has no entry for toggleWindow.
        if (replaced != null)
            Window.CloseWindow(replaced);
        base.OnButtonClick();
    }

    static Way To<T>() where T : Component => new(WindowFamilies.Has<T>, showNext => WindowManager.Instance?.ShowPopup<T>(showNext));
}
