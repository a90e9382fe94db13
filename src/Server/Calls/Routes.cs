using System.Text.Encodings.Web;
using System.Text.Json;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Logging;

namespace Server;

/// <summary>
/// Where subjects register their calls. A call is served only to an installation that proves itself by its secret, and a {user} in the path or a "user_id" can only
/// be the caller's own id. It runs in a transaction of the <see cref="Database"/>: all that it writes is kept, or nothing.
/// </summary>
public sealed class Routes(WebApplication app)
{
    static readonly JsonSerializerOptions format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    static readonly JsonElement nothing = JsonElement.Parse("{}");

    const string TooManyCalls = "Too many calls";

    /// <summary>Of one network, in calls and pages that are open to anyone.</summary>
    readonly Pace strangers = new(atOnce: 1000, perSecond: 50);

    /// <summary>Of one player.</summary>
    readonly Pace pace = new(app.Services.GetRequiredService<ServerOptions>().CallsAtOnce, perSecond: 10);

    readonly WrongTimes times = app.Services.GetRequiredService<WrongTimes>();
    readonly Database database = app.Services.GetRequiredService<Database>();
    readonly Users users = app.Services.GetRequiredService<Users>();
    readonly TimeProvider clock = app.Services.GetRequiredService<TimeProvider>();
    readonly ILogger log = app.Services.GetRequiredService<ILogger<Routes>>();

    public void Get(string path, Func<Call, Answer> serve) => Map("GET", path, serve, isOpen: false);
    public void Post(string path, Func<Call, Answer> serve) => Map("POST", path, serve, isOpen: false);
    public void Put(string path, Func<Call, Answer> serve) => Map("PUT", path, serve, isOpen: false);
    public void Delete(string path, Func<Call, Answer> serve) => Map("DELETE", path, serve, isOpen: false);

    /// <summary>A call for everybody, known or not: it must neither tell nor change anything of a player's.</summary>
    public void Open(string method, string path, Func<Call, Answer> serve) => Map(method, path, serve, isOpen: true);

    /// <summary>A page for browsers, open to everybody.</summary>
    public void Page(string path, Func<Call, string> write) => app.MapGet(path, (RequestDelegate)(async context =>
    {
        try
        {
            var call = new Call(context, nothing, clock.GetUtcNow());
            var page = await database.Run(() => strangers.Allows(call.Network) ? write(call) : throw new Refusal(TooManyCalls));
            context.Response.ContentType = "text/html; charset=utf-8";
            await context.Response.WriteAsync(page, context.RequestAborted);
        }
        catch (Refusal refusal)
        {
            context.Response.StatusCode = StatusCodes.Status404NotFound;
            await context.Response.WriteAsync(refusal.Message, context.RequestAborted);
        }
    }));

    void Map(string method, string path, Func<Call, Answer> serve, bool isOpen) => app.MapMethods(path, [method], (RequestDelegate)(async context =>
    {
        Answer answer;
        try
        {
            var call = new Call(context, await ReadBody(context), clock.GetUtcNow());
            await times.Correct(call.Now);
            answer = await database.Run(() =>
            {
                // A game that no longer waits has given up on this call and will make another one: an old record must not come after the newer.
                context.RequestAborted.ThrowIfCancellationRequested();
                if (!isOpen)
                    Identify(call);
                else if (!strangers.Allows(call.Network))
                    throw new Refusal(TooManyCalls);
                return serve(call);
            });
        }
        catch (Refusal refusal)
        {
            answer = new Answer(success: false) { ["errors"] = new[] { refusal.Message } };
            foreach (var (name, value) in refusal.Details)
                answer[name] = value;
        }
        catch (OperationCanceledException)
        {
            // Nobody waits for an answer any more.
            context.Abort();
            return;
        }
        catch (BadHttpRequestException failure)
        {
            // Too long, or no proper call at all: nothing that whoever runs the server has to know.
            context.Response.StatusCode = failure.StatusCode;
            return;
        }
        catch (Exception failure)
        {
            log.LogError(failure, "{Method} {Path} failed", method, path);
            context.Response.StatusCode = StatusCodes.Status500InternalServerError;
            return;
        }
        var text = JsonSerializer.SerializeToUtf8Bytes(answer, format);
        context.Response.ContentType = "application/json; charset=utf-8";
        context.Response.ContentLength = text.Length;
        await context.Response.Body.WriteAsync(text, context.RequestAborted);
    }));

    void Identify(Call call)
    {
        call.User = users.Find(call.Secret) ?? throw new Refusal("Unknown installation") { Details = { ["unknown_user"] = true } };
        if (!pace.Allows(call.User.ToString()))
            throw new Refusal(TooManyCalls);
        if (call.NamedUsers.Any(id => id != call.User.ToString()))
            throw users.Refuse(call);
    }

    static async Task<JsonElement> ReadBody(HttpContext context)
    {
        if (context.Request.ContentLength is null or 0 && !context.Request.Headers.ContainsKey("Transfer-Encoding"))
            return nothing;
        try
        {
            var body = await JsonSerializer.DeserializeAsync<JsonElement>(context.Request.Body, cancellationToken: context.RequestAborted);
            ReadTexts(body);
            return body.ValueKind == JsonValueKind.Object ? body : throw new Refusal("The request must be a JSON object");
        }
        // The latter for a text whose characters don't fit together.
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            throw new Refusal("The request isn't JSON");
        }
    }

    /// <summary>Texts are decoded only when they are read: here is the place to find out that one can't be.</summary>
    static void ReadTexts(JsonElement value)
    {
        if (value.ValueKind == JsonValueKind.Object)
            foreach (var field in value.EnumerateObject())
            {
                _ = field.Name;
                ReadTexts(field.Value);
            }
        else if (value.ValueKind == JsonValueKind.Array)
            foreach (var item in value.EnumerateArray())
                ReadTexts(item);
        else
            _ = value.ToString();
    }
}
