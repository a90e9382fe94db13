namespace Server;

/// <summary>What those who help players can do for one, known by the support code. Each gives what is to be said afterwards.</summary>
sealed class HelpDesk(Users users, Inbox inbox, Accounts accounts)
{
    const string Waiting = "The player's game will get it when it next asks.";

    public string Award(string support, string kind, string amount)
    {
        inbox.Award(Player(support), kind, amount);
        return Waiting;
    }

    public string Notice(string support, string text)
    {
        inbox.Notice(Player(support), text);
        return Waiting;
    }

    public string Link(string support) => $"{accounts.NewLink(Player(support))} moves the player to another device, once and within a day.";

    long Player(string support) => users.WithCode(support) ?? throw new Refusal($"There is no player {support}");
}
