namespace Game;

/// <summary>A popup's backdrop and whether the back key closes it. Without one: darkened, and it does.</summary>
public sealed class WindowSetting : Component
{
    public WindowBackgroundType backgroundType = WindowBackgroundType.DARKEN;
    public bool backButtonCanClose = true;

    public bool IsExclusive => backgroundType is WindowBackgroundType.EXCLUSIVE or WindowBackgroundType.BLUR_EXCLUSIVE;
}
