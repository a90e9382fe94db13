/*
 * Builds levels from one small set of words and checks which become answers, bonus answers or
 * extra words. Build makes a new LevelBuilder with a fixed seed for each level, so random choices
 * come out the same on each run. The tests then vary the rules, the number of bonus words, the
 * challenge and the word removal, and the crossword test lays the answers out on squares to check
 * their places.
 */
namespace Game.Tests;

public sealed class LevelBuilderTests
{
    /// <summary>
    /// The first list supplies the answers. Words of the second become answers only in a challenge
    /// or as the level's own word, and those of the third are extra words throughout these tests.
    /// </summary>
    static readonly WordGroups words = new(
        new(["AT", "EAT", "TEA", "RAT", "ART", "RATE", "TEAR", "HEAT", "HEART", "EARTH", "HAT"]),
        new(["TAR", "EAR", "HARE", "HATER", "THEA"]),
        new(["ERA", "RATH", "RHEA"]));

    static GameLevel Build(string word, LevelRules? rules = null, int bonusWords = 0, bool challenging = false, bool removal = false) =>
        new LevelBuilder(words, rules ?? new(), new(1)).Build(new() { levelWord = word, includeUncommonAsRequiredWords = challenging, runWordRemoval = removal }, bonusWords);

    [Fact]
    public void Common_words_are_answers_and_the_others_extra_words()
    {
        var level = Build("H|E|A|R|T");
        // Answers are ordered by length and, within a length, as the list has them, which is why
        // HAT follows ART. AT is left out of this five-letter level, in the extra words too, but
        // the four-letter HEAT below keeps it.
        Assert.Equal(("H|E|A|R|T", "EAT|TEA|RAT|ART|HAT|RATE|TEAR|HEAT|HEART|EARTH", 10), (level.word, level.answers, level.actualWordCount));
        Assert.Equal("TAR|EAR|HARE|THEA|HATER|ERA|RATH|RHEA", level.extraWords);
        Assert.Equal("AT|EAT|TEA|HAT|HEAT", Build("HEAT").answers);
    }

    /// <summary>Nobody is asked for a word that hardly anybody knows.</summary>
    [Theory]
    [InlineData(true, 10)]
    [InlineData(false, 10)]
    public void A_star_goes_to_well_known_words_only(bool removal, int answers)
    {
        var level = Build("HEART", bonusWords: 2, removal: removal);
        var chosen = GameLevel.WordsOf(level.extraRequiredWords);
        Assert.Equal(2, chosen.Distinct().Count());
        // The bonus words are taken from the ten answers and moved to the end with a star, so the
        // count stays at ten rather than growing to twelve.
        Assert.EndsWith($"|*{chosen[0]}|*{chosen[1]}", level.answers);
        Assert.All(chosen, word => Assert.True(words.Common.Contains(word) && word != "HEART"));
        Assert.Empty(GameLevel.WordsOf(level.extraWords).Intersect(chosen));
        Assert.Equal(answers, level.actualWordCount);
    }

    [Fact]
    public void A_small_level_has_one_star_and_not_on_the_shortest_words_or_its_own()
    {
        var level = Build("HEAT", bonusWords: 2);
        // HEAT has five answers. Two stars are asked for and one is given; AT is the shortest and
        // HEAT is the level's own word, which leaves these three.
        Assert.Contains(Assert.Single(GameLevel.WordsOf(level.extraRequiredWords)), (string[])["EAT", "TEA", "HAT"]);
        Assert.Equal("HEAT", level.OwnWord);
    }

    [Fact]
    public void A_level_asks_for_its_own_word_however_unusual() => Assert.EndsWith("|HATER", Build("HATER").answers);

    /// <summary>
    /// HEAT lies within HEATER and still has to be listed beside it. Only a challenge drops
    /// contained words, and only from its answers.
    /// </summary>
    [Fact]
    public void A_listed_word_counts_though_a_longer_one_contains_it() =>
        Assert.Equal("HEATER|HEAT", new LevelBuilder(new(new(["TREE"]), new(["HEATER"]), new(["HEAT"])), new(), new(1)).Build(new() { levelWord = "HEATERT", common_minRequiredWordLength = 4 }).extraWords);

    [Fact]
    public void A_challenge_asks_for_uncommon_words_that_no_answer_contains()
    {
        var level = Build("HEART", challenging: true);
        // EAR is part of TEAR and HEART, so it stays an extra word, while TAR, HARE, THEA and
        // HATER lie in none of the answers and join them after the common words.
        Assert.Equal("EAT|TEA|RAT|ART|HAT|RATE|TEAR|HEAT|HEART|EARTH|TAR|HARE|THEA|HATER", level.answers);
        Assert.StartsWith("EAR|", level.extraWords);
        Assert.Empty(GameLevel.WordsOf(level.extraWords).Intersect(GameLevel.WordsOf(level.answers)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void A_crossword_has_a_place_for_every_answer_starred_ones_apart(int bonusWords)
    {
        var level = Build("HEART", new(IsCrossword: true), bonusWords);
        var (answers, size) = (GameLevel.WordsOf(level.answers), Tools.BuildListFromString<int>(level.gridSize));
        // A place reads row, column, direction, where direction 0 runs along the row and any other
        // value down the column. The grid size is rows, then columns.
        var places = GameLevel.WordsOf(level.coords).ConvertAll(place => Tools.BuildListFromString<int>(place, ','));
        Assert.Equal(10, answers.Count);
        Assert.Equal(answers.Count, places.Count);

        var squares = new Dictionary<(int Row, int Column), char>();
        foreach (var (answer, place) in answers.Zip(places))
            foreach (var (i, letter) in answer.Trim('*').Index())
            {
                var (row, column) = place[2] == 0 ? (place[0], place[1] + i) : (place[0] + i, place[1]);
                Assert.True(row < size[0] && column < size[1]);
                // A free square takes the letter; a taken one must already hold the same letter,
                // and a starred answer may not share it at all. Starred answers stand last in the
                // list, so each meets the squares of all the plain ones.
                Assert.True(squares.TryAdd((row, column), letter) || (squares[(row, column)] == letter && answer[0] != '*'));
            }
    }

    /// <summary>
    /// HEART has ten answers. Taking 20 percent away leaves 8, well under the limit of 24, and a
    /// limit of 5 with no percentage leaves 5.
    /// </summary>
    [Theory]
    [InlineData(24, 20, 8)]
    [InlineData(5, 0, 5)]
    public void Counting_answers_foretells_the_level(int most, int percentage, int expected)
    {
        var rules = new LevelRules(most, percentage);
        var wanted = new BuildLevelBasedOnWordParams { levelWord = "HEART", runWordRemoval = true };
        Assert.Equal(expected, new LevelBuilder(words, rules, new(1)).CountAnswers(wanted));
        Assert.Equal(expected, Build("HEART", rules, removal: true).actualWordCount);
    }
}
