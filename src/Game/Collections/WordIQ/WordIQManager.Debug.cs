namespace Game;

/// <summary>How the score came about, for the debug panel.</summary>
public sealed partial class WordIQManager
{
    static readonly DebugTrail trail = new();

    string rebuilt = "";

    internal static void DebugLog(Func<string> text) => trail.Add(text);

    public static string DebugLogic() => trail.ToString();
    public string DebugGameplayLogic() => Input.ToString();

    /// <summary>The words of the levels before the player had a history; empty when that was never needed.</summary>
    public string Debug_PopulatedHistoryFromLevel() => rebuilt;

    public string Debug_ActualWordHistory() => $"Level {App.Player.level} {PrettyPrint.printJSON(Json.Read(History.ToString()))}";

    internal static void Hack_AddIQ(float points)
    {
        PlayerIQ += points;
        App.Player.SaveState();
        DebugLog(() => $"<color=#FF084A>Hack added IQ points: {points} resulting in current IQ: {PlayerIQ}</color>");
    }

    internal static void Hack_SetIQ(float points)
    {
        PlayerIQ = points;
        App.Player.SaveState();
        DebugLog(() => $"<color=#E98CCB>Hack set current IQ: {points}</color>");
    }
}
