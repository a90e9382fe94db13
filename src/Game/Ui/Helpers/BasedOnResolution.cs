namespace Game;

/// <summary>Adapts something to the shape of the picture, by one of five bands of width against height.</summary>
public abstract class BasedOnResolution : Component
{
    protected override void OnStarted() => Modify(Screen.Pixels.X, Screen.Pixels.Y);

    public void Modify(float width, float height)
    {
        switch (ShortenToSigFigs(width / height))
        {
            case > 1.7f:
                Apply16x9();
                break;
            case > 1.6f:
                Apply17x10();
                break;
            case > 1.5f:
                Apply16x10();
                break;
            case > 1.333f:
                Apply3x2();
                break;
            default:
                Apply4x3();
                break;
        }
    }

    protected abstract void Apply17x10();
    protected abstract void Apply16x9();
    protected abstract void Apply16x10();
    protected abstract void Apply3x2();
    protected abstract void Apply4x3();

    /// <summary>Cut, not rounded, to two decimals.</summary>
    public static float ShortenToSigFigs(float number) => MathF.Truncate(number * 100) / 100;
}
