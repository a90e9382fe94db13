/*
 * Checks how a level is stored, read and trimmed. Levels are written as JSON and as a short form
 * divided by #, and reading must cope with damaged text and with shorter, older texts. The rest
 * covers the word lists inside a level, which are texts divided by |, with a star before a bonus
 * word: shuffling them, moving surplus answers to the extra words, and finding the word a level is
 * known by.
 */
namespace Game.Tests;

public sealed class GameLevelTests
{
    [Fact]
    public void A_stored_level_comes_back_whole_in_the_language_it_was_made_in()
    {
        var level = new GameLevel
        {
            word = "L|O|S", answers = "LO|*SOL", extraWords = "LOS", levelName = "12", playerLevel = 312, coords = "0,0,0", gridSize = "1|2", completed = true,
            availExtraReq = "SOL", avgCompletionTime = 5.5f, levelProgress = ["LO|*SOL", "10", "000"], actualWordCount = 2, isChallengingLevel = true,
            goldenExtraDifficulty = 1, goldenStreaks = 2, goldenStreaksSubBonus = 3, goldenExtraWords = 4, goldenExtraWordsSubBonus = 5,
            highestWordStreak = 6, language = "es",
        };
        var read = new GameLevel();
        read.FromJSON(level.ToJSON());
        Assert.Equal(level.ToJSON(), read.ToJSON());
        // The levelIndex was not set above; it comes from the levelName "12".
        Assert.Equal((12, "es", 5.5f), (read.levelIndex, read.language, read.avgCompletionTime));
        // The first entry of levelProgress repeats the answers, and GetLevelProgress leaves it
        // out: what remains is one text per answer, with one mark per letter.
        Assert.Equal(["10", "000"], read.GetLevelProgress());
    }

    /// <summary>
    /// A number may carry separators and decimals, so "1,234.0" gives 1234, and "TRUE" counts in
    /// capitals. A null, an unreadable number or an empty name leaves the old value, while the name
    /// "last" replaces "3" and gives index 0. Text that isn't JSON changes nothing.
    /// </summary>
    [Theory]
    [InlineData("""{ "playerLevel": "1,234.0", "completed": "TRUE", "extraWords": null, "levelName": "last" }""", 1234, true, "OLD", 0)]
    [InlineData("""{ "playerLevel": "much", "levelProgress": "none", "word": null, "levelName": "" }""", 7, false, "OLD", 3)]
    [InlineData("not a level", 7, false, "OLD", 3)]
    public void A_text_changes_only_what_it_holds(string text, int playerLevel, bool completed, string extraWords, int levelIndex)
    {
        var level = new GameLevel { word = "O|L|D", playerLevel = 7, extraWords = "OLD", levelName = "3", levelProgress = ["", "1"] };
        level.FromJSON(text);
        Assert.Equal((playerLevel, completed, extraWords, levelIndex), (level.playerLevel, level.completed, level.extraWords, level.levelIndex));
        Assert.Equal(("O|L|D", 2), (level.word, level.levelProgress.Count));
    }

    /// <summary>
    /// The first six fields must be there; the bonus words, the language and the seconds may be
    /// missing from the end and are then empty or 0. Two fields are too few and give null.
    /// </summary>
    [Theory]
    [InlineData("A|T#AT#TA#4#0,0,0#1|2", "", "", 0)]
    [InlineData("A|T#AT#TA#4#0,0,0#1|2#TA", "TA", "", 0)]
    [InlineData("A|T#AT#TA#4#0,0,0#1|2#TA#en#2.5", "TA", "en", 2.5f)]
    public void The_short_form_grew_over_time(string text, string availExtraReq, string language, float seconds)
    {
        var level = GameLevel.Deserialize(text)!;
        Assert.Equal((availExtraReq, language, seconds, 4, "1|2"), (level.availExtraReq, level.language, level.avgCompletionTime, level.levelIndex, level.gridSize));
        if (language.Length > 0)
            Assert.Equal(text, level.Serialize());
        Assert.Null(GameLevel.Deserialize("A|T#AT"));
    }

    /// <summary>
    /// An empty entry between two words counts, so "AT||TO" gives three, but one after the last bar
    /// doesn't, so "AT|TO|" gives two.
    /// </summary>
    [Theory]
    [InlineData("AT||TO", 3)]
    [InlineData("AT|TO|", 2)]
    public void Entries_are_shuffled_with_the_empty_ones_between_them(string text, int count) => Assert.Equal(count, GameLevel.GetShuffledWords(text).Count);

    /// <summary>
    /// DEAR is banned and goes to neither list, which leaves nine of the ten answers. The last
    /// number is how many of those move to the extra words, where NAG already stands: with a limit
    /// of 8 and 10 percent two move, so seven answers stay and the extra words number three.
    /// </summary>
    [Theory]
    [InlineData(8, 10, 2)]
    [InlineData(20, 10, 1)]
    [InlineData(20, 5, 0)]
    public void Surplus_answers_become_extra_words_but_never_the_full_word(int most, int percentage, int removed)
    {
        const string answers = "ARE|EAR|GEAR|READ|DEAR|RAGED|ANGER|GRAND|RANGE|GARDEN";
        for (var seed = 0; seed < 20; seed++)
        {
            var level = new GameLevel { word = "G|A|R|D|E|N", answers = answers, extraWords = "NAG" };
            level.WordRemoval(most, percentage, ["DEAR"], new(seed));
            var (left, extra) = (GameLevel.WordsOf(level.answers), GameLevel.WordsOf(level.extraWords));
            Assert.Contains("GARDEN", left);
            Assert.DoesNotContain("DEAR", left);
            Assert.Equal(1 + removed, extra.Count);
            Assert.Equal(answers.Split('|').Except(["DEAR"]).Order(), left.Concat(extra).Except(["NAG", "DEAR"]).Order());
        }
    }

    [Fact]
    public void Uncommon_answers_are_spared_at_first_and_then_count_like_others()
    {
        var level = new GameLevel { word = "A|B", answers = "AAAA|BBBB|CCCC|DDDD|EEEE|FFFF" };
        // Six answers with a limit of five means one has to go. The other five are listed as
        // uncommon and spared, so it can only be FFFF.
        level.WordRemovalWithUncommonWords(5, 0, null, ["AAAA", "BBBB", "CCCC", "DDDD", "EEEE"], new(1));
        Assert.Equal("FFFF", level.extraWords);
        // Now the five that are left are all uncommon. Sparing them would keep five where two are
        // allowed, so three are removed after all.
        level.WordRemovalWithUncommonWords(2, 0, null, GameLevel.WordsOf(level.answers), new(1));
        Assert.Equal(2, GameLevel.WordsOf(level.answers).Count);
    }

    /// <summary>
    /// BEING uses every letter of its level and wins over BIG. ACTS also uses every letter, but its
    /// star marks it as a bonus, so the level is known by CAT, the first of the two plain answers.
    /// </summary>
    [Theory]
    [InlineData("B|E|I|N|G", "BIG|BEING|*BEGIN", "BEING")]
    [InlineData("C|A|T|S", "CAT|SAT|*ACTS", "CAT")]
    public void A_level_is_known_by_its_own_word_and_never_by_its_bonus(string letters, string answers, string expected) =>
        Assert.Equal(expected, new GameLevel { word = letters, answers = answers }.OwnWord);
}
