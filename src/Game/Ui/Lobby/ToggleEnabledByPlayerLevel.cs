namespace Game;

/// <summary>Shows its target from a player level on, or until it.</summary>
public sealed class ToggleEnabledByPlayerLevel : Component
{
    public int unlockLevel = 1;

    /// <summary>Off: shown below the level instead.</summary>
    public bool enableAtLevel = true;

    /// <summary>When to look: on creation, at the start, each time it appears.</summary>
    public bool awake, start = true, enable;

    /// <summary>The own object when absent.</summary>
    public SceneObject? target;

    public bool ToggleInDailyChallenge = true, hideInTutorial = true;

    public int getLevelReq => unlockLevel;

    static int Level => App.Meta.PlayerLevel;

    /// <summary>Below the new level the target stays as it is.</summary>
    public void SetLevelRequirement(int level)
    {
        unlockLevel = level;
        if (Level >= level)
            ApplyLevel();
        HideInDailyChallenge();
    }

    protected override void OnCreated()
    {
        target ??= Object;
        if (awake)
            DoUnlockLogic();
    }

    protected override void OnEnabled()
    {
        if (enable)
            DoUnlockLogic();
    }

    protected override void OnStarted()
    {
        if (start)
            DoUnlockLogic();
    }

    void DoUnlockLogic()
    {
        if (hideInTutorial && (TutorialManager.IsShowing || TutorialManager.CanShow))
        {
            (target ?? Object).Active = false;
            return;
        }
        ApplyLevel();
        HideInDailyChallenge();
    }

    void ApplyLevel() =>
        (target ?? Object).Active = enableAtLevel ? GameEcon.IsEnabledAndLevelMet(Level, unlockLevel) : GameEcon.IsEnabledAndLevelNotExceeded(Level, unlockLevel - 1);

    void HideInDailyChallenge()
    {
        if (!ToggleInDailyChallenge && PlayMode.Current.IsApart)
            Object.Active = false;
    }
}
