namespace Engine;

/// <summary>What was remembered on each of the last days on which the program ran, when it first had something to remember.</summary>
sealed class PreferenceCopies(string folder)
{
    const int Days = 7;

    static string Today => DateTime.Now.ToString("yyyy-MM-dd");

    public IEnumerable<PreferenceState> Read() => Files.Select(OwnFiles.Read).OfType<byte[]>().Select(text => PreferenceState.Read(text));

    /// <summary>Once a day.</summary>
    public void Keep(PreferenceState state)
    {
        var file = Path.Combine(folder, Today);
        if (File.Exists(file))
            return;
        OwnFiles.Write(file, state.ToText());
        foreach (var old in Files.Order().SkipLast(Days))
            File.Delete(old);
    }

    string[] Files => Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
}
