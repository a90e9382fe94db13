using System.Collections;
using System.Text;

namespace Game;

public enum DeeplinkActionState { Enqueued = 0, Processing = 1 }

/// <summary>
/// One link's request: JSON text, encoded to travel in an address. A dot and a signature may follow it. Around it there may be an envelope,
/// {"identifier", "action", "parameters"}, whose parameters "g" and "c" come before its action. An invitation is a link with nothing but the inviter as "a".
/// </summary>
public sealed class DeeplinkAction
{
    public DeeplinkAction(string maybeJson)
    {
        if (Json.Read(maybeJson) is IDictionary envelope)
        {
            Identifier = envelope["identifier"]?.ToString() ?? "";
            EncodedAction = envelope["action"]?.ToString() ?? "";
            Parameters = envelope["parameters"] as IDictionary ?? Parameters;
        }
        else
            EncodedAction = maybeJson;

        var parts = (Parameters["g"] ?? Parameters["c"] ?? EncodedAction).ToString()!.Split('.', 2);
        DecodedAction = TryBase64ForUrlDecode(parts[0]) ?? "";
        if (DecodedAction.Length == 0 && Parameters["a"] is { } inviter)
            DecodedAction = Json.Write(new Dictionary<string, object> { ["a"] = inviter });
        IsTrusted = parts.Length > 1 && LinkSignature.IsValid(DecodedAction, parts[1], App.Configuration.appConfig.linkSignatureKey);
    }

    public DeeplinkActionState State { get; set; }

    /// <summary>Of several waiting actions with the same one, only the first counts.</summary>
    public string Identifier { get; } = "";
    public string EncodedAction { get; } = "";
    public string DecodedAction { get; private set; }
    public IDictionary Parameters { get; } = new Dictionary<string, object?>();
    public string Source { get; set; } = "";
    public bool IsValidAction => DecodedAction.Length > 0;

    /// <summary>May give the player something.</summary>
    public bool IsTrusted { get; private set; }

    /// <summary>Takes the data of one of the app's own notifications in place of what a link says.</summary>
    public void ForceJson(string forcedJson)
    {
        Log.Warning($"DeeplinkAction. Forcing Json: {forcedJson}");
        (DecodedAction, IsTrusted) = (forcedJson, true);
    }

    public static string Base64ForUrlEncode(string str) => Uri.EscapeDataString(Convert.ToBase64String(Encoding.UTF8.GetBytes(str)));
    public static string Base64ForUrlDecode(string str) => Encoding.UTF8.GetString(Convert.FromBase64String(Uri.UnescapeDataString(str)));

    /// <summary>Null for any other text.</summary>
    public static string? TryBase64ForUrlDecode(string str)
    {
        try
        {
            return Base64ForUrlDecode(str);
        }
        catch (FormatException)
        {
            return null;
        }
    }

    public override string ToString() =>
        $"DeeplinkAction: identifier={Identifier} state={State} valid={IsValidAction} encodedAction={EncodedAction} decodedAction={DecodedAction} parameters={Json.Write(Parameters)}";
}
