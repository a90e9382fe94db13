/*
 * Shows chat or log in one label and sends the player's lines. Send stores a line in unsent and
 * hands it to Deliver, whose answer either removes it or sets hasFailed; Refresh then writes the
 * text from the club's chat plus whatever is still unsent. A failure locks sending until Retry.
 */
using static Game.Look;

namespace Game;

/// <summary>The club's chat, or what happened there. A line that is under way stands pale at the end; one that didn't arrive can be sent again.</summary>
sealed class LeaguesUIChatView : ClubSheet
{
    const int LongestMessage = 200;

    readonly Label lines = Paragraph(size: 44, name: "lines");
    readonly ScrollView scroll = new();

    /// <summary>By the names under which the server takes each once.</summary>
    readonly OrderedDictionary<string, string> unsent = [];

    TextInput entry = null!;
    PushButton send = null!, retry = null!;
    bool showsLog, hasFailed;

    protected override SceneObject View()
    {
        entry = Entry("Message", Localization.Localize("say_something", "Say something"), _ => Allow(), LongestMessage, 700);
        entry.Ended = _ => Allow();
        send = Push("Send", Localization.Localize("send_upper", "SEND"), Tone.Forward, Send, 240, 116);
        retry = Push("Retry", Localization.Localize("send_again_upper", "SEND AGAIN"), Tone.Action, Retry, 420, 100);
        (lines.Align, lines.Balances, lines.LineSpacing) = (Align.TopLeft, false, 1.3f);
        return new SceneObject("Chat")
        {
            new SceneObject("paper")
            {
                CardFace(50),
                new SceneObject("text") { scroll, new SceneObject("content") { new Column { Padding = new(40, 34, 136, 34), Stretch = true }, lines.Object } }.Fill(0, 10, 0, 10),
                Disc("Log", "scroll", 46).Do(Toggle).Object.At(-70, -70, Anchors.TopRight),
            }.Fill(35, 0, 35, 200),
            retry.Object.At(0, 236, Anchors.Bottom),
            new SceneObject("writing") { new Row { Spacing = 24 }, entry.Object, send.Object }.At(0, 104, Anchors.Bottom),
        }.Fill();
    }

    protected override void OnEnabled() => Data.GetChat();

    protected override void Refresh()
    {
        if (Data.MyGuild is not { } club)
            return;
        var before = lines.Text;
        lines.Text = showsLog ? ClubText.Log(club.log) : ClubText.Chat(club.chat, Data.MyProfile.Name, unsent.Values);
        Data.MarkChatSeen();
        // Scrolls only if the text is another one, so a refresh without news leaves readers where
        // they are.
        if (lines.Text != before)
            After(0, () => scroll.Vertical = 0);
        Allow();
    }

    void Toggle()
    {
        showsLog = !showsLog;
        if (showsLog)
            Data.GetLog();
        Refresh();
    }

    void Allow()
    {
        // Blanks alone don't count as a message. After a failure the button stays locked, so older
        // lines go out again before new ones.
        send.Interactable = entry.Text.Trim().Length > 0 && !hasFailed;
        retry.Object.Active = hasFailed;
    }

    void Send()
    {
        var message = entry.Text.Trim();
        if (message.Length == 0)
            return;
        entry.Text = "";
        // Back to the chat, since the log wouldn't show the line just sent.
        showsLog = false;
        var name = Guid.NewGuid().ToString("N");
        // Stored before it is delivered, so that an answer finds the entry to remove, however soon
        // it comes.
        unsent.Add(name, message);
        Deliver(name, message);
        Refresh();
    }

    void Deliver(string name, string message) => Data.SendChatMessage(message, name, isSent =>
    {
        if (isSent)
            unsent.Remove(name);
        else
            hasFailed = true;
        // The answer may arrive after the view is gone; the bookkeeping above needs no view, but
        // Refresh does.
        if (Object.Exists())
            Refresh();
    });

    void Retry()
    {
        // Cleared before the loop, because a delivery may set it again. The loop runs over a copy,
        // as answers remove entries from unsent. Each line keeps its first name, so one that did
        // arrive isn't taken twice.
        hasFailed = false;
        foreach (var (name, message) in unsent.ToArray())
            Deliver(name, message);
        Allow();
    }
}
