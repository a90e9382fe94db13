namespace Game;

/// <summary>The help desk as far as a computer has one: answers to what is often asked, and letters that are kept as files beside the saved game.</summary>
public sealed class SupportDesk : INativePlugin
{
    public object? Call(string method, params object?[] arguments)
    {
        Popups.Open<Popup>((method, arguments) switch
        {
            ("showFAQs", _) => new QuestionsPopup { IsInFront = true },
            ("showConversation", [string text]) => new SupportChatPopup { IsInFront = true, Beginning = text },
            _ => throw new MissingMethodException(nameof(SupportDesk), method),
        });
        return null;
    }
}
