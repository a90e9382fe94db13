/*
 * Checks that `Tools` downloads a picture, keeps it on the device and scales it to the size asked
 * for, and that its local paths stay in one folder. A local server answers a single request with a
 * 20 by 20 PNG, and `Run` drives the loading routine frame by frame until it ends.
 */
using System.Net;
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class PictureTests : GameWorld
{
    sealed class Runner : Component;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly Runner runner = new();
    readonly HttpListener server;
    readonly string address;

    public PictureTests()
    {
        Preferences.Open(folder);
        Scenes.Create("runner", runner);
        server = LocalServer.Start(out address);
        server.BeginGetContext(Answer, null);
    }

    [Fact]
    public void A_picture_is_downloaded_once_and_then_found_on_the_device()
    {
        var url = address + "a/../face.png?size=2";
        var sizes = new List<(int, int)>();
        Run(Tools.LoadPicture(url, picture => sizes.Add((picture.Width, picture.Height)), 8, 6));
        // From here on a picture can come just from the device, even with `useCached: false`,
        // which falls back to the kept copy.
        server.Stop();
        Assert.True(Tools.IsCacheExists(url));
        Run(Tools.LoadPicture(url, picture => sizes.Add((picture.Width, picture.Height)), 4, 4));
        Run(Tools.LoadPicture(url, picture => sizes.Add((picture.Width, picture.Height)), 4, 4, useCached: false));
        Assert.Equal([(8, 6), (4, 4), (4, 4)], sizes);

        // Starts as true, so that false proves the callback was called with a failure.
        var kept = true;
        Run(Tools.CachePicture(address + "other.png", result => kept = result));
        Assert.False(kept);
    }

    /// <summary>
    /// Dots, backslashes, escaped dots and a query with slashes must all end as a file directly
    /// inside "pictures".
    /// </summary>
    [Theory]
    [InlineData("http://a/../../etc/passwd")]
    [InlineData("http://a/..")]
    [InlineData(@"http://a/..\..\x.png")]
    [InlineData("http://a/%2e%2e/?/../../x")]
    public void No_address_leads_out_of_the_folder(string url) =>
        Assert.Equal(Path.Combine(folder, "pictures"), Path.GetDirectoryName(Path.GetFullPath(Tools.GetLocalPath(url))));

    void Run(System.Collections.IEnumerator steps)
    {
        var routine = runner.StartRoutine(steps);
        // Gives up after 30 seconds, so a routine that hangs fails the test below instead of
        // blocking the run.
        for (var end = Environment.TickCount64 + 30_000; !routine.IsOver && Environment.TickCount64 < end;)
        {
            Thread.Sleep(1);
            Frame();
        }
        Assert.True(routine.IsOver);
    }

    void Answer(IAsyncResult request)
    {
        // Stopping or closing the server also completes a pending wait, and `EndGetContext` would
        // then throw.
        if (!server.IsListening)
            return;
        using var answer = server.EndGetContext(request).Response;
        using var picture = new SKBitmap(20, 20);
        picture.Encode(answer.OutputStream, SKEncodedImageFormat.Png, 100);
    }

    public override void Dispose()
    {
        server.Close();
        base.Dispose();
        Preferences.Close();
        // Comes last, once the server and the preferences that use the folder are closed.
        Directory.Delete(folder, recursive: true);
    }
}
