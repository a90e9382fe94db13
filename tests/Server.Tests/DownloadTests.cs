/*
 * Plays the game's downloads against a test server whose content folder the tests fill themselves.
 * Offer puts a file there, Fetch or an ImageRequest asks for it, and Until lets the game run on
 * until the callback has answered. What was kept is then looked for in the player's own folder,
 * which the constructor opens for Preferences before the manager enters the scene.
 */
using System.IO.Compression;
using SkiaSharp;
using varnholt.net;

namespace Server.Tests;

/// <summary>Content that comes from the server, whole or not at all.</summary>
public sealed class DownloadTests : ServerWorld
{
    readonly TemporaryFolder player = new();
    readonly DLCManager manager = new();

    public DownloadTests()
    {
        // The world began without a folder of its own.
        var (id, secret) = (App.Player.id, App.ApiRequester!.Secret);
        // The identity is read before Open and put back after it, so the player whom the server
        // knows goes on in the new, empty folder.
        Preferences.Open(player.Path);
        (App.Player.id, App.ApiRequester.Secret) = (id, secret);
        Scenes.Create("downloads", manager);
        Frame();
    }

    /// <summary>What the server has in its content folder.</summary>
    void Offer(string path, Action<Stream> write)
    {
        var file = Path.Combine(Data, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var stream = File.Create(file);
        write(stream);
    }

    void OfferBundle(int version, string entry, string text) => Offer($"word_games/v{version}/garden", stream =>
    {
        using var archive = new ZipArchive(stream, ZipArchiveMode.Create);
        // The writer is disposed before the archive, so the text is flushed into its entry before
        // the archive is closed.
        using var writer = new StreamWriter(archive.CreateEntry(entry).Open());
        writer.Write(text);
    });

    /// <summary>
    /// Null is a valid answer here, so a flag of its own tells "no bundle" from "not answered yet".
    /// </summary>
    ContentBundle? Fetch(int version)
    {
        (ContentBundle? Bundle, bool IsThere) answer = default;
        manager.DownloadResource("word_games", "garden", version, bundle => answer = (bundle, true));
        Until(() => answer.IsThere);
        return answer.Bundle;
    }

    [Fact]
    public void A_bundle_is_kept_and_a_newer_version_takes_its_place()
    {
        // Nothing has been offered yet: a failed download answers null and must not count as
        // available afterwards.
        Assert.Null(Fetch(1));
        Assert.False(DLCManager.IsAssetAvailable("garden", 1));

        OfferBundle(1, "rules.json", "first");
        Assert.Equal("first", Fetch(1)!.Load<string>("rules"));
        OfferBundle(2, "rules.json", "second");
        Assert.Equal("second", Fetch(2)!.Load<string>("rules"));

        // The next start has it without asking.
        manager.Object.Destroy();
        Scenes.Create("downloads", new DLCManager());
        Frame();
        Assert.Equal("second", DLCManager.GetBundle("garden")!.Load<string>("rules"));
    }

    [Theory]
    [InlineData("../../escaped.json")]
    [InlineData("/tmp/escaped.json")]
    public void No_file_of_a_bundle_lands_outside_of_its_folder(string entry)
    {
        OfferBundle(1, entry, "evil");
        // Counted after the offer and before the fetch, so that a single extracted file would
        // show.
        var files = Files();
        Assert.Null(Fetch(1));
        Assert.Equal(files, Files());

        string[] Files() => [.. Directory.GetFiles(player.Path, "*.json", SearchOption.AllDirectories)];
    }

    [Theory]
    [InlineData("cat.png", true)]
    [InlineData("../cat.png", false)]
    public void A_picture_is_shown_and_kept_under_a_name_of_its_own(string name, bool isKept)
    {
        using var picture = new SKBitmap(8, 4);
        Offer("pictures/cat.png", stream => picture.Encode(stream, SKEncodedImageFormat.Png, 100));
        var told = new List<string>();
        _ = new ImageRequest(Server.Url + "/content/pictures/cat.png", name, (_, sprite) => told.Add($"{sprite?.Size.X}"), () => told.Add("error"));
        Until(() => told.Count > 0);
        _ = new ImageRequest(Server.Url + "/content/pictures/dog.png", "dog.png", (_, sprite) => told.Add($"{sprite?.Size.X}"), () => told.Add("error"));
        // The missing picture calls back twice, with no sprite and then with the error, so three
        // entries are awaited in all.
        Until(() => told.Count > 2);
        Assert.Equal(["8", "", "error"], told);
        Assert.Equal((isKept, false), (ImageRequest.ImageInLocal(name), ImageRequest.ImageInLocal("dog.png")));
        Assert.Equal(isKept ? 8 : null, ImageRequest.LoadLocally(name)?.Size.X);
    }

    public override void Dispose()
    {
        // The folder goes last, as Preferences has it open until Close.
        base.Dispose();
        Preferences.Close();
        player.Dispose();
    }
}
