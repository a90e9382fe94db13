namespace Game;

/// <summary>All that a title's levels come from, in memory.</summary>
public sealed class LevelData
{
    const string English = "en";

    public readonly List<LevelCurve> Curves = [], FeatureCurves = [];

    /// <summary>Only the language that is played is read.</summary>
    readonly Dictionary<string, Lazy<WordGroups>> words = [];

    public static LevelData Read(LevelFiles files, IEnumerable<string> languages, IReadOnlyList<string> buckets, IReadOnlyList<string> featureBuckets)
    {
        var data = new LevelData();
        foreach (var language in languages)
        {
            var levels = buckets.Concat(featureBuckets).Select(bucket => files.PathOf(language, bucket)).Distinct()
                .ToDictionary(path => path, path => files.ReadLevels(path, language));
            data.Curves.AddRange(Curves(buckets));
            data.FeatureCurves.AddRange(Curves(featureBuckets));
            data.words[language] = new(() => files.ReadWords(language));

            IEnumerable<LevelCurve> Curves(IEnumerable<string> wanted) =>
                from bucket in wanted let curve = levels[files.PathOf(language, bucket)] where curve != null select new LevelCurve(language, bucket, curve);
        }
        return data;
    }

    public WordGroups WordsOf(string language) => (words.GetValueOrDefault(language) ?? words[English]).Value;
}
