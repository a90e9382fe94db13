namespace Engine;

/// <summary>Fades an object with all below it as one picture, and can close it to touches.</summary>
public sealed class OpacityGroup : Component
{
    float alpha = 1;

    public float Alpha
    {
        get => alpha;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (alpha == value)
                return;
            alpha = value;
            Screen.Redraw();
        }
    }

    /// <summary>How much is left of the colours: 0 for grey.</summary>
    public float Saturation
    {
        get => saturation;
        set
        {
            saturation = value;
            Screen.Redraw();
        }
    }

    float saturation = 1;

    /// <summary>Buttons and other controls below answer.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            if (HasObject)
                foreach (var button in Object.GetAllBelow<Button>())
                    button.Refresh(instant: false);
        }
    }

    bool interactable = true;

    /// <summary>Touches hit what is below it; otherwise they pass through.</summary>
    public bool BlocksTouches { get; set; } = true;
}
