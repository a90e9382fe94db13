using System.Collections;
using Game;
using varnholt.storage;

namespace QMB.Minigames;

/// <summary>
/// The frame around the small game that runs: its ranks and checkpoints, prices, continues and the way back. The game itself only reports levels won and lost
/// (see <see cref="Minigame"/>).
/// </summary>
public sealed partial class MinigameManager : Singleton<MinigameManager>
{
    MinigamePlayerData currentPlayerData = new();
    MinigameRankData currentRankData = new();
    int currentPlayerLevel;

    /// <summary>Videos for the next continue; each one makes the next dearer.</summary>
    public int numVideosRequired { get; private set; } = 1;

    /// <summary>Watched towards it.</summary>
    public int numVideosWatched { get; set; }

    public int numCoinContinuesUsed { get; private set; }

    /// <summary>For trying it out: continues need no video.</summary>
    public bool QAHACK_FreeContinues { get; set; }

    // What the game has to do, told by delegates that it sets or adds to.
    public Action? OnContinueMinigame, OnRestartMinigame, OnCheckpointRankUpContinue, OnPauseClicked;
    public Action<Dictionary<string, object>>? OnInjectTracking;

    /// <summary>Whether a window of the frame lies over the game.</summary>
    public Action<bool>? TogglePopupWindow;

    bool isCovered;

    static MiniGame? Entry => App.Configuration.minigamesConfig.GetMiniGameByIndex(Bootstrapper.Instance?.CurrentMinigame ?? 0);

    public static string CurrentMinigameId => Entry?.id ?? "";
    public static string CurrentMinigameName => Entry?.name ?? "";
    public static int CurrentMinigameIndex => Entry?.deeplinkIndex ?? 0;

    /// <summary>The running game's settings from the server; some games read more of them.</summary>
    public JsonDictionary GetCurrentKnobsData { get; private set; } = new();

    public decimal GetCurrentCheckpointReward { get; private set; } = 2;
    public decimal GetCurrentHintCost { get; private set; } = 120;

    decimal continueCost = 25, continueIncrement = 25;

    public decimal GetCurrentContinueCost => continueCost + continueIncrement * numCoinContinuesUsed;
    public MinigamePlayerData GetCurrentPlayerData => currentPlayerData;
    public MinigameRankData GetRankData => currentRankData;

    /// <summary>Of the whole ladder, from 0.</summary>
    public int GetCurrentPlayerLevel => currentPlayerLevel;

    public MinigameLevelRank GetCurrentRank => currentRankData.ranks[RankIndex];
    public MinigameLevelRank GetNextRank => currentRankData.ranks[Math.Min(RankIndex + 1, currentRankData.ranks.Count - 1)];
    public int GetPlayerLevelInCurrentRank => currentPlayerLevel - GetCurrentRank.rankLevel;
    public int GetNextCheckpointLevel => GetCurrentRank.rankCheckpoints.Find(checkpoint => checkpoint > currentPlayerData.checkpointLevel);
    public int GetLevelsToNextCheckpoint => GetNextCheckpointLevel - currentPlayerData.checkpointLevel;
    public int GetMaximumPlayerLevel => currentRankData.Top;

    /// <summary>The server's ladder may have become shorter than the player had climbed.</summary>
    int RankIndex => Math.Min(currentPlayerData.rankIndex, currentRankData.ranks.Count - 1);

    protected override void OnStarted()
    {
        if (Entry is not { } game)
        {
            Log.Error($"There is no minigame {Bootstrapper.Instance?.CurrentMinigame}");
            HandleHomeClicked(redirectToGameplay: false);
            return;
        }
        MinigamesKnobsManager.OnKnobsReceived = UpdateGameplayDataFromKnobs;
        UpdateGameplayDataFromKnobs(MinigamesKnobsManager.GetKnobs());
        LoadCurrentPlayerData();
        StartMinigameSession();
        Scenes.Load(game.scene, additive: true);
    }

    protected override void OnDestroyed() => MinigamesKnobsManager.OnKnobsReceived = null;

    protected override void OnPause(bool paused)
    {
        if (!paused)
            LocalNotificationsPlugin.KillNotification(NotificationType.POST_AD);
    }

    protected override void OnFrame()
    {
        if (Popups.BlockGame == isCovered)
            return;
        isCovered = !isCovered;
        TogglePopupWindow?.Invoke(isCovered);
    }

