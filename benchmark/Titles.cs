using Engine;
using Game;
using static Benchmark.Redraws;

namespace Benchmark;

/// <summary>Each title's screens beside drawing them whole, and what its start costs.</summary>
static class Titles
{
    public static IEnumerable<Row> Measure()
    {
        foreach (var title in FamilyTitle.All)
        {
            Begin(540, 960, playerLevel: 30, title.Name);
            yield return Compare($"{title.Shown}'s lobby left alone", 0.1);
            Play("tap Play", "wait 5");
            Popups.CloseAll();
            Play("wait 3");
            // A title whose levels come from the server has none here.
            if (!Scenes.FindAll<IPlayable>().Any(level => level.IsOpen))
                continue;
            yield return Compare($"{title.Shown}'s level left alone", 0.1);
            yield return Compare($"{title.Shown}'s level as it is played", 0.5, "solve");
        }
        foreach (var row in Starts.MeasureTitles())
            yield return row;
    }
}
