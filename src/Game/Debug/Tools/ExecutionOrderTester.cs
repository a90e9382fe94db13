/*
 * Overrides the moments of a component's life, and each override hands its own flag and name to
 * Tell, which logs them with the component's Name. Flags are read when the moment comes, so the
 * one for creation must be set before that.
 */
namespace Game;

/// <summary>Put on any object, it logs the moments of that object's life.</summary>
public sealed class ExecutionOrderTester : Component
{
    /// <summary>
    /// By default only enabling and disabling are logged; isOn silences all moments when it is
    /// false.
    /// </summary>
    public bool isOn = true, logsEnabled = true, logsDisabled = true;
    public bool logsCreated, logsStarted, logsFixedStep, logsFrame, logsAfterFrame, logsDestroyed;
    public bool asErrors;

    protected override void OnCreated() => Tell(logsCreated, nameof(OnCreated));
    protected override void OnEnabled() => Tell(logsEnabled, nameof(OnEnabled));
    protected override void OnStarted() => Tell(logsStarted, nameof(OnStarted));
    protected override void OnFixedStep() => Tell(logsFixedStep, nameof(OnFixedStep));
    protected override void OnFrame() => Tell(logsFrame, nameof(OnFrame));
    protected override void OnAfterFrame() => Tell(logsAfterFrame, nameof(OnAfterFrame));
    protected override void OnDisabled() => Tell(logsDisabled, nameof(OnDisabled));
    protected override void OnDestroyed() => Tell(logsDestroyed, nameof(OnDestroyed));

    void Tell(bool isWanted, string moment)
    {
        // Checked before the text is built, so unwanted moments in every frame cost no string.
        if (!isOn || !isWanted)
            return;
        var text = $"[ExecutionOrderTester] - {moment}: {Name}";
        if (asErrors)
            Log.Error(text, this);
        else
            Log.Warning(text, this);
    }
}
