/*
 * Reads the command line into an immutable record. Parse goes through the arguments once and
 * replaces the record by a changed copy for what it recognises, so the later of two equal options
 * wins. A value stands behind an equals sign or is the next argument. An unknown option or a
 * missing value throws a StartException, whose message Launcher prints.
 */
using System.Globalization;

namespace Desktop;

/// <summary>A mistake in the command line, or something the machine lacks: said in one line, without a trace.</summary>
public sealed class StartException(string message) : Exception(message);

public sealed record Options
{
    public const string Usage = """
        Options:
          --title NAME      the game to play
          --data DIR        keep all saved state there instead of in your own data folder
          --size WxH        size of the window, such as 540x960
          --script FILE     play the steps in this file, or from standard input with "-"
          --server URL      play with this game server; "own" starts one, "none" plays without
          --headless        no window: the game is drawn in memory, as fast as it can be
          --date TIME       without a window: the time at which the game begins, such as 2027-03-01T19:30
          --autopilot HOURS the game plays itself for so long, visit after visit and day after day, and reports what goes wrong
          --test-device     this machine is a test device: the debug panel, and the steps "set" and "press" in scripts
          --help            this text
        A link to something in the game may stand beside them.

        """;

    /// <summary>
    /// Null for the title that the resources name as the current one.
    /// </summary>
    public string? Title { get; init; }
    /// <summary>
    /// Parse makes a given folder a full path. SingleInstance hashes the path's text, so one folder
    /// must read the same whatever the working directory.
    /// </summary>
    public string Data { get; init; } = PlayersData;

    /// <summary>
    /// DoNotVerify gives the path even when the folder doesn't exist yet; otherwise it would come
    /// back empty and the result would be relative.
    /// </summary>
    public static string PlayersData { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "WordFamily");

    /// <summary>
    /// When null, Launcher takes 540x960 for a headless game and passes the null on to WindowHost.
    /// </summary>
    public (int Width, int Height)? Size { get; init; }
    public string? Script { get; init; }
    public bool IsHeadless { get; init; }

    /// <summary>An address, or one of these two words. Null: its own, except without a window, where few titles and scripts need one.</summary>
    public string? Server { get; init; }
    public const string OwnServer = "own", NoServer = "none";
    public bool IsTestDevice { get; init; }

    /// <summary>Hours of automatic play; null for none.</summary>
    public double? Autopilot { get; init; }

    /// <summary>Seconds of one visit of the automatic player, in a process of its own.</summary>
    public double? Visit { get; init; }

    /// <summary>The time of day at the first frame, for a game without a window; null for the present.</summary>
    public DateTimeOffset? Date { get; init; }

    public bool WantsHelp { get; init; }

    /// <summary>What the game was opened with, such as an invitation.</summary>
    public string Link { get; init; } = "";

    /// <summary>Pixels that the sides of a picture may have.</summary>
    const int Smallest = 100, Largest = 8192;

    public static Options Parse(IReadOnlyList<string> arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Count; i++)
        {
            // "--size=540x960" gives the name and 540x960; a lone "--size" leaves given null, and
            // Value takes the next argument. The limit of 2 keeps further equals signs inside the
            // value.
            var (name, given) = arguments[i].Split('=', 2) is [var before, var after] ? (before, after) : (arguments[i], null);
            options = name switch
            {
                "--title" => options with { Title = Value() },
                "--data" => options with { Data = Value() is { Length: > 0 } folder ? Path.GetFullPath(folder) : throw new StartException("--data needs a folder") },
                "--size" => options with { Size = ParseSize(Value()) },
                "--script" => options with { Script = Value() },
                "--server" => options with { Server = ParseServer(Value()) },
                "--headless" => options with { IsHeadless = true },
                "--autopilot" => options with { Autopilot = ParseHours(Value()) },
                "--visit" => options with { Visit = double.Parse(Value(), CultureInfo.InvariantCulture) },
                "--date" => options with { Date = ParseDate(Value()) },
                "--test-device" => options with { IsTestDevice = true },
                "--help" or "-h" => options with { WantsHelp = true },
                _ when arguments[i].Contains("://") => options with { Link = arguments[i] },
                _ => throw new StartException($"There is no option {name}; --help lists them"),
            };

            // Moves i on when it takes the next argument, so that the loop doesn't read the value
            // as an option. Flags don't call it.
            string Value() =>
                given ?? (++i < arguments.Count ? arguments[i] : throw new StartException($"{name} needs a value; --help shows how"));
        }
        return options;
    }

    /// <summary>
    /// The two words pass as they are. An address is cut to scheme, host and port, so a path or
    /// query behind them is dropped.
    /// </summary>
    static string ParseServer(string text) =>
        text is OwnServer or NoServer ? text
        : Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? address.GetLeftPart(UriPartial.Authority)
        : throw new StartException($"--server needs an address such as http://192.168.1.20:8750, not {text}");

    /// <summary>
    /// The invariant culture reads 0.5 as half an hour even where decimals are written with a
    /// comma. Zero, negative numbers and NaN fail the comparison.
    /// </summary>
    static double ParseHours(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var hours) && hours > 0 ? hours : throw new StartException($"--autopilot needs hours, such as 0.5, not {text}");

    /// <summary>
    /// A time without an offset is taken in the computer's own time zone.
    /// </summary>
    static DateTimeOffset ParseDate(string text) =>
        DateTimeOffset.TryParse(text, CultureInfo.InvariantCulture, out var time) ? time : throw new StartException($"--date needs a time such as 2027-03-01T19:30, not {text}");

    /// <summary>
    /// 540x960 splits into two numbers, the smaller at least 100 and the larger at most 8192.
    /// 90x960 fails by its smaller side, 540x960x2 by its three parts.
    /// </summary>
    static (int, int) ParseSize(string text) =>
        text.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h)
            && Math.Min(w, h) >= Smallest && Math.Max(w, h) <= Largest
            ? (w, h)
            : throw new StartException($"--size needs a width and a height of {Smallest} to {Largest} pixels, such as 540x960, not {text}");
}
