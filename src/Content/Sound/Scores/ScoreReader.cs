/*
 * Reads a file line by line: "clip" or "series" opens a new builder, and other lines go to the
 * latest one, as a setting or as a line of notes or chords. Once all lines are read, the builders
 * write out their scores. Mistakes in the text surface as exceptions from parsing, indexing or
 * lookups, which become one ContentException with the file and line.
 */
using System.Globalization;

namespace Content.Sound;

/// <summary>Reads pieces written in the notation that content/music/README.md explains.</summary>
static class ScoreReader
{
    public static IReadOnlyList<Score> Read(string file, IReadOnlyDictionary<string, Instrument> instruments)
    {
        var builders = new List<ScoreBuilder>();
        var number = 0;
        try
        {
            foreach (var line in File.ReadLines(file))
            {
                number++;
                var words = line.Split("//")[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
                // Exactly two words open a piece. A line before the first piece finds no builder,
                // and the failed index is reported by the catch below.
                if (words is ["clip" or "series", var name])
                    builders.Add(new(name, instruments) { IsSeries = words[0] == "series" });
                else if (words.Length > 0)
                    Apply(builders[^1], words[0], words[1..]);
            }
            // Spreading the results here runs the lazy ones inside the try. The number then stands
            // at the last line, so faults found while building carry that one.
            return [.. builders.SelectMany(builder => builder.Build())];
        }
        catch (Exception exception) when (exception is FormatException or IndexOutOfRangeException or ArgumentOutOfRangeException or KeyNotFoundException)
        {
            throw new ContentException($"{Path.GetFileName(file)}, line {number}: {exception.Message}");
        }
    }

    static void Apply(ScoreBuilder builder, string keyword, string[] words)
    {
        var score = builder.Score;
        switch (keyword)
        {
            // A tempo of 120 gives 60 / 120 = 0.5 seconds per beat, while "beat" sets those
            // seconds directly.
            case "tempo": builder.Score = score with { SecondsPerBeat = 60 / Number(words[0]) }; break;
            case "beat": builder.Score = score with { SecondsPerBeat = Number(words[0]) }; break;
            case "bar": builder.BeatsPerBar = Number(words[0]); break;
            case "loop": builder.Score = score with { Loop = true }; break;
            case "swing": builder.Score = score with { Swing = Number(words[0]) }; break;
            case "loose": builder.Score = score with { Looseness = Number(words[0]) }; break;
            case "loudness": builder.Score = score with { Loudness = Number(words[0]) }; break;
            case "room": builder.Score = score with { Room = Number(words[0]), RoomLevel = Number(words[1]) }; break;
            case "voice": builder.AddVoice(words[0], words[1], voice => SetUp(voice, words[2..])); break;
            case "section": builder.StartSection(words[0]); break;
            case "order": builder.Order = words; break;
            // Any other word names a voice or the chords. A misspelt keyword thus fails as an
            // unknown instrument, unless a voice or instrument bears that name.
            default: builder.AddLine(keyword, string.Join(' ', words)); break;
        }
    }

    /// <summary>
    /// Settings come in pairs of name and value; a leftover word forms a chunk of one, matches no
    /// case and is refused.
    /// </summary>
    static Voice SetUp(Voice voice, string[] settings) => settings.Chunk(2).Aggregate(voice, (set, setting) => setting switch
    {
        ["level", var level] => set with { Level = Number(level) },
        ["pan", var pan] => set with { LetterWheel = Number(pan) },
        ["from", var lowest] => set with { Lowest = Pitch.Parse(lowest) },
        _ => throw new FormatException($"a voice has no \"{string.Join(' ', setting)}\""),
    });

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
