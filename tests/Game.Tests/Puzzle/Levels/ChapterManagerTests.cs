using Engine;

namespace Game.Tests;

/// <summary>Which level is played where.</summary>
public sealed class ChapterManagerTests : LevelWorld
{
    static GameLevel Level => PlayingLevel.GetLevelForPlayerLevel(-1, checkLevelSkip: true);

    static void Finish()
    {
        PlayingLevel.CompleteLevel(GameplayMode.NormalProgression, null);
        App.Player.level++;
        ChapterManager.Instance.LevelWasCompleted();
    }

    [Theory]
    [InlineData(GameNames.Tandrel, 1)]
    [InlineData(GameNames.Tandrel, 2980)]
    [InlineData(GameNames.Tandrel, 9_960)]
    [InlineData(GameNames.Caskel, 1)]
    [InlineData(GameNames.Caskel, 2980)]
    [InlineData(GameNames.Caskel, 9_960)]
    public void Every_player_level_has_a_playable_level_unlike_the_one_before(GameNames title, int first)
    {
        Start(title, first);
        var before = "";
        for (var number = first; number < first + 40; number++)
        {
            var level = Level;
            var (letters, answers) = (level.word.Replace("|", ""), GameLevel.WordsOf(level.answers));
            Assert.True(answers.Count >= (number < 1000 ? 2 : 6), $"{number}: {level}");
            Assert.All(answers, answer => Assert.True(WordList.CanSpell(letters, answer.Trim('*')), $"{number}: {answer} of {letters}"));
            Assert.NotEqual(before, before = string.Concat(letters.Order()));
            if (title == GameNames.Caskel)
                Assert.Equal(answers.Count, GameLevel.WordsOf(level.coords).Count);
            Finish();
        }
    }

    [Theory]
    [InlineData(1, "MY|GYM", "1")]
    [InlineData(2, "BE|BED", "2")]
    [InlineData(28, null, "3")]
    [InlineData(3000, null, "3000")]
    public void Tutorials_stand_fixed_and_levels_are_named_by_their_chapter_then_by_their_number(int playerLevel, string? answers, string name)
    {
        Start(GameNames.Tandrel, playerLevel);
        Assert.Equal(name, Level.levelName);
        Assert.Equal(answers ?? Level.answers, Level.answers);
    }

    [Theory]
    [InlineData(40)]
    [InlineData(3200)]
    public void Spanish_players_get_spanish_levels_for_ever(int playerLevel)
    {
        Start(GameNames.Tandrel, playerLevel);
        Scenes.Create("languages", new Localization());
        Localization.instance!.currentLanguage = "es";
        var words = Parser.AllKnownWords.Values.SelectMany(known => known).ToHashSet();
        for (var i = 0; i < 10; i++)
        {
            Assert.Equal("es", Level.language);
            Assert.All(GameLevel.WordsOf(Level.answers), answer => Assert.Contains(answer.Trim('*'), words));
            Finish();
        }
    }

    [Fact]
    public void A_short_curve_is_played_to_its_end_and_gives_way_to_new_levels()
    {
        Start(GameNames.Tandrel, 2);
        Parser.SetLevels("en", "A", Parser.GetLevels("en", "A")!.Take(2));
        Assert.Equal("BE|BED", Level.answers);
        Finish();
        Assert.Equal("3", Level.levelName);
        Assert.Equal((false, true), (ChapterManager.FinishedContent(2), ChapterManager.FinishedContent(3)));
    }

    [Fact]
    public void A_fast_player_is_spared_the_quickest_level_ahead()
    {
        Start(GameNames.Tandrel, 20);
        App.getGameEcon.levelSkipEnabled = true;
        var curve = Parser.GetFeatureLevelCurve("D");
        var quickest = curve.Skip(20).MinBy(level => level.avgCompletionTime)!;
        Assert.Equal(curve[19].word, Level.word);

        ChapterManager.Instance.TrackLevelSkipLevelStart("");
        Frame(2);
        ChapterManager.Instance.TrackLevelSkipLevelComplete(Level.avgCompletionTime);
        Finish();
        Assert.Equal(curve[20] == quickest ? curve[21].word : curve[20].word, Level.word);
        Assert.Equal(1, App.Player.LevelsRemoved);

        var skip = new LevelSkip();
        Assert.Contains(quickest.word, skip.DebugLevelsToSkip);
        skip.Complete();
        Assert.NotEqual(quickest, skip.Next(curve, 0, null));
    }

    [Fact]
    public void Words_once_played_wait_until_all_others_had_their_turn()
    {
        Start(GameNames.Tandrel, 5000);
        var vars = Parser.PlayerVars;
        string[] sixes = [.. Parser.AllKnownWords[6]];
        vars.plv_playedWords = [.. sixes];
        var level = Parser.BuildDynamicLevel(new() { levelWordLength = 6 });
        Assert.Contains(level.word.Replace("|", ""), sixes[..^1000]);

        vars.Add(level);
        vars.Store(hasFinishedCurve: true);
        var stored = new PlayerVars();
        stored.Load();
        Assert.Equal(vars.plv_playedWords, stored.plv_playedWords);
        Assert.True(stored.IsRecent(level.word.Replace("|", "")));
        Assert.False(stored.IsRecent(sixes[0]));
    }

    [Fact]
    public void Challenges_have_enough_answers_and_a_starred_one()
    {
        Start(GameNames.Caskel, 300);
        for (var i = 0; i < 100; i++)
        {
            var level = Parser.BuildChallengingLevelForNormalProgression(0);
            Assert.True(level.isChallengingLevel && level.actualWordCount >= 5, level.ToString());
            Assert.Equal(level.actualWordCount, GameLevel.WordsOf(level.coords).Count);
        }
    }
}
