/*
 * Parses the options, then prints the usage, does one help desk job or runs the server until it is
 * stopped. The exit code is 0 on success, 2 for a bad command line or a taken port, and 1 for
 * other expected failures.
 */
using Microsoft.AspNetCore.Connections;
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

try
{
    if (options.Help is { } help)
    {
        Console.WriteLine(await GameServer.Help(options, help));
        return 0;
    }
    await using var server = await GameServer.Start(options);
    // Logs go to standard error, so the address stands alone on standard output.
    Console.WriteLine(server.Url);
    // The game that started it holds the other end of its input, until it ends in whatever way.
    await Task.WhenAny(server.Stopped, options.IsChild ? Console.OpenStandardInput().CopyToAsync(Stream.Null) : Task.Delay(Timeout.Infinite));
    return 0;
}
catch (IOException failure) when (failure.InnerException is AddressInUseException)
{
    Console.Error.WriteLine($"Another program listens on port {options.Port}; --port takes another");
    return 2;
}
catch (Exception failure) when (failure is Refusal or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}
