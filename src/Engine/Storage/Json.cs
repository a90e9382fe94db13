/*
 * Turns JSON text into plain objects or records and writes such values back. Reading repairs
 * escapes for half characters, parses leniently into a document, then converts its elements while
 * that document is still open. Writing walks the value recursively: scalars, maps and lists go
 * straight to one writer, and other types go to the serializer. A converter leads members declared
 * as object back into the same walk, so nested values follow the same rules.
 */
using System.Collections;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// JSON text as plain values and back: maps that keep their order, lists, texts, whole numbers as long, others as double, true and false.
/// Typed records are read and written by their public fields and properties.
/// </summary>
public static partial class Json
{
    static readonly JsonDocumentOptions lenient = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    /// <summary>For writing records.</summary>
    static JsonSerializerOptions Typed => field ??= new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new PlainValues() },
    };

    /// <summary>Null for text that isn't JSON.</summary>
    public static object? Read(string text)
    {
        try
        {
            // Plain copies every value into objects of its own, so the result outlives the
            // document, which is disposed on return.
            using var document = JsonDocument.Parse(Bytes(text), lenient);
            return Plain(document.RootElement);
        }
        // The latter for a text whose characters don't fit together.
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>Null for text that isn't JSON or doesn't fit the type. What is null in a list or map is left out.</summary>
    public static T? Read<T>(string text) where T : class
    {
        // Parsing empty text would throw and end in null as well; this spares the exception.
        if (text.Length == 0)
            return null;
        try
        {
            using var document = JsonDocument.Parse(Bytes(text), lenient);
            var read = (T?)Read(document.RootElement, typeof(T));
            // Arrays are IList too, but their size is fixed and Remove would throw, so their nulls
            // stay.
            if (read is IList { IsFixedSize: false } list)
                while (list.Contains(null))
                    list.Remove(null);
            // Removing inside the loop relies on Dictionary, which allows removal while it is
            // enumerated.
            if (read is IDictionary map)
                foreach (DictionaryEntry entry in map)
                    if (entry.Value == null)
                        map.Remove(entry.Key);
            return read;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            return null;
        }
    }

    /// <summary>Half a character, which some programs write, stands for no text: a replacement character takes its place.</summary>
    static byte[] Bytes(string text) => Encoding.UTF8.GetBytes(
        text.Contains(@"\ud", StringComparison.OrdinalIgnoreCase) ? Escapes().Replace(text, escape => escape.Length == @"\ud800".Length ? @"\ufffd" : escape.Value) : text);

    [GeneratedRegex(@"\\u[dD][89abAB]..\\u[dD][c-fC-F]..|\\u[dD][89a-fA-F]..|\\.")]
    private static partial Regex Escapes();

    public static string Write(object? value, bool indented = false)
    {
        using var text = new MemoryStream();
        // The inner block ends before the text is taken, because disposing the writer flushes what
        // it still holds.
        using (var writer = new Utf8JsonWriter(text, new() { Indented = indented, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            Write(writer, value);
        // The buffer can be longer than what was written, so only Length bytes count.
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    static void Write(Utf8JsonWriter writer, object? value)
    {
        // The order of cases matters: texts and maps are enumerable too and must be caught before
        // the list case, as NaN and the infinities before the numbers, where the writer would
        // throw.
        switch (value)
        {
            case null:
                writer.WriteNullValue();
                break;
            case string text:
                writer.WriteStringValue(text);
                break;
            case bool flag:
                writer.WriteBooleanValue(flag);
                break;
            case int number:
                writer.WriteNumberValue(number);
                break;
            case long number:
                writer.WriteNumberValue(number);
                break;
            // JSON has no word for them.
            case double.NaN or double.PositiveInfinity or double.NegativeInfinity or float.NaN or float.PositiveInfinity or float.NegativeInfinity:
                writer.WriteNullValue();
                break;
            case double number:
                writer.WriteNumberValue(number);
                break;
            case float number:
                writer.WriteNumberValue(number);
                break;
            case decimal number:
                writer.WriteNumberValue(number);
                break;
            case IDictionary map:
                writer.WriteStartObject();
                foreach (DictionaryEntry entry in map)
                {
                    // Keys become text, so the number 1 is written as "1".
                    writer.WritePropertyName(entry.Key.ToString()!);
                    Write(writer, entry.Value);
                }
                writer.WriteEndObject();
                break;
            case IEnumerable list and not byte[]:
                writer.WriteStartArray();
                foreach (var item in list)
                    Write(writer, item);
                writer.WriteEndArray();
                break;
            default:
                // Byte arrays end up here as well and become one Base64 text instead of a list of
                // numbers. The runtime type is passed so that the members of the actual record are
                // written.
                JsonSerializer.Serialize(writer, value, value.GetType(), Typed);
                break;
        }
    }

    static object? Plain(JsonElement element)
    {
        switch (element.ValueKind)
        {
            case JsonValueKind.Object:
                var map = new OrderedDictionary<string, object?>();
                // A repeated name keeps its first place but takes the last value:
                // {"a":1,"b":2,"a":3} gives a = 3, then b = 2.
                foreach (var member in element.EnumerateObject())
                    map[member.Name] = Plain(member.Value);
                return map;
            case JsonValueKind.Array:
                return element.EnumerateArray().Select(Plain).ToList();
            case JsonValueKind.Number:
                // Without the cast both branches would become double. 5 gives a long; 5.0, 1e3 and
                // whole numbers beyond the range of long give a double.
                return element.TryGetInt64(out var whole) ? (object)whole : element.GetDouble();
            case JsonValueKind.String:
                return element.GetString();
            default:
                return element.ValueKind == JsonValueKind.Null ? null : element.GetBoolean();
        }
    }

    /// <summary>Members declared as object hold plain values too.</summary>
    sealed class PlainValues : JsonConverter<object>
    {
        public override object? Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Plain(JsonElement.ParseValue(ref reader));

        public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options) => Json.Write(writer, value);
    }
}
