namespace Game;

/// <summary>Where the goals are seen, and when the player hears of them.</summary>
public sealed partial class ChallengeController
{
    const string LastReminder = "lastChallengeReminder";

    static string RewardNews => Localization.Localize("rewards_avail", "Rewards Available!");

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Goals", "clipboard", "goals_upper", "GOALS", Open)
    {
        Place = LobbyPlace.Bar,
        Row = MenuRow.Goals,
        UnlockLevel = Economy.UnlockLevel,
        HasNews = () => HasReward,
        Teaser = new(3, 26, 50, Localization.Localize("reminder_goals", "Goals unlock soon. Keep going!")),
    }];

    public override void AddTo(LevelScreen screen)
    {
        if (IsUnlocked)
            screen.AddTool(ChallengeButton.View(this));
    }

    /// <summary>Now and then, of a full goal rather than of how far the others are. Between two times the button's mark says enough.</summary>
    public override void OnLevelBegun(PlayedLevel level)
    {
        if (!IsUnlocked || !PlayMode.IsNormal || ChallengeButton.Instance is not { } button || !HasReward && !App.Meta.supportsChallengeFLyout)
            return;
        var playerLevel = App.Player.level;
        if (playerLevel < SecretPreferences.GetInt(LastReminder) + Economy.FlyoutFrequency)
            return;
        SecretPreferences.SetInt(LastReminder, playerLevel);
        button.Say(HasReward ? RewardNews : Reminder());
    }

    public override void OnWindowsChanged(bool anyOpen)
    {
        if (anyOpen)
            ChallengeButton.Instance?.Hush();
    }

    /// <summary>Of the goals that are nearest to their target, any.</summary>
    string Reminder()
    {
        var nearest = Offered.Shuffle().MaxBy(task => task.Percent)!;
        return $"{GoalInfo.Of(nearest.Subject).Name} {nearest.Progress:0}/{nearest.Target:0}";
    }

    internal static void Open()
    {
        if (SceneDictator.IsInGameScene())
            AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.goals_gameplay_goal_button;
        if (!Popups.IsOpen<ChallengeWindow>())
            Popups.Open(new ChallengeWindow());
    }
}
