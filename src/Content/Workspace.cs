using System.Text;

namespace Content;

/// <summary>Where makers read from and write to. Output paths are resource paths with their file's extension.</summary>
public sealed class Workspace(string authored, string output)
{
    readonly List<string> written = [];

    /// <summary>Every file written, as a path below the output folder.</summary>
    public IReadOnlyList<string> Written => written;

    public string Authored(string path) => Path.Combine(authored, path);

    /// <summary>A file or folder inside an installed package.</summary>
    public string Package(string name, string path = "") => Path.Combine(authored, "node_modules", name, path);

    public void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public void Write(string path, byte[] bytes)
    {
        var file = Path.Combine(output, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
        lock (written)
            written.Add(path);
    }
}
