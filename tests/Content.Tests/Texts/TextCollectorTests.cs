using Content.Texts;

namespace Content.Tests;

public class TextCollectorTests
{
    [Theory]
    [InlineData("""Localization.Localize("ok_upper", "OK")""", "ok_upper", "OK")]
    [InlineData("""x = Localize("Coins", "coins", true);""", "Coins", "coins")]
    [InlineData("""string.Format(Localize("level_#", "Level {0}"), 3)""", "level_#", "Level {0}")]
    [InlineData("""Localize("two_lines", "Say \"hi\"\n" + "and go")""", "two_lines", "Say \"hi\"\nand go")]
    [InlineData(""""Localize("raw", """It's "raw" """)"""", "raw", "It's \"raw\" ")]
    [InlineData("""Button(this, "play_upper", "PLAY", Green)""", "play_upper", "PLAY")]
    [InlineData("""var hints = new[] { ("hint_1", "Find words"), ("other", x) };""", "hint_1", "Find words")]
    [InlineData("""if (c == '"') Localize("a", "b"); // Localize("c", "d")""", "a", "b")]
    [InlineData("""Localize($"{x}_upper", "X"); Localize("a", $"{x}"); Localize("key", "text")""", "key", "text")]
    [InlineData("""$"{{ {x:0.##}\"  {(y ? $"{Localize("rank", "Rank {0}")}" : "no")} }}" """, "rank", "Rank {0}")]
    public void Texts_are_found_with_their_keys(string source, string key, string text) => Assert.Equal([(key, text)], TextCollector.Find("{ " + source + " ; }"));

    [Theory]
    [InlineData("""Preferences.GetText("player_hacker_type", "Unknown")""")]
    [InlineData("""App.Tracker.track("free_coins", "Level End")""")]
    [InlineData("""Localize(key, "text")""")]
    [InlineData("""Localize("key", "")""")]
    [InlineData("""Name("ab_currency", "gems")""")]
    [InlineData("""/* Localize("key", "text") */""")]
    public void Other_texts_are_left_alone(string source) => Assert.Empty(TextCollector.Find("{ " + source + " ; }"));

    [Fact]
    public void A_key_with_two_texts_is_reported()
    {
        var warnings = new List<string>();
        var texts = TextCollector.Collect(["f(Localize(\"a\", \"1\"));", "f(Localize(\"a\", \"2\"));"], warnings.Add);
        Assert.Equal(("1", 1), (texts["a"], warnings.Count));
    }
}
