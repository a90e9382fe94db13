/*
 * Renders the notes of each part, lays them on one stem per part, and brings every stem to its own
 * loudness before adding it to the mix. The room then answers the finished mix, and the whole is
 * scaled to the loudness of the score. Loops keep their exact length and wrap what rings past the
 * end; other pieces are cut shortly after their last audible sample.
 */
namespace Content.Sound;

/// <summary>Plays a score: every voice at its own loudness, together in one room, and the whole at the loudness that the score asks for.</summary>
static class Performer
{
    const double Silence = 0.0003, LastFade = 0.03, Reference = -24;

    public static Clip Play(Score score, int rate)
    {
        // The seed is computed from the letters because string hash codes differ between runs.
        // Each part has its own Random, so the order in which parallel work finishes can't change
        // the result.
        var seed = score.Name.Aggregate(17, (seed, letter) => unchecked(seed * 31 + letter));
        var takes = score.Parts.AsParallel().AsOrdered()
            .Select((part, index) => (part.Voice, Notes: Play(part, score, rate, new(seed + index)).ToList())).ToList();
        var seconds = score.Loop
            ? score.Beats * score.SecondsPerBeat
            : takes.SelectMany(take => take.Notes).Max(note => note.Time + note.Sound.Seconds) + score.Room;

        var mix = new Clip(rate, (int)Math.Round(seconds * rate));
        foreach (var (voice, notes) in takes)
        {
            var stem = new Clip(rate, mix.Length);
            foreach (var (time, sound) in notes)
                stem.Add(sound, (int)(time * rate) % mix.Length, pan: voice.LetterWheel, wrap: score.Loop);
            Mix(mix, stem, Reference + voice.Level, score.Loop);
        }

        // Both the answer and the loudness it is set against come from the mix as it was before
        // the room is added, since arguments are evaluated before Mix writes.
        if (score.Room > 0)
            Mix(mix, new Room(rate, score.Room).Answer(mix, score.Loop), Measure(mix, score.Loop) + score.RoomLevel, score.Loop);
        mix.Scale(Decibels.ToGain(score.Loudness - Measure(mix, score.Loop)));
        return score.Loop ? mix : WithoutSilence(mix);
    }

    static IEnumerable<(double Time, Clip Sound)> Play(Part part, Score score, int rate, Random random)
    {
        var instrument = part.Voice.Instrument;
        foreach (var chord in part.Notes.GroupBy(note => note.Start))
        {
            // Only notes halfway through a beat swing: at 0.5 s per beat and a swing of 0.1, beat
            // 2.5 moves from 1.25 s to 1.3 s.
            var lateness = Math.Abs(chord.Key % 1 - 0.5) < 0.01 ? score.Swing : 0;
            var time = (chord.Key + lateness) * score.SecondsPerBeat + score.Looseness * random.NextDouble();
            foreach (var note in chord)
            {
                var wander = score.Looseness > 0 ? random.NextDouble() * 2 - 1 : 0;
                var tone = new Tone(Pitch.Frequency(note.Pitch), note.Length * score.SecondsPerBeat, note.Dynamic + wander);
                yield return (time, instrument.Play(tone, rate, random));
                // Each further note of a chord starts later by the strum, in the order in which
                // the part lists them.
                time += instrument.Strum;
            }
        }
    }

    static void Mix(Clip mix, Clip layer, double loudness, bool loop) =>
        mix.Add(layer, gain: Decibels.ToGain(loudness - Measure(layer, loop)));

    static double Measure(Clip clip, bool loop) => loop ? Loudness.Whole(clip) : Loudness.Peak(clip);

    static Clip WithoutSilence(Clip clip)
    {
        var last = Math.Max(
            Array.FindLastIndex(clip.Left, sample => Math.Abs(sample) > Silence),
            Array.FindLastIndex(clip.Right, sample => Math.Abs(sample) > Silence));
        // In a silent clip both searches give -1, which leaves one sample less than the fade.
        var trimmed = clip.Slice(0, Math.Min(clip.Length, last + (int)(LastFade * clip.Rate)));
        trimmed.Shape(time => Math.Clamp((trimmed.Seconds - time) / LastFade, 0, 1));
        return trimmed;
    }
}
