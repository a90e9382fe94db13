/*
 * Sends requests to the server with a bearer secret of its own, so that a test can be a player
 * without running the game. Enter comes before any use of Id or Support, since both are taken from
 * its answer. Must is Send with a check that the server agreed; for calls that should be refused,
 * Send leaves the answer to the test.
 */
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Text.Json;

namespace Server.Tests;

/// <summary>One that calls the server without the game: it can say anything.</summary>
sealed class Installation : IDisposable
{
    readonly HttpClient client;

    /// <param name="address">Where it seems to call from.</param>
    public Installation(string server, string? address = null, string? secret = null)
    {
        // Two GUIDs without hyphens give 64 hexadecimal digits. Passing the secret of another
        // installation makes this one the same caller.
        Secret = secret ?? Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N");
        client = new() { BaseAddress = new(server) };
        client.DefaultRequestHeaders.Authorization = new("Bearer", Secret);
        if (address != null)
            client.DefaultRequestHeaders.Add("X-Forwarded-For", address);
    }

    public string Secret { get; }

    /// <summary>Empty until it has introduced itself.</summary>
    public string Id { get; private set; } = "";

    public string Support { get; private set; } = "";

    /// <summary>Introduces itself, and tells of a player at this level.</summary>
    public async Task<Installation> Enter(int level = 1, int coins = 0)
    {
        var user = (await Must("POST", "/api/users")).GetProperty("user");
        (Id, Support) = (user.GetProperty("id").GetString()!, user.GetProperty("support").GetString()!);
        await Must("PUT", $"/api/users/{Id}", new { user = new { level, credits = coins, total_purchase = 0 } });
        return this;
    }

    public async Task<JsonElement> Must(string method, string path, object? body = null)
    {
        // A refusal comes as success false in the body, while a failed HTTP status has already
        // thrown in Send.
        var answer = await Send(method, path, body);
        Assert.True(answer.GetProperty("success").GetBoolean(), $"{method} {path}: {answer}");
        return answer;
    }

    public async Task<JsonElement> Send(string method, string path, object? body = null)
    {
        // POST and PUT carry JSON, an empty object if nothing was given. For other methods a body
        // is ignored.
        using var request = new HttpRequestMessage(new(method), path) { Content = method is "POST" or "PUT" ? JsonContent.Create(body ?? new { }) : null };
        using var answer = await client.SendAsync(request);
        answer.EnsureSuccessStatusCode();
        return await answer.Content.ReadFromJsonAsync<JsonElement>();
    }

    public void Dispose() => client.Dispose();
}
