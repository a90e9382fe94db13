/*
 * Checks which addresses reach the browser and how shared text is written into them. The
 * constructor replaces the static Browser.Open with one that only notes the address, so no test
 * opens a real page, and Dispose puts the former one back.
 */
using varnholt.plugins;

namespace Game.Tests;

public sealed class SharingTests : TitleWorld
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so this still holds the browser from
    /// before the replacement.
    /// </summary>
    readonly Action<Uri> browser = Browser.Open;
    readonly List<string> opened = [];

    public SharingTests() => Browser.Open = address => opened.Add(address.AbsoluteUri);

    /// <summary>
    /// Rows without a second value get an empty array, meaning nothing may be opened. Only http and
    /// https addresses pass, in their escaped form.
    /// </summary>
    [Theory]
    [InlineData("https://example.com/a b?c=d", "https://example.com/a%20b?c=d")]
    [InlineData("http://example.com", "http://example.com/")]
    [InlineData("file:///etc/passwd")]
    [InlineData("javascript:alert(1)")]
    [InlineData("steam://run/1")]
    [InlineData("/usr/bin/true")]
    [InlineData("")]
    public void Only_pages_are_opened(string address, params string[] expected)
    {
        SharePlugin.OpenURL(address);
        Assert.Equal(expected, opened);
    }

    [Fact]
    public void A_tweet_keeps_its_plus_signs_and_spaces()
    {
        SharePlugin.ShareTwitter("1 + 1", "https://example.com/?a=b");
        // The plus must become %2B, since a bare plus in a query is commonly read as a space.
        Assert.Equal(["https://twitter.com/intent/tweet?text=1%20%2B%201&url=https%3A%2F%2Fexample.com%2F%3Fa%3Db"], opened);
    }

    [Fact]
    public void The_sheet_copies_and_mails_what_is_shared_and_goes()
    {
        SharePlugin.Share("I found a word!", "https://example.com/w", "A word", "", "");
        Frame(40);
        var sheet = Scenes.Find<ShareSheet>()!;
        Assert.Null(Elements.FindVisible("Save"));
        foreach (var button in new[] { "Copy", "Mail", "Close" })
            Elements.FindVisible(button)!.Get<Button>()!.Click();
        Frame(40);
        Assert.Equal("I found a word!\nhttps://example.com/w", ClipboardHelper.clipBoard);
        // Text and link are joined by a line break as on the clipboard, here written as %0A.
        Assert.Equal(["mailto:?subject=A%20word&body=I%20found%20a%20word%21%0Ahttps%3A%2F%2Fexample.com%2Fw"], opened);
        Assert.True(sheet.IsDestroyed);
    }

    public override void Dispose()
    {
        Browser.Open = browser;
        base.Dispose();
    }
}
