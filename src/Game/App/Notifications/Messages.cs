/*
 * Delivers a call by method name: Send asks Find for each component's delegate, and Find has
 * Compile build it at the first request for a type and name. Guard.Run then makes the call.
 */
using System.Reflection;

namespace Game;

/// <summary>Calls a method by its name on every component of an object that has it; none is no error, and one that fails keeps no other from it.</summary>
static class Messages
{
    static readonly Dictionary<(Type, string), Action<Component, object?>?> methods = [];

    public static void Send(SceneObject receiver, string method, object? argument)
    {
        // A copy, since a called method may add or remove components; Exists is checked just
        // before each call for the same reason.
        foreach (var component in receiver.Components.ToArray())
            if (component.Exists() && Find(component.GetType(), method) is { } call)
                Guard.Run(component, found => call(found, argument));
    }

    static Action<Component, object?>? Find(Type type, string name)
    {
        // A null result is cached too, so a type without the method is searched only once.
        if (!methods.TryGetValue((type, name), out var call))
            methods[(type, name)] = call = Compile(type, name);
        return call;
    }

    static Action<Component, object?>? Compile(Type type, string name)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        MethodInfo? method = null;
        // Climbs from the most derived class, so the nearest declaration wins. Each level is
        // searched by itself because reflection doesn't return the private methods of base
        // classes.
        for (var declaring = type; method == null && declaring != null && declaring != typeof(Component); declaring = declaring.BaseType)
            method = declaring.GetMethods(own).FirstOrDefault(found => found.Name == name && found.GetParameters().Length <= 1);
        if (method == null)
            return null;

        var hasParameter = method.GetParameters().Length == 1;
        return (component, argument) =>
        {
            try
            {
                method.Invoke(component, hasParameter ? [argument] : null);
            }
            catch (TargetInvocationException exception)
            {
                // Invoke wraps what the method throws; this passes on the inner exception with its
                // own stack trace.
                System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(exception.InnerException!);
            }
        };
    }
}
