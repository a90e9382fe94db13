namespace Content;

/// <summary>What other checkouts of the same repository have made of the same inputs: `git worktree` gives each a folder of its own, and art takes minutes.</summary>
sealed class MadeBefore
{
    const int Kept = 12;

    readonly string? folder;

    /// <param name="authored">Below the root of the checkout.</param>
    public MadeBefore(string authored)
    {
        // In a further checkout .git is a file that names its part of the first one's folder.
        var git = Path.Combine(authored, "../.git");
        if (File.Exists(git) && File.ReadAllText(git).Trim() is ['g', 'i', 't', 'd', 'i', 'r', ':', ' ', .. var own])
            folder = Path.GetFullPath(Path.Combine(own, "../../made"));
    }

    /// <summary>Keeps the others from making the same at the same time. Null where nobody else could.</summary>
    public IDisposable? Lock(string name, string stamp)
    {
        if (folder == null)
            return null;
        Directory.CreateDirectory(folder);
        while (true)
            try
            {
                return new FileStream(Path.Combine(folder, $"{name}-{stamp[..16]}.lock"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);
            }
            catch (IOException)
            {
                Thread.Sleep(500);
            }
    }

    /// <summary>Writes what was made before; false when there is nothing.</summary>
    public bool Fetch(string name, string stamp, Workspace workspace)
    {
        if (PlaceOf(name, stamp) is not { } place || !Directory.Exists(place))
            return false;
        foreach (var file in Directory.EnumerateFiles(place, "*", SearchOption.AllDirectories))
            workspace.Write(Path.GetRelativePath(place, file), File.ReadAllBytes(file));
        Directory.SetLastWriteTimeUtc(place, DateTime.UtcNow);
        return true;
    }

    public void Keep(string name, string stamp, string output, IEnumerable<string> written)
    {
        if (PlaceOf(name, stamp) is not { } place || Directory.Exists(place))
            return;
        var half = place + ".new";
        foreach (var path in written)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(half, path))!);
            File.Copy(Path.Combine(output, path), Path.Combine(half, path), overwrite: true);
        }
        if (Directory.Exists(half))
            Directory.Move(half, place);
        foreach (var old in Directory.GetDirectories(folder!, $"{name}-*").OrderByDescending(Directory.GetLastWriteTimeUtc).Skip(Kept))
            Directory.Delete(old, recursive: true);
    }

    string? PlaceOf(string name, string stamp) => folder == null ? null : Path.Combine(folder, $"{name}-{stamp[..16]}");
}
