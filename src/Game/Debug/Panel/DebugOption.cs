/*
 * Describes one entry of a debug page in a form that both the panel and scripts can use. The
 * factories wrap plain delegates, saved fields found by reflection, or the members of a page into
 * Read, Write and Press. Text comes in through Set, which parses it to the entry's Type and then
 * calls Write. An entry with Press is a button, and one without Write can only be read.
 */
using System.Globalization;
using System.Reflection;

namespace Game;

/// <summary>One entry of a debug page: a button, or a value to read and perhaps to set. Scripts know it by its name.</summary>
public sealed class DebugOption(string name)
{
    public string Name { get; } = name;
    public string Label { get; init; } = name;
    public string Group { get; init; } = "";

    /// <summary>Makes it a button.</summary>
    public Action? Press { get; init; }

    /// <summary>
    /// Stays void for a button, which has no value.
    /// </summary>
    public Type Type { get; private init; } = typeof(void);
    public Func<object?>? Read { get; private init; }
    public Action<object?>? Write { get; private init; }

    /// <summary>
    /// Write casts without converting, so callers must pass a T, as Set does after parsing. A null
    /// write makes the entry read-only.
    /// </summary>
    public static DebugOption Value<T>(string name, Func<T> read, Action<T>? write = null, string group = "", string? label = null) => new(name)
    {
        Label = label ?? name, Group = group, Type = typeof(T), Read = () => read(), Write = write == null ? null : value => write((T)value!),
    };

    /// <summary>Texts, as JSON.</summary>
    public static DebugOption List(string name, Func<List<string>> read, Action<List<string>> write, string group = "", string? label = null) => Value(name, () => Json.Write(read()),
        text => write(LooseValue.TextsOf(Json.Read(text)) ?? throw new FormatException($"""{name} takes a list such as ["one", "two"]""")), group, label);

    /// <summary>A saved field.</summary>
    /// <param name="changed">Called after each change.</param>
    internal static DebugOption Of(object record, FieldInfo field, Action changed)
    {
        var (label, group) = (Spaced(field.Name), record.GetType().Name);
        return field.FieldType == typeof(List<string>) ? List(field.Name, () => (List<string>)field.GetValue(record)!, Set, group, label)
            : new(field.Name) { Label = label, Group = group, Type = field.FieldType, Read = () => field.GetValue(record), Write = Set };

        // The field is set before the callback runs, because the callback saves the record and
        // would otherwise save the old value.
        void Set(object? value)
        {
            field.SetValue(record, value);
            changed();
        }
    }

    /// <summary>
    /// Takes properties and methods only. A method must have no parameters, since it is invoked
    /// with none, and a property can be set only if its setter is public.
    /// </summary>
    internal static DebugOption Of(Tweakpage page, MemberInfo member, string group)
    {
        var label = member.GetCustomAttribute<OptionAttribute>()?.Label is { Length: > 0 } given ? given : Spaced(member.Name);
        return member is PropertyInfo property
            ? new(member.Name)
            {
                Label = label, Group = group, Type = property.PropertyType, Read = () => Call(() => property.GetValue(page)),
                Write = property.SetMethod is { IsPublic: true } ? value => Call(() => { property.SetValue(page, value); return null; }) : null,
            }
            : new(member.Name) { Label = label, Group = group, Press = () => Call(() => ((MethodInfo)member).Invoke(page, null)) };
    }

    /// <summary>The option's own exceptions, as if it had been called directly.</summary>
    static object? Call(Func<object?> member)
    {
        try
        {
            return member();
        }
        catch (TargetInvocationException exception)
        {
            // Reflection wraps what a member throws. Throwing the inner exception, with its stack
            // trace kept, lets DebugPanel.Try recognise it and show its message. The throw below
            // is never reached, but the compiler wants the path closed.
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(exception.InnerException!);
            throw;
        }
    }

    /// <summary>Sets it to what the text says; a <see cref="FormatException"/> tells what it takes.</summary>
    public void Set(string text)
    {
        if (Write == null)
            throw new FormatException(Press == null ? $"{Name} can only be read" : $"{Name} is a button: press it");
        Write(Parse(text.Trim()));
    }

    object? Parse(string text)
    {
        // A nullable type is parsed as the type inside it, so an empty text for an int? is an
        // error and doesn't mean null.
        var type = Nullable.GetUnderlyingType(Type) ?? Type;
        if (type == typeof(bool))
            return text.ToLowerInvariant() switch
            {
                "true" or "on" or "yes" or "1" => true,
                "false" or "off" or "no" or "0" => false,
                _ => throw new FormatException($"{Name} is on or off, not {text}"),
            };
        if (type.IsEnum)
            return Enum.TryParse(type, text, ignoreCase: true, out var value) && Enum.IsDefined(type, value!) ? value
                : throw new FormatException($"{Name} is one of {string.Join(", ", Enum.GetNames(type))}, not {text}");
        try
        {
            // TimeSpan has its own branch because Convert.ChangeType can't make one from text. The
            // invariant culture makes "0.5" mean the same on every device. "1.5" for an int ends
            // in the message that it takes a whole number.
            return type == typeof(TimeSpan) ? TimeSpan.Parse(text, CultureInfo.InvariantCulture) : Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or InvalidCastException)
        {
            throw new FormatException($"{Name} takes {Kind(type)}, not {text}");
        }
    }

    static string Kind(Type type) => type == typeof(DateTime) ? "a date" : type == typeof(TimeSpan) ? "a time such as 1.12:00 (a day and a half)"
        : type == typeof(int) || type == typeof(long) ? "a whole number" : "a number";

    /// <summary>"NextDay" reads "Next Day".</summary>
    internal static string Spaced(string name) =>
        string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) && !char.IsUpper(name[i - 1]) ? $" {letter}" : $"{letter}"));
}
