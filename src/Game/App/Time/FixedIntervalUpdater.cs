using System.Collections;

namespace Game;

/// <summary>Runs its logic when it starts and then once per period.</summary>
public class FixedIntervalUpdater : Component
{
    public Action updateLogic = () => { };
    public float updateInterval = 1;

    protected virtual void UpdateLogic() { }

    protected override void OnStarted() => StartRoutine(Repeat());

    IEnumerator Repeat()
    {
        while (true)
        {
            updateLogic();
            UpdateLogic();
            yield return Wait.Seconds(updateInterval);
        }
    }
}
