using System.Reflection;
using System.Runtime.CompilerServices;
using QMB.Minigames;

namespace Game;

/// <summary>
/// Every popup and full-screen feature with something to show, for scripts, the debug panel and tests. A class that can't do without data gives a static
/// Example().
/// </summary>
public static class PopupExamples
{
    /// <summary>Those of a minigame are there only while one is played.</summary>
    public static IEnumerable<Type> Classes => Below(typeof(Popup)).Where(type => MinigameManager.Instance != null || !type.IsSubclassOf(typeof(MinigamesWindow)));

    public static IEnumerable<Type> ScreenClasses => Below(typeof(FeatureScreen));

    /// <summary>False where there is none of this name.</summary>
    public static bool Open(string name)
    {
        if (Classes.Concat(ScreenClasses).FirstOrDefault(type => type.Name == name) is not { } type)
            return false;
        Open(type);
        return true;
    }

    public static Component Open(Type type) => Make(type) switch
    {
        Popup popup => Popups.Open(popup),
        var screen => FeatureScreens.Open((FeatureScreen)screen),
    };

    static Component Make(Type type)
    {
        if (type.GetMethod("Example", BindingFlags.Static | BindingFlags.Public, []) is { } example)
            return (Component)example.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null)!;
        if (type.IsDefined(typeof(RequiredMemberAttribute)))
            throw new InvalidOperationException($"{type.Name} can't be made without data: give it a public static Example()");
        return (Component)Activator.CreateInstance(type)!;
    }

    static bool IsAtHome(Type type) => type.GetCustomAttribute<OnlyInAttribute>() is not { } only || only.Scene == SceneDictator.GetActiveSceneType();

    static IEnumerable<Type> Below(Type root) => root.Assembly.GetTypes().Where(type => type.IsSubclassOf(root) && !type.IsAbstract && Title.Has(type) && IsAtHome(type)).OrderBy(type => type.Name);
}
