using System.Collections;

namespace Game;

/// <summary>What the members of the player's club write to each other.</summary>
public partial class LeaguesDataController
{
    const string LastSeen = "leagues_last_message_seen";

    /// <summary>In which the club tells what happens.</summary>
    static string Language => Localization.instance?.currentLanguage ?? "";

    /// <summary>Lines below the last one that the player has seen.</summary>
    public int UnreadMessages => MyGuild is { chat: { Count: > 0 } chat } ? chat.Count - 1 - chat.LastIndexOf(Preferences.GetText(LastSeen)) : 0;

    public void MarkChatSeen()
    {
        if (MyGuild is not { chat: [.., var newest] } || Preferences.GetText(LastSeen) == newest)
            return;
        Preferences.SetText(LastSeen, newest);
        PreferenceSaver.SavePlayerPrefs();
    }

    public void GetChat()
    {
        if (MyGuild is { } club)
            Ask(Verb.Get, $"{Clubs}{club.ServerId}/chat/", new() { ["count"] = club.chat.Count, ["language"] = Language }, answer => TakeChat(club, answer));
    }

    public void GetLog()
    {
        if (MyGuild is { } club)
            Ask(Verb.Get, $"{Clubs}{club.ServerId}/log/", new() { ["language"] = Language }, answer => club.log = LooseValue.TextsOf(answer["log"]) ?? []);
    }

    /// <param name="delivery">A name of its own: sent again under the same one, the message is taken once.</param>
    public void SendChatMessage(string message, string delivery, Action<bool> done)
    {
        if (MyGuild is not { } club)
            return;
        Ask(Verb.Post, $"{Clubs}{club.ServerId}/chat/", new() { ["message"] = message, ["delivery"] = delivery, ["language"] = Language }, answer =>
        {
            done(true);
            TakeChat(club, answer);
            manager.TrackMessage();
        }, _ => done(false), isQuiet: true);
    }

    static void TakeChat(Guild club, IDictionary answer) => club.chat = LooseValue.TextsOf(answer["chat"]) ?? club.chat;
}
