/*
 * Answers the app's calls for sharing: contents and text messages open a ShareSheet, e-mail goes
 * straight to the mail program, and a copy goes to the clipboard.
 */
namespace Game;

/// <summary>Sharing from a computer: it has no apps to offer, so the game shows a sheet of its own.</summary>
sealed class Sharing : INativePlugin
{
    public object? Call(string method, params object?[] arguments)
    {
        // An argument that is null or no string becomes an empty text. The number of arguments
        // must fit as well: sendSMS with three ends in the exception.
        switch (method, arguments.Select(argument => argument as string ?? "").ToArray())
        {
            case ("shareContent", [var text, var url, var subject, var body, var picture]):
                Popups.Open(new ShareSheet { Content = new(text, url, subject, body, picture) });
                break;
            case ("sendSMS", [var text, var url]):
                Popups.Open(new ShareSheet { Content = new(text, url) });
                break;
            case ("sendEmail", [var subject, var body, var url, _]):
                // With an empty body the mail holds the link alone, else the body and the link
                // under it.
                Browser.Open(new SharedContent("", url, subject, body).Mail);
                break;
            case ("copyToClipboard", [var text, _]):
                Clipboard.Text = text;
                break;
            default:
                throw new MissingMethodException(nameof(Sharing), method);
        }
        return null;
    }
}
