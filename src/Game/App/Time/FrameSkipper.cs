/*
 * Counts frames and runs UpdateLogic, then updateLogic, when the count reaches framesToSkip;
 * disableSkip halts the counting as well.
 */
namespace Game;

/// <summary>Runs its logic on the first frame and then on every n-th.</summary>
public class FrameSkipper : Component
{
    public Action updateLogic = () => { };
    public bool disableSkip;
    int frameSkipper, _framesToSkip = 30;

    public int framesToSkip
    {
        get => _framesToSkip;
        // At least 1, since OnFrame divides by it.
        set => _framesToSkip = Math.Max(1, value);
    }

    protected virtual void UpdateLogic() { }

    protected override void OnFrame()
    {
        if (disableSkip)
            return;
        if (frameSkipper % framesToSkip == 0)
        {
            UpdateLogic();
            updateLogic();
            // The increment below makes this 1, so with 30 the next run comes exactly 30 frames
            // later.
            frameSkipper = 0;
        }
        frameSkipper++;
    }
}
