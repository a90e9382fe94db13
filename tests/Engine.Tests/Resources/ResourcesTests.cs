/*
 * Checks how names lead to content: listing, reading text, and decoding pictures that stay cached.
 * The constructor fills a ContentFolder before each test, and Dispose removes it before the base
 * class cleans up.
 */
using SkiaSharp;

namespace Engine.Tests;

public sealed class ResourcesTests : World
{
    readonly ContentFolder content = new();

    public ResourcesTests()
    {
        content.Write("packs/U.S. History.json", "1");
        content.Write("packs/Plays & Musicals.json", "2");
        content.Write("packs/Animals.txt", "3");
        content.Write("packs/deeper/Birds.json", "4");
        // Written straight into content.Path rather than through content.Write; the paths with
        // ".." below ask for it and must get null.
        File.WriteAllText(Path.Combine(content.Path, "secret.txt"), "5");
    }

    [Fact]
    public void Names_may_hold_dots_blanks_and_signs()
    {
        // Names come sorted, without their endings, and without what lies in deeper folders.
        Assert.Equal(["packs/Animals", "packs/Plays & Musicals", "packs/U.S. History"], Resources.List("packs"));
        Assert.Equal(["1", "2", "3"], new[] { "packs/U.S. History", "packs/Plays & Musicals", "packs/Animals" }.Select(Resources.Text));
        // Only the file's ending may be left off: cutting at an earlier dot of "U.S. History"
        // finds nothing.
        Assert.False(Resources.Exists("packs/U.S"));
    }

    [Theory]
    [InlineData("../secret")]
    [InlineData("packs/../../secret")]
    [InlineData("/etc/hostname")]
    [InlineData("")]
    public void No_path_leads_out_of_the_content(string path)
    {
        Assert.Null(Resources.Text(path));
        Assert.Empty(Resources.List(path));
    }

    [Fact]
    public void A_picture_is_decoded_once_also_ahead()
    {
        using var bitmap = new SKBitmap(8, 4);
        content.Write("icons/coin.png", bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        content.Write("icons/broken.png", "no picture");

        Resources.Preload("icons/coin", "icons/none");
        var coin = Resources.Sprite("icons/coin");
        Assert.Equal(new(8, 4), coin?.Size);
        Assert.Same(coin, Resources.Sprite("icons/coin"));
        Assert.Null(Resources.Sprite("icons/none"));
        Assert.Null(Resources.Sprite("icons/broken"));
        // The missing name was asked for twice and the broken picture once, so a missing one can't
        // be reporting an error each time.
        Assert.Single(Errors);
    }

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }
}
