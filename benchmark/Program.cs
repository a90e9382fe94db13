using Benchmark;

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
if (args is ["swipes"])
    return Swipes.Print();

Console.WriteLine($"{Environment.ProcessorCount} cores, .NET {Environment.Version}, {System.Runtime.InteropServices.RuntimeInformation.OSDescription}\n");
if (args is ["server"])
{
    foreach (var row in Servers.Measure())
        Console.WriteLine(row);
    return 0;
}
if (args is ["clubs"])
{
    foreach (var row in ClubServer.Measure().Concat(LongLists.Measure()))
        Console.WriteLine(row);
    return 0;
}
if (args is ["redraws"])
{
    foreach (var row in Redraws.Measure())
        Console.WriteLine(row);
    return 0;
}
if (args is ["events"])
{
    foreach (var row in LiveEvents.Measure())
        Console.WriteLine(row);
    return 0;
}
// More rows: another method that yields them. Starts.UntilOutput times whatever a script waits for.
var rows = new Func<IEnumerable<Row>>[] { Frames.Measure, Redraws.Measure, LiveEvents.Measure, Levels.Measure, Starts.Measure };
foreach (var row in rows.SelectMany(measure => measure()))
    Console.WriteLine(row);
return 0;
