/*
 * Runs the trial named by the first argument against the built game and turns its findings into
 * the exit code. Three ways out come before the switch: proving trials, a due proof that fails,
 * and a walk through the buttons of one level. Otherwise the switch makes the trial, lets `Tell`
 * print its faults, and prints a summary with the time taken. A trial's report is filled while it
 * runs, so it is read after the run and before the trial is disposed.
 */
using System.Diagnostics;
using Game;
using Trials;

// As ./play builds it; a broken one lies beside its trial.
var ready = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../Desktop/ready/Desktop.dll"));
var program = File.Exists(ready) ? ready : Path.Combine(AppContext.BaseDirectory, "Desktop.dll");
var root = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../.."));
var proof = new Proof(root);
// The exit code is the number of trials that could not be proved; without names, those of all
// known faults are tried.
if (args is ["prove", ..])
    return (args.Length > 1 ? args[1..] : [.. Fault.All.Select(fault => fault.Trial)]).Count(trial => !proof.Prove(trial));
// One process of several, each of which does its part.
if (args is [var trialToProve, ..] && args.Length < 3 && proof.IsDue(trialToProve) && !proof.Prove(trialToProve))
    return 1;
// Has to come before the count is parsed and before the switch, where the second argument of
// "buttons" is a count and not a level.
if (args is ["buttons", var level, var title, var folder])
    return ButtonTrial.Walk(int.Parse(level), title, folder);
// Parsed for whatever trial is named, so a title in second place throws. Trials with a length of
// their own look at `args.Length` again and pass over the 200.
var count = args.Length > 1 ? int.Parse(args[1]) : 200;
var lanes = Math.Min(count, Environment.ProcessorCount);
var start = Stopwatch.GetTimestamp();
switch (args)
{
    // The form in which the case below starts its children, so it must stand first. Three
    // arguments also keep a child from repeating the proof that its parent has gone through.
    case ["damage", _, var first]:
        using (var trial = new DamageTrial(program))
            return Tell(Enumerable.Range(int.Parse(first), count).Select(trial.Harm).OfType<string>());
    // The bounds are rounded down but leave no gap: 10 damages in 4 lanes are cut at 0, 2, 5, 7
    // and 10, which gives parts of 2, 3, 2 and 3.
    case ["damage", ..]:
        // One process plays one game at a time.
        var parts = Enumerable.Range(0, lanes).Select(lane => (First: count * lane / lanes, End: count * (lane + 1) / lanes))
            .Select(part => Process.Start("dotnet", [typeof(DamageTrial).Assembly.Location, "damage", $"{part.End - part.First}", $"{part.First}"])).ToList();
        parts.ForEach(part => part.WaitForExit());
        Console.WriteLine($"{count} damages, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
        // Harm in one child is enough to make the whole run fail.
        return parts.Max(part => part.ExitCode);
    case ["kill", ..]:
        using (var trial = new KillTrial(program))
        {
            // With a server it wouldn't be seen what the game itself has lost.
            var titles = args.Length > 2 ? [args[2]] : Enum.GetValues<WordGames.GameNames>().Where(name => Title.Of(name) is { IsPlayable: true, NeedsServer: false }).Select(name => $"{name}").ToArray();
            // Adding `i` spreads the remainder, so the shares sum up to `count`: 10 kills for 3
            // titles become 3, 3 and 4.
            var harm = Tell(titles.SelectMany((title, i) => trial.Run((count + i) / titles.Length, lanes, title)));
            Console.WriteLine($"{count} kills, {trial.Found} times compared with what was seen, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    case ["pay", ..]:
        using (var trial = new PayTrial(program, args.ElementAtOrDefault(2)))
        {
            var harm = Tell(trial.Run(count, lanes));
            Console.WriteLine($"{count} kills in the middle of a hint or a payout, {trial.Report}, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    case ["buy", ..]:
        using (var trial = new BuyTrial(program))
        {
            var harm = Tell(trial.Run(count, lanes));
            Console.WriteLine($"{count} kills in the middle of purchases, {trial.Report}, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    case ["events", ..]:
        using (var trial = new EventTrial(program, args.ElementAtOrDefault(2) ?? "Tandrel"))
        {
            var harm = Tell(trial.Run(args.Length > 1 ? count : EventTrial.WholeCycles));
            Console.WriteLine($"{trial.Report}\n{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    case ["month", ..]:
        // The count means days here, and a fourth argument picks one habit. Each life keeps a
        // server and a game running side by side.
        var lives = Habit.All.Where(habit => args.Length < 4 || habit.Name == args[3]).AsParallel().AsOrdered().WithDegreeOfParallelism(Math.Max(1, Environment.ProcessorCount / 2)).Select(habit =>
        {
            using var trial = new MonthTrial(program, args.ElementAtOrDefault(2) ?? "Tandrel", habit, pictures: "artifacts/pictures/month");
            return (Faults: trial.Run(args.Length > 1 ? count : MonthTrial.Days), trial.Report);
        }).ToList();
        Console.WriteLine($"{string.Join("\n\n", lives.Select(life => life.Report))}\n{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
        return Tell(lives.SelectMany(life => life.Faults));
    case ["tiles", ..]:
        using (var trial = new TileTrial(program))
        {
            var harm = Tell(trial.Run(args.Length > 1 ? count : TileTrial.Levels));
            Console.WriteLine($"{trial.Report}\n{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    case ["rounds", ..]:
        using (var trial = new RoundTrial(program, args.ElementAtOrDefault(2)))
        {
            var harm = Tell(trial.Run(args.Length > 1 ? count : RoundTrial.Rounds));
            Console.WriteLine($"{trial.Report}\n{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    case ["buttons", ..]:
        // Without a count the trial gets null, not the 200 from above.
        var isFine = new ButtonTrial(Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../buttons"))).Run(args.Length > 1 ? count : null, args.ElementAtOrDefault(2));
        Console.WriteLine($"Pictures and texts of all screens are in artifacts/buttons, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
        return isFine ? 0 : 1;
    case ["answers", ..]:
        return Tell(new AnswerTrial(root).Run(args.Length > 1 ? count : AnswerTrial.Kinds.Length, args.ElementAtOrDefault(2)));
    case ["load", ..]:
        using (var trial = new LoadTrial(args.Length > 1 ? count : LoadTrial.ManyPlayers))
        {
            var harm = Tell(trial.Run().Result);
            Console.WriteLine($"{trial.Report}\n{Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            return harm;
        }
    default:
        Console.Error.WriteLine("Say damage, kill, pay, buy, events, month, tiles, rounds, buttons, answers or load, and how often");
        return 2;
}

// Going through the faults is what drives a lazy sequence, so each is printed as it is found.
// However many there are, the result is 1.
static int Tell(IEnumerable<string> faults)
{
    var count = 0;
    foreach (var fault in faults)
        Console.WriteLine($"Harm {++count}: {fault}");
    return count == 0 ? 0 : 1;
}
