using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Builds every registered template and scene and tells what a view forgot, for the tests of a game.</summary>
public static class ViewCheck
{
    static readonly NullabilityInfoContext nullability = new();

    /// <param name="concerns">Whether the template or scene of this path belongs to the running game; all do without it.</param>
    public static IEnumerable<string> Faults(Func<string, bool>? concerns = null) =>
        Templates.All.Where(template => concerns?.Invoke(template.Path) ?? true).SelectMany(template => Faults(template.Path, () => [template.Create()]))
            .Concat(Templates.SceneNames.Where(name => concerns?.Invoke(name) ?? true).SelectMany(name => Faults(name, () => Fill(name))));

    /// <summary>The public fields and properties that may not be null and are, on the object's components and those below.</summary>
    public static IEnumerable<string> Unset(SceneObject built) =>
        built.Components.SelectMany(component => Unset(component).Select(member => $"{built.Path} ({component.GetType().Name}).{member}"))
            .Concat(built.Children.SelectMany(Unset));

    static IReadOnlyList<SceneObject> Fill(string name)
    {
        var scene = new Scene(name);
        Templates.FindScene(name)!(scene);
        return scene.Roots;
    }

    static string[] Faults(string name, Func<IReadOnlyList<SceneObject>> build)
    {
        try
        {
            return [.. build().SelectMany(Unset).Select(member => $"{name}: {member} isn't set")];
        }
        catch (Exception exception)
        {
            return [$"{name}: {exception}"];
        }
    }

    static IEnumerable<string> Unset(Component component)
    {
        var type = component.GetType();
        return type.GetFields().Where(field => field.GetValue(component) == null && IsRequired(nullability.Create(field)))
            .Concat<MemberInfo>(type.GetProperties().Where(property => IsPlain(property) && property.GetValue(component) == null && IsRequired(nullability.Create(property))))
            .Select(member => member.Name);
    }

    static bool IsRequired(NullabilityInfo info) => info.ReadState == NullabilityState.NotNull;

    /// <summary>Others may compute what can't be had before the component lives.</summary>
    static bool IsPlain(PropertyInfo property) => property is { SetMethod.IsPublic: true, GetMethod: { } get } && get.IsDefined(typeof(CompilerGeneratedAttribute));
}
