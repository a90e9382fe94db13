/*
 * Calls updateLogic and then UpdateLogic, waits updateInterval seconds and repeats, in a routine
 * that OnDisabled stops and OnEnabled starts afresh.
 */
using System.Collections;

namespace Game;

/// <summary>Runs its logic when it starts or comes back, and then once per period.</summary>
public class FixedIntervalUpdater : Component
{
    public Action updateLogic = () => { };
    public float updateInterval = 1;

    Routine? repeating;
    bool hasStarted;

    protected virtual void UpdateLogic() { }

    protected override void OnStarted()
    {
        hasStarted = true;
        repeating = StartRoutine(Repeat());
    }

    protected override void OnEnabled()
    {
        // Before the start this does nothing, as OnStarted begins the routine itself; otherwise
        // two would run.
        if (hasStarted)
            repeating = StartRoutine(Repeat());
    }

    protected override void OnDisabled() => repeating?.Stop();

    IEnumerator Repeat()
    {
        while (true)
        {
            updateLogic();
            UpdateLogic();
            // The interval is read anew each round, so a change counts from the next wait.
            yield return Wait.Seconds(updateInterval);
        }
    }
}
