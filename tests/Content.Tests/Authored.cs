namespace Content.Tests;

/// <summary>The repository's own content folder.</summary>
static class Authored
{
    public static string Folder { get; } = Find(new(AppContext.BaseDirectory));

    static string Find(DirectoryInfo folder) =>
        File.Exists(Path.Combine(folder.FullName, "content", "package.json")) ? Path.Combine(folder.FullName, "content") : Find(folder.Parent!);
}
