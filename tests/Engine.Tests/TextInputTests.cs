/*
 * Works a TextInput as a player would: a tap gives it the keyboard, Do turns a short script into
 * keys and typed text, and pointer moves place the caret or select. The constructor puts a field
 * of 600 by 90 in the middle and writes each Changed and Ended call into `heard`, the latter with
 * "end:" in front.
 */
namespace Engine.Tests;

/// <summary>What the keyboard and the finger do to a line of text.</summary>
public class TextInputTests : TouchWorld
{
    readonly List<string> heard = [];
    readonly TextInput input = new();

    public TextInputTests()
    {
        input.Changed = text => heard.Add(text);
        input.Ended = text => heard.Add($"end:{text}");
        Scenes.Active!.Add(new SceneObject("field") { Size = new(600, 90), Content = { input } });
        Frame();
    }

    /// <summary>Words in capitals are keys ("C-" with command, "S-" with shift), all else is typed; "_" is a space.</summary>
    void Do(string steps)
    {
        foreach (var step in steps.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // "C-Left" gives "Left". The case of letters counts, so "A" is a key while "a" is
            // typed. TryParse takes numbers as well, so a short row of digits would pass for a
            // key.
            var name = step.Split('-')[^1];
            if (Enum.TryParse<Key>(name, out var key))
                Keys.Press(new(key, Shift: step.Contains("S-"), Command: step.Contains("C-")));
            else
                Keys.Type(step.Replace('_', ' '));
            Frame();
        }
    }

    /// <summary>
    /// In the third row Left and C-Left bring the caret before "two", S-End selects that word and x
    /// replaces it. In the eighth, Left passes the whole emoji and Backspace removes the e along
    /// with its accent.
    /// </summary>
    [Theory]
    [InlineData("abc Left Backspace", "ac")]
    [InlineData("abc Home Delete x", "xbc")]
    [InlineData("one_two Left C-Left S-End x", "one x")]
    [InlineData("one_two C-Backspace", "one ")]
    [InlineData("abc S-Left S-Left C-C End C-V", "abcbc")]
    [InlineData("abc C-A C-X x C-V", "xabc")]
    [InlineData("abc C-A Left x", "xabc")]
    [InlineData("e\u0301👍🏽 Left Backspace", "👍🏽")]
    [InlineData("12345678901234", "1234567890")]
    [InlineData("a<b\u0007c", "abc")]
    public void Keys_edit(string steps, string expected)
    {
        input.MaxLength = 10;
        input.Filter = character => character == '<' ? '\0' : character;
        Tap(0, 0);
        Do(steps);
        Assert.Equal(expected, input.Text);
    }

    [Fact]
    public void Changes_are_told_also_those_by_code_and_the_end_of_an_edit_once()
    {
        // The second, equal text changes nothing and isn't told.
        input.Text = "Ann";
        input.Text = "Ann";
        Tap(0, 0);
        // Enter ends the edit, so the "b" after it reaches nobody.
        Do("a Enter b");
        Assert.Equal(["Ann", "Anna", "end:Anna"], heard);
        heard.Clear();
        Tap(0, 0);
        // y = 300 lies outside the field, which ends at 45, so this tap ends the edit.
        Tap(0, 300);
        Assert.Equal(["end:Anna"], heard);
    }

    [Fact]
    public void A_finger_places_the_caret_and_selects()
    {
        input.Text = "mmmmmmmm";
        // The field reaches from -300 to 300, so -290 is before the first letter.
        Tap(-290, 0);
        Do("x");
        Assert.Equal("xmmmmmmmm", input.Text);
        // Dragging from one end to the other selects all the letters, and the "y" typed next
        // replaces them.
        At(Pointer.Press, -290, 0);
        At(Pointer.Move, 0, 0);
        At(Pointer.Move, 290, 0);
        At(Pointer.Release, 290, 0);
        Do("y");
        Assert.Equal("y", input.Text);
    }
}
