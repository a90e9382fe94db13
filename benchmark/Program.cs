/*
 * Picks by the first argument what to run. The reports and swipes return before the machine's line
 * is printed; all else ends in a loop that prints rows, either of one named measure or of the
 * whole default list.
 */
using Benchmark;

// Comes before anything is printed, because Starts times this mode up to its first line of output.
if (args is ["--bare-window"])
    return BareWindow.Run();
Engine.Log.PrintFrom = Engine.LogKind.Error;
if (args is ["levels"])
{
    LevelReport.Print();
    return 0;
}
if (args is ["levels", var title, var language, var range])
{
    LevelReport.PrintWords(title, language, range);
    return 0;
}
if (args is ["blocks", ..])
{
    BlockReport.Print(args.Length > 1 ? int.Parse(args[1]) : 200);
    return 0;
}
if (args is ["swipes"])
    return Swipes.Print();

Console.WriteLine($"{Environment.ProcessorCount} cores, .NET {Environment.Version}, {System.Runtime.InteropServices.RuntimeInformation.OSDescription}\n");
// More rows: another method that yields them. Starts.UntilOutput times whatever a script waits for.
var alone = new Dictionary<string, Func<IEnumerable<Row>>>
{
    ["server"] = Servers.Measure, ["clubs"] = () => ClubServer.Measure().Concat(LongLists.Measure()),
    ["redraws"] = Redraws.Measure, ["events"] = LiveEvents.Measure, ["starts"] = Starts.Measure, ["calm"] = CalmWindow.Measure,
    ["titles"] = () => Titles.Measure(args[1..]), ["fingers"] = Fingers.Measure, ["long"] = () => LongPlay.Measure(int.Parse(args.ElementAtOrDefault(1) ?? "2000"), args[Math.Min(args.Length, 2)..]),
};
Func<IEnumerable<Row>>[] all = [Frames.Measure, Redraws.Measure, LiveEvents.Measure, Levels.Measure, Starts.Measure, CalmWindow.Measure];
// A name that isn't in the table runs the whole list. Rows are pulled one by one, so an iterator's
// row appears before its next is measured.
foreach (var row in args is [var name, ..] && alone.TryGetValue(name, out var one) ? one() : all.SelectMany(measure => measure()))
    Console.WriteLine(row);
return 0;
