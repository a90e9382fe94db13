namespace Game;

/// <summary>Blurs what lies below its object on request, such as the board of a paused game.</summary>
public sealed class BlurCanvas : Component
{
    public float blurStrength = 22;

    Frost frost = null!;

    public void DoBlur()
    {
        frost.Strength = blurStrength;
        frost.Enabled = true;
    }

    public void StopBlur() => frost.Enabled = false;

    protected override void OnCreated()
    {
        frost = Object.GetOrAdd<Frost>();
        frost.Touchable = frost.Enabled = false;
    }
}
