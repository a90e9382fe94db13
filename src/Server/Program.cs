using Server;

ServerOptions options;
try
{
    options = ServerOptions.Parse(args);
}
catch (FormatException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 2;
}
if (options.WantsHelp)
{
    Console.Write(ServerOptions.Usage);
    return 0;
}

if (options.Delivery != null)
{
    if (await GameServer.Deliver(options))
        return 0;
    Console.Error.WriteLine("There is no player with this code, or no such award; --help lists them");
    return 1;
}

await using var server = await GameServer.Start(options);
Console.WriteLine(server.Url);
if (options.IsChild)
    // The game that started it holds the other end, until it ends in whatever way.
    await Console.OpenStandardInput().CopyToAsync(Stream.Null);
else
    await server.Stopped;
return 0;
