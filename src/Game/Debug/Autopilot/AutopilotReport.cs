using Game;
using SkiaSharp;

namespace varnholt.Autopilot;

/// <summary>Writes down each fault once: what it is, the picture, and the steps that led there, ready to be played as a script.</summary>
public sealed class AutopilotReport(string folder, AutopilotMemory memory)
{
    const int StepsKept = 100;

    readonly Queue<string> steps = [];

    /// <summary>Also tells a server, where there is one for it.</summary>
    public AutopilotTracker? Tracker { get; set; }

    public static string FileIn(string folder) => Path.Combine(folder, "faults.txt");

    public void AddStep(string step)
    {
        steps.Enqueue(step);
        if (steps.Count > StepsKept)
            steps.Dequeue();
    }

    /// <param name="key">Tells it from other faults, whatever the details.</param>
    public void Add(string key, string text)
    {
        memory.Faults[key] = memory.Faults.GetValueOrDefault(key) + 1;
        if (memory.Faults[key] > 1)
            return;
        var number = memory.Faults.Count;
        var level = App.HasAppStarted ? $", level {App.Meta.PlayerLevel}" : "";
        File.AppendAllText(FileIn(folder), $"""
            {number}. {text}
            on {AutopilotTools.ScreenName}{level}, {DateTimeCheat.Now:yyyy-MM-dd HH:mm}, visit {memory.Visits}, picture {number}.png, after these steps:
                {string.Join("\n    ", steps)}


            """);
        TakePicture($"{number}.png", picture => Tracker?.TrackError(text, picture));
    }

    public void TakePicture(string name, Action<byte[]>? taken = null) => Painter.Capture(image =>
    {
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        var bytes = png.ToArray();
        File.WriteAllBytes(Path.Combine(folder, name), bytes);
        taken?.Invoke(bytes);
    });
}
