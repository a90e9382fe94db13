/*
 * Turns decoded server data into typed records, each filled by its own Decode; a value that isn't
 * a list gives an empty list.
 */
using System.Collections;

namespace Game;

static class ServerList
{
    /// <summary>Entries that aren't records are left out.</summary>
    public static List<T> Read<T>(object? list) where T : EncodableModel, new() =>
        (list as IList)?.OfType<IDictionary>().Select(Read<T>).ToList() ?? [];

    public static T Read<T>(IDictionary entry) where T : EncodableModel, new()
    {
        var record = new T();
        record.Decode(entry, EncodableModel.TemplateModel.Server);
        return record;
    }
}
