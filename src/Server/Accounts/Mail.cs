using System.Globalization;
using System.Net.Mail;

namespace Server;

/// <summary>Mail to players. It lands in a folder beside their data, one file for each, from where a mail program can take it on.</summary>
public sealed class Mail(ServerOptions options)
{
    const string Sender = "The word games <games@localhost>";

    readonly string folder = Path.Combine(options.Data, Places.Mail);

    public static bool IsAddress(string text) => MailAddress.TryCreate(text, out var address) && address.Address == text && !text.Any(char.IsControl);

    public void Send(string address, string subject, string text, DateTimeOffset now)
    {
        Directory.CreateDirectory(folder);
        var name = $"{now.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture)} {Path.GetRandomFileName()[..8]}.eml";
        File.WriteAllText(Path.Combine(folder, name),
            $"From: {Sender}\r\nTo: {address}\r\nSubject: {subject}\r\nDate: {now:r}\r\nContent-Type: text/plain; charset=utf-8\r\n\r\n{text}\r\n");
    }
}
