using System.Collections.Concurrent;

namespace Engine;

/// <summary>Which of the repeated hooks a component type really has, so that the others cost nothing.</summary>
[Flags]
enum Hooks
{
    None = 0,
    Frame = 1,
    AfterFrame = 2,
    FixedStep = 4,
    Resized = 8,
}

static class HookTable
{
    static readonly ConcurrentDictionary<Type, Hooks> table = new();

    public static Hooks Of(Component component)
    {
        if (!table.TryGetValue(component.GetType(), out var hooks))
            table[component.GetType()] = hooks = Read(component);
        return hooks;
    }

    /// <summary>A call that was bound to the component tells where its method comes from. Looking it up by name takes several times as long.</summary>
    static Hooks Read(Component component) =>
        Has(component.OnFrame, Hooks.Frame) | Has(component.OnAfterFrame, Hooks.AfterFrame) | Has(component.OnFixedStep, Hooks.FixedStep)
        | Has(component.OnResized, Hooks.Resized);

    static Hooks Has(Action call, Hooks hook) => call.Method.DeclaringType == typeof(Component) ? Hooks.None : hook;
}
