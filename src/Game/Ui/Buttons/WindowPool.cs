namespace Game;

/// <summary>The popups that a <see cref="ButtonWindowToggle"/> can open.</summary>
public enum WindowPool
{
    NONE = 0,
    SETTINGS_MINI = 1,
    HELP = 2,
    STORE = 3,
    ADS_CONTROL = 4,
    LANGUAGE_SELECT = 5,
    HOW_TO_PLAY = 6,
    MENU = 7,
    INVITE = 8,
}
