namespace Game;

/// <summary>A popup's backdrop and whether the back key closes it. Without one: darkened, and it does.</summary>
public sealed class QMBWindowSetting : Component
{
    public WGWindowBackgroundType backgroundType = WGWindowBackgroundType.DARKEN;
    public bool backButtonCanClose = true;

    public bool IsExclusive => backgroundType is WGWindowBackgroundType.EXCLUSIVE or WGWindowBackgroundType.BLUR_EXCLUSIVE;
}