    public void UpdateGameplayDataFromKnobs(JsonDictionary allMinigamesKnobs)
    {
        if (Entry is not { } game || allMinigamesKnobs.getJsonDictionary(game.dlcPack) is not { } knobs)
            return;
        GetCurrentKnobsData = knobs;
        var econ = knobs.getJsonDictionary("econ") ?? new();
        if (econ.getData()["ranks"] is IList ranks)
            currentRankData.Read(ranks);
        GetCurrentCheckpointReward = econ.getDecimal("cn_rwd", GetCurrentCheckpointReward);
        GetCurrentHintCost = econ.getDecimal("h_p", GetCurrentHintCost);
        continueCost = econ.getDecimal("c_p", continueCost);
        continueIncrement = econ.getDecimal("c_i", continueIncrement);
    }

    /// <summary>Play goes on at the last checkpoint.</summary>
    void LoadCurrentPlayerData()
    {
        currentPlayerData = MinigamePlayerData.Load(CurrentMinigameId);
        currentPlayerData.rankIndex = RankIndex;
        currentPlayerLevel = GetCurrentRank.rankLevel + currentPlayerData.checkpointLevel;
    }

    public void SaveCurrentPlayerData() => currentPlayerData.Save(CurrentMinigameId);

    /// <summary>True when a checkpoint or a new rank is shown first: <see cref="OnCheckpointRankUpContinue"/> then leads on.</summary>
    public bool HandleLevelComplete()
    {
        currentPlayerLevel++;
        var rank = GetCurrentRank;
        var passed = rank.rankCheckpoints.FindLastIndex(checkpoint => currentPlayerLevel >= checkpoint + rank.rankLevel);
        if (passed < 0 || currentPlayerData.checkpointLevel >= rank.rankCheckpoints[passed])
            return false;
        currentPlayerData.checkpointsReached++;
        var reached = currentRankData.ranks.FindLastIndex(other => other.rankLevel <= currentPlayerLevel);
        if (RankIndex >= reached && currentPlayerLevel < GetMaximumPlayerLevel)
        {
            currentPlayerData.checkpointLevel = rank.rankCheckpoints[passed];
            SaveCurrentPlayerData();
            Popups.Open(new MinigamesCheckpoint_Window());
            return true;
        }
        if (currentPlayerLevel < GetMaximumPlayerLevel)
            currentPlayerData.rankIndex = RankIndex + 1;
        else
            // The last rank has no end: it begins again.
            currentPlayerLevel = rank.rankLevel;
        currentPlayerData.checkpointLevel = 0;
        SaveCurrentPlayerData();
        Popups.Open(new MinigamesRankup_Window());
        return true;
    }

    /// <summary>Offers to go on; who declines sees what the visit has brought.</summary>
    public void HandleLevelFailed() => Popups.Open(new MinigamesContinue_Window());

    public void HandleGameContinue() => OnContinueMinigame?.Invoke();
    public void HandleCheckpointRankUpContinue() => OnCheckpointRankUpContinue?.Invoke();

    /// <summary>The game stands still behind the window.</summary>
    public void HandlePauseClicked()
    {
        OnPauseClicked?.Invoke();
        if (!Popups.AreShown)
            Popups.Open(new MinigamesPause_Window());
    }

    public void HandleGameRestart()
    {
        LoadCurrentPlayerData();
        StartMinigameSession();
        OnRestartMinigame?.Invoke();
    }

    public void HandleHomeClicked(bool redirectToGameplay)
    {
        if (Bootstrapper.Instance is { IsLoadingScene: false } bootstrapper)
            bootstrapper.HandleLeaveMinigame(redirectToGameplay, Entry?.scene ?? "");
    }

    /// <summary>Pays for a continue; false when the coins don't suffice.</summary>
    public bool BuyContinue()
    {
        var cost = GetCurrentContinueCost;
        if (!Currency.Coins.TryCharge(cost, $"MG {CurrentMinigameName} CONTINUE"))
            return false;
        _session_continuePurchased += cost;
        numCoinContinuesUsed++;
        HandleGameContinue();
        return true;
    }

    /// <summary>The videos were watched.</summary>
    public void UseVideoContinue()
    {
        numVideosRequired++;
        numVideosWatched = 0;
        HandleGameContinue();
    }
}
