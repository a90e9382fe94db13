using System.Diagnostics;
using Trials;

// As ./play builds it.
var program = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../Desktop/ready/Desktop.dll"));
var lanes = Environment.ProcessorCount;
var count = args.Length > 1 ? int.Parse(args[1]) : 200;
var start = Stopwatch.GetTimestamp();
IReadOnlyCollection<string> faults;
switch (args.FirstOrDefault())
{
    case "damage":
        using (var trial = new DamageTrial(program))
            faults = trial.Run(first: args.Length > 2 ? int.Parse(args[2]) : 0, count, lanes);
        break;
    case "kill":
        using (var trial = new KillTrial(program))
            faults = [.. trial.Run(count / 2, lanes, isShown: true), .. trial.Run(count - count / 2, lanes, isShown: false)];
        break;
    default:
        Console.Error.WriteLine("Say damage or kill, and how often");
        return 2;
}
foreach (var fault in faults)
    Console.WriteLine(fault);
Console.WriteLine($"{count} times, {faults.Count} with harm, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
return faults.Count == 0 ? 0 : 1;
