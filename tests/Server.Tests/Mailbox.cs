using System.Text.RegularExpressions;

namespace Server.Tests;

/// <summary>What a server has sent by mail.</summary>
static partial class Mailbox
{
    /// <summary>For signing in: that which the last mail with one brought.</summary>
    public static string LastCode(string data) => new DirectoryInfo(Path.Combine(data, "mail")).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc)
        .Select(file => Code().Match(File.ReadAllText(file.FullName)).Value).First(code => code.Length > 0);

    [GeneratedRegex(@"(?<=Your code is )[\w-]+")]
    private static partial Regex Code();
}
