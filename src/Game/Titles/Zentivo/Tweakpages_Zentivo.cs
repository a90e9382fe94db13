using Game;

namespace Zentivo;

/// <summary>Forests, chests and raids.</summary>
public sealed class Tweakpages_Zentivo : FeaturePage<Tweakpages_Zentivo, ZentivoForestManager>
{
    static ZentivoPlayer player => ZentivoPlayer.Instance;
    static RaidAttackManager raids => RaidAttackManager.Instance!;
    static ZentivoWordChestManager chest => ZentivoWordChestManager.Instance!;

    /// <summary>Another one begins anew; the growth of the old one is lost.</summary>
    [Option("Forest Level", Group = "Forest")] public int ForestLevel
    {
        get => Feature.CurrentForestLevel;
        set
        {
            Feature.Hack_SetForestLevel(value);
            RenewScene();
        }
    }

    /// <summary>The trees that stand.</summary>
    public int ForestGrowth
    {
        get => Feature.CurrentForestGrowth;
        set
        {
            player.forestMapData = ZentivoGameEconHelper.CreateMap(player.currentForestID, value, 0);
            player.SaveState();
            RenewScene();
        }
    }

    [Option("Chest Words # Left", Group = "Game")] public int ChestWordsLeft { get => chest.CurrentWordsRequired - chest.CurrentWordsCompleted; set => chest.CurrentWordsCompleted = chest.CurrentWordsRequired - value; }

    [Option("Word Chest Instant Unlock")] public void OpenWordChest()
    {
        ChestWordsLeft = 0;
        chest.OpenChest();
        DebugPanel.Hide();
    }

    [Option("Mystery Chest Instant Unlock")] public void OpenMysteryChest()
    {
        if (ZentivoMysteryChestManager.Instance is not { IsInPlay: true } mystery)
            throw NotNow("there is no mystery chest in this level");
        mystery.Hack_CollectMysteryChest();
        DebugPanel.Hide();
    }

    [Option(Group = "Raid/Attack")] public void Raid() => FeatureScreens.Open(new RaidScreenMain());
    public void Attack() => FeatureScreens.Open(new AttackScreenMain());

    [Option("Raid Pool Ids")] public string RaidPoolIds => raids.Data.QA_RaidPoolIds;
    [Option("Attack Pool Ids")] public string AttackPoolIds => raids.Data.QA_AttackPoolIds;

    [Option("Myself HUD")] public void ShowMyself()
    {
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
        ShowText("Myself HUD", () => text);
    }

    [Option("Log HUD")] public void ShowRaidsLog() => ShowText("Log HUD", raids.ServerAPI.GetServerLogs);
}
