using System.Collections;

namespace Game;

/// <summary>
/// The most stars of each challenge that was completed. They stay under the challenge's own day: no clock, time zone or new month gives a challenge twice or
/// takes one away. What the server knows is added to it.
/// </summary>
public sealed class DailyChallengeResults
{
    const string Saved = "dc_results";

    /// <summary>Two months and some days.</summary>
    const int MostKept = 150;

    readonly OrderedDictionary<DailyChallenge, int> stars = [];

    public DailyChallengeResults()
    {
        if (Json.Read(Preferences.GetText(Saved)) is IDictionary stored)
            foreach (DictionaryEntry entry in stored)
                if (DailyChallenge.Parse($"{entry.Key}") is { } challenge && LooseValue.TryRead<int>(entry.Value, out var count))
                    stars[challenge] = count;
    }

    /// <summary>Null when it was never completed.</summary>
    public int? this[DailyChallenge challenge] => stars.TryGetValue(challenge, out var count) ? count : null;

    public IEnumerable<KeyValuePair<DailyChallenge, int>> Of(DateOnly month) => stars.Where(result => (result.Key.Day.Year, result.Key.Day.Month) == (month.Year, month.Month));

    public int StarsIn(DateOnly month) => Of(month).Sum(result => result.Value);

    /// <summary>Returns how many stars more it has now than it had.</summary>
    public int Add(DailyChallenge challenge, int count)
    {
        var before = this[challenge];
        if (before >= count)
            return 0;
        stars[challenge] = count;
        while (stars.Count > MostKept)
            stars.RemoveAt(0);
        Save();
        return count - (before ?? 0);
    }

    public void Clear()
    {
        stars.Clear();
        Save();
    }

    void Save()
    {
        Preferences.SetText(Saved, Json.Write(stars.ToDictionary(result => result.Key.ToString(), result => result.Value)));
        PreferenceSaver.SavePlayerPrefs();
    }
}
