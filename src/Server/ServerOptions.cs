/*
 * Turns the command line into one immutable record that tells whether to print the usage, do a
 * single job or run the server. Parse starts from the defaults and copies the record with one
 * change for each option, while Value fetches the words that belong to it. Jobs for the help desk
 * are only wrapped in a function here and run later, once there is a HelpDesk.
 */
using System.Net;

namespace Server;

public sealed record ServerOptions
{
    public const string Usage = """
        Options:
          --data DIR        keep the players' data there instead of in your own data folder
          --content DIR     the games' built-in resources, when they aren't where the build makes them
          --port NUMBER     listen there instead of on 8750
          --local           for programs on this computer only
          --child           end together with the program that started this one
          --time TIME       its clock begins there, such as at 2030-01-31T12:00Z, for games whose own is moved too
          --help            this text
          --statistics      prints how often games called in the last days, what failed and how long it took
        For the player with this support code, also while the server runs:
          --award CODE KIND AMOUNT      credits, gems, pets_food, pets_potions, no_ads, level, total_purchase (in cents) or name_change (AMOUNT is the name)
          --notice CODE TEXT            shown when their game next asks
          --link CODE                   prints a code by which they can go on with another device when their mail is lost too

        """;

    /// <summary>
    /// GameServer creates this folder when it is missing.
    /// </summary>
    public string Data { get; init; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "WordFamily", "Server");

    /// <summary>The built-in resources that it shares with the games.</summary>
    public string Content { get; init; } = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../content"));

    /// <summary>0 takes any free one.</summary>
    public int Port { get; init; } = 8750;

    public bool IsLocal { get; init; }
    /// <summary>
    /// Makes Program watch its standard input too and end when that closes.
    /// </summary>
    public bool IsChild { get; init; }
    public bool WantsHelp { get; init; }

    /// <summary>What is to be done or told instead of running.</summary>
    internal Func<HelpDesk, string>? Help { get; init; }

    /// <summary>That one player can make before they have to wait: a game makes a few dozen as it starts.</summary>
    public int CallsAtOnce { get; init; } = 300;

    /// <summary>
    /// Registered as a service by GameServer, so whatever asks for the TimeProvider there follows a
    /// moved clock.
    /// </summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public IPAddress Address => IsLocal ? IPAddress.Loopback : IPAddress.Any;

    /// <summary>
    /// Throws a FormatException for an unknown option, a missing value, a bad port or an unreadable
    /// time; Program prints its message and ends with 2.
    /// </summary>
    public static ServerOptions Parse(IReadOnlyList<string> arguments)
    {
        var options = new ServerOptions();
        // Value moves i as well: for "--port 9000 --local" it goes from 0 to 1, and the loop
        // continues at 2.
        for (var i = 0; i < arguments.Count; i++)
        {
            var name = arguments[i];
            // The last of several equal options wins. The jobs share Help, so of "--statistics
            // --link CODE" only the link is made. Arguments are evaluated from left to right,
            // which is why three calls of Value give CODE, KIND and AMOUNT in that order.
            options = name switch
            {
                "--data" => options with { Data = Path.GetFullPath(Value()) },
                "--content" => options with { Content = Path.GetFullPath(Value()) },
                "--port" => options with { Port = ushort.TryParse(Value(), out var port) ? port : throw new FormatException("--port needs a number below 65536") },
                "--local" => options with { IsLocal = true },
                "--child" => options with { IsChild = true },
                "--time" => options with { Clock = MovedClock.At(Value()) },
                "--statistics" => options with { Help = desk => desk.Statistics() },
                "--award" => options with { Help = Award(Value(), Value(), Value()) },
                "--notice" => options with { Help = Notice(Value(), Value()) },
                "--link" => options with { Help = Link(Value()) },
                "--help" or "-h" => options with { WantsHelp = true },
                _ => throw new FormatException($"There is no option {name}; --help lists them"),
            };

            // Takes the next word as it stands, even one that begins with dashes. The message can
            // still name the option, since name was read before i moved.
            string Value() => ++i < arguments.Count ? arguments[i] : throw new FormatException($"{name} needs a value; --help shows how");
        }
        return options;
    }

    /// <summary>
    /// The words are already read when this is called; only the work on the desk waits.
    /// </summary>
    static Func<HelpDesk, string> Award(string support, string kind, string amount) => desk => desk.Award(support, kind, amount);
    static Func<HelpDesk, string> Notice(string support, string text) => desk => desk.Notice(support, text);
    static Func<HelpDesk, string> Link(string support) => desk => desk.Link(support);
}
