using System.Reflection;
using System.Runtime.CompilerServices;

namespace Game;

/// <summary>
/// Every popup with something to show, for scripts, the debug panel and tests. A class that can't do without data gives a static Example().
/// </summary>
public static class PopupExamples
{
    public static IEnumerable<Type> Classes => typeof(Popup).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Popup)) && !type.IsAbstract).OrderBy(type => type.Name);

    public static Popup? Make(string name) => Classes.FirstOrDefault(type => type.Name == name) is { } type ? Make(type) : null;

    public static Popup Make(Type type)
    {
        if (type.GetMethod("Example", BindingFlags.Static | BindingFlags.Public, []) is { } example)
            return (Popup)example.Invoke(null, null)!;
        if (type.IsDefined(typeof(RequiredMemberAttribute)))
            throw new InvalidOperationException($"{type.Name} can't be made without data: give it a public static Example()");
        return (Popup)Activator.CreateInstance(type)!;
    }
}
