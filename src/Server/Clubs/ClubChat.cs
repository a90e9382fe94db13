namespace Server;

/// <summary>What the members of a club write to each other.</summary>
public sealed class ClubChat(Clubs clubs, ClubLines lines) : Subject
{
    const int LongestMessage = 200;

    public override void Map(Routes routes)
    {
        routes.Get($"{Clubs.Path}/clubs/{{club}}/chat", call => Chat(clubs.CallerIn(call), call.Int("count")));
        routes.Post($"{Clubs.Path}/clubs/{{club}}/chat", Send);
        routes.Get($"{Clubs.Path}/clubs/{{club}}/log", call => new() { ["log"] = lines.Of(clubs.CallerIn(call).Club, isLog: true) });
    }

    Answer Send(Call call)
    {
        var member = clubs.CallerIn(call);
        var message = PlainText.Read(call.Text("message"), LongestMessage);
        if (message.Length == 0)
            throw new Refusal("The message is empty");
        lines.Say(member.Club, member.Name, message, call.Now);
        return Chat(member, known: 0);
    }

    /// <param name="known">The lines that the game has. Of a full chat it can't tell whether they are still the last.</param>
    Answer Chat(ClubMember member, int known)
    {
        var answer = new Answer();
        var chat = lines.Of(member.Club, isLog: false);
        if (chat.Count != known || known == ClubLines.Kept)
            answer["chat"] = chat;
        return answer;
    }
}
