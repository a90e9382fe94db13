using Game;

namespace Zentivo;

/// <summary>The rules of growth: what the next tree costs, the chest that waits before a forest, and the way from one forest to the next.</summary>
public sealed partial class ZentivoForestManager : Feature
{
    const float DamagedShare = 0.5f;
    const string ChestSource = "Forest Completed";

    /// <summary>Null in other titles.</summary>
    public static ZentivoForestManager? Instance => Features.Get<ZentivoForestManager>();

    public static bool IsFeatureUnlocked => App.Player.level >= Econ.ZentivoUnlockLevel;

    static ZentivoGameEcon Econ => ZentivoGameEcon.Instance;

    static ZentivoPlayer player => ZentivoPlayer.Instance;

    public List<ZentivoForestData> ForestDataList => Econ.Forests;

    public ZentivoForestData CurrentForestData => ForestDataList[Math.Clamp(player.currentForestID, 1, ForestDataList.Count) - 1];

    public int CurrentForestID => player.currentForestID;
    public int CurrentForestLevel => CurrentForestData.level;
    public string CurrentForestName => CurrentForestData.Title;
    public int CurrentMaxGrowth => CurrentForestData.stages;

    /// <summary>The trees that stand.</summary>
    public int CurrentForestGrowth => player.forestMapData.CurrentForestGrowth(includeDamagedTrees: false);

    public bool CurrentForestContainsDamagedTrees => player.forestMapData.ContainsDamagedTrees;

    /// <summary>Half as much while there are chopped trees.</summary>
    public int CurrentGrowthCost
    {
        get
        {
            var cost = CurrentForestData.GetGrowthCost(CurrentForestGrowth);
            return CurrentForestContainsDamagedTrees ? (int)MathF.Round(cost * DamagedShare) : cost;
        }
    }

    public bool IsAtMaxGrowth => CurrentForestGrowth >= CurrentMaxGrowth;

    public bool IsForestChestCollected => player.currentChestID >= player.currentForestID;

    public bool IsAtLastForest => player.currentForestID >= ForestDataList.Count;

    /// <summary>The trees that the player's acorns pay for.</summary>
    public int AffordableGrowthStages
    {
        get
        {
            var (forest, acorns, affordable) = (CurrentForestData, player.acorns, 0);
            for (var stage = CurrentForestGrowth; stage < forest.stages && acorns >= forest.GetGrowthCost(stage); stage++)
            {
                acorns -= forest.GetGrowthCost(stage);
                affordable++;
            }
            return affordable;
        }
    }

    /// <summary>Something is to be done in the forest.</summary>
    public bool IsForestWaiting => AffordableGrowthStages > 0 || !IsForestChestCollected || IsAtMaxGrowth && !IsAtLastForest;

    /// <summary>Pays for the next tree, or for one that was chopped.</summary>
    /// <param name="damagedTreeIdToFix">−1 for none in particular.</param>
    /// <returns>The tree that grows; null when the acorns don't suffice or all trees stand.</returns>
    public MapItem? AddGrowth(int damagedTreeIdToFix = -1)
    {
        var cost = CurrentGrowthCost;
        if (player.acorns < cost || IsAtMaxGrowth)
            return null;
        var trees = player.forestMapData.Trees;
        var tree = trees.FirstOrDefault(tree => tree.id == damagedTreeIdToFix && tree.status == TreeStatus.Damaged) ?? trees.First(tree => tree.status != TreeStatus.Grown);
        var source = tree.status == TreeStatus.Damaged ? "Forest Regrowth" : "Forest Growth";
        Currency.Golden.TryCharge(cost, source);
        tree.status = TreeStatus.Grown;
        App.Tracker.track("Golden Currency Spent", new() { ["Amount Spent"] = cost, ["Source"] = source });
        player.SaveState();
        NotificationCenter.DefaultCenter.PostNotification(null, "OnStarsChanged");
        return tree;
    }

    /// <summary>False when there is none left.</summary>
    public bool CollectForestChest()
    {
        if (IsForestChestCollected)
            return false;
        var chest = GetCurrentChestData();
        Currency.Coins.Pay(chest.coins, ChestSource);
        GoldenApplesManager.AwardApple(chest.acorns, ChestSource);
        player.currentChestID++;
        player.SaveState();
        return true;
    }

    public ZentivoForestChestData GetCurrentChestData() =>
        Econ.ForestChests.Find(chest => chest.forestLevel == CurrentForestLevel) is { forestLevel: > 0 } chest ? chest : Econ.ForestChests[0];

    /// <summary>False while a tree is missing, and behind the last forest.</summary>
    public bool ContinueNextForest()
    {
        if (!IsAtMaxGrowth || IsAtLastForest)
            return false;
        player.currentForestID++;
        player.forestMapData = ZentivoGameEconHelper.CreateMap(player.currentForestID, 0, 0);
        player.SaveState();
        return true;
    }

    public override IEnumerable<LobbyButton> LobbyButtons =>
    [
        new("Forests", "tree", "forests_upper", "Forests", () => App.Meta.LoadScene(SceneType.Special, immediate: false))
        {
            Place = LobbyPlace.None, Row = MenuRow.Forests, UnlockLevel = Econ.ZentivoUnlockLevel, HasNews = () => IsForestWaiting,
        },
    ];

    /// <summary>For the debug panel: another forest, with nothing grown.</summary>
    public void Hack_SetForestLevel(int level)
    {
        player.currentForestID = Math.Clamp(level, 1, ForestDataList.Count);
        player.forestMapData = ZentivoGameEconHelper.CreateMap(player.currentForestID, 0, 0);
        player.SaveState();
    }
}
