/*
 * Takes components through creation, enabling, starting, frames, disabling and destruction. Awaken
 * creates them and SetRunning switches them on or off; a component switched on for the first time
 * waits in a queue until Start puts it into the lists that Frame, AfterFrame and FixedStep walk.
 * Destroy disables at once but leaves the destroyed hook and the removal from the object to
 * RemoveDead. Flags on the component record how far it has come, and are set before the matching
 * hook runs, so that a hook may call back into this class.
 */
namespace Engine;

/// <summary>Runs the hooks of components in their fixed order and keeps the lists of those that want frames.</summary>
static class Lifecycle
{
    static readonly RunList<Component> frames = new(), afterFrames = new(), fixedSteps = new();
    static readonly List<Component> awaitingStart = [], dead = [];
    static readonly Action<Component> frame = component => Guard.Run(component, static c => c.OnFrame());
    static readonly Action<Component> afterFrame = component => Guard.Run(component, static c => c.OnAfterFrame());
    static readonly Action<Component> fixedStep = component => Guard.Run(component, static c => c.OnFixedStep());

    /// <summary>Created hooks of all, then enabled hooks of those still active.</summary>
    public static void Awaken(IReadOnlyList<Component> components)
    {
        foreach (var component in components)
        {
            // A component skipped because its object is inactive stays uncreated, so a later call
            // can still create it.
            if (component.WasCreated || component.IsDestroyed || !component.Object.IsActive)
                continue;
            component.WasCreated = true;
            Guard.Run(component, static c => c.OnCreated());
        }
        // A second pass, since a created hook may have disabled or destroyed any of them, and
        // enabled hooks may count on the others being created.
        foreach (var component in components)
            if (component.IsActive)
                SetRunning(component, true);
    }

    /// <summary>Disabled hooks, for components whose object went inactive; their routines end.</summary>
    public static void Retire(IReadOnlyList<Component> components)
    {
        foreach (var component in components)
        {
            SetRunning(component, false);
            Routines.StopAll(component);
        }
    }

    public static void SetRunning(Component component, bool running)
    {
        // Repeated calls run no hook twice. Before creation nothing happens, as Awaken enables the
        // component later.
        if (component.IsRunning == running || !component.WasCreated)
            return;
        component.IsRunning = running;
        Screen.Redraw();
        if (component is Graphic graphic && !running)
            graphic.Still?.Dispose();
        if (running)
        {
            // Only the first start goes through the queue; once started, a component returns to
            // its lists directly.
            if (component.WasStarted)
                Register(component);
            else if (!component.AwaitsStart)
            {
                // Switched on, off and on again before Start, it is still queued just once.
                component.AwaitsStart = true;
                awaitingStart.Add(component);
            }
            Guard.Run(component, static c => c.OnEnabled());
        }
        else
        {
            if (component.WasStarted)
                Unregister(component);
            Guard.Run(component, static c => c.OnDisabled());
        }
    }

    public static void Destroy(Component component)
    {
        if (component.IsDestroyed)
            return;
        // Set first, so that the disabled hook already sees it as destroyed and a second call does
        // nothing.
        component.IsDestroyed = true;
        Retire([component]);
        Bury([component]);
    }

    public static void Bury(IReadOnlyList<Component> components) => dead.AddRange(components);

    public static void Start()
    {
        // Counted by index because a started hook may enable further components, which join the
        // end of the queue and start in this same call.
        for (var i = 0; i < awaitingStart.Count; i++)
        {
            var component = awaitingStart[i];
            // Cleared even when it was disabled meanwhile, so that enabling it again can queue it
            // anew.
            component.AwaitsStart = false;
            if (!component.IsRunning)
                continue;
            component.WasStarted = true;
            // Before the started hook: if that hook disables the component, Unregister finds it in
            // the lists and takes it out.
            Register(component);
            Guard.Run(component, static c => c.OnStarted());
        }
        awaitingStart.Clear();
    }

    public static void Frame() => frames.ForEach(frame);
    public static void AfterFrame() => afterFrames.ForEach(afterFrame);
    public static void FixedStep() => fixedSteps.ForEach(fixedStep);

    /// <summary>Destroyed hooks of everything destroyed in this frame, also by these hooks themselves.</summary>
    public static void RemoveDead()
    {
        // By index again, as a destroyed hook may destroy more.
        for (var i = 0; i < dead.Count; i++)
        {
            var component = dead[i];
            // What was never created gets no destroyed hook, but is still removed from its object.
            if (component.WasCreated)
                Guard.Run(component, static c => c.OnDestroyed());
            component.Object.Remove(component);
        }
        dead.Clear();
    }

    static void Register(Component component)
    {
        var hooks = HookTable.Of(component);
        if (hooks.HasFlag(Hooks.Frame))
            frames.Add(component);
        if (hooks.HasFlag(Hooks.AfterFrame))
            afterFrames.Add(component);
        if (hooks.HasFlag(Hooks.FixedStep))
            fixedSteps.Add(component);
        if (hooks.HasFlag(Hooks.Resized))
            Layouts.Watch(component);
    }

    static void Unregister(Component component)
    {
        // The hooks depend on the type alone, so these are the same lists that Register chose.
        var hooks = HookTable.Of(component);
        if (hooks.HasFlag(Hooks.Frame))
            frames.Remove(component);
        if (hooks.HasFlag(Hooks.AfterFrame))
            afterFrames.Remove(component);
        if (hooks.HasFlag(Hooks.FixedStep))
            fixedSteps.Remove(component);
        if (hooks.HasFlag(Hooks.Resized))
            Layouts.Unwatch(component);
    }
}
