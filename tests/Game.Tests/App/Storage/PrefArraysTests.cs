/*
 * Checks the array formats of `PreferenceArrays`, which packs values into Base64 blocks that begin
 * with a type byte, and of `SecretArrays`. The first test pins the bytes, since stored entries
 * must stay readable; the others cover the way back, missing or incomplete data, refused input and
 * corrupt blocks.
 */
namespace Game.Tests;

public sealed class PrefArraysTests : GameWorld
{
    [Fact]
    public void Blocks_have_their_fixed_form()
    {
        PreferenceArrays.SetIntArray("ints", [1, -2]);
        PreferenceArrays.SetBoolArray("bools", [true, false, true]);
        PreferenceArrays.SetStringArray("texts", ["ab", "c"]);
        PreferenceArrays.SetIntArray("none", []);
        PreferenceArrays.SetLong("long", (1L << 32) + 5);

        // Type byte 1, then four bytes per int with the lowest first: 1 is 1, 0, 0, 0 and -2 is
        // FE, FF, FF, FF.
        Assert.Equal(Convert.ToBase64String([1, 1, 0, 0, 0, 0xFE, 0xFF, 0xFF, 0xFF]), Preferences.GetText("ints"));
        // Type byte 2, then the count in four bytes, then one bit per value with the first value
        // lowest: true, false, true is 1 + 4 = 5. The count is needed because the last byte may be
        // partly filled.
        Assert.Equal(Convert.ToBase64String([2, 3, 0, 0, 0, 5]), Preferences.GetText("bools"));
        // Type byte 3, then one length per string, then all characters joined after the bar.
        Assert.Equal(Convert.ToBase64String([3, 2, 1]) + "|abc", Preferences.GetText("texts"));
        Assert.Equal(Convert.ToBase64String([1]), Preferences.GetText("none"));
        // 2^32 + 5 is split into the high half 1 and the low half 5.
        Assert.Equal((5, 1), (Preferences.GetInt("long_lowBits"), Preferences.GetInt("long_highBits")));
    }

    [Fact]
    public void Arrays_come_back()
    {
        // Nine values need a second byte for their bits.
        bool[] nine = [true, false, false, false, false, false, false, false, true];
        PreferenceArrays.SetBoolArray("bools", nine);
        // Lengths and not separators cut the text, so a bar within a string does no harm. 255 is
        // the longest that a length byte can hold.
        PreferenceArrays.SetStringArray("texts", ["a|b", "", new('x', 255)]);
        PreferenceArrays.SetLong("long", -3);
        SecretArrays.SetVector2Array("vectors", [new(1, 2), new(3, 4)]);
        SecretArrays.SetStringArray("plain", []);

        Assert.Equal(nine, PreferenceArrays.GetBoolArray("bools"));
        Assert.Equal(["a|b", "", new('x', 255)], PreferenceArrays.GetStringArray("texts"));
        Assert.Equal(-3, PreferenceArrays.GetLong("long"));
        Assert.Equal([new(1, 2), new(3, 4)], SecretArrays.GetVector2Array("vectors"));
        // An empty array was stored, so the default isn't used; the absent entry below gives the
        // default twice.
        Assert.Empty(SecretArrays.GetStringArray("plain", "x", 2));
        Assert.Equal(["x", "x"], SecretArrays.GetStringArray("absent", "x", 2));
    }

    [Fact]
    public void Incomplete_vectors_read_as_zero_and_absent_ones_as_their_default()
    {
        PreferenceArrays.SetFloatArray("two", [1, 2]);
        // Two floats are too few for a vector. As the entry exists, the result is zero and not the
        // default.
        Assert.Equal(Vector3.Zero, PreferenceArrays.GetVector3("two", Vector3.One));
        Assert.Equal(Vector3.One, PreferenceArrays.GetVector3("absent", Vector3.One));
        Assert.Equal(Quaternion.Identity, PreferenceArrays.GetQuaternion("absent"));
    }

    [Fact]
    public void Refused_arrays_leave_what_was_stored()
    {
        PreferenceArrays.SetStringArray("texts", ["old"]);
        // Refusals return false and write nothing, so "old" survives and "ints" never appears.
        Assert.False(PreferenceArrays.SetStringArray("texts", [new('x', 256)]));
        Assert.False(PreferenceArrays.SetStringArray("texts", [null]));
        Assert.False(SecretArrays.SetIntArray("ints", []));
        Assert.Equal(["old"], PreferenceArrays.GetStringArray("texts"));
        Assert.False(Preferences.Has("ints"));
        Assert.Equal(
            ["Strings cannot be longer than 255 characters when setting texts", "Can't save null entries in the string array when setting texts",
                "The Int32 array cannot have 0 entries when setting ints"],
            TakeErrors());
    }

    [Fact]
    public void Blocks_that_dont_fit_read_as_empty_arrays()
    {
        PreferenceArrays.SetFloatArray("floats", [1]);
        Preferences.SetText("broken", "?");
        // The block announces nine characters, but three follow the bar.
        Preferences.SetText("short", Convert.ToBase64String([3, 9]) + "|abc");
        // Written as floats, so the type byte doesn't match. That has its own message, unlike the
        // corrupt blocks.
        Assert.Empty(PreferenceArrays.GetIntArray("floats", 1, 1));
        Assert.Empty(PreferenceArrays.GetIntArray("broken"));
        Assert.Empty(PreferenceArrays.GetBoolArray("broken"));
        Assert.Empty(PreferenceArrays.GetStringArray("short"));
        Assert.Equal(
            ["floats is not a Int32 array", .. new[] { "broken", "broken", "short" }.Select(key => $"Corrupt preference file for {key}")],
            TakeErrors());
    }

    /// <summary>
    /// Empties the list as it reads it, so the texts returned are those since the last call.
    /// </summary>
    string[] TakeErrors()
    {
        var texts = Errors.Select(error => error.Text).ToArray();
        Errors.Clear();
        return texts;
    }
}
