/*
 * Collects voices, sections and settings while a piece is read, all keyed by name so that a later
 * entry replaces an earlier one. Build then walks the sections in playing order with a running
 * start time, and Write turns the words of each voice into notes, in one list per voice across all
 * sections. Note names and chords are parsed only then, so mistakes in them show up in Build.
 */
namespace Content.Sound;

/// <summary>Gathers the voices and sections of a piece while its lines are read, then writes out every note.</summary>
sealed class ScoreBuilder(string name, IReadOnlyDictionary<string, Instrument> instruments)
{
    const double Accent = 4, Hush = -5;

    readonly Dictionary<string, Voice> voices = [];
    readonly Dictionary<string, Section> sections = [];
    Section? current;

    public Score Score { get; set; } = new(name);
    public double BeatsPerBar { get; set; } = 4;
    public string[] Order { get; set; } = [];

    /// <summary>Whether every beat becomes a clip of its own.</summary>
    public bool IsSeries { get; init; }

    public void AddVoice(string voice, string instrument, Func<Voice, Voice> setUp) => voices[voice] = setUp(new(Instrument(instrument)));

    /// <summary>
    /// The section takes the bar length that holds now; a later change reaches only sections
    /// started after it.
    /// </summary>
    public void StartSection(string section) => current = sections[section] = new(BeatsPerBar);

    public void AddLine(string voice, string line)
    {
        // A voice that was never set up plays the instrument of its own name. The chords are no
        // voice and need no instrument.
        if (voice != "chords" && !voices.ContainsKey(voice))
            AddVoice(voice, voice, plain => plain);
        if (current is null)
            StartSection("");
        current!.Add(voice, line);
    }

    public IEnumerable<Score> Build()
    {
        var notes = new Dictionary<string, List<Note>>();
        var start = 0.0;
        foreach (var section in Order.Length > 0 ? Order.Select(part => sections[part]) : sections.Values)
        {
            foreach (var voice in section.Voices)
            {
                if (!notes.TryGetValue(voice, out var written))
                    notes[voice] = written = [];
                Write(section, voice, start, written);
            }
            // The start moves on for all voices alike, so one that pauses in this section still
            // enters on time in a later one.
            start += section.Beats;
        }

        var score = Score with { Beats = start, Parts = [.. notes.Select(part => new Part(voices[part.Key], part.Value))] };
        // A series gives one score per whole beat: 4.5 beats make 4.
        return IsSeries ? Enumerable.Range(0, (int)start).Select(score.Excerpt) : [score];
    }

    Instrument Instrument(string instrument) =>
        instruments.TryGetValue(instrument, out var found) ? found : throw new FormatException($"no instrument is called \"{instrument}\"");

    void Write(Section section, string voice, double offset, List<Note> notes)
    {
        var sounding = 0;
        foreach (var (word, chord) in section.Words(voice))
        {
            var text = word.Text.TrimEnd('\'', ',');
            if (text == "-")
            {
                // The notes to hold are the last ones in the list. After a rest, or at the start
                // of a section, sounding is 0 and nothing grows longer.
                for (var i = notes.Count - sounding; i < notes.Count; i++)
                    notes[i] = notes[i] with { Length = notes[i].Length + word.Length };
                continue;
            }

            // Marks add up: "c4''" is 8 dB louder, "c4," is 5 dB softer, and "c4'," ends at -1 dB.
            var dynamic = word.Text[text.Length..].Sum(sign => sign == '\'' ? Accent : Hush);
            var pitches = text == "." ? [] : text.Split('+').SelectMany(part => Pitches(part, voices[voice], chord)).ToList();
            notes.AddRange(pitches.Select(pitch => new Note(offset + word.Start, word.Length, pitch, dynamic)));
            sounding = pitches.Count;
        }
    }

    /// <summary>"x" is the instrument's own note, "*" the whole chord, a number a step of the chord's scale, and all else a note name.</summary>
    static IEnumerable<double> Pitches(string text, Voice voice, Chord? chord) => text switch
    {
        "x" => [Pitch.Parse(voice.Instrument.Pitch)],
        "*" => Known(chord).Voicing(voice.Lowest),
        _ when int.TryParse(text, out var step) => [Known(chord).Step(step, voice.Lowest)],
        _ => [Pitch.Parse(text)],
    };

    static Chord Known(Chord? chord) => chord ?? throw new FormatException("there are no chords to play");
}
