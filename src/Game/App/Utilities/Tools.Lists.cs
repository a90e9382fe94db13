using System.Globalization;

namespace Game;

/// <summary>Small tools that every subsystem uses.</summary>
public static partial class Tools
{
    /// <summary>The parts of the text between the separators, empty ones left out.</summary>
    public static List<T> BuildListFromString<T>(string? values, char split = '|') =>
        (values ?? "").Split(split, StringSplitOptions.RemoveEmptyEntries)
            .Select(part => (T)Convert.ChangeType(part, typeof(T), CultureInfo.InvariantCulture)).ToList();

    public static string BuildStringFromCollection<T>(IEnumerable<T> values, char split = '|') => string.Join(split, values);

    public static void Shuffle<T>(T[] array)
    {
        for (var i = 0; i < array.Length; i++)
            Swap(ref array[i], ref array[Random.Shared.Next(array.Length)]);
    }

    public static T GetRandom<T>(params T[] arr) => arr[Random.Shared.Next(arr.Length)];

    public static void Swap<T>(ref T lhs, ref T rhs) => (lhs, rhs) = (rhs, lhs);

    /// <summary>An index, as likely as its weight; the last one when all weigh nothing.</summary>
    public static int ChooseRandomWithProbs(float[] probs)
    {
        var point = Random.Shared.NextSingle() * probs.Sum();
        for (var i = 0; i < probs.Length; i++)
        {
            if (point < probs[i])
                return i;
            point -= probs[i];
        }
        return probs.Length - 1;
    }

    /// <summary>The runs of items between those that split.</summary>
    public static List<List<T>> Split<T>(IEnumerable<T> source, Func<T, bool> split) => GetArrList(source, item => !split(item));

    /// <summary>The runs of neighbouring items that are taken.</summary>
    public static List<List<T>> GetArrList<T>(IEnumerable<T> source, Func<T, bool> take)
    {
        var runs = new List<List<T>>();
        var isInRun = false;
        foreach (var item in source)
        {
            var wasInRun = isInRun;
            isInRun = take(item);
            if (!isInRun)
                continue;
            if (!wasInRun)
                runs.Add([]);
            runs[^1].Add(item);
        }
        return runs;
    }

    public static List<T> ToList<T>(T obj) => [obj];

    /// <summary>A built-in text, or null when there is none.</summary>
    public static string? ReadFileContent(string path) => Resources.Text(path);

    public static string[] SeparateLines(string lines) => lines.ReplaceLineEndings("\n").Split('\n');
}
