using Content.Words;

namespace Content.Tests.Words;

public class LexiconTests
{

    static readonly Dictionary<string, Band> Bands =
        new VocabularyRule(Common: 1.5, Uncommon: 0.2).Select(Authored.Workspace).Words.ToDictionary(word => word.Text, word => word.Band);

    [Theory]
    [InlineData(Band.Common, "THE DOG DOGS STORIES RAN MICE SAW BIGGEST PANICKED TURTLE WE")]
    [InlineData(Band.Uncommon, "GNOME KAYAK YODEL SUPERHERO")]
    [InlineData(Band.Rare, "PETER IFS HES KILLED DYING OFFED QI THOU ADZE GREY")]
    public void Players_are_asked_for_words_they_know(Band band, string words) =>
        Assert.All(words.Split(' '), word => Assert.Equal((word, band), (word, Bands[word])));

    [Theory]
    [InlineData("SHITS")]
    [InlineData("RAPED")]
    [InlineData("WANKING")]
    [InlineData("BOOBS")]
    [InlineData("LONDON")]
    [InlineData("MPH")]
    public void Names_abbreviations_and_foul_words_dont_exist(string word) => Assert.DoesNotContain(word, Bands.Keys);

    [Theory]
    [InlineData("ran", "run")]
    [InlineData("stopped", "stop")]
    [InlineData("leaves", "leave")]
    [InlineData("building", null)]
    [InlineData("number", null)]
    [InlineData("does", "do")]
    public void Forms_lead_to_their_base_word(string word, string? baseWord) =>
        Assert.Equal(baseWord, Lexicon.Of(Authored.Workspace).Words[word].Base);
}
