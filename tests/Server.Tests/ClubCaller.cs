/*
 * Signs up a new user with the client's requester and then calls the club addresses directly. Each
 * call goes through Send, which hands the requester's callback to the wait function given by the
 * test and returns the answer that comes of it. Must adds the check for success, so tests use Send
 * or Join where a refusal may be right.
 */
using System.Collections;
using varnholt.net;

namespace Server.Tests;

/// <summary>An installation that calls the clubs without the game: it can send anything.</summary>
sealed class ClubCaller
{
    readonly JsonApiRequester requester;
    /// <summary>
    /// Is given something that starts a call with a callback, and returns the answer that the
    /// callback got.
    /// </summary>
    readonly Func<Action<Action<string, IDictionary?>>, IDictionary?> wait;

    public ClubCaller(string server, string name, Func<Action<Action<string, IDictionary?>>, IDictionary?> wait, int golden = 0, int level = 20)
    {
        // Has to come first, since the calls below already wait with it.
        this.wait = wait;
        // Two GUIDs without dashes make 64 hexadecimal digits, new for each caller, so that each
        // is a user of its own.
        requester = new(server, throwExceptionsOnRequestFailures: false) { Secret = Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N") };
        User = LooseValue.TextOf(((IDictionary)Send("POST", "/api/users")["user"]!)["id"]);
        // A member has a number before joining any club.
        Member = Convert.ToInt64(((IDictionary)Send("GET", "/api/league/clubs/")["myself"]!)["id"]);
        Must("PUT", $"/api/league/memberships/{Member}", ("name", name), ("avatar", 3), ("level", level), ("golden_currency", golden));
    }

    public string User { get; }
    public long Member { get; }

    /// <summary>
    /// Asks the server each time, so it follows joining and leaving. It is 0 when there is no club,
    /// as Convert makes 0 of null.
    /// </summary>
    public long Club => Convert.ToInt64(Myself["guild_id"]);

    public IDictionary Myself => (IDictionary)Must("GET", "/api/league/clubs/")["myself"]!;

    public IDictionary Must(string verb, string path, params (string, object?)[] values)
    {
        var answer = Send(verb, path, values);
        Assert.True(answer["success"] is true, $"{verb} {path}: {Json.Write(answer)}");
        return answer;
    }

    public IDictionary Send(string verb, string path, params (string Name, object? Value)[] values)
    {
        // A name given twice throws here, before anything is sent.
        var sent = new Hashtable(values.ToDictionary(value => value.Name, value => value.Value));
        return wait(taken =>
        {
            switch (verb)
            {
                case "GET":
                    requester.DoGet(path, taken, getParams: sent);
                    break;
                case "DELETE":
                    requester.DoDelete(path, taken, deleteParams: sent);
                    break;
                case "PUT":
                    requester.DoPut(path, sent, taken);
                    break;
                default:
                    requester.DoPost(path, sent, taken);
                    break;
            }
        })!;
    }

    public long Found(string name, bool isPrivate = false, int requirement = 0) =>
        Convert.ToInt64(((IDictionary)Must("POST", "/api/league/clubs/",
            ("guild", new Hashtable { ["name"] = name, ["motto"] = "", ["avatar"] = 1, ["private"] = isPrivate, ["vip_req"] = requirement, ["tier"] = 1, ["points"] = 1000 }))["guild"]!)["id"]);

    /// <summary>
    /// Doesn't insist on success; whoever calls it has to look at the answer.
    /// </summary>
    public IDictionary Join(long club) => Send("POST", $"/api/league/clubs/{club}/join/");
}
