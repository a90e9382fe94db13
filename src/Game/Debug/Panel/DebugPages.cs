using System.Reflection;

namespace Game;

/// <summary>All pages of the debug panel, and their options by name.</summary>
public static class DebugPages
{
    static readonly Lazy<Tweakpage[]> all = new(() =>
    [
        .. typeof(Tweakpage).Assembly.GetTypes().Where(type => type is { IsAbstract: false, ContainsGenericParameters: false } && type.IsSubclassOf(typeof(Tweakpage)))
            .Select(type => (Tweakpage)type.GetProperty("Instance", BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy)!.GetValue(null)!)
            .OrderBy(page => page.Title, StringComparer.Ordinal),
    ]);

    public static IEnumerable<Tweakpage> All => all.Value.Where(page => Title.Has(page.GetType()) && page.IsOn);

    /// <summary>The scene shows less than what was set.</summary>
    internal static bool SceneIsOld { get; set; }

    /// <summary>The option of this name or label, whatever page it is on; "Page.Name" where several pages have one.</summary>
    /// <param name="fits">Where several have the name, only those count that it is true for, if there are any.</param>
    public static DebugOption Find(string name, Predicate<DebugOption>? fits = null)
    {
        var (page, option) = name.Split('.', 2) is [var before, var after] && All.Any(candidate => IsNamed(before, candidate.Name)) ? (before, after) : ("", name);
        var options = All.Where(candidate => page.Length == 0 || IsNamed(page, candidate.Name))
            .SelectMany(candidate => candidate.Options.Select(found => (Page: candidate, Option: found))).ToList();
        var named = options.FindAll(found => IsNamed(option, found.Option.Name));
        if (named.Count == 0)
            named = options.FindAll(found => IsNamed(option, found.Option.Label));
        if (fits != null && named.FindAll(found => fits(found.Option)) is { Count: > 0 } fitting)
            named = fitting;
        return named.Count switch
        {
            1 => named[0].Option,
            0 => throw new ArgumentException($"no debug page has {name}; {Hint(option, options.Select(found => found.Option.Name))}"),
            _ => throw new ArgumentException($"there are several: {string.Join(", ", named.Select(found => $"{found.Page.Name}.{found.Option.Name}"))}"),
        };
    }

    public static void Set(string name, string value) => Find(name, static option => option.Write != null).Set(value);

    public static void Press(string name)
    {
        var option = Find(name, static option => option.Press != null);
        (option.Press ?? throw new ArgumentException($"{option.Name} is a value: set it"))();
    }

    /// <summary>Loads the scene again when an option has changed what it should show.</summary>
    internal static void RenewScene()
    {
        if (SceneIsOld && Scenes.Active != null)
            Tools.ReloadScene(useScreenFader: false);
        SceneIsOld = false;
    }

    static bool IsNamed(string asked, string name) => Plain(asked).Equals(Plain(name), StringComparison.OrdinalIgnoreCase);
    static string Plain(string name) => name.Replace(" ", "");

    static string Hint(string asked, IEnumerable<string> names)
    {
        var alike = names.Where(name => name.Contains(asked, StringComparison.OrdinalIgnoreCase) || name.Length > 3 && asked.Contains(name, StringComparison.OrdinalIgnoreCase)).ToList();
        return alike.Count > 0 ? $"there is {string.Join(", ", alike)}" : "the step \"options\" lists all";
    }
}
