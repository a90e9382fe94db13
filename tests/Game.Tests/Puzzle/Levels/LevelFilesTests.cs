/*
 * Reads level files and word lists from a temporary content folder and checks which path is chosen
 * for a language and a group of players. Damaged or missing files must give null or a fallback
 * instead of an exception, and records that can't be used are skipped while the others are kept.
 */
using Engine;
using Tests;

namespace Game.Tests;

public sealed class LevelFilesTests
{
    static LevelFiles Files(GameNames title, string? group = null, bool hasCurves = true) => new($"game/{title}/", group, hasCurves);

    /// <summary>
    /// A group other than A gets its own ending in English only, so Spanish players in D share
    /// android/es. A title without curves has neither the android folder nor the ending.
    /// </summary>
    [Theory]
    [InlineData(true, "en", "A", "android/en")]
    [InlineData(true, "en", "D", "android/en_D")]
    [InlineData(true, "es", "D", "android/es")]
    [InlineData(false, "en", "B", "en")]
    public void Groups_of_players_have_curves_of_their_own_where_the_title_has_them(bool hasCurves, string language, string bucket, string path) =>
        Assert.Equal(path, Files(GameNames.Tandrel, hasCurves: hasCurves).PathOf(language, bucket));

    [Fact]
    public void A_level_file_is_read_in_the_order_of_its_names_without_what_is_no_level()
    {
        using var content = new ContentFolder();
        content.Write("game/Caskel/Levels/android/en/Flattened_Levels.json", """
            { "levels": [
                { "l": "A|T", "r": "AT", "e": "TA", "d": "TAT", "n": "2", "c_t": "2.5", "m": "0,0,0", "g": "1|2" },
                { "l": "N|O", "r": "NO|ON", "e": "", "d": "OON", "n": 1, "c_t": "soon", "m": "0,0,0" },
                { "l": "B|E", "r": "BE", "e": "", "n": "", "m": "", "g": "1|2" },
                { "l": "X", "e": "" }, 5 ] }
            """);
        // The file lists 2, 1 and a record with an empty name, which comes out as BE and goes
        // first. The record without answers and the bare 5 are left out.
        var levels = Files(GameNames.Caskel).ReadLevels("android/en", "en")!;
        Assert.Equal(["BE", "1", "2"], levels.Select(level => level.levelName));
        // The lists under e and d are joined, and an empty one leaves no stray bar: "" and OON
        // give just OON.
        Assert.Equal(["", "OON", "TA|TAT"], levels.Select(level => level.extraWords));
        Assert.Equal([-1, -1, 2.5f], levels.Select(level => level.avgCompletionTime));
        // Places and grid size are kept only as a pair. The second record has no size and the
        // third no places, so both lose what they had.
        Assert.Equal([("", ""), ("", ""), ("0,0,0", "1|2")], levels.Select(level => (level.coords, level.gridSize)));
        Assert.Null(Files(GameNames.Caskel).ReadLevels("android/en_B", "en"));
        content.Write("game/Caskel/Levels/android/en/Flattened_Levels.json", "{ broken");
        Assert.Null(Files(GameNames.Caskel).ReadLevels("android/en", "en"));
    }

    /// <summary>
    /// Only B has lists of its own; C and the empty name fall back to A. The last name would lead
    /// out of WordGroups to a file that does exist, so reading "key" would show that the path had
    /// been followed.
    /// </summary>
    [Theory]
    [InlineData("B", "BEE")]
    [InlineData("C", "ANT")]
    [InlineData("", "ANT")]
    [InlineData("../Secret", "ANT")]
    public void A_group_without_lists_of_its_own_gets_the_first(string group, string word)
    {
        using var content = new ContentFolder();
        content.Write("game/Tandrel/WordGroups/A/CommonWords/3.json", """["ant", "ant"]""");
        content.Write("game/Tandrel/WordGroups/B/CommonWords/3.json", """["bee"]""");
        content.Write("game/Tandrel/Secret/CommonWords/3.json", """["key"]""");
        var words = Files(GameNames.Tandrel, group).ReadWords("en");
        // Words come out in capitals, and the doubled "ant" is kept once.
        Assert.Equal([word], words.Common.OfLength(3));
        Assert.Empty(words.Rare.Lengths);
    }
}
