/*
 * Damages a text in one to three random steps for the tests that feed broken data to the game and
 * the server. One generator serves every call, so a result depends on the seed and on all calls
 * before it; to repeat the hundredth text, make the first ninety-nine too.
 */
namespace Server.Tests;

/// <summary>Changes JSON text at random, the same way each time.</summary>
sealed class Mutation(int seed)
{
    static readonly string[] values = ["null", "-1", "0", "1e999", "99999999999999999999", "3.7", "true", "\"\"", "\"x\"", "[]", "{}", "[[[]]]", "{\"id\":{}}", "\"\\ud800\""];

    readonly Random random = new(seed);

    public string Of(string text)
    {
        for (var changes = random.Next(1, 4); changes > 0; changes--)
        {
            var at = random.Next(text.Length);
            var length = Math.Min(random.Next(1, 30), text.Length - at);
            text = random.Next(5) switch
            {
                0 => text.Remove(at, length),
                1 => text.Insert(at, text.Substring(at, length)),
                2 => text[..at] + (char)random.Next(32, 127) + text[(at + 1)..],
                3 => text[..at],
                _ => ReplaceValue(text, at),
            };
            // Removing or cutting can leave nothing, and the next step needs at least one
            // character to replace.
            if (text.Length == 0)
                return text;
        }
        return text;
    }

    /// <summary>Keeps it JSON, so that it gets further.</summary>
    string ReplaceValue(string text, int at)
    {
        // In {"a":1,"b":2} with at 2, the colon is at 4, so start is 5, end is 6 and the 1 is
        // replaced. Without a colon start is 0, and the text stays unchanged.
        var start = text.IndexOf(':', at) + 1;
        var end = start > 0 ? text.IndexOfAny([',', '}'], start) : -1;
        return end < 0 ? text : text[..start] + values[random.Next(values.Length)] + text[end..];
    }
}
