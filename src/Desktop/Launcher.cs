using Engine;

namespace Desktop;

/// <summary>From the command line to the exit code.</summary>
public static class Launcher
{
    public static int Run(string[] arguments, Func<Options, IGame> choose)
    {
        try
        {
            var options = Options.Parse(arguments);
            if (options.WantsHelp)
            {
                Console.Write(Options.Usage);
                return 0;
            }
            Play(options, choose(options));
            return 0;
        }
        catch (Exception exception) when (exception is StartException or ScriptException)
        {
            Console.Error.WriteLine(exception.Message);
            return exception is StartException ? 2 : 1;
        }
        catch (DllNotFoundException exception)
        {
            Console.Error.WriteLine($"A library is missing: {exception.Message.Split('\n')[0]}");
            return 2;
        }
    }

    static void Play(Options options, IGame game)
    {
        var folder = Path.Combine(options.Data, game.Title);
        Directory.CreateDirectory(folder);
        var script = options.Script == null ? null : new Script(Lines(options.Script), Console.Out);
        using var host = options.IsHeadless
            ? new HeadlessHost(options.Size ?? (540, 960)) { Script = script }
            : (Host)new WindowHost(game, options.Size, folder) { Script = script };
        game.Start(folder);
        host.Run();
    }

    static ScriptLines Lines(string file)
    {
        if (file == "-")
            return new(Console.In);
        return File.Exists(file) ? new(File.ReadAllLines(file)) : throw new StartException($"There is no script {file}");
    }
}
