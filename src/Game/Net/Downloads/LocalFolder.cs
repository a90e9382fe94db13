namespace Game;

/// <summary>Where what was fetched is kept, beside the player's data.</summary>
static class LocalFolder
{
    /// <summary>Null while nothing outlives the process.</summary>
    public static string? Named(string name) => Preferences.Folder is { } home ? Path.Combine(home, name) : null;

    /// <summary>Null for a name that would lead elsewhere: many come from the server.</summary>
    public static string? File(string? folder, string name) =>
        folder != null && name.Length > 0 && name is not "." and not ".." && name.IndexOfAny(['/', '\\', ':', '\0']) < 0 ? Path.Combine(folder, name) : null;

    /// <summary>Whole or not at all; false when it can't be kept.</summary>
    public static bool Write(string? file, byte[] bytes)
    {
        if (file == null)
            return false;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            System.IO.File.WriteAllBytes(file + ".new", bytes);
            System.IO.File.Move(file + ".new", file, overwrite: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be kept: {exception.Message}");
            return false;
        }
    }
}
