namespace Game;

/// <summary>
/// How a feature of the device answers what takes time: it sends a name and a text to a receiver, which hears of it in the next frame.
/// Only what a receiver said it accepts arrives.
/// </summary>
public static class NativeMessages
{
    static readonly Dictionary<(string Receiver, string Message), Action<string>> accepted = [];

    public static void Accept(string receiver, string message, Action<string> handler) => accepted[(receiver, message)] = handler;

    public static void Send(string receiver, string message, string text = "") =>
        AsyncExecution.Instance?.Async(() => Deliver(receiver, message, text), 0);

    static void Deliver(string receiver, string message, string text)
    {
        if (!accepted.TryGetValue((receiver, message), out var handler))
            Log.Warning($"{receiver} doesn't accept the message {message}");
        else if (handler.Target is not IMortal { IsDestroyed: true })
            handler(text);
    }
}
