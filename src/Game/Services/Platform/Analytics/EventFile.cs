using System.Collections;
using System.Text;
using System.Threading.Channels;
using Channel = System.Threading.Channels.Channel;

namespace Game;

/// <summary>
/// An outside analytics service: what it is told becomes a line of JSON in a file of its own, beside the player's data. The game never waits for it.
/// Where the file can't be written, the recording ends and nothing else.
/// </summary>
public sealed class EventFile
{
    const int Longest = 4 << 20;

    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);
    static readonly List<EventFile> open = [];

    readonly Channel<Dictionary<string, object?>> told = Channel.CreateUnbounded<Dictionary<string, object?>>(new() { SingleReader = true });
    readonly Dictionary<string, object?> user = [];
    readonly string path;
    readonly int longest;
    readonly Task writing;

    static EventFile() => AppDomain.CurrentDomain.ProcessExit += (_, _) => CloseAll();

    EventFile(string path, int longest)
    {
        (this.path, this.longest) = (path, longest);
        writing = Task.Run(WriteAll);
    }

    /// <summary>Null while nothing outlives the process.</summary>
    /// <param name="longest">In bytes. The oldest lines make room for new ones.</param>
    public static EventFile? Open(string service, int longest = Longest)
    {
        if (Preferences.Folder is not { } folder)
            return null;
        var file = new EventFile(Path.Combine(folder, "analytics", service + ".jsonl"), longest);
        open.Add(file);
        return file;
    }

    /// <summary>What was told is written when it returns.</summary>
    public static void CloseAll()
    {
        foreach (var file in open)
            file.told.Writer.TryComplete();
        Task.WaitAll([.. open.Select(file => file.writing)], patience);
        open.Clear();
    }

    public void WriteEvent(string name, Dictionary<string, object>? properties = null) => Write("event", name, properties);

    /// <summary>Only what is new of it becomes a line.</summary>
    public void WriteUser(Dictionary<string, object> properties) => Write("user", null, properties);

    void Write(string kind, string? name, Dictionary<string, object>? properties)
    {
        var line = new Dictionary<string, object?> { ["at"] = DateTimeCheat.UtcNow.ToString("O"), [kind] = name };
        if (properties != null)
            line[name == null ? kind : "properties"] = Copy(properties);
        told.Writer.TryWrite(line);
    }

    /// <summary>The game goes on changing what it has told.</summary>
    static object? Copy(object? value)
    {
        switch (value)
        {
            case null or string or bool or int or long or float or double or decimal:
                return value;
            case IDictionary map:
                var copy = new Dictionary<string, object?>(map.Count);
                foreach (DictionaryEntry entry in map)
                    copy[entry.Key.ToString()!] = Copy(entry.Value);
                return copy;
            case IEnumerable list:
                return list.Cast<object?>().Select(Copy).ToList();
            default:
                return value.ToString();
        }
    }

    async Task WriteAll()
    {
        try
        {
            while (await told.Reader.WaitToReadAsync())
            {
                var lines = new StringBuilder();
                while (lines.Length < longest / 4 && told.Reader.TryRead(out var line))
                    if (IsNews(line))
                        lines.Append(Json.Write(WithoutSecrets("", line))).Append('\n');
                Append(lines.ToString());
            }
        }
        catch (Exception exception)
        {
            told.Writer.TryComplete();
            Log.Warning($"Analytics are no longer recorded: {exception.Message}");
        }
    }

    bool IsNews(Dictionary<string, object?> line)
    {
        if (line.GetValueOrDefault("user") is not Dictionary<string, object?> properties)
            return true;
        foreach (var (name, value) in properties)
            if (user.TryGetValue(name, out var known) && Equals(known, value))
                properties.Remove(name);
            else
                user[name] = value;
        return properties.Count > 0;
    }

    /// <summary>Everything that goes out passes here.</summary>
    static object? WithoutSecrets(string name, object? value) => value switch
    {
        _ when Secrets.IsNamed(name) => Secrets.Hidden,
        string text => Secrets.Hide(text),
        Dictionary<string, object?> map => map.ToDictionary(entry => entry.Key, entry => WithoutSecrets(entry.Key, entry.Value)),
        List<object?> list => list.ConvertAll(item => WithoutSecrets(name, item)),
        _ => value,
    };

    void Append(string lines)
    {
        OwnFiles.MakeFolder(Path.GetDirectoryName(path)!);
        var bytes = Encoding.UTF8.GetBytes(lines);
        if (new FileInfo(path) is { Exists: true } file && file.Length + bytes.Length > longest)
            DropOldest();
        OwnFiles.Use(path, () => File.AppendAllBytes(path, bytes));
    }

    void DropOldest()
    {
        var kept = OwnFiles.Read(path).AsSpan();
        kept = kept[(kept.Length / 2)..];
        OwnFiles.Write(path, kept[(kept.IndexOf((byte)'\n') + 1)..].ToArray());
        // The lines that told of the user are gone.
        user.Clear();
    }
}
