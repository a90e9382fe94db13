/*
 * Starts the debug tools on a test device and offers a few actions: a screenshot, a delayed exit
 * and a deliberate run out of memory. OnStarted checks the device, registers the error listener
 * and then adds the views to Scenes.Kept; on other devices the object destroys itself. The exit
 * and the memory run are routines that wait between their steps, so frames go on meanwhile.
 */
using System.Collections;
using SkiaSharp;

namespace Game;

/// <summary>Sits in the first scene: on test devices, and only there, it brings up the debug panel and what belongs to it.</summary>
public sealed partial class Tweakdeck_Instantiator : Singleton<Tweakdeck_Instantiator>
{
    const int SecondsUntilExit = 3;

    public Key screenshot = Key.F12;

    readonly List<SKBitmap> wastedMemory = [];

    public override void InitMonoSingleton() => Object.Keep();

    protected override void OnStarted()
    {
        if (!CompanyDevices.CompanyDevice())
        {
            Object.Destroy();
            return;
        }
        // Registered before the views are made, so that errors logged while making them are kept
        // too.
        HalcorLoggerListener.RegisterForLogs();
        foreach (var view in new[] { DateDisplay.View(), DebugBanner.View(), DebugPanel.View(), HUDWindow.View(), QMB_MocksViewer.View() })
            Scenes.Kept.Add(view);
    }

    protected override void OnAfterFrame()
    {
        if (Keys.WasPressed(screenshot))
            SaveScreenshot();
    }

    /// <summary>Into the folder that keeps the player's state.</summary>
    public static void SaveScreenshot()
    {
        // The hour runs from 01 to 12, so only tt at the end tells morning from evening.
        var name = $"Screenshot--{App.Configuration.appConfig.gamePathName}-{DateTime.Now:yyyy-MM-dd_hh-mm-ss-tt}.png";
        var file = Path.Combine(Preferences.Folder ?? Path.GetTempPath(), name);
        Painter.Capture(image =>
        {
            using var png = image.Encode(SKEncodedImageFormat.Png, 100);
            using var stream = File.Create(file);
            png.SaveTo(stream);
            Log.Warning("Captured screenshot " + file);
        });
    }

    public void StartExitApp()
    {
        DebugMessageDisplay.DisplayMessage($"Player Reset. Game will exit in {SecondsUntilExit} seconds...", 4);
        StartRoutine(ExitApp());
    }

    /// <summary>Takes more and more memory until the process ends.</summary>
    public void StartBloatTheMemory() => StartRoutine(BloatTheMemory());

    static IEnumerator ExitApp()
    {
        // Logs 3, 2, 1 and 0 with a second's wait after each, so App.Quit comes after four waits.
        for (var left = SecondsUntilExit; left >= 0; left--)
        {
            Log.Warning($"Exiting App in {left}");
            yield return Wait.Seconds(1);
        }
        App.Quit();
    }

    IEnumerator BloatTheMemory()
    {
        while (true)
        {
            var bitmap = new SKBitmap(512, 512);
            bitmap.Erase(SKColors.White);
            // The list keeps every bitmap reachable, so the garbage collector can't free it. At 4
            // bytes a pixel each takes 512 x 512 x 4 bytes, 1 MiB, which makes about 2 MiB a
            // second.
            wastedMemory.Add(bitmap);
            yield return Wait.Seconds(0.5);
        }
    }
}
