/*
 * Turns a parsed JSON element into an object of a type known only at run time, by reflection. Read
 * is the way in and makes one kind of exception out of several; Fit picks the conversion by type
 * and is called again for each item, map value and record member. What can be set on a record type
 * is looked up once and kept in a cache that threads may share.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// Typed records, lists and maps from JSON. The framework's serializer reads them too, but makes code for each type first, and every start would wait for it.
/// </summary>
public static partial class Json
{
    const BindingFlags Members = BindingFlags.Public | BindingFlags.Instance;

    /// <summary>
    /// Two threads may both build the entry for a new type, but GetOrAdd keeps one, and entries are
    /// only read afterwards.
    /// </summary>
    static readonly ConcurrentDictionary<Type, Dictionary<string, MemberInfo>> membersOf = [];

    /// <param name="isStrict">A member that the record doesn't have is a mistake, and not passed over.</param>
    /// <exception cref="JsonException">It doesn't fit the type.</exception>
    public static object? Read(JsonElement json, Type type, bool isStrict = false)
    {
        // Nested values go through Fit, not through here, so the message names the outermost type.
        // A JsonException from deeper down passes unchanged, and so does the NotSupportedException
        // for a type that can't be read at all.
        try
        {
            return Fit(json, type, isStrict);
        }
        catch (Exception exception) when (exception is InvalidOperationException or InvalidCastException or FormatException or OverflowException or ArgumentException)
        {
            throw new JsonException($"{json} is no {type.Name}", exception);
        }
    }

    static object? Fit(JsonElement json, Type type, bool isStrict)
    {
        var isText = json.ValueKind == JsonValueKind.String;
        // Has to come before the Nullable is unwrapped: null fits int? but not int.
        if (json.ValueKind == JsonValueKind.Null)
            return !type.IsValueType || Nullable.GetUnderlyingType(type) != null ? null : throw new JsonException($"{type.Name} can't be null");
        type = Nullable.GetUnderlyingType(type) ?? type;
        // Enums go first because Type.GetTypeCode gives them the code of their underlying number,
        // and a name would then be parsed as JSON below. Numbers without a named value are
        // accepted.
        if (type.IsEnum)
            return isText ? Enum.Parse(type, json.GetString()!, ignoreCase: true) : Enum.ToObject(type, json.GetInt64());
        // A number or truth value written as text is parsed once more: "12" for an int becomes 12,
        // while "abc" ends in a JsonException.
        if (isText && Type.GetTypeCode(type) is not (TypeCode.String or TypeCode.DateTime or TypeCode.Object))
            return Fit(JsonElement.Parse(json.GetString()!), type, isStrict);
        // Simple types without a case here, such as byte, fall through to FitRecord, which refuses
        // them.
        switch (Type.GetTypeCode(type))
        {
            case TypeCode.String: return json.GetString();
            case TypeCode.Boolean: return json.GetBoolean();
            case TypeCode.Int32: return json.GetInt32();
            case TypeCode.Int64: return json.GetInt64();
            case TypeCode.Single: return json.GetSingle();
            case TypeCode.Double: return json.GetDouble();
            case TypeCode.Decimal: return json.GetDecimal();
            case TypeCode.DateTime: return json.GetDateTime();
        }
        // Arrays are ILists too, but can't be filled with Add, so they are tested before lists.
        return type == typeof(object) ? Plain(json)
            : type.IsArray ? FitArray(json, type.GetElementType()!, isStrict)
            : typeof(IDictionary).IsAssignableFrom(type) ? FitMap(json, type, isStrict)
            : typeof(IList).IsAssignableFrom(type) ? FitList(json, type, isStrict)
            : FitRecord(json, type, isStrict);
    }

    static Array FitArray(JsonElement json, Type item, bool isStrict)
    {
        var array = Array.CreateInstance(item, json.GetArrayLength());
        var index = 0;
        foreach (var element in json.EnumerateArray())
            array.SetValue(Fit(element, item, isStrict), index++);
        return array;
    }

    /// <summary>
    /// The item type is the type's own first generic argument, so it must be one like
    /// List&lt;int&gt;.
    /// </summary>
    static IList FitList(JsonElement json, Type type, bool isStrict)
    {
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var element in json.EnumerateArray())
            list.Add(Fit(element, type.GenericTypeArguments[0], isStrict));
        return list;
    }

    static IDictionary FitMap(JsonElement json, Type type, bool isStrict)
    {
        var map = (IDictionary)Activator.CreateInstance(type)!;
        var (key, value) = (type.GenericTypeArguments[0], type.GenericTypeArguments[1]);
        // Names become keys of the map's type, "7" an int 7 for instance. Of two equal keys the
        // later one wins.
        foreach (var member in json.EnumerateObject())
            map[key.IsEnum ? Enum.Parse(key, member.Name, ignoreCase: true) : Convert.ChangeType(member.Name, key, CultureInfo.InvariantCulture)] =
                Fit(member.Value, value, isStrict);
        return map;
    }

    /// <summary>By its constructor without parameters, else by its first one, whose parameters are named like members.</summary>
    static object FitRecord(JsonElement json, Type type, bool isStrict)
    {
        // Else what was saved with such a member would look damaged.
        if (type.Assembly == typeof(object).Assembly || typeof(IEnumerable).IsAssignableFrom(type))
            throw new NotSupportedException($"{type} can't be read from JSON: use a list, a map, a number, a text or a date");
        var members = membersOf.GetOrAdd(type, MembersOf);
        // Holds only what the JSON names, so that a missing member can be told from one that is
        // null.
        var given = new Dictionary<MemberInfo, object?>();
        foreach (var part in json.EnumerateObject())
            if (Find(part.Name) is { } member)
                given[member] = Fit(part.Value, (member as FieldInfo)?.FieldType ?? ((PropertyInfo)member).PropertyType, isStrict);
            else if (isStrict)
                throw new JsonException($"{type.Name} has no member '{part.Name}'");

        var constructor = type.GetConstructor([]) ?? type.GetConstructors()[0];
        // Parameters are matched by the member's C# name, not its JSON name, and in exact case. A
        // value used here leaves the map, so it isn't set again below. With (int X, int Y = 5) and
        // {"X": 1} the constructor gets 1 and 5. A parameter with neither value nor default gets
        // null, which Invoke turns into zero for a value type.
        var record = constructor.Invoke([.. constructor.GetParameters().Select(parameter =>
            given.Keys.FirstOrDefault(member => member.Name == parameter.Name) is { } member && given.Remove(member, out var value) ? value
            : parameter.HasDefaultValue ? parameter.DefaultValue : null)]);
        // Members the JSON left out keep what the constructor gave them. A struct stays boxed in
        // the same object throughout, so what is set here isn't lost.
        foreach (var (member, value) in given)
            if (member is FieldInfo field)
                field.SetValue(record, value);
            else
                ((PropertyInfo)member).SetValue(record, value);
        return record;

        // The exact name wins; only when not strict does another casing count. If nothing matches,
        // the default pair's Value is null.
        MemberInfo? Find(string name) =>
            members.GetValueOrDefault(name) ?? (isStrict ? null : members.FirstOrDefault(member => member.Key.Equals(name, StringComparison.OrdinalIgnoreCase)).Value);
    }

    /// <summary>What can be set from outside, by its name in JSON.</summary>
    static Dictionary<string, MemberInfo> MembersOf(Type type)
    {
        var fields = type.GetFields(Members).Where(field => !field.IsInitOnly);
        // Init-only setters count as public here, so the properties of positional records are
        // included; properties without a setter are not.
        var properties = type.GetProperties(Members).Where(property => property.SetMethod is { IsPublic: true });
        return fields.Concat<MemberInfo>(properties).Where(member => !member.IsDefined(typeof(JsonIgnoreAttribute)))
            .ToDictionary(member => member.GetCustomAttribute<JsonPropertyNameAttribute>()?.Name ?? member.Name);
    }
}
