using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Hosting;
using Microsoft.Extensions.Logging;

namespace Server.Tests;

/// <summary>Stands between a game and its server, and does to the answers what a bad network or a broken server would.</summary>
sealed class Weather : IAsyncDisposable
{
    readonly WebApplication app;
    readonly HttpClient client = new();

    /// <summary>Where the calls go on to.</summary>
    public string Server = "";

    /// <summary>Gets each answer of the server, after it has done what was asked, and writes what the game gets instead.</summary>
    public Func<HttpContext, byte[], Task> Does = Fair;

    /// <summary>A call for which this is true never comes to the server.</summary>
    public Predicate<HttpContext> Swallows = _ => false;

    public string Url => app.Urls.First();

    public Weather()
    {
        var builder = WebApplication.CreateSlimBuilder();
        builder.Logging.ClearProviders();
        builder.WebHost.ConfigureKestrel(kestrel => kestrel.Listen(System.Net.IPAddress.Loopback, 0));
        app = builder.Build();
        app.Run(Pass);
        app.StartAsync().Wait();
    }

    public static Task Fair(HttpContext context, byte[] answer)
    {
        context.Response.ContentLength = answer.Length;
        return context.Response.Body.WriteAsync(answer).AsTask();
    }

    /// <summary>The rest never comes.</summary>
    public static async Task HalfABody(HttpContext context, byte[] answer)
    {
        context.Response.ContentLength = answer.Length;
        await context.Response.Body.WriteAsync(answer.AsMemory(0, answer.Length / 2));
        await context.Response.Body.FlushAsync();
        context.Abort();
    }

    public static Task Failure(HttpContext context, byte[] answer)
    {
        context.Response.StatusCode = 500;
        return Task.CompletedTask;
    }

    public static Func<HttpContext, byte[], Task> Late(TimeSpan delay) => async (context, answer) =>
    {
        await Task.Delay(delay, context.RequestAborted);
        await Fair(context, answer);
    };

    public static Func<HttpContext, byte[], Task> Says(string text) => (context, _) => Fair(context, System.Text.Encoding.UTF8.GetBytes(text));

    async Task Pass(HttpContext context)
    {
        if (Swallows(context))
        {
            context.Abort();
            return;
        }
        using var request = new HttpRequestMessage(new(context.Request.Method), Server + context.Request.Path + context.Request.QueryString);
        if (context.Request.ContentLength > 0)
            request.Content = new StreamContent(context.Request.Body);
        foreach (var name in new[] { "Authorization", "User-Agent" })
            request.Headers.TryAddWithoutValidation(name, context.Request.Headers[name].ToString());
        try
        {
            using var answer = await client.SendAsync(request, context.RequestAborted);
            await Does(context, await answer.Content.ReadAsByteArrayAsync());
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
        {
            context.Abort();
        }
    }

    public async ValueTask DisposeAsync()
    {
        await app.DisposeAsync();
        client.Dispose();
    }
}
