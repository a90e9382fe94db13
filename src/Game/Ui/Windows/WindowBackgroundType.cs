namespace Game;

/// <summary>What covers the scene behind a popup. The two exclusive kinds also say that the popup fills the screen.</summary>
public enum WindowBackgroundType
{
    UNBLOCKED = 0,
    DARKEN = 1,
    VIGNETTE = 2,
    VIGNETTE_DARK = 3,
    INVISIBLE = 4,
    BLUR_TRANSLUCENT = 5,
    EXCLUSIVE = 6,
    BLUR_EXCLUSIVE = 7,
}
