namespace Game;

/// <summary>Where the goals are seen, and when the player hears of them.</summary>
public sealed partial class ChallengeController
{
    const string LastReminder = "lastChallengeReminder";
    const float ReminderDelay = 1.5f;

    static bool IsBusy => !SceneDictator.IsInGameScene() || !PlayMode.IsNormal || Popups.AreShown || TutorialManager.IsShowing;

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Goals", "clipboard", "goals_upper", "GOALS", Open)
    {
        Place = LobbyPlace.Bar,
        Row = MenuRow.Goals,
        UnlockLevel = Economy.UnlockLevel,
        HasNews = () => HasReward,
    }];

    public override void AddTo(LevelScreen screen)
    {
        if (IsUnlocked)
            screen.Wheel.AddTool(ChallengeButton.View(this), WheelCorner.AboveRight);
    }

    /// <summary>A full goal is told of in each level, how far the others are only now and then.</summary>
    public override void OnLevelBegun(GameLevel level) => After(ReminderDelay, () =>
    {
        if (IsBusy || !IsUnlocked)
            return;
        var playerLevel = App.Player.level;
        var isDue = App.Meta.supportsChallengeFLyout && playerLevel >= SecretPreferences.GetInt(LastReminder) + Economy.FlyoutFrequency;
        if (!HasReward && !isDue)
            return;
        SecretPreferences.SetInt(LastReminder, playerLevel);
        if (HasReward)
            Announce();
        else
            Remind();
    });

    void Announce()
    {
        if (!IsBusy)
            ChallengeButton.Instance?.Say("gift", Localization.Localize("rewards_avail", "Rewards Available!"));
    }

    /// <summary>Of the goals that are nearest to their target, any.</summary>
    void Remind()
    {
        var nearest = Offered.Shuffle().MaxBy(task => task.Percent)!;
        var info = GoalInfo.Of(nearest.Subject);
        ChallengeButton.Instance?.Say(info.Icon, $"{info.Name} {nearest.Progress:0}/{nearest.Target:0}");
    }

    internal static void Open()
    {
        if (SceneDictator.IsInGameScene())
            AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.goals_gameplay_goal_button;
        if (!Popups.IsOpen<ChallengeWindow>())
            Popups.Open(new ChallengeWindow());
    }
}
