using varnholt.plugins;

namespace Game;

/// <summary>Where invitations are seen, and the ways in which they go out.</summary>
public sealed partial class InviteManager
{
    const string ShownTimes = "rf_shown", LastShown = "rf_lastShown", Day = "yyyy-MM-dd";
    const int DaysInWeek = 7;

    [SoftSaved("wfi_ftux")] int tutorialShown;

    /// <summary>How often it was recommended in this cycle, minus one; below 0 a new one begins.</summary>
    [SoftSaved(ShownTimes)] int recommended = -1;

    [SoftSaved(LastShown)] string recommendedOn = "";

    static string GameName => App.Configuration.appConfig.gameName;

    string Link
    {
        get
        {
            var config = App.Configuration.appConfig;
            var stage = config.IsProduction() ? "" : "-stage";
            return $"{PublicPage.Address($"https://{config.deeplinkScheme}-invite{stage}.{config.domainName}/", "/invite")}?a={member!.Value.Id}";
        }
    }

    /// <summary>Not among what new players look forward to.</summary>
    public override IEnumerable<Prospect> Prospects => [];

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Invite", "letter", "invite_upper", "INVITE", () => Popups.Open(Next))
    {
        Place = LobbyPlace.Left,
        UnlockLevel = Econ.friendInvButtonDisplayLevel,
        DisplayLevel = Econ.friendInvButtonDisplayLevel,
        HasNews = () => needCoined.Count > 0,
        NeedsInternet = true,
    }];

    public override IEnumerable<StartPopup> StartPopups =>
    [
        new(StartStep.Invites, StartKind.Due, _ => ShowWhatIsDue()),
        new(StartStep.Invites, StartKind.Request, _ => Explain()),
        new(StartStep.Recommend, StartKind.Request, Recommend) { WaitsForLevel = () => IsRecommendable },
    ];

    public override GoalPath? PathTo(ChallengeType goal) => goal == ChallengeType.FriendInvite ? new(Open) : null;

    /// <summary>Coins that are due come first.</summary>
    Invite Next => new() { Status = RewardCoinsCount > 0 ? Invite.InviteStatus.COLLECT : Invite.InviteStatus.INVITE };

    void Open() => Popups.Open<Popup>(NetworkConnectivityPinger.Connected ? Next : Message.InternetRequired());

    public void SendEmail(Action<bool> then) => Send(AppPauseIntent.Incentive, (subject, text, link) => SharePlugin.SendEmail(subject, text, link, ""), then);

    public void SendText(Action<bool> then) => Send(AppPauseIntent.SmsInviter, (_, text, link) => SharePlugin.SendSMS(text, link), then);

    public void ShareMore(Action<bool> then) => Send(AppPauseIntent.Share, (subject, text, link) => SharePlugin.Share(text, link, subject, text, ""), then);

    static string Invitation => App.Configuration.appConfig.isWordGame
        ? string.Format(Localization.Localize("invite_friend_msg", "Come play {0}! It's a fun word game that helps me relax!"), GameName)
        : App.Configuration.gameConfig.smsViralText;

    /// <param name="then">False when the server couldn't be asked for the player's link.</param>
    void Send(AppPauseIntent intent, Action<string, string, string> way, Action<bool> then) => GetProfile(isKnown =>
    {
        if (isKnown)
        {
            invitesSend++;
            inviteSent = 1;
            Save();
            TrackingComponent.CurrentIntent = intent;
            way(string.Format(Localization.Localize("invite_friend_share_title", "Play {0}"), GameName), Invitation, Link);
            ChallengeController.Instance?.Gain(ChallengeType.FriendInvite, 1);
        }
        then(isKnown);
    });

    /// <summary>The answer may come when the player is busy elsewhere: then it waits for the next visit.</summary>
    void ShowWhatIsDue()
    {
        if (RewardCoinsCount > 0)
            ShowReward();
        else
            GetProfile(_ =>
            {
                if (App.Meta.getActiveSceneType() == SceneType.Lobby)
                    ShowReward();
            });
    }

    /// <summary>Once.</summary>
    void Explain()
    {
        if (tutorialShown > 0 || App.Player.level < Econ.FInviterTutorial || !NetworkConnectivityPinger.Connected || Popups.IsOpen<Invite>())
            return;
        tutorialShown = 1;
        Save();
        Popups.Open(new Invite());
    }

    void ShowReward()
    {
        if (RewardCoinsCount > 0 && !Popups.IsOpen<Invite>())
            Popups.Open(Next);
    }

    /// <summary>A few times some days apart, then not for weeks, and never again once the player has invited somebody.</summary>
    bool IsRecommendable => App.Meta.supportsRecommendPopup && inviteSent == 0 && PlayMode.IsNormal && App.Meta.PlayerLevel > Econ.RecLevel
        && (recommended < 0 || DaysSinceRecommended >= (IsCycleOver ? Econ.RecDelay * DaysInWeek : Econ.RecInterval));

    bool IsCycleOver => recommended >= Econ.RecLimit - 1;

    /// <summary>Very many when that day can't be known.</summary>
    int DaysSinceRecommended => DateReader.TryParse(recommendedOn, out var last) && last <= DateTimeCheat.UtcNow.Date ? (DateTimeCheat.UtcNow.Date - last).Days : int.MaxValue;

    void Recommend(StartVisit visit)
    {
        if (!visit.IsInLevel || !IsRecommendable)
            return;
        recommended = IsCycleOver || DaysSinceRecommended == int.MaxValue ? 0 : recommended + 1;
        recommendedOn = DateTimeCheat.UtcNow.ToString(Day);
        Save();
        Popups.Open(new RecommendPopup());
    }
}
