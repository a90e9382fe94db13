namespace Server;

/// <summary>What the members of a club write to each other.</summary>
public sealed class ClubChat(Clubs clubs, ClubWall wall, Deliveries deliveries) : Subject
{
    const int LongestMessage = 200;

    public override void Map(Routes routes)
    {
        routes.Get($"{Clubs.Path}/clubs/{{club}}/chat", call => Chat(call, clubs.CallerIn(call), call.Int("count")));
        routes.Post($"{Clubs.Path}/clubs/{{club}}/chat", Send);
        routes.Get($"{Clubs.Path}/clubs/{{club}}/log", call => new() { ["log"] = wall.Log(clubs.CallerIn(call).Club, Language(call)) });
    }

    Answer Send(Call call)
    {
        var member = clubs.CallerIn(call);
        var message = PlainText.Read(call.Text("message"), LongestMessage);
        if (message.Length == 0)
            throw new Refusal("The message is empty");
        deliveries.Once(call, () => wall.Say(member, message, call.Now));
        return Chat(call, member, known: 0);
    }

    /// <param name="known">The lines that the game has. Of a full chat it can't tell whether they are still the last.</param>
    Answer Chat(Call call, ClubMember member, int known)
    {
        var answer = new Answer();
        var chat = wall.Chat(member.Club, Language(call));
        if (chat.Count != known || known == ClubWall.Kept)
            answer["chat"] = chat;
        return answer;
    }

    static string Language(Call call) => call.Text("language", "");
}
