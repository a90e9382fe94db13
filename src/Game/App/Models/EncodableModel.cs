/*
 * Copies marked fields between a record and a dictionary, under the server's names or those of the
 * preference store. Reflection finds the fields once for each runtime type, and Encode, Decode and
 * Merge all walk that cached list. On the way in, TryFit turns the loosely typed JSON values into
 * the field's type, calling itself for the items of lists. What it refuses leaves the field as it
 * was.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Game;

/// <summary>A record whose fields marked with <see cref="EncodeToSource"/> go into a dictionary and come back from it.</summary>
public abstract class EncodableModel
{
    public enum TemplateModel { Server, PlayerPrefs }

    /// <summary>
    /// Shared by all records and keyed by their runtime type, so the attributes are read only at a
    /// type's first use.
    /// </summary>
    static readonly Dictionary<Type, (FieldInfo Field, EncodeToSource Names)[]> markedFields = [];

    (FieldInfo Field, EncodeToSource Names)[] Marked
    {
        get
        {
            if (!markedFields.TryGetValue(GetType(), out var marked))
                markedFields[GetType()] = marked = FindMarked(GetType());
            return marked;
        }
    }

    public virtual Dictionary<string, object?> Encode(TemplateModel destination)
    {
        var encoded = new Dictionary<string, object?>();
        EncodeIntoDictionary(ref encoded, destination);
        return encoded;
    }

    /// <summary>
    /// Overwrites entries of the same name and leaves the others. Values go in as they are, so a
    /// list in the dictionary is the record's own list.
    /// </summary>
    public virtual void EncodeIntoDictionary(ref Dictionary<string, object?> source, TemplateModel destination)
    {
        foreach (var (field, names) in Marked)
            source[NameIn(destination, names)] = field.GetValue(this);
    }

    /// <summary>A field whose entry is missing or doesn't fit keeps its value.</summary>
    public virtual void Decode(IDictionary jasonObject, TemplateModel sourceModel)
    {
        foreach (var (field, names) in Marked)
        {
            var name = NameIn(sourceModel, names);
            if (!jasonObject.Contains(name))
            {
                if (Logger.EncodableModel)
                    Log.Warning($"DECODE WARNING: {name} doesn't exist in {sourceModel} JsonObject: {PrettyPrint.printJSON(jasonObject)}");
            }
            else if (TryFit(jasonObject[name], field.FieldType, out var value))
                field.SetValue(this, value);
            else
                Log.Warning($"{GetType().Name}.{field.Name} can't take the {name} '{jasonObject[name]}'");
        }
    }

    public virtual void Merge(EncodableModel model)
    {
        // Only a record of exactly the same type is merged; with another one nothing changes.
        // Lists and other objects are shared afterwards, not copied.
        if (model.GetType() != GetType())
            return;
        foreach (var (field, _) in Marked)
            field.SetValue(this, field.GetValue(model));
    }

    /// <summary>Inherited fields take no part.</summary>
    static (FieldInfo, EncodeToSource)[] FindMarked(Type type) => [..
        from field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
        let names = field.GetCustomAttribute<EncodeToSource>()
        where names != null
        select (field, names)];

    static string NameIn(TemplateModel model, EncodeToSource names) => model == TemplateModel.Server ? names.serverName : names.prefsName;

    /// <summary>
    /// Tries the special types first, then takes an entry that already has the right type as it is,
    /// and converts only the rest. The long 5 for an int field passes all earlier checks and
    /// becomes 5 in TryConvert.
    /// </summary>
    static bool TryFit(object? entry, Type type, out object? value)
    {
        value = entry;
        if (type == typeof(IDictionary))
            value = entry as IDictionary;
        else if (type == typeof(decimal))
        {
            // Reads the number from its text, so 5 and "1e3" both fit, the latter as 1000. A null
            // doesn't parse and is refused.
            var isNumber = decimal.TryParse(entry?.ToString(), NumberStyles.Any, null, out var number);
            value = number;
            return isNumber;
        }
        else if (entry == null)
            return !type.IsValueType;
        else if (!type.IsInstanceOfType(entry))
            return ItemType(type) is { } item ? TryFitList(entry, type, item, out value) : TryConvert(entry, type, out value);
        return true;
    }

    static Type? ItemType(Type list) => list.IsArray ? list.GetElementType() : list.IsGenericType && list.GetGenericTypeDefinition() == typeof(List<>) ? list.GenericTypeArguments[0] : null;

    /// <summary>The JSON reader gives lists of any kind of values. One that doesn't fit refuses the whole list.</summary>
    static bool TryFitList(object entry, Type type, Type itemType, out object? value)
    {
        value = null;
        if (entry is not IList entries)
            return false;
        // An array comes first in either case, because the constructor of List takes it as its
        // source. The longs 1 and 2 for a List of int become an int array and then the list; with
        // "x" among them the method returns false and no list is made.
        var items = Array.CreateInstance(itemType, entries.Count);
        for (var i = 0; i < entries.Count; i++)
            if (TryFit(entries[i], itemType, out var item))
                items.SetValue(item, i);
            else
                return false;
        value = type.IsArray ? items : Activator.CreateInstance(type, items);
        return true;
    }

    /// <summary>The JSON reader gives whole numbers as long and others as double.</summary>
    static bool TryConvert(object entry, Type type, out object? value)
    {
        value = null;
        try
        {
            // Enum.Parse takes names and numbers alike: for TemplateModel both "PlayerPrefs" and 1
            // give PlayerPrefs. ChangeType rounds halves to the even number, so 2.5 becomes the
            // int 2, while 3000000000 overflows an int and is refused.
            value = type.IsEnum ? Enum.Parse(type, entry.ToString()!) : Convert.ChangeType(entry, type);
            return true;
        }
        catch (Exception exception) when (exception is InvalidCastException or FormatException or OverflowException or ArgumentException)
        {
            return false;
        }
    }
}
