using System.Collections;

namespace Server.Tests;

/// <summary>Answers that a broken server or line could bring.</summary>
public sealed class MutationTests : ServerWorld
{
    const int Count = 100_000;

    static readonly string[] values = ["null", "-1", "0", "1e999", "99999999999999999999", "3.7", "true", "\"\"", "\"x\"", "[]", "{}", "[[[]]]", "{\"id\":{}}", "\"\\ud800\""];

    readonly Random random = new(7);

    [Fact]
    public void No_mutation_of_a_real_answer_breaks_the_game()
    {
        foreach (var kind in new[] { "credits", "level", "no_ads", "pets_food", "total_purchase", "name_change" })
            Help(desk => desk.Award(App.Player.support, kind, "12"));
        Help(desk => desk.Notice(App.Player.support, "Hello"));
        var answer = Json.Write(Answer(taken => App.ApiRequester!.DoPut("/api/users/" + App.Player.id, Request(), taken)));
        var url = App.ApiRequester!.ServerURL + "/api/users/1";
        for (var i = 0; i < Count; i++)
        {
            var text = Mutate(answer);
            ServerHandler.Instance!.OnRequestResponse(url, Json.Read(text) as IDictionary, []);
            App.getGameEcon.ReadFromKnobs();
            if (App.Player.level < 1 || Currency.All.Any(currency => currency.Balance < 0) || App.Player.id.Length == 0)
                Assert.Fail($"Mutation {i} left a broken player: {text}");
            if (i % 100 == 0)
                Frame();
        }
        Sync();
        Sync();
        AssertAgreement(Data);
    }

    /// <summary>To which the server answers with all that it knows.</summary>
    static Hashtable Request()
    {
        App.Player.level = 50;
        Sync();
        return new() { ["user"] = new Hashtable { ["level"] = 1, ["total_purchase"] = 0 } };
    }

    string Mutate(string text)
    {
        for (var changes = random.Next(1, 4); changes > 0; changes--)
        {
            var at = random.Next(text.Length);
            var length = Math.Min(random.Next(1, 30), text.Length - at);
            text = random.Next(5) switch
            {
                0 => text.Remove(at, length),
                1 => text.Insert(at, text.Substring(at, length)),
                2 => text[..at] + (char)random.Next(32, 127) + text[(at + 1)..],
                3 => text[..at],
                _ => ReplaceValue(text, at),
            };
            if (text.Length == 0)
                return text;
        }
        return text;
    }

    /// <summary>Keeps it JSON, so that it gets further.</summary>
    string ReplaceValue(string text, int at)
    {
        var start = text.IndexOf(':', at) + 1;
        var end = start > 0 ? text.IndexOfAny([',', '}'], start) : -1;
        return end < 0 ? text : text[..start] + values[random.Next(values.Length)] + text[end..];
    }
}
