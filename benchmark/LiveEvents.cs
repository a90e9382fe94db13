/*
 * Plays the same levels without and with live events and compares the cost of their frames. Time
 * starts the title at a level, enters it, clears the popups away and fills two lists: one with
 * frames in which nothing is done, one with frames in which a script solves the level. Measure
 * takes both kinds in turn in each round, so that a slow spell of the machine is likely to meet
 * both.
 */
using Engine;
using Game;

namespace Benchmark;

/// <summary>What four live events at once add to a level, beside the same level without them.</summary>
static class LiveEvents
{
    const int Width = 1080, Height = 1920, PlayerLevel = 60, Rounds = 4, Warmth = 60, IdleFrames = 240;

    /// <summary>Two tiles on the board, a lightning around it, and a streak.</summary>
    static readonly string[] four = ["PuzzleCollection", "KeyToRiches", "LightningLevels", "SuperStreak"];

    public static IEnumerable<Row> Measure()
    {
        var (plain, full) = (new List<double>(), new List<double>());
        var (plainIdle, fullIdle) = (new List<double>(), new List<double>());
        for (var round = 0; round < Rounds; round++)
        {
            Time(PlayerLevel + round, [], plain, plainIdle);
            Time(PlayerLevel + round, four, full, fullIdle);
        }
        // Usual leaves out the slowest tenth of each list: of the 960 idle frames from four rounds
        // it averages 864.
        yield return new("A level in play: four live events to none", Usual(full) / Usual(plain), "x", 1.1);
        yield return new("A frame of a level left alone, without events", Usual(plainIdle), "ms");
        yield return new("The same with four live events", Usual(fullIdle), "ms", 8);
        yield return new("The longest a new level took, with five live events", Levels.Play(WordGames.GameNames.Tandrel, 1000, events: ["WordHunt", .. four]).Max(played => played.Milliseconds), "ms", 16);
    }

    /// <summary>The average without the frames in which the machine was busy with something else.</summary>
    static double Usual(List<double> times) => times.Order().Take(times.Count * 9 / 10).Average();

    static void Time(int level, string[] events, List<double> times, List<double> idle)
    {
        // Removes what the run before has saved, so that the plain and the full run of a level
        // start alike.
        Preferences.DeleteAll();
        PlayedTitle.Begin(Width, Height, level);
        foreach (var one in events)
            Tweakpages_Events.Instance.StartEvent = one;
        PlayedTitle.Play("tap Play", "until Wheel", "wait 3");
        // Closes the popups three times, with a wait after each, to catch those that open only
        // when others are gone.
        for (var i = 0; i < 3; i++)
        {
            Popups.CloseAll();
            PlayedTitle.Play("wait 2");
        }
        using var window = new DrawnWindow();
        // The 60 frames below zero are drawn but not kept.
        for (var frame = -Warmth; frame < IdleFrames; frame++)
            Add(idle, frame >= 0);
        var script = new Script(new ScriptLines(["solve"]), TextWriter.Null);
        // The script acts before the frame and outside its time: what counts is the frame that
        // shows the result.
        while (!script.IsOver)
        {
            script.Frame(1 / 60.0);
            Add(times, true);
        }

        void Add(List<double> list, bool counts)
        {
            var time = window.Frame();
            if (counts)
                list.Add(time);
        }
    }
}
