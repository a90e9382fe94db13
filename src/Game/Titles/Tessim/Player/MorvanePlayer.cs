using Game;

namespace Tessim;

/// <summary>The player of the block game: also with lives, scores, and the lessons that were given.</summary>
public sealed class MorvanePlayer : LivesPlayer
{
    /// <summary>Bit n: the lesson with this <see cref="TutorialId"/> was given.</summary>
    [SoftSaved("hxr_10ksu"), HardSaved("keys")] public int tutorialCompleted;

    [SoftSaved("hxr_plives", Least = 0), HardSaved("experience")] public int livesBalance;

    [SoftSaved("hxr_zen_scr_best", Least = 0)] public int zenModeScoreBest;
    [SoftSaved("hxr_zen_scr_curr", Least = 0)] public int zenModeScoreCurrent;
    [SoftSaved("hxr_zen_scr_lftm", Least = 0)] public int zenModeScoreLifetime;
    [SoftSaved("hxr_zen_pipl_curr", Least = 0)] public int zenModePiecesPlacedCurrent;

    [SoftSaved("hxr_pwrup_ul", Least = 0)] public int lifetimePowerupUsed;
    [SoftSaved("hxr_pwrup_uc", Least = 0)] public int chapterPowerupUsed;
    [SoftSaved("hxr_pwrup_ulvlfree", Least = 0)] public int levelPowerupFreeUsed;
    [SoftSaved("hxr_prot_ul", Least = 0)] public int lifetimeRotationsUsed;

    /// <summary>In a row.</summary>
    [SoftSaved("hxr_consecutivefails", Least = 0)] public int consecutiveGameFails;

    [SoftSaved("hxr_jellylvl_incre")] public int levelGenJellyLevelsIncrementCount;
    [SoftSaved("hxr_stonelvl_incre")] public int levelGenStoneLevelsIncrementCount;

    public Dictionary<PowerUpType, int> levelPowerupUsed = [];
    public Dictionary<GameMode, int> currentRotationsUsed = [];

    /// <summary>The player was told that a piece can be turned.</summary>
    public Dictionary<GameMode, bool> rotationPrompted = [];

    /// <summary>Comes on top of what generated levels ask for.</summary>
    public Dictionary<Goal.GoalType, int> goalRequirementIncrement = [];

    /// <summary>One of them is drawn for each generated level.</summary>
    public List<int> computedGoalQuantity = [];

    [SoftSaved("hxr_life_topuptime")] string lastLifeTopupTimeJson => Json.Write(lastLifeTopupTime.ToString("o"));
    [SoftSaved("hxr_pwrup_ulvl")] string levelPowerupUsedJson => Json.Write(levelPowerupUsed);
    [SoftSaved("hxr_prot_cur")] string currentRotationsUsedJson => Json.Write(currentRotationsUsed);
    [SoftSaved("hxr_prot_prmt")] string rotationPromptedJson => Json.Write(rotationPrompted);
    [SoftSaved("hxr_goalreq_incre")] string goalRequirementIncrementJson => Json.Write(goalRequirementIncrement);
    [SoftSaved("hxr_goalqty_incre")] string computedGoalQuantityJson => Json.Write(computedGoalQuantity);

    public static MorvanePlayer Instance => (MorvanePlayer)App.Player;

    protected override ref int Lives => ref livesBalance;
    protected override int MostLives => MorvaneGameEcon.Instance.maxPlayerLives;
    protected override TimeSpan LifePeriod => TimeSpan.FromMinutes(MorvaneGameEcon.Instance.lifeRechargeTimeMins);

    public override void CreateNewPlayer(string id)
    {
        base.CreateNewPlayer(id);
        (livesBalance, lastLifeTopupTime, tutorialCompleted) = (MorvaneGameEcon.Instance.maxPlayerLives, DateTimeCheat.UtcNow, 0);
    }

    public override void LoadFromLocal()
    {
        livesBalance = MorvaneGameEcon.Instance.maxPlayerLives;
        base.LoadFromLocal();
        lastLifeTopupTime = DateReader.Parse(Preferences.GetText("hxr_life_topuptime").Trim('"'), DateTimeCheat.UtcNow);
        levelPowerupUsed = Kept(nameof(levelPowerupUsed), "hxr_pwrup_ulvl", levelPowerupUsed);
        currentRotationsUsed = Kept(nameof(currentRotationsUsed), "hxr_prot_cur", currentRotationsUsed);
        rotationPrompted = Kept(nameof(rotationPrompted), "hxr_prot_prmt", rotationPrompted);
        goalRequirementIncrement = Kept(nameof(goalRequirementIncrement), "hxr_goalreq_incre", goalRequirementIncrement);
        computedGoalQuantity = Kept(nameof(computedGoalQuantity), "hxr_goalqty_incre", computedGoalQuantity);
        RefreshPlayerLives();
    }

    public override void BuildReflectedLists()
    {
        base.BuildReflectedLists();
        if (goalRequirementIncrement.Count == 0)
            goalRequirementIncrement = new() { [Goal.GoalType.ClearColumns] = 0, [Goal.GoalType.ClearRows] = 0, [Goal.GoalType.RemoveBlocks] = 0 };
        if (computedGoalQuantity.Count == 0)
            computedGoalQuantity = [.. MorvaneGameEcon.Instance.goalQuantityArray];
    }

    public override void TrustServerData(System.Collections.IDictionary diff)
    {
        var server = new ServerRecord(diff);
        if (server.TryGet("experience", out var lives, 0, MorvaneGameEcon.Instance.maxPlayerLives))
            livesBalance = lives;
        if (server.TryGet<int>("keys", out var lessons))
            tutorialCompleted = lessons;
        base.TrustServerData(diff);
    }

    public void SetTutorialStatus(TutorialId id, bool completed)
    {
        var bit = id == TutorialId.NONE ? 0 : 1 << (int)id;
        tutorialCompleted = completed ? tutorialCompleted | bit : tutorialCompleted & ~bit;
    }

    public bool GetTutorialStatus(TutorialId id) => id != TutorialId.NONE && (tutorialCompleted & 1 << (int)id) != 0;

    public int GetPowerupAmountUsedThisLevel(PowerUpType type) => levelPowerupUsed.GetValueOrDefault(type);

    /// <summary>The first trash of each level costs nothing.</summary>
    public bool IsFreePowerupAvailable(PowerUpType type) => type == PowerUpType.Trash && GetPowerupAmountUsedThisLevel(type) == 0;

    public void IncrementCurrentRotationsUsed(GameMode mode, int stepAmt = 1)
    {
        currentRotationsUsed[mode] = currentRotationsUsed.GetValueOrDefault(mode) + stepAmt;
        lifetimeRotationsUsed++;
    }

    public void ForgetRotations(GameMode mode) => (currentRotationsUsed[mode], rotationPrompted[mode]) = (0, false);

    static T Kept<T>(string name, string key, T otherwise) where T : class
    {
        var text = Preferences.GetText(key);
        if (text.Length == 0)
            return otherwise;
        if (Json.Read<T>(text) is { } kept)
            return kept;
        Log.Warning($"{name} was damaged");
        return otherwise;
    }
}
