namespace Engine.Tests;

/// <summary>The process that <see cref="KillTests"/> kills: tells what it found in the store, then counts on, a frame for each number.</summary>
static class Writer
{
    const int Entries = 12;

    static void Main(string[] args)
    {
        Preferences.Open(args[0]);
        var count = Preferences.GetInt("0");
        for (var i = 1; i < Entries; i++)
            if (Preferences.GetText($"{i}", "0") != Text(count, i))
                Console.WriteLine($"entry {i} isn't of frame {count}");

        for (Console.WriteLine(count); ; Console.WriteLine(count))
        {
            Preferences.SetInt("0", ++count);
            for (var i = 1; i < Entries; i++)
                Preferences.SetText($"{i}", Text(count, i));
            Preferences.Flush();
        }
    }

    static string Text(int count, int entry) => count == 0 ? "0" : new string((char)('a' + count % 26), count * entry % 3000);
}
