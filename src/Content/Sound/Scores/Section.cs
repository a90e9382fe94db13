namespace Content.Sound;

/// <summary>A stretch of a piece: a line of bars for the chords and for each voice. Shorter lines repeat until the longest has ended.</summary>
sealed class Section(double beatsPerBar)
{
    const string Chords = "chords";

    readonly Dictionary<string, List<Bar>> lines = [];

    public IEnumerable<string> Voices => lines.Keys.Where(name => name != Chords);

    public double Beats => lines.Values.Max(bars => bars.Sum(bar => bar.Beats));

    /// <summary>Bars share their time evenly among their words; without bar lines each word takes a beat.</summary>
    public void Add(string voice, string line)
    {
        if (!lines.TryGetValue(voice, out var bars))
            lines[voice] = bars = [];
        foreach (var bar in line.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            bars.Add(new(words, line.Contains('|') ? beatsPerBar : words.Length));
        }
    }

    /// <summary>The words of a voice, each with the chord that sounds when it starts.</summary>
    public IEnumerable<(Word Word, Chord? Chord)> Words(string voice)
    {
        var chords = lines.ContainsKey(Chords) ? Timed(Chords).ToList() : [];
        return Timed(voice).Select(word =>
            (word, chords.FindLast(chord => chord.Start <= word.Start + 1e-6) is { } chord ? Chord.Parse(chord.Text) : null));
    }

    IEnumerable<Word> Timed(string voice)
    {
        var bars = lines[voice];
        var start = 0.0;
        for (var bar = 0; start < Beats - 1e-6; bar = (bar + 1) % bars.Count)
        {
            var length = bars[bar].Beats / bars[bar].Words.Length;
            foreach (var text in bars[bar].Words)
            {
                yield return new(text, start, length);
                start += length;
            }
        }
    }

    sealed record Bar(string[] Words, double Beats);
}
