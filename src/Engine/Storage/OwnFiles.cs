namespace Engine;

/// <summary>
/// Files in a folder that is the program's own. They are written whole or not at all; rights that were lost are given back, and what stands in
/// their place is moved aside.
/// </summary>
public static class OwnFiles
{
    const UnixFileMode FileRights = UnixFileMode.UserRead | UnixFileMode.UserWrite, FolderRights = FileRights | UnixFileMode.UserExecute;

    public static void MakeFolder(string folder) => Use(folder, () => Directory.CreateDirectory(folder), isFolder: true);

    /// <summary>Null when there is none.</summary>
    public static byte[]? Read(string file)
    {
        byte[]? bytes = null;
        try
        {
            Use(file, () => bytes = File.ReadAllBytes(file));
        }
        catch (Exception exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
        {
        }
        return bytes;
    }

    /// <summary>What was there stays until all of the new is written.</summary>
    /// <param name="spare">Bytes that the file can grow by even on a disk that is full by then, if there is room for them now.</param>
    public static void Write(string file, byte[] bytes, int spare = 0)
    {
        var fresh = file + ".new";
        MakeFolder(Path.GetDirectoryName(file)!);
        try
        {
            Use(fresh, () => Fill(fresh, bytes, spare));
            Use(file, () => File.Move(fresh, file, overwrite: true));
        }
        catch
        {
            // What was begun takes room on a disk that may be full.
            File.Delete(fresh);
            throw;
        }
    }

    /// <summary>Writes over what is there: only for a file that nobody needs.</summary>
    /// <param name="spare">As in <see cref="Write"/>.</param>
    internal static void Fill(string file, byte[] bytes, int spare)
    {
        try
        {
            using var handle = File.OpenHandle(file, FileMode.Create, FileAccess.Write, preallocationSize: bytes.Length + spare);
            RandomAccess.Write(handle, bytes, 0);
        }
        catch (IOException)
        {
            File.WriteAllBytes(file, bytes);
        }
    }

    public static bool IsDiskFull(Exception exception) =>
        OperatingSystem.IsWindows() ? (exception.HResult & 0xFFFF) is 39 or 112 : exception.HResult is 28 or 69 or 122;

    /// <summary>Tries it once more where something could be mended.</summary>
    public static void Use(string path, Action use, bool isFolder = false)
    {
        try
        {
            use();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (!Mend(path, isFolder))
                throw;
            use();
        }
    }

    static bool Mend(string path, bool isFolder)
    {
        try
        {
            var isMended = !isFolder && GiveRights(Path.GetDirectoryName(path)!, FolderRights);
            if (isFolder ? !File.Exists(path) : !Directory.Exists(path))
                return Path.Exists(path) && GiveRights(path, isFolder ? FolderRights : FileRights) || isMended;
            Directory.Move(path, Enumerable.Range(1, int.MaxValue).Select(number => $"{path}.aside{number}").First(free => !Path.Exists(free)));
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>False when they were there.</summary>
    static bool GiveRights(string path, UnixFileMode wanted)
    {
        if (OperatingSystem.IsWindows())
        {
            var attributes = File.GetAttributes(path);
            File.SetAttributes(path, attributes & ~FileAttributes.ReadOnly);
            return (attributes & FileAttributes.ReadOnly) != 0;
        }
        var rights = File.GetUnixFileMode(path);
        File.SetUnixFileMode(path, rights | wanted);
        return (rights & wanted) != wanted;
    }
}
