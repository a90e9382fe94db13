namespace Game;

/// <summary>How a length of a template carries over to what is dressed like it.</summary>
public enum ApplyDimensionStyle { MATCH_TEMPLATE = 0, DONT_APPLY = 1, TEMPLATE_IS_MIN = 2, TEMPLATE_IS_MAX = 3 }

/// <summary>A graphic of a theme, and what of it carries over to others that show the same picture.</summary>
public sealed class UIThemeTemplate
{
    public required SceneObject gameObject;
    public ApplyDimensionStyle widthApplication, heightApplication;
    public bool applyXPosition = true, applyYPosition = true, applyImageType = true, applyPreserveAspect = true, applyPivot = true, applyMatchingChildrenXfms = true;

    public bool applyWidth => widthApplication != ApplyDimensionStyle.DONT_APPLY;
    public bool applyHeight => heightApplication != ApplyDimensionStyle.DONT_APPLY;
}
