namespace Game;

/// <summary>A bar that shows how near a value is to its target by its own width. Set the target first.</summary>
public class ExtraProgress : Component
{
    public float target;

    /// <summary>As wide as a full bar; without it the bar starts full.</summary>
    public SceneObject? sourceTransform;
    protected float maxWidth;
    protected bool hasInitialized;
    float _current;

    public float current
    {
        get => _current;
        set
        {
            _current = value;
            UpdateUI();
        }
    }

    public virtual void Init()
    {
        maxWidth = (sourceTransform ?? Object).Width;
        hasInitialized = true;
    }

    /// <summary>Without a target the bar stays as it is.</summary>
    public virtual void UpdateUI()
    {
        if (!hasInitialized)
            Init();
        if (target != 0)
            Object.Width = maxWidth * Math.Clamp(_current / target, 0, 1);
    }
}
