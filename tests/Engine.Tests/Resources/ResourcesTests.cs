using SkiaSharp;

namespace Engine.Tests;

public sealed class ResourcesTests : World
{
    readonly TemporaryFolder folder = new();
    readonly string root = Resources.Root;

    public ResourcesTests()
    {
        Resources.Root = Path.Combine(folder.Path, "content");
        Write("packs/U.S. History.json", "1");
        Write("packs/Plays & Musicals.json", "2");
        Write("packs/Animals.txt", "3");
        Write("packs/deeper/Birds.json", "4");
        File.WriteAllText(Path.Combine(folder.Path, "secret.txt"), "5");
    }

    [Fact]
    public void Names_may_hold_dots_blanks_and_signs()
    {
        Assert.Equal(["packs/Animals", "packs/Plays & Musicals", "packs/U.S. History"], Resources.List("packs"));
        Assert.Equal(["1", "2", "3"], new[] { "packs/U.S. History", "packs/Plays & Musicals", "packs/Animals" }.Select(Resources.Text));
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
        Write("icons/coin.png", bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        Write("icons/broken.png", "no picture");

        Resources.Preload("icons/coin", "icons/none");
        var coin = Resources.Sprite("icons/coin");
        Assert.Equal(new(8, 4), coin?.Size);
        Assert.Same(coin, Resources.Sprite("icons/coin"));
        Assert.Null(Resources.Sprite("icons/none"));
        Assert.Null(Resources.Sprite("icons/broken"));
        Assert.Single(Errors);
    }

    static void Write(string path, string text) => Write(path, System.Text.Encoding.UTF8.GetBytes(text));

    static void Write(string path, byte[] bytes)
    {
        var file = Path.Combine(Resources.Root, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }

    public override void Dispose()
    {
        Resources.Root = root;
        folder.Dispose();
        base.Dispose();
    }
}
