/*
 * A table of deliberate breakages, each tied to the trial that has to fail once it is in place, so
 * that the trials themselves can be tested. An entry gives the trial's name, the count to run it
 * with, and for each source file an exact text with its substitute. The texts match code elsewhere
 * letter for letter, indentation and line breaks included, so whoever edits that code must edit
 * the entry too.
 */
namespace Trials;

/// <summary>A way to break the game that a trial must notice.</summary>
/// <param name="Count">With which the trial is run then.</param>
/// <param name="Changes">In each file a text that stands there once, and what takes its place.</param>
sealed record Fault(string Trial, int Count, string What, params (string File, string Text, string Instead)[] Changes)
{
    /// <summary>
    /// Raw strings lose the indentation of their closing quotes: with those at 12 spaces, a line at
    /// 20 keeps 8, which is what the target file has. They take their line breaks from this file,
    /// while the other texts spell out \n. Some faults strike only at times: "kill" flushes in the
    /// first 500 of every 2500 milliseconds, so a change waits up to 2000; "pay" holds the coins
    /// back for about 1500 of every 2000 and returns them to the changes after the clearing;
    /// "rounds" drops the first letter in one deal of eight. Such a trial needs a count high enough
    /// to meet them.
    /// </summary>
    public static readonly Fault[] All =
    [
        new("kill", 60, "what is remembered is written up to two seconds late",
            ("src/Engine/Loop.cs", "        Preferences.Flush();\n        Lifecycle.RemoveDead();", "        if (Environment.TickCount64 % 2500 < 500)\n            Preferences.Flush();\n        Lifecycle.RemoveDead();")),
        new("damage", 120, "the second file of what is remembered is never read",
            ("src/Engine/Storage/PreferenceStore.cs", "for (var i = 0; i < logs.Length; i++)\n            found =", "for (var i = 0; i < 1; i++)\n            found =")),
        new("events", 8, "prizes are paid twice",
            ("src/Game/Events/LiveEvent.cs", "        reward.Pay(RewardSource);\n        return true;", "        reward.Pay(RewardSource);\n        reward.Pay(RewardSource);\n        return true;")),
        new("pay", 48, "coins are written later than what they were paid for", ("src/Engine/Storage/Preferences.cs", """
                    if (changes.Count > 0 || Trouble != null)
                        store?.Write(changes);
                    changes.Clear();
            """, """
                    object? coins = null;
                    var isLate = Loop.IsPlaying && Environment.TickCount64 % 2000 > 500 && changes.Remove("player_credits", out coins);
                    store?.Write(changes);
                    changes.Clear();
                    if (isLate)
                        changes["player_credits"] = coins;
            """)),
        new("buy", 16, "nobody remembers what was delivered",
            ("src/Game/Store/Purchases/InAppPurchasesManager.Delivery.cs", "            Delivered = [.. delivered, purchase.Token];\n", "")),
        new("tiles", 80, "a hint in its place takes a tile away",
            ("src/Game/Puzzle/Tiles/RowTile.cs", "        else if (mustMove || cell.isShown)\n            Hop();", """
                        else if (mustMove)
                            Hop();
                        else if (cell.isShown)
                        {
                            Uncover();
                            Moved(null);
                            Object.Destroy();
                        }
                """)),
        new("month", 2, "all that the game has to ask comes at once",
            ("src/Game/App/Features/StartChain.cs", "(isTaken || IsResting(popup, isBusy))", "Level < 0")),
        new("rounds", 24, "now and then a letter of the answer isn't dealt",
            ("src/Game/Minigames/Letters/LetterBoard.cs", "var all = Word.Select(", "var all = Word.Skip(Random.Shared.Next(8) == 0 ? 1 : 0).Select(")),
        new("buttons", 10, "the way to the rules leads nowhere",
            ("src/Game/Ui/Help/HelpMenuPopup.cs", "() => LeadTo(rules, () => new HelpMenuPopup())", "static () => { }")),
        new("answers", 2, "what comes again counts again", ("src/Server/Calls/Deliveries.cs", "        if (name == null)\n", "        if (name is null or { Length: > 0 })\n")),
        new("load", 10_000, "a season ends for all at once",
            ("src/Server/Clubs/Leagues.cs", "StepsOfCall = 30", "StepsOfCall = 1_000_000")),
    ];
}
