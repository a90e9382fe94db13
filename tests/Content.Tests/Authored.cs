namespace Content.Tests;

/// <summary>The repository's own content folder.</summary>
static class Authored
{
    public static Workspace Workspace { get; } = new(Find(new(AppContext.BaseDirectory)), Path.GetTempPath());

    static string Find(DirectoryInfo folder) =>
        File.Exists(Path.Combine(folder.FullName, "content", "package.json")) ? Path.Combine(folder.FullName, "content") : Find(folder.Parent!);
}
