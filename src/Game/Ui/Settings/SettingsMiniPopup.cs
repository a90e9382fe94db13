using static Game.Look;

namespace Game;

/// <summary>Sound, music, notifications and language. Everything acts at once.</summary>
public sealed class SettingsMiniPopup : Popup
{
    /// <summary>Where features add what is theirs to set.</summary>
    public readonly SceneObject Rows = InColumn(20);

    bool pnEnabled;

    protected override SceneObject View()
    {
        Fill();
        return Card(880, Heading(Localization.Localize("settings_upper", "SETTINGS")), Rows, Closer(Close));
    }

    /// <summary>Makes the rows, also anew when there are others than before.</summary>
    public void Fill()
    {
        Rows.DestroyChildren();
        if (App.Meta.supportsMiniSettingsPopupSoundButtons)
        {
            Rows.Add(SettingToggle.Sound());
            Rows.Add(SettingToggle.Music());
            Rows.Add(SettingToggle.Notifications());
        }
        if (App.Meta.supportsSpanish)
            Rows.Add(LanguageSelectPopup.Row(() => LeadTo(new LanguageSelectPopup(), () => new SettingsMiniPopup())));
        Features.Tell(feature => feature.AddTo(this));
    }

    public Action IfConnected(Action clicked) => IfConnected(clicked, () => new SettingsMiniPopup());

    protected override void OnEnabled() => pnEnabled = LocalNotificationsPlugin.AllOn;

    protected override void OnDisabled()
    {
        if (LocalNotificationsPlugin.AllOn != pnEnabled)
            ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
    }
}
