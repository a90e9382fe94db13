/*
 * Finds the members marked HardSaved or SoftSaved once, in the constructor, and reads their
 * current values at each save. Hard saves go as text into a dictionary that the caller passes in,
 * soft saves straight into Preferences. It only writes; nothing here loads values back.
 */
using System.Collections;
using System.Reflection;

namespace Game;

/// <summary>Saves the marked members of an object: those of the server as text, those of the device as preferences.</summary>
public sealed class EasySaver<T> where T : class
{
    readonly T instance;
    readonly Dictionary<HardSaved, MemberInfo> hardSave = [];
    readonly Dictionary<SoftSaved, MemberInfo> softSave = [];

    public EasySaver(T incInstance)
    {
        instance = incInstance;
        const BindingFlags all = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // The runtime type, so marked members that a subclass of T declares are found too.
        var type = instance.GetType();
        foreach (var member in type.GetFields(all).Concat<MemberInfo>(type.GetProperties(all)))
        {
            if (member.GetCustomAttribute<HardSaved>() is { } hard)
                hardSave.Add(hard, member);
            if (member.GetCustomAttribute<SoftSaved>() is { } soft)
                softSave.Add(soft, member);
        }
    }

    public void AddHardSavesToDictionary(ref Dictionary<string, object?> refdic)
    {
        foreach (var (saved, member) in hardSave)
            refdic[saved.serializedName] = Text(GetMemberValue(member, instance));
    }

    public void SoftSave()
    {
        // An int or float keeps its kind in the store. Everything else becomes text: true is
        // stored as "True", and null as an empty text.
        foreach (var (saved, member) in softSave)
            switch (GetMemberValue(member, instance))
            {
                case int number:
                    Preferences.SetInt(saved.serializedName, number);
                    break;
                case float number:
                    Preferences.SetFloat(saved.serializedName, number);
                    break;
                case var value:
                    Preferences.SetText(saved.serializedName, Text(value));
                    break;
            }
    }

    public static object? GetMemberValue(MemberInfo memberInfo, T instance) => memberInfo switch
    {
        FieldInfo field => field.GetValue(instance),
        PropertyInfo property => property.GetValue(instance),
        _ => null,
    };

    /// <summary>
    /// Collections need JSON, because their ToString would give only the type's name.
    /// </summary>
    static string Text(object? value) => value is ICollection ? Json.Write(value) : value?.ToString() ?? "";
}
