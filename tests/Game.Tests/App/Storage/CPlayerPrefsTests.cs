namespace Game.Tests;

public sealed class CPlayerPrefsTests : GameWorld
{
    [Fact]
    public void Every_type_comes_back()
    {
        CPlayerPrefs.SetInt("int", int.MinValue);
        CPlayerPrefs.SetLong("long", long.MaxValue);
        CPlayerPrefs.SetFloat("float", 0.1f);
        CPlayerPrefs.SetDouble("double", 0.1 + 0.2);
        CPlayerPrefs.SetString("string", "ß 😀");
        CPlayerPrefs.SetBool("bool", true);

        Assert.Equal(int.MinValue, CPlayerPrefs.GetInt("int"));
        Assert.Equal(long.MaxValue, CPlayerPrefs.GetLong("long"));
        Assert.Equal(0.1f, CPlayerPrefs.GetFloat("float"));
        Assert.Equal(0.1 + 0.2, CPlayerPrefs.GetDouble("double"));
        Assert.Equal("ß 😀", CPlayerPrefs.GetString("string"));
        Assert.Equal((true, 1), (CPlayerPrefs.GetBool("bool"), CPlayerPrefs.GetInt("bool")));
    }

    [Fact]
    public void The_stored_text_shows_neither_the_value_nor_which_values_are_equal()
    {
        CPlayerPrefs.SetInt("coins", 1234);
        CPlayerPrefs.SetInt("gems", 1234);
        var coins = Preferences.GetText("coins");
        Assert.DoesNotContain("1234", coins);
        Assert.NotEqual(coins, Preferences.GetText("gems"));

        CPlayerPrefs.SetInt("coins", 1234);
        Assert.Equal(coins, Preferences.GetText("coins"));

        Preferences.SetText("gems", coins);
        Assert.Equal(0, CPlayerPrefs.GetInt("gems"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("500")]
    [InlineData("bm90IGVuY2lwaGVyZWQgaGVyZSwgYnV0IGxvbmcgZW5vdWdo")]
    public void An_entry_that_cant_be_deciphered_reads_as_its_default(string stored)
    {
        Preferences.SetText("coins", stored);
        Assert.Equal(7, CPlayerPrefs.GetInt("coins", 7));
        Assert.Equal("x", CPlayerPrefs.GetString("coins", "x"));
    }

    [Fact]
    public void Defaults_hold_only_for_absent_entries()
    {
        Assert.True(CPlayerPrefs.GetBool("on", true));
        CPlayerPrefs.SetBool("on", false);
        Assert.False(CPlayerPrefs.GetBool("on", true));
        CPlayerPrefs.SetInt("on", 2);
        Assert.False(CPlayerPrefs.GetBool("on", true));
        Assert.Equal(5, CPlayerPrefs.GetLong("absent", 5));
    }

    [Fact]
    public void Plain_lists_keep_their_text_forms()
    {
        PlayerPrefsExtension.SetIntArray("ints", []);
        Assert.Equal(",", Preferences.GetText("ints"));
        Preferences.SetText("ints", "1,,x,3,");
        Assert.Equal([1, 3], PlayerPrefsExtension.GetIntArray("ints", 7, 3));
        Assert.Equal([7, 7, 7], PlayerPrefsExtension.GetIntArray("absent", 7, 3));

        PlayerPrefsExtension.SetStringArray("texts", ["a", "b\""]);
        Assert.Equal(["a", "b\""], PlayerPrefsExtension.GetStringArray("texts", "", 0));
        Preferences.SetText("texts", "no list");
        Assert.Empty(PlayerPrefsExtension.GetStringArray("texts", "x", 3));
    }
}
