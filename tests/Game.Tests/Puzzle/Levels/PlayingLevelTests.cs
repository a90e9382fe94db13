/*
 * Checks the store that keeps one current level per gameplay mode and, for category packs, one per
 * pack. SetLevel changes it and writes it to the preferences unless told to skip saving;
 * GetLevelForPlayerLevel hands back the kept level or replaces it when it no longer fits. Several
 * tests call Loop.Reset and Start again, so that what follows has to come from the stored text.
 */
using Engine;

namespace Game.Tests;

/// <summary>The stored level of each way to play.</summary>
public sealed class PlayingLevelTests : LevelWorld
{
    static readonly Dictionary<string, object> pack = new() { ["catid"] = 7 };

    static GameLevel Of(string answers, string language = "") => new() { word = "A|T|T", answers = answers, coords = "0,0,0", language = language, playerLevel = 13 };

    [Fact]
    public void Every_way_to_play_keeps_a_level_of_its_own_as_texts_in_a_text()
    {
        Start(GameNames.Caskel, 13);
        PlayingLevel.SetLevel(GameplayMode.NormalProgression, Of("AT"), null, skipSaving: true);
        PlayingLevel.SetLevel(GameplayMode.DailyChallenges, Of("TA"), null, skipSaving: true);
        // This is the only call that saves, and it must write the levels of the two calls before
        // it as well.
        PlayingLevel.SetLevel(GameplayMode.CategoryPacks, Of("TAT"), pack, skipSaving: false);

        // The outer text maps the name of each mode to another text. For packs that inner text is
        // a map again, from the pack's id to its level, hence the second read and the key "7".
        var stored = Json.Read<Dictionary<string, string>>(Preferences.GetText("PP_currPL_ypn"))!;
        Assert.Equal(["NormalProgression", "DailyChallenges", "CategoryPacks"], stored.Keys);
        Assert.Contains("\"answers\":\"TAT\"", Json.Read<Dictionary<string, string>>(stored["CategoryPacks"])!["7"]);

        Loop.Reset();
        Start(GameNames.Caskel, 13);
        Assert.Equal("AT", PlayingLevel.GetLevelForPlayerLevel(-1, true).answers);
        Assert.Equal("TA", PlayingLevel.GetCurrentDailyChallengeLevel()!.answers);
        Assert.Equal("TAT", PlayingLevel.GetLevel(GameplayMode.CategoryPacks, pack)!.answers);
        Assert.Null(PlayingLevel.GetLevel(GameplayMode.CategoryPacks, null));
        Assert.Null(PlayingLevel.GetMissedDailyChallengeLevel());
    }

    /// <summary>
    /// The player is at level 13 in English. The stored level is given back only if it was made for
    /// 13, isn't completed and has the same language; each later case breaks one of these.
    /// </summary>
    [Theory]
    [InlineData(13, false, "en", true)]
    [InlineData(12, false, "en", false)]
    [InlineData(13, true, "en", false)]
    [InlineData(13, false, "es", false)]
    public void A_level_stays_until_it_is_done_or_another_is_due(int madeFor, bool completed, string language, bool stays)
    {
        Start(GameNames.Tandrel, 13);
        var level = Of("AT", language);
        (level.playerLevel, level.completed) = (madeFor, completed);
        PlayingLevel.SetLevel(GameplayMode.NormalProgression, level, null, skipSaving: false);
        PlayingLevel.Save();
        Assert.Equal(language, level.language);
        Assert.Equal(stays, PlayingLevel.GetLevelForPlayerLevel(-1, true) == level);
    }

    /// <summary>
    /// The texts are empty, a list instead of a map, and a map whose entries each fail differently:
    /// an unknown mode, a number as the mode's name, texts that hold no level or packs, and a value
    /// that is no text.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[1, 2]")]
    [InlineData("""{ "Chess": "{}", "3": "{}", "NormalProgression": "no level", "CategoryPacks": "no packs", "DailyChallenges": 5 }""")]
    public void What_cant_be_read_is_left_out(string stored)
    {
        // The text has to be in place before Start, so that it is there when the levels are first
        // read.
        Preferences.SetText("PP_currPL", stored);
        Start(GameNames.Tandrel);
        Assert.All(Enum.GetValues<GameplayMode>(), mode => Assert.Null(PlayingLevel.GetLevel(mode, pack)));
        Assert.Equal("MY|GYM", PlayingLevel.GetLevelForPlayerLevel(-1, true).answers);
    }

    /// <summary>
    /// Tandrel's cases have an answer with a letter the wheel lacks, a one-letter answer, and GYMM,
    /// which needs a second M. Caskel's have one place for two answers, two words that start on the
    /// same square with M and G, and a column far off the board.
    /// </summary>
    [Theory]
    [InlineData(GameNames.Tandrel, "G|Y", "MY|GYM", "")]
    [InlineData(GameNames.Tandrel, "G|Y|M", "MY|GYM|M", "")]
    [InlineData(GameNames.Tandrel, "G|Y|M", "MY|GYMM", "")]
    [InlineData(GameNames.Caskel, "G|Y|M", "MY|GYM", "0,2,1")]
    [InlineData(GameNames.Caskel, "G|Y|M", "MY|GYM", "0,0,0|0,0,1")]
    [InlineData(GameNames.Caskel, "G|Y|M", "MY|GYM", "0,2,1|0,99999,0")]
    public void A_damaged_level_gives_way_to_another(GameNames title, string word, string answers, string coords)
    {
        Start(title);
        PlayingLevel.SetLevel(GameplayMode.NormalProgression, new() { word = word, answers = answers, coords = coords, playerLevel = 1 }, null, skipSaving: false);
        Loop.Reset();
        Start(title);
        // The pattern "is var level" matches whatever comes back; it is there to name the result
        // within the expression. One differing part is enough, as a new level may share some of
        // them.
        Assert.NotEqual((word, answers, coords), PlayingLevel.GetLevelForPlayerLevel(-1, true) is var level ? (level.word, level.answers, level.coords) : default);
        Assert.True(PlayingLevel.GetUnfinishedLevel()!.IsSound());
    }

    [Fact]
    public void A_pack_level_needs_its_pack()
    {
        Start(GameNames.Tandrel);
        // Without a pack there is no id to store the level under, so the call reports an error
        // instead of throwing.
        PlayingLevel.SetLevel(GameplayMode.CategoryPacks, Of("AT"), null, skipSaving: true);
        Assert.Equal("[PlayingLevel] No id specified when saving category level.", Assert.Single(Errors).Text);
        Errors.Clear();
    }
}
