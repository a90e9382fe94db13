/*
 * Decides what the automatic player does next, as a stream of script lines. Visit is an iterator
 * that runs only as far as the next line asked of it, so the game moves on between two yields. On
 * each round it waits out loading, lets ExecutePilot choose one action, and then checks texts and
 * takes a picture of a screen not seen before. Choices lean on tap counts and screens in memory,
 * which is written when the visit ends.
 */
using System.Diagnostics;
using Game;
using static varnholt.Autopilot.AutopilotTools;

namespace varnholt.Autopilot;

/// <summary>How a visit goes.</summary>
public partial class AutopilotManager
{
    public const float REPEAT_ACTION_RATE = 3;
    public const double NO_ACTIVITY_MAX_SEC = 60;

    const double SecondsToSettle = 3;
    const int MostStepsHome = 30;

    /// <summary>Chances of what a person does beside playing on.</summary>
    const double Backs = 0.03, Misses = 0.03, Leaves = 0.01, GoesHome = 0.03, Hurries = 0.2, EndsByForce = 0.2, LooksAtNew = 0.5, LooksAtKnown = 0.1, LooksElsewhere = 0.3;

    /// <summary>A visit ends when its time is over.</summary>
    const string EndsProgram = "Quit";

    /// <summary>Threads need time that the game's own clock doesn't know.</summary>
    bool IsIdle => !Loop.IsPaused && Clock.Now - lastAction > REPEAT_ACTION_RATE * 2;

    IEnumerable<string> Visit()
    {
        while (Clock.RealNow < seconds)
        {
            // Only a line from ExecutePilot renews lastAction. Rounds that yield none, and loading
            // too, count towards these 60 seconds.
            if (Clock.Now - lastAction > NO_ACTIVITY_MAX_SEC)
            {
                report.Add($"dead end {ScreenName}", $"Nothing answers to touches any more on {ScreenName}");
                // For the picture.
                yield return "wait 0.1";
                break;
            }
            if (IsLoading || Clock.Now < settledAt)
            {
                yield return "wait 0.5";
                continue;
            }
            foreach (var line in ExecutePilot())
            {
                lastAction = Clock.Now;
                yield return line;
            }
            if (random.NextDouble() < Hurries)
            {
                yield return "wait 0.1";
                continue;
            }
            yield return $"wait {REPEAT_ACTION_RATE}";
            // The action may have begun a load, and a half-loaded screen would be marked as seen
            // with a useless picture.
            if (IsLoading)
                continue;
            texts.Look();
            if (memory.ScreensSeen.Add(ScreenName))
                report.TakePicture($"{ScreenName}.png");
        }
        // What was earned must be there again, however the game ends.
        if (random.NextDouble() < EndsByForce)
        {
            // A killed process never gets to OnQuit, so memory is written here first.
            Remember();
            Process.GetCurrentProcess().Kill();
        }
        yield return "quit";
    }

    IEnumerable<string> ExecutePilot()
    {
        // One roll serves all the chances, each taking its share off in turn: 0.05 - 0.03 leaves
        // 0.02, and 0.02 - 0.03 is below zero, so it is a miss. Rolls from 0.1 up play on.
        var roll = random.NextDouble();
        if ((roll -= Backs) < 0)
            return IsHome ? [] : ["key Escape"];
        if ((roll -= Misses) < 0)
            return [$"touch {random.Next(-500, 500)},{random.Next(-900, 900)}"];
        if ((roll -= Leaves) < 0)
            return ["pause", $"wait {random.Next(5, 1800)}", "resume"];
        if ((roll -= GoesHome) < 0)
            return GoHome();

        var buttons = FindButtons();
        // Only the first instruction is looked for; it stays in the list until a button's route
        // contains it.
        if (instructions.Count > 0 && buttons.Find(button => button.Route.Contains(instructions[0])) is { } asked)
        {
            instructions.RemoveAt(0);
            return asked.Use(random);
        }
        var least = Least(buttons);
        // IsExecutable must come first, as it picks the move that RunAction gives. With a move at
        // hand, a button never tapped wins half the time, a known one a tenth.
        if (Gameplay.IsExecutable() && random.NextDouble() > (least != null && Taps(least) == 0 ? LooksAtNew : LooksAtKnown))
            return Gameplay.RunAction();
        if (least == null)
            return [];
        memory.Taps[least.Route] = Taps(least) + 1;
        report.Tracker?.TrackButtonPressed(least.Route, Taps(least));
        return least.Use(random);
    }

    static List<AutopilotButton> FindButtons() =>
        [.. Elements.Tappable().Select(element => new AutopilotButton(element)).Where(button => button.CanBePressed && button.Element.Name != EndsProgram)];

    /// <summary>One of those that were used least.</summary>
    AutopilotButton? Least(List<AutopilotButton> buttons) =>
        buttons.OrderBy(Taps).ThenBy(_ => random.Next()).FirstOrDefault();

    int Taps(AutopilotButton button) => memory.Taps.GetValueOrDefault(button.Route);

    /// <summary>From everywhere there must be a way back to the lobby: by what says so, by the back key, or else by anything that can be tapped.</summary>
    IEnumerable<string> GoHome()
    {
        // Kept now, because ScreenName changes on the way and the report names both ends.
        var from = ScreenName;
        // Waiting for a load uses up one of the 30 steps as well, so the loop ends even if loading
        // doesn't.
        for (var step = 0; step < MostStepsHome && !IsHome; step++)
        {
            if (IsLoading)
                yield return "wait 0.5";
            else if (random.NextDouble() < LooksElsewhere && FindButtons() is { Count: > 0 } buttons)
                foreach (var line in buttons[random.Next(buttons.Count)].Use(random))
                    yield return line;
            else
                yield return StepHome;
            yield return "wait 1";
        }
        if (!IsHome)
            report.Add($"no way home {from}", $"There is no way back to the lobby from {from}: it ended on {ScreenName}");
    }
}
