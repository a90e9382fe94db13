/*
 * Puts the forest, the chests and the raids within reach of a debug panel, whose options read and
 * write the running managers, the player and the economy directly. A change of forest level or
 * growth ends with RenewScene so that the scene is built from the new state. The chest options
 * work on the same counters and rewards as play does, and the raid options open the feature
 * screens or show what the raid data holds.
 */
using Game;

namespace Zentivo;

/// <summary>Forests, chests and raids.</summary>
public sealed class Tweakpages_Zentivo : BoardPage
{
    public static Tweakpages_Zentivo Instance { get; } = new();

    /// <summary>
    /// These four look the object up at each use, because the page itself is one static instance
    /// and could otherwise keep hold of a manager that has been replaced. The options that use a
    /// manager need it to exist.
    /// </summary>
    static ZentivoForestManager forest => ZentivoForestManager.Instance!;
    static ZentivoPlayer player => ZentivoPlayer.Instance;
    static RaidAttackManager raids => RaidAttackManager.Instance!;
    static ZentivoWordChestManager chest => ZentivoWordChestManager.Instance!;

    /// <summary>Another one begins anew; the growth of the old one is lost.</summary>
    [Option("Forest Level", Group = "Forest")] public int ForestLevel
    {
        get => forest.CurrentForestLevel;
        set
        {
            forest.Hack_SetForestLevel(value);
            RenewScene();
        }
    }

    /// <summary>The trees that stand.</summary>
    public int ForestGrowth
    {
        get => forest.CurrentForestGrowth;
        set
        {
            // The growth is set by building a new map for the same forest. It has to be stored and
            // saved before the scene is renewed, or the scene would still show the old trees.
            player.forestMapData = ZentivoGameEconHelper.CreateMap(player.currentForestID, value, 0);
            player.SaveState();
            RenewScene();
        }
    }

    [Option("Earned In This Level")] public decimal LevelAcorns => player.starsLevelBalance;

    /// <summary>Luck is out of play: each chest is of bronze and holds only this, and each attack is blocked.</summary>
    [Option("All Chests Hold", Group = "Chests")] public ZentivoRewardType ChestsHold
    {
        get;
        set
        {
            // Kept only so that the getter can show the choice. The effect comes from the changes
            // to the shared economy below, which last as long as that economy object does.
            field = value;
            var econ = ZentivoGameEcon.Instance;
            econ.attackSuccessRate = 0;
            // The keys are copied first, so the loop doesn't walk the dictionary while it writes
            // to it. Bronze is left as the one type with any weight.
            foreach (var type in econ.WordChestWeight.Keys.ToArray())
                econ.WordChestWeight[type] = type == ZentivoWordChestType.Bronze ? 1 : 0;
            // A list is cleared only once its reward of the chosen type is in hand. Where there is
            // none, or its amount is zero, the pattern fails and the list keeps all it had.
            foreach (var rewards in econ.MysteryRewards.Values)
                if (rewards.Find(reward => reward.rewardType == value) is { amount: > 0 } only)
                {
                    rewards.Clear();
                    rewards.Add(only);
                }
        }
    }

    /// <summary>
    /// The manager counts words done, not words left, so both ways subtract from the required
    /// number: with 10 required and 4 done this reads 6, and setting it to 2 stores 8 as done.
    /// </summary>
    [Option("Chest Words # Left")] public int ChestWordsLeft { get => chest.CurrentWordsRequired - chest.CurrentWordsCompleted; set => chest.CurrentWordsCompleted = chest.CurrentWordsRequired - value; }

    [Option("Word Chest Instant Unlock")] public void OpenWordChest()
    {
        // The words are completed first, so that OpenChest meets a chest whose count is full.
        ChestWordsLeft = 0;
        chest.OpenChest();
        DebugPanel.Hide();
    }

    [Option("Mystery Chest Instant Unlock")] public void OpenMysteryChest()
    {
        // The pattern fails both when there is no manager and when its chest isn't in play, so one
        // message answers for both.
        if (ZentivoMysteryChestManager.Instance is not { IsInPlay: true } mystery)
            throw NotNow("there is no mystery chest in this level");
        mystery.Hack_CollectMysteryChest();
        DebugPanel.Hide();
    }

    [Option(Group = "Raid/Attack")] public void Raid() => FeatureScreens.Open(new RaidScreenMain());
    public void Attack() => FeatureScreens.Open(new AttackScreenMain());

    /// <summary>The acorns in each place to dig, during a raid.</summary>
    public string Buried
    {
        get => string.Join('|', raids.currentRaidPickerOptions);
        // The text needs exactly as many parts as there are places to dig. "0|5|5|20" becomes four
        // numbers; a part too few or one that isn't a number throws before the assignment, and the
        // old options stay.
        set => raids.currentRaidPickerOptions = value.Split('|') is { Length: ForestPlan.Digs } parts ? [.. parts.Select(int.Parse)] : throw new FormatException("There are four places: 0|5|5|20");
    }

    [Option("Raid Pool Ids")] public string RaidPoolIds => raids.Data.QA_RaidPoolIds;
    [Option("Attack Pool Ids")] public string AttackPoolIds => raids.Data.QA_AttackPoolIds;

    [Option("Myself HUD")] public void ShowMyself()
    {
        // Without a profile a blank one stands in, so the text can still be shown. The x of the
        // pair is the lower bound.
        var (myself, least) = (raids.Data.myself ?? new UserForestProfile(), ZentivoGameEconHelper.GetRaidEligibleAcornsMinMax(player.currentForestID).x);
        var text = $"""
            Server Forest Id: {player.forestServerId}
            Forest Profile Name: {myself.name}
            Acorns: {player.acorns}
            Raids Sent: {myself.raidsSent}
            Raids Received: {myself.raidsReceived}
            Attacks Sent: {myself.attacksSent}
            Attacks Received: {myself.attacksReceived}

            <b>Can be Raided?</b>
            Has raided others: {myself.raidsSent > 0}
            Min acorns attained: {player.acorns > least} (Required: {least})

            <b>Can be Attacked?</b>
            Has attacked others: {myself.attacksSent > 0}
            """;
        // The text was put together above, so it stays a snapshot of this moment, while the log
        // below hands over the method itself and can be asked anew.
        ShowText("Myself HUD", () => text);
    }

    [Option("Log HUD")] public void ShowRaidsLog() => ShowText("Log HUD", raids.ServerAPI.GetServerLogs);
}
