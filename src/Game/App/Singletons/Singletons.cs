namespace Game;

static class Singletons
{
    /// <summary>The one in the loaded scenes. Of several, which is reported, the last.</summary>
    public static T? FindLast<T>() where T : Component
    {
        var loaded = Scenes.FindAll<T>().ToList();
        if (loaded.Count > 1)
            ClientErrors.Report(DFilters.dev.NA, DFilters.DEFAULT, null, $"{typeof(T).Name} found: {loaded.Count} (more details below)"
                + string.Concat(loaded.Select((one, index) => $"\n instances[{index}] = {one.Name}")));
        return loaded.LastOrDefault();
    }
}
