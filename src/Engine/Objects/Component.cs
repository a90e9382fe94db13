using System.Collections;
using System.Numerics;

namespace Engine;

/// <summary>
/// A behaviour on a <see cref="SceneObject"/>. Its life: created → enabled → started (before its first frame) → frames →
/// disabled → destroyed. An object that enters a scene inactive is created at its first activation.
/// </summary>
public abstract class Component : IMortal
{
    SceneObject? owner;
    bool enabled = true;

    public SceneObject Object
    {
        get => owner ?? throw new InvalidOperationException($"{GetType().Name} is on no object");
        internal set => owner = value;
    }

    internal bool HasObject => owner != null;

    public string Name => owner?.Name ?? GetType().Name;

    public bool IsDestroyed { get; internal set; }

    /// <summary>Switched on. A disabled component gets no frames, but its routines go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (HasObject && Object.IsActive && !IsDestroyed)
                Lifecycle.SetRunning(this, value);
        }
    }

    /// <summary>Enabled, on an active object of a loaded scene.</summary>
    public bool IsActive => enabled && !IsDestroyed && owner is { IsActive: true };

    internal bool WasCreated, IsRunning, WasStarted, AwaitsStart;

    /// <summary>The object's size when this component last heard of it.</summary>
    internal Vector2? SeenSize;

    protected internal virtual void OnCreated() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void OnStarted() { }
    protected internal virtual void OnFixedStep() { }
    protected internal virtual void OnFrame() { }
    protected internal virtual void OnAfterFrame() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void OnDestroyed() { }

    /// <summary>The window was minimised (true) or is back (false).</summary>
    protected internal virtual void OnPause(bool paused) { }

    /// <summary>Another window took the keyboard (false) or gave it back (true).</summary>
    protected internal virtual void OnFocus(bool focused) { }

    protected internal virtual void OnQuit() { }

    /// <summary>The object's rectangle has another size since the last layout.</summary>
    protected internal virtual void OnResized() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Runs the routine's first stretch at once. It ends when its object is deactivated or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopAllRoutines() => Routines.StopAll(this);

    /// <summary>Calls later, also when the object is inactive by then; not after its destruction.</summary>
    public DelayedCall After(float seconds, Action action, bool realTime = false) => DelayedCalls.Add(this, seconds, action, realTime);

    /// <summary>Removes only this component; its object stays.</summary>
    public void Destroy() => Lifecycle.Destroy(this);

    public override string ToString() => $"{Name} ({GetType().Name})";
}
