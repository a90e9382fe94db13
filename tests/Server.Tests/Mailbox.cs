using System.Text.RegularExpressions;

namespace Server.Tests;

/// <summary>What a server has sent by mail.</summary>
static partial class Mailbox
{
    /// <summary>For signing in: that which the last mail with one brought.</summary>
    /// <param name="to">The address; any when it is empty.</param>
    public static string LastCode(string data, string to = "") => new DirectoryInfo(Path.Combine(data, "mail")).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc)
        .Select(file => File.ReadAllText(file.FullName)).Where(mail => mail.Contains($"To: {to}")).Select(mail => Code().Match(mail).Value).First(code => code.Length > 0);

    [GeneratedRegex(@"(?<=Your code is )[\w-]+")]
    private static partial Regex Code();
}
