namespace Trials;

static class Folders
{
    /// <summary>Levels after which nobody is taken by the hand any more, and some coins are earned.</summary>
    const int Levels = 12;

    /// <summary>The data of a player who has come some way.</summary>
    public static void Play(string program, string data, string title = "Tandrel")
    {
        using var game = new PlayedGame(program, data, options: ["--title", title]);
        for (var level = 0; level < Levels; level++)
        {
            game.FindMove();
            game.Do("solve", "wait 2");
        }
        game.Quit();
    }

    public static void Copy(string from, string to)
    {
        foreach (var folder in Directory.GetDirectories(from, "*", SearchOption.AllDirectories).Prepend(from))
            Directory.CreateDirectory(to + folder[from.Length..]);
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
            File.Copy(file, to + file[from.Length..]);
    }

    public static void Renew(string folder)
    {
        if (Directory.Exists(folder))
            Delete(folder);
        Directory.CreateDirectory(folder);
    }

    /// <summary>Whatever rights its parts have lost. A game that has ended in this process may still be writing a last file.</summary>
    public static void Delete(string folder)
    {
        for (var tries = 50; ; tries--)
            try
            {
                GiveRights(folder);
                Directory.Delete(folder, recursive: true);
                return;
            }
            catch (IOException) when (tries > 0)
            {
                Thread.Sleep(100);
            }
    }

    static void GiveRights(string folder)
    {
        if (OperatingSystem.IsWindows())
            return;
        File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        foreach (var inner in Directory.GetDirectories(folder))
            GiveRights(inner);
    }
}
