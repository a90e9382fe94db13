using System.Collections;

namespace Game;

public partial class CategoryPackData
{
    public static readonly List<CategoryPackInfo> packList = [];

    /// <summary>Takes the economy's list of seasons; entries that aren't complete or name no pack are skipped.</summary>
    public static void LimitPacks(object? seasons)
    {
        foreach (var season in (seasons as IList)?.OfType<IDictionary>() ?? [])
            if (LooseValue.TryRead<int>(season["id"], out var id) && LooseValue.TryRead<DateTime>(season["start_date"], out var start)
                && LooseValue.TryRead<float>(season["duration"], out var days))
                packList.Find(pack => pack.packId == id)?.SetTimeLimited(start, days);
    }
}
