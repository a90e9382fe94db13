namespace Engine;

/// <summary>What an object's components make of all that is drawn on and below it.</summary>
readonly ref struct ObjectLook
{
    public readonly Clip? Clip;
    public readonly float Alpha = 1, Saturation = 1;

    /// <summary>Its graphics are recoloured.</summary>
    public readonly bool IsModified;

    /// <summary>It has its own place in the drawing order.</summary>
    public readonly Canvas? Canvas;

    public ObjectLook(SceneObject drawn)
    {
        foreach (var component in drawn.Components)
        {
            if (!component.Enabled || component.IsDestroyed)
                continue;
            switch (component)
            {
                case Canvas own:
                    Canvas = own;
                    break;
                case OpacityGroup group:
                    Alpha *= group.Alpha;
                    Saturation *= group.Saturation;
                    break;
                case Clip mask:
                    Clip = mask;
                    break;
                case IMeshModifier:
                    IsModified = true;
                    break;
            }
        }
    }
}
