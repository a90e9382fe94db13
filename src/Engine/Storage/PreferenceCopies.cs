namespace Engine;

/// <summary>What was remembered on each of the last days on which the program ran, when it first had something to remember.</summary>
sealed class PreferenceCopies(string folder)
{
    const int Days = 7;

    /// <summary>Those that can be read.</summary>
    public List<PreferenceState> Read()
    {
        var copies = new List<PreferenceState>();
        foreach (var file in Files())
            try
            {
                copies.Add(PreferenceState.Read(OwnFiles.Read(file)));
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"The copy {file} can't be read: {exception.Message}");
            }
        return copies;
    }

    /// <summary>Once a day.</summary>
    public void Keep(PreferenceState state)
    {
        var file = Path.Combine(folder, DateTime.Now.ToString("yyyy-MM-dd"));
        if (File.Exists(file))
            return;
        OwnFiles.Write(file, state.ToText());
        // By their changes, not their names: the clock may have been wrong on some days.
        foreach (var old in Files().OrderBy(copy => PreferenceState.Read(OwnFiles.Read(copy)).Last).SkipLast(Days))
            File.Delete(old);
    }

    string[] Files()
    {
        string[] files = [];
        OwnFiles.Use(folder, () => files = Directory.Exists(folder) ? Directory.GetFiles(folder) : [], isFolder: true);
        return files;
    }
}
