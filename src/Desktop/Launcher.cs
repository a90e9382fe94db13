/*
 * Turns the arguments into options, lets the caller choose a game for them and plays it, or leaves
 * it to AutomaticPlay when hours are given. Play makes the title's folder, claims it, opens the
 * preferences, builds a host and runs it to the end. Failures travel as exceptions to Run, which
 * prints a message and picks the exit code.
 */
using Engine;

namespace Desktop;

/// <summary>From the command line to the exit code.</summary>
public static class Launcher
{
    const int StepFailed = 1, StartFailed = 2;

    public static int Run(string[] arguments, Func<Options, IGame> choose)
    {
        IGame? shown = null;
        try
        {
            var options = Options.Parse(arguments);
            if (options.WantsHelp)
            {
                Console.Write(Options.Usage);
                return 0;
            }
            if (options.Autopilot is { } hours)
                return new AutomaticPlay(options, choose(options).Title).Run(hours);
            var game = choose(options);
            // Stays null for scripts and headless runs, and until a game is chosen, so a mistake
            // in the options is told on the error stream alone.
            shown = options is { Script: null, IsHeadless: false } ? game : null;
            Play(options, game);
            return 0;
        }
        catch (StartException exception)
        {
            Console.Error.WriteLine(exception.Message);
            if (shown != null)
                FailureNotice.Show(shown.Title, exception.Message, StartFailed);
            return StartFailed;
        }
        catch (ScriptException exception)
        {
            Console.Error.WriteLine(exception.Message);
            return StepFailed;
        }
        catch (Exception exception) when (exception.GetBaseException() is DllNotFoundException missing)
        {
            // Takes the text between the first two quotes: "load 'abc' or" splits into three
            // parts, and the second is abc. Without a quote there is one part, and the general
            // words are used.
            var name = missing.Message.Split('\'') is [_, var quoted, ..] ? quoted : "A library";
            Console.Error.WriteLine($"{name} can't be loaded, or a library that it needs. Building the program again brings what belongs to it.");
            return StartFailed;
        }
    }

    static void Play(Options options, IGame game)
    {
        var folder = Path.Combine(options.Data, game.Title);
        Try($"{folder} can't be used", () => OwnFiles.MakeFolder(folder));
        // Held until Play returns. Usings end in reverse order, so the folder stays claimed while
        // the host closes.
        using var instance = SingleInstance.Take(folder);
        if (instance == null)
        {
            // HandOver carries just a link, so a script or a headless run can't be passed on to
            // the running program.
            if (options.Script != null || options.IsHeadless)
                throw new StartException($"{game.Title} is running already, with its state in {folder}; --data DIR plays with another");
            if (!SingleInstance.HandOver(folder, options.Link))
                throw new StartException($"{game.Title} is running already but doesn't answer. End it, then start it again.");
            return;
        }

        var script = options.Script == null ? null : new Script(Lines(options.Script), Console.Out, game.Steps);
        Preferences.Open(folder);
        using var host = options.IsHeadless
            ? new HeadlessHost(game, options.Size ?? (540, 960), options.Date ?? DateTimeOffset.UtcNow, Begin) { Script = script }
            : (Host)new WindowHost(game, options.Size, folder, Begin) { Script = script, Later = instance };
        // TitleGame sets Player in Start, so it is asked after the host is built. Its script
        // replaces one from a file.
        if (game.Player is { } player)
            host.Script = new Script(player, Console.Out, game.Steps);
        host.Run();
        if (Preferences.Close() is { } trouble)
            throw new StartException($"What was played last couldn't be saved in {folder}: {trouble.Message}");

        void Begin(TimeProvider clock)
        {
            // Completes what Preferences.Open began, before the game starts.
            Try($"What was saved in {folder} can't be read now", Preferences.FinishOpening);
            game.Start(folder, clock);
            if (options.Link.Length > 0)
                game.Open(options.Link);
        }
    }

    static ScriptLines Lines(string file)
    {
        if (file == "-")
            return new(Console.In);
        string[] lines = [];
        Try($"The script {file} can't be read", () => lines = File.ReadAllLines(file));
        return new(lines);
    }

    static void Try(string failure, Action use)
    {
        try
        {
            use();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new StartException($"{failure}: {exception.Message}");
        }
    }
}
