/*
 * Shows the player's kept messages as a chat and takes new ones. View makes the entry and the
 * button, then OnCreated fills the chat with a greeting and the letters read from disk. Send
 * stores a message through KeptLetters before it appears as a bubble, so what the chat shows as
 * the player's is on disk. Say adds each line, ours on the left and the player's on the right.
 */
using static Game.Look;

namespace Game;

/// <summary>What the player has written to the help desk, and room for more.</summary>
public sealed class SupportChatPopup : Popup
{
    const float Width = 960, ListWidth = Width - 2 * CardPadding, ListHeight = 860, BubbleWidth = 680;
    const int LongestMessage = 1000, MostShown = 20;

    /// <summary>What the player's message begins with.</summary>
    public string Beginning { get; init; } = "";

    readonly ScrollView scroll = new();
    readonly SceneObject lines = new("lines") { new Column { Spacing = 20, Padding = new(0, 16) } };
    TextInput entry = null!;
    PushButton send = null!;
    bool hasThanked;

    protected override SceneObject View()
    {
        // The handler reads the field send, which is set only by the next line. That works as long
        // as nothing is typed before View is done.
        entry = Entry("Message", Localization.Localize("support_message", "Your message"), typed => send.Interactable = typed.Trim().Length > 0, LongestMessage, 590);
        send = Push("Send", Localization.Localize("send_upper", "SEND"), Tone.Forward, Send, 234, 116);
        var view = new SceneObject("scroll") { scroll, new Clip(), lines };
        view.Size = new(ListWidth, ListHeight);
        return Card(Width, Heading(Localization.Localize("write_to_us_upper", "WRITE TO US")), view, InRow(24, entry.Object, send), Closer(Close));
    }

    protected override void OnCreated()
    {
        // The greeting is made anew at each opening and isn't kept, so it stands above the old
        // messages.
        Say(Localization.Localize("support_greeting", "Hello! What happened, and what did you expect? Your support ID, level and version come with your message."), isOurs: true);
        foreach (var message in KeptLetters.Read(KeptLetters.Support, MostShown))
            Say(message, isOurs: false);
        // Entry and button exist only after View. The button follows the same rule as with typing:
        // a beginning of nothing but spaces leaves it disabled.
        entry.Text = Beginning;
        send.Interactable = Beginning.Trim().Length > 0;
    }

    void Send()
    {
        var message = entry.Text.Trim();
        if (message.Length == 0)
            return;
        // On failure the entry keeps its text, so that the player can send it again. The metadata
        // goes into the same file as the message.
        if (!KeptLetters.Keep(KeptLetters.Support, message, HelpshiftPlugin.Metadata()))
        {
            Say(Localization.Localize("support_trouble", "Your message couldn't be saved. Is there room on your disk?"), isOurs: true);
            return;
        }
        entry.Text = "";
        Say(message, isOurs: false);
        // Thanks come once for each opening of the popup, after the first message that was kept.
        if (!hasThanked)
            Say(Localization.Localize("support_kept", "Thank you! Your message waits for us in the folder “support” of your saved game."), isOurs: true);
        hasThanked = true;
    }

    void Say(string text, bool isOurs)
    {
        // Rich text is off, so that signs of markup in a player's message show as they were typed.
        // The width leaves 36 on both sides for the bubble's padding: 680 - 72 = 608.
        var words = Paragraph(text, 42, isOurs ? null : SkiaSharp.SKColors.White, "words");
        (words.Align, words.IsRich, words.Object.Width) = (Align.Left, false, BubbleWidth - 72);
        var bubble = new SceneObject(isOurs ? "ours" : "yours") { new Shape { Fill = isOurs ? Palette.Sand : Tone.Calm.Face, Radius = 40 }, new Column { Padding = new(36, 24) }, words };
        lines.Add(new SceneObject("line") { Width = ListWidth, Content = { new Row { Align = isOurs ? Align.Left : Align.Right }, bubble } });
        // Put off instead of done at once, so that the new line is in the list before it is
        // scrolled.
        After(0, () => scroll.Vertical = 0);
    }
}
