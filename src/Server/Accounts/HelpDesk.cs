namespace Server;

/// <summary>What those who run the server can do for one player, known by the support code, or ask. Each gives what is to be said afterwards.</summary>
sealed class HelpDesk(Users users, Inbox inbox, Accounts accounts, Reports reports)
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

    public string Statistics() => reports.Tell();

    long Player(string support) => users.WithCode(support) ?? throw new Refusal($"There is no player {support}");
}
