/*
 * Builds a popup with a row for each goal on offer; the controller keeps the progress and pays.
 * View makes the card and the first rows, and after that Fill throws the rows away and builds new
 * ones, when Progressed is raised or a coin flight has ended. A row's button collects, shares on
 * Twitter or opens the goal's own path, and isCollecting holds back a second collection while
 * coins fly.
 */
using static Game.Look;

namespace Game;

/// <summary>All goals: how far each is, a way to work on it, and the coins of those that are full.</summary>
public sealed class ChallengeWindow : Popup
{
    const float Width = 980, RowWidth = 880, RowHeight = 176, Left = 166, ButtonWidth = 250, Gap = 22;

    readonly ChallengeController goals = ChallengeController.Instance ?? new();
    SceneObject list = null!;
    bool isCollecting;

    protected override SceneObject View()
    {
        list = InCells("list", 1, new(RowWidth, RowHeight), Gap);
        Fill();
        return Card(Width,
            Heading(Localization.Localize("goals_upper", "GOALS")),
            InRow(16, Paragraph(Localization.Localize("goal_reward", "For each goal:")), Icon(Currency.Coins.Icon, 62), Heading(LocalNumbers.Show(goals.Economy.Reward), 54, name: "reward")),
            list,
            Closer(Close)).WithWidth(wide: Width + RowWidth + Gap);
    }

    protected override void OnCreated() => goals.Progressed += Follow;

    /// <summary>
    /// Otherwise the controller would go on calling Fill on a window that is gone.
    /// </summary>
    protected override void OnDestroyed() => goals.Progressed -= Follow;

    void Follow(ChallengeType type, bool isFull) => Fill();

    void Fill()
    {
        list.DestroyChildren();
        // Offered is lazy, and walking it can begin a new round of a goal and save it; ToList gets
        // that done before the first row is built.
        foreach (var task in goals.Offered.ToList())
            list.Add(Row(task));
    }

    SceneObject Row(ChallengeTask task)
    {
        var info = GoalInfo.Of(task.Subject);
        var action = Action(task);
        // Room for name and bar: 880 - 166 - 310 = 404 beside a button, 880 - 166 - 40 = 674
        // without one.
        var room = RowWidth - Left - (action == null ? 40 : ButtonWidth + 60);
        var name = Heading(info.Name, 44, name: "name");
        (name.Object.Size, name.Align) = (new(room, 56), Align.Left);
        var bar = Meter.View("progress", room, 50);
        bar.Show((decimal)task.Progress, (decimal)task.Target);
        var row = new SceneObject(task.Subject.ToString())
        {
            Field(), Icon(info.Icon, 116).Object.At(88, 0, Anchors.Left),
            name.Object.At(Left + room / 2, 38, Anchors.Left), bar.Object.At(Left + room / 2, -34, Anchors.Left),
        };
        if (action != null)
            row.Add(action.Object.At(-ButtonWidth / 2 - 26, 0, Anchors.Right));
        return row;
    }

    PushButton? Action(ChallengeTask task)
    {
        // Fullness is asked first, so a full Twitter goal offers its coins, not another share.
        if (task.IsComplete)
            return Push("Collect", LocalNumbers.Show(goals.RewardOf(task.Subject)), Tone.Forward, () => Collect(task.Subject), ButtonWidth, 116, Currency.Coins.Icon);
        if (task.Subject == ChallengeType.TwitterPost)
            return Push("Share", Localization.Localize("share_upper", "SHARE"), Tone.Calm, Share, ButtonWidth, 104);
        return ChallengeController.PathTo(task)?.Open is { } open ? Push("Go", Localization.Localize("go_upper", "GO"), Tone.Calm, () => Follow(open), ButtonWidth, 104) : null;
    }

    void Collect(ChallengeType type)
    {
        // Coins are paid and the next target is set before anything flies. The controller raises
        // no Progressed for this, so the list is refilled when the flight ends.
        if (isCollecting || goals.Collect(type) is not (> 0 and var coins))
            return;
        isCollecting = true;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
        var button = list.Find($"{type}/Collect")!;
        button.Get<PushButton>()!.Interactable = false;
        Currency.Coins.Fly(from: button, amount: coins, then: () =>
        {
            isCollecting = false;
            if (!IsClosing)
                Fill();
        });
    }

    void Follow(Action open)
    {
        Close();
        open();
    }

    void Share()
    {
        if (!NetworkConnectivityPinger.Connected)
        {
            LeadTo(Message.InternetRequired(), () => new ChallengeWindow());
            return;
        }
        TrackingComponent.CurrentIntent = AppPauseIntent.Twitter;
        var config = App.Configuration.gameConfig;
        SharePlugin.ShareTwitter(config.twitterViralText, config.twitterInviteURL);
        // A gain that counts raises Progressed, and so Follow redraws the rows.
        goals.Gain(ChallengeType.TwitterPost, 1);
    }
}
