/*
 * Checks `SecretPreferences`, which stores enciphered values through `Preferences`, and the plain
 * text lists of `PreferenceTexts`. The tests write through one layer and read through the other,
 * to see both the value that comes back and the text that lies in the store.
 */
namespace Game.Tests;

public sealed class CPlayerPrefsTests : GameWorld
{
    [Fact]
    public void Every_type_comes_back()
    {
        // The values are chosen to break a careless conversion: the limits of int and long, a sum
        // that isn't exactly 0.3 and needs all its digits, and an emoji that takes two UTF-16
        // units.
        SecretPreferences.SetInt("int", int.MinValue);
        SecretPreferences.SetLong("long", long.MaxValue);
        SecretPreferences.SetFloat("float", 0.1f);
        SecretPreferences.SetDouble("double", 0.1 + 0.2);
        SecretPreferences.SetString("string", "ß 😀");
        SecretPreferences.SetBool("bool", true);
        SecretPreferences.SetTime("time", new(2030, 5, 6, 22, 0, 7, DateTimeKind.Utc));

        Assert.Equal(int.MinValue, SecretPreferences.GetInt("int"));
        Assert.Equal(long.MaxValue, SecretPreferences.GetLong("long"));
        Assert.Equal(0.1f, SecretPreferences.GetFloat("float"));
        Assert.Equal(0.1 + 0.2, SecretPreferences.GetDouble("double"));
        Assert.Equal("ß 😀", SecretPreferences.GetString("string"));
        // A bool shares its form with the int 1, so either getter can read it.
        Assert.Equal((true, 1), (SecretPreferences.GetBool("bool"), SecretPreferences.GetInt("bool")));
        Assert.Equal(new(2030, 5, 6, 22, 0, 7, DateTimeKind.Utc), SecretPreferences.GetTime("time"));
    }

    [Fact]
    public void The_stored_text_shows_neither_the_value_nor_which_values_are_equal()
    {
        SecretPreferences.SetInt("coins", 1234);
        SecretPreferences.SetInt("gems", 1234);
        var coins = Preferences.GetText("coins");
        Assert.DoesNotContain("1234", coins);
        // Equal values under different keys must give different texts, so the key has a part in
        // the enciphering.
        Assert.NotEqual(coins, Preferences.GetText("gems"));

        SecretPreferences.SetInt("coins", 1234);
        // Writing the same value under the same key again gives the same text.
        Assert.Equal(coins, Preferences.GetText("coins"));

        Preferences.SetText("gems", coins);
        // A text copied from another key can't be deciphered here and reads as the default, 0.
        Assert.Equal(0, SecretPreferences.GetInt("gems"));
    }

    /// <summary>
    /// "500" looks like a plain number but wasn't enciphered, so it gives 7 and not 500. The
    /// default holds for texts just as for ints.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("500")]
    [InlineData("bm90IGVuY2lwaGVyZWQgaGVyZSwgYnV0IGxvbmcgZW5vdWdo")]
    public void An_entry_that_cant_be_deciphered_reads_as_its_default(string stored)
    {
        Preferences.SetText("coins", stored);
        Assert.Equal(7, SecretPreferences.GetInt("coins", 7));
        Assert.Equal("x", SecretPreferences.GetString("coins", "x"));
    }

    [Fact]
    public void Defaults_hold_only_for_absent_entries()
    {
        Assert.True(SecretPreferences.GetBool("on", true));
        SecretPreferences.SetBool("on", false);
        Assert.False(SecretPreferences.GetBool("on", true));
        SecretPreferences.SetInt("on", 2);
        // The entry exists, so the default true doesn't apply, and the stored 2 doesn't count as
        // true although 1 does.
        Assert.False(SecretPreferences.GetBool("on", true));
        Assert.Equal(5, SecretPreferences.GetLong("absent", 5));
    }

    [Fact]
    public void Plain_lists_keep_their_text_forms()
    {
        PreferenceTexts.SetIntArray("ints", []);
        // An empty array leaves a lone comma, so that it differs from an absent entry.
        Assert.Equal(",", Preferences.GetText("ints"));
        Preferences.SetText("ints", "1,,x,3,");
        // Empty and unreadable parts are skipped. The 7 and the 3 are the default value and
        // length, used when the entry is absent.
        Assert.Equal([1, 3], PreferenceTexts.GetIntArray("ints", 7, 3));
        Assert.Equal([7, 7, 7], PreferenceTexts.GetIntArray("absent", 7, 3));

        PreferenceTexts.SetStringArray("texts", ["a", "b\""]);
        Assert.Equal(["a", "b\""], PreferenceTexts.GetStringArray("texts", "", 0));
        Preferences.SetText("texts", "no list");
        // An entry that exists but can't be read gives an empty array, not three times "x".
        Assert.Empty(PreferenceTexts.GetStringArray("texts", "x", 3));
    }
}
