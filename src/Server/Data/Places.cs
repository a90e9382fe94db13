namespace Server;

/// <summary>Where the server's own files and folders stand. What can't be one of them, such as a folder in a file's place, is moved aside.</summary>
static class Places
{
    public const string Data = "players.db", Log = Data + "-wal", LogIndex = Data + "-shm", Sums = "players.sums", Lock = "players.lock", Copies = "copies", Knobs = "knobs.json", Mail = "mail", Content = "content";

    public const string Damaged = ".damaged";

    public static void Clear(string data, Troubles? troubles)
    {
        Directory.CreateDirectory(data);
        foreach (var name in new[] { Data, Log, LogIndex, Sums, Lock, Knobs })
            if (Path.Combine(data, name) is var file && Directory.Exists(file))
                MoveAside(file, Directory.Move);
        foreach (var name in new[] { Copies, Mail, Content })
            if (Path.Combine(data, name) is var folder && File.Exists(folder))
                MoveAside(folder, File.Move);

        void MoveAside(string place, Action<string, string> move)
        {
            var aside = Enumerable.Range(1, int.MaxValue).Select(number => $"{place}{Damaged}-{number}").First(free => !Path.Exists(free));
            move(place, aside);
            troubles?.Add($"{place} wasn't what the game server keeps there. It is kept: {aside}");
        }
    }
}
