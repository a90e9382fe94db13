using System.Diagnostics;

namespace Desktop.Tests;

/// <summary>The program itself, ended by force in the middle of a level.</summary>
public sealed class KilledGameTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("killed").FullName;

    Process Start(string title, string script)
    {
        var game = Process.Start(new ProcessStartInfo("dotnet",
            [Path.Combine(AppContext.BaseDirectory, "Desktop.dll"), "--headless", "--size", "270x480", "--data", folder, "--title", title, "--script", "-"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        game.StandardInput.Write(script);
        game.StandardInput.Close();
        return game;
    }

    [Theory]
    [InlineData("Tandrel")]
    [InlineData("Caskel")]
    public void It_comes_back_with_its_level_found_words_and_coins(string title)
    {
        string? coins;
        using (var game = Start(title, "until Play\ntap Play\nuntil Wheel\nprint credits\nswipe MY\nwait 0\ntime\nwait 30\n"))
        {
            coins = game.StandardOutput.ReadLine();
            Assert.NotNull(game.StandardOutput.ReadLine());
            game.Kill();
            game.WaitForExit();
        }

        // Only the level's second word is still missing.
        using var again = Start(title, "until Play\ntap Play\nuntil Wheel\nprint credits\nswipe GYM\nuntil Continue\nquit\n");
        Assert.Equal("", again.StandardError.ReadToEnd());
        Assert.Equal(coins, again.StandardOutput.ReadLine());
        again.WaitForExit();
        Assert.Equal(0, again.ExitCode);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
