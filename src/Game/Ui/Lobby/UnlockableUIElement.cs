using SkiaSharp;

namespace Game;

public enum UiLockedState { None = 0, Hidden = 1, Locked = 2, Unlocked = 3 }

/// <summary>
/// A feature's button in the lobby, as the feature stands: hidden, locked with the level that opens it, or open, with a mark where something waits.
/// </summary>
public sealed class UnlockableUIElement : Component
{
    const float TipSeconds = 3.5f;

    public required LobbyButton Entrance { get; init; }
    public Button button = null!;
    public Image icon = null!;
    public Label caption = null!;
    public SceneObject lockImage = null!, newsMark = null!;

    DynamicToolTip? currentToolTip;

    public UiLockedState State { get; private set; }

    public void Refresh()
    {
        var before = State;
        State = Entrance.StateInLobby;
        var isOpen = State == UiLockedState.Unlocked;
        Object.Active = State != UiLockedState.Hidden;
        newsMark.Active = isOpen && Entrance.HasNews?.Invoke() == true;
        lockImage.Active = State == UiLockedState.Locked;
        icon.Sprite = Resources.Sprite("icons/" + (Entrance.IconNow?.Invoke() ?? Entrance.Icon));
        icon.Color = isOpen ? SKColors.White : Palette.SoftInk.Fade(0.5f);
        caption.Text = isOpen ? Entrance.Note?.Invoke() ?? Entrance.Title : string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), Entrance.UnlockLevel);
        if (isOpen && before != State && Entrance.AnnouncedAs is { } key && Preferences.GetInt(key) == 0)
            Announce(key);
    }

    protected override void OnCreated() => button.Clicked += Click;

    void Click()
    {
        Refresh();
        if (State == UiLockedState.Unlocked && Entrance.LacksInternet)
            Popups.Open(Message.InternetRequired());
        else if (State == UiLockedState.Unlocked)
            Entrance.Open();
        else if (State == UiLockedState.Locked && !currentToolTip.Exists())
            ShowTip(string.Format(Localization.Localize("unlock_tooltip", "Unlocks at level {0}"), Entrance.UnlockLevel));
    }

    void Announce(string key)
    {
        Preferences.SetInt(key, 1);
        After(1, () => ShowTip(Localization.Localize("new_feature_unlocked_e_upper", "NEW FEATURE UNLOCKED!")));
    }

    void ShowTip(string text) => currentToolTip = DynamicToolTip.Show(button.Object, text, seconds: TipSeconds);
}
