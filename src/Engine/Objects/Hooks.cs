using System.Collections.Concurrent;
using System.Reflection;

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

    public static Hooks Of(Component component) => table.GetOrAdd(component.GetType(), Read);

    static Hooks Read(Type type) =>
        Has(type, nameof(Component.OnFrame), Hooks.Frame) | Has(type, nameof(Component.OnAfterFrame), Hooks.AfterFrame)
        | Has(type, nameof(Component.OnFixedStep), Hooks.FixedStep) | Has(type, nameof(Component.OnResized), Hooks.Resized);

    static Hooks Has(Type type, string name, Hooks hook) =>
        type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType == typeof(Component)
            ? Hooks.None : hook;
}
