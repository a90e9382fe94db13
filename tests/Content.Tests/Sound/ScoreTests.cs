using Content.Sound;

namespace Content.Tests.Sound;

public class ScoreTests : IDisposable
{
    static readonly Dictionary<string, Instrument> instruments = new()
    {
        ["bell"] = new Struck { Pitch = "c5", Body = [new(1, 0, 2)] },
        ["pipe"] = new Sustained { Attack = 0.01, Release = 0.02 },
    };

    readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    IReadOnlyList<Score> Read(string text)
    {
        File.WriteAllText(file, text);
        return ScoreReader.Read(file, instruments);
    }

    /// <summary>Notes as "start+length:pitch".</summary>
    string Notes(string lines) =>
        string.Join(" ", Read($"clip Test\nbar 4\n{lines}").Single().Parts[0].Notes.Select(note => $"{note.Start}+{note.Length}:{note.Pitch}"));

    [Theory]
    [InlineData("bell c4 . f#4 bb3", "0+1:60 2+1:66 3+1:58")]
    [InlineData("bell | c4 - d4 . | e4 - |", "0+2:60 2+1:62 4+4:64")]
    [InlineData("bell | c4+e4 | - |", "0+8:60 0+8:64")]
    [InlineData("chords | Dm7 Bbmaj7 |\nbell | 1 3 5 8 |", "0+1:50 1+1:53 2+1:65 3+1:70")]
    [InlineData("chords | F | C |\nbell | * |", "0+4:48 0+4:53 0+4:57 4+4:48 4+4:52 4+4:55")]
    [InlineData("chords | F | C |\nbell | x . |", "0+2:72 4+2:72")]
    [InlineData("section a\nbell | c4 |\nsection b\nbell | d4 |\norder a b a", "0+4:60 4+4:62 8+4:60")]
    public void Notation_gives_the_notes(string lines, string notes) => Assert.Equal(notes, Notes(lines));

    [Fact]
    public void Accents_and_hushes_change_how_loud_a_note_is()
    {
        var dynamics = Read("clip Test\nbell c4 c4' c4, c4,,").Single().Parts[0].Notes.Select(note => Math.Sign(note.Dynamic));
        Assert.Equal([0, 1, -1, -1], dynamics);
    }

    [Fact]
    public void A_series_gives_a_clip_for_each_beat()
    {
        var scores = Read("series Test\nbell c4 d4\npipe c3 d3");
        Assert.Equal(["Test1", "Test2"], scores.Select(score => score.Name));
        Assert.Equal([62.0, 50.0], scores[1].Parts.Select(part => part.Notes.Single() is { Start: 0 } note ? note.Pitch : -1));
    }

    [Theory]
    [InlineData("clip Test\nbell c4 h4")]
    [InlineData("clip Test\ntuba c4")]
    [InlineData("clip Test\nbell | * |")]
    [InlineData("clip Test\nchords | Fxyz |\nbell | 1 |")]
    [InlineData("clip Test\nvoice a bell size 3\na c4")]
    [InlineData("bell c4")]
    public void Mistakes_are_reported(string text) => Assert.Throws<ContentException>(() => Read(text));

    [Fact]
    public void What_rings_at_the_end_of_a_loop_is_heard_at_its_start()
    {
        var clip = Performer.Play(Read("clip Test\nloop\nbeat 0.25\nroom 0 0\nbell . . . c5").Single(), Wave.Rate);
        Assert.Equal(1, clip.Seconds);
        Assert.InRange(clip.Left[..2400].Max(), clip.Left[2400..4800].Max(), clip.Left[^2400..].Max());
    }
}
