using System.Collections;

namespace Game;

public static partial class Tools
{
    const int Connected = 0, Failed = 1, EmptyAnswer = 2;

    static string ConnectionPage => NetworkConnectivityPinger.Page;

    /// <summary>Reports 0 with a connection, 1 when the request failed and 2 when the answer was empty.</summary>
    public static void CheckConnection(Component behaviour, Action<int> connectionListener)
    {
        behaviour.StartRoutine(Check());

        IEnumerator Check()
        {
            var page = new Download(ConnectionPage);
            yield return page.Finished;
            connectionListener(page.Bytes switch { null => Failed, { Length: 0 } => EmptyAnswer, _ => Connected });
        }
    }

    /// <summary>Calls only when a second try fails too.</summary>
    public static void CheckDisconnection(Component behaviour, Action onDisconnected)
    {
        behaviour.StartRoutine(Check());

        IEnumerator Check()
        {
            var first = new Download(ConnectionPage);
            yield return first.Finished;
            if (first.Bytes != null)
                yield break;
            yield return Wait.Seconds(2);
            var second = new Download(ConnectionPage);
            yield return second.Finished;
            if (second.Bytes == null)
                onDisconnected();
        }
    }

    /// <summary>The path of a profile picture; sizes and type only when given.</summary>
    public static string GetFacePictureURL(string facebookID, int? width = null, int? height = null, string? type = null) =>
        $"/{facebookID}/picture?g{Option("width", width)}{Option("height", height)}{Option("type", type)}&redirect=false";

    static string Option(string name, object? value) => value == null ? "" : $"&{name}={value}";
}
