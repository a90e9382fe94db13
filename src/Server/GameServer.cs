using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.HttpOverrides;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Server;

/// <summary>The running server. Its subjects find themselves: see <see cref="Subject"/>.</summary>
public sealed class GameServer : IAsyncDisposable
{
    const int LongestRequest = 1 << 20;
    static readonly TimeSpan LongestGoodbye = TimeSpan.FromSeconds(3);

    readonly WebApplication app;

    GameServer(WebApplication app) => this.app = app;

    /// <summary>Scheme, address and port, as a game needs it.</summary>
    public string Url { get; private init; } = "";

    /// <summary>Ends when the server was asked to stop.</summary>
    public Task Stopped => app.WaitForShutdownAsync();

    public static async Task<GameServer> Start(ServerOptions options)
    {
        var app = await Build(options);
        await app.StartAsync();
        return new(app) { Url = Reachable(app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First()) };
    }

    /// <summary>Does something for one player, beside a server that may be running.</summary>
    /// <exception cref="Refusal">It can't be done.</exception>
    internal static async Task<string> Help(ServerOptions options, Func<HelpDesk, string> help)
    {
        await using var app = await Build(options);
        return await app.Services.GetRequiredService<Database>().Run(() => help(app.Services.GetRequiredService<HelpDesk>()));
    }

    static async Task<WebApplication> Build(ServerOptions options)
    {
        Directory.CreateDirectory(options.Data);
        var builder = WebApplication.CreateSlimBuilder(new WebApplicationOptions { ContentRootPath = options.Data });
        builder.Logging.ClearProviders().SetMinimumLevel(LogLevel.Warning)
            .AddConsole(console => console.LogToStandardErrorThreshold = LogLevel.Trace);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = LongestRequest;
            kestrel.AddServerHeader = false;
            kestrel.Listen(options.Address, options.Port);
        });
        // Also when it is the system that ends the server, and a game has stopped in the middle of a call.
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = LongestGoodbye);
        builder.Services.AddSingleton(options).AddSingleton(options.Clock).AddSingleton<Troubles>().AddSingleton<Database>().AddSingleton<Knobs>().AddSingleton<Mail>().AddSingleton<AccountBook>().AddSingleton<WrongTimes>().AddSingleton<HelpDesk>();
        var subjects = Subject.All.ToArray();
        foreach (var subject in subjects)
        {
            builder.Services.AddSingleton(subject);
            // Those of one kind are found together.
            if (subject.BaseType != typeof(Subject))
                builder.Services.AddSingleton(subject.BaseType!, services => services.GetRequiredService(subject));
        }

        var app = builder.Build();
        // A proxy on this computer tells who calls.
        app.UseForwardedHeaders(new() { ForwardedHeaders = ForwardedHeaders.XForwardedFor | ForwardedHeaders.XForwardedProto | ForwardedHeaders.XForwardedHost });
        var routes = new Routes(app);
        var instances = subjects.Select(subject => (Subject)app.Services.GetRequiredService(subject)).ToArray();
        foreach (var subject in instances)
        {
            await app.Services.GetRequiredService<Database>().Prepare(subject.GetType().Name, subject.Schema);
            subject.Map(routes);
        }
        app.Services.GetRequiredService<WrongTimes>().Watch(instances);
        await app.Services.GetRequiredService<Database>().Bound();
        Files(app, options);
        // Games look here to find out whether there is a connection.
        app.MapGet("/", () => "The game server is running.");
        return app;
    }

    /// <summary>
    /// What games may fetch: everything that is built into them anyway, such as pictures, and what stands in the folder "content" beside the players'
    /// data, such as the bundle "word_games/v130/NAME", a ZIP archive, when a title's "dlcConfig" names it.
    /// </summary>
    static void Files(WebApplication app, ServerOptions options)
    {
        var own = Directory.CreateDirectory(Path.Combine(options.Data, Places.Content)).FullName;
        foreach (var folder in new[] { own, options.Content }.Where(Directory.Exists))
            app.UseStaticFiles(new StaticFileOptions
            {
                RequestPath = "/content",
                FileProvider = new PhysicalFileProvider(folder),
                ServeUnknownFileTypes = true,
            });
    }

    /// <summary>Any address of this computer is no address to call.</summary>
    static string Reachable(string address) => address.Replace("0.0.0.0", "127.0.0.1");

    /// <summary>Calls that are being served get their answers.</summary>
    public async ValueTask DisposeAsync()
    {
        await app.StopAsync(LongestGoodbye);
        await app.DisposeAsync();
    }
}
