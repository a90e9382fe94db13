/*
 * Shows the club clash in one fixed state per window. View stores the state and chooses by it: an
 * invitation without a club, the two sides while waiting, the full board otherwise, each with its
 * own button. OnFrame compares the stored state with the live one and, when they differ, replaces
 * the window instead of rebuilding its view. A window that shows a result is exempt, so the state
 * may move on while the player collects or accepts the defeat.
 */
using static Game.Look;

namespace Game;

/// <summary>The player's club and its rival with what they have earned, the way to a club for who has none, and in the end who has won.</summary>
public sealed class ClubClashEventWindow : Popup
{
    const float Width = 960, Emblem = 190;

    public required ClubClashEvent Clash;

    /// <summary>
    /// The state that the view was built for, not the live one. Before View has run it is
    /// WithoutClub, the enum's first value, so IsOver is false until then.
    /// </summary>
    ClashState state;
    /// <summary>
    /// Made by Board, so it stays null for an invitation and while waiting.
    /// </summary>
    ClashBoard? board;
    readonly Label contribution = Paragraph(size: 40, name: "contribution");

    public static ClubClashEventWindow Example() => new() { Clash = Features.Get<ClubClashEvent>() ?? new() };

    bool IsOver => state is ClashState.Won or ClashState.Lost;

    /// <summary>A result isn't passed over.</summary>
    public override bool HearsBackKey => !IsOver;

    protected override SceneObject View()
    {
        state = Clash.State;
        var isWaiting = state is ClashState.WithoutRival or ClashState.Counting;
        // The order of these arguments matters: they are evaluated from first to last, so Board()
        // has filled the board field before the button for a won clash reads its labels.
        return Card(Width,
            Heading(Clash.Title, 78),
            !IsOver && Clash.Run is { } run && run.timeEnd > DateTimeCheat.UtcNow ? Countdown.View(() => run.timeEnd, () => Clash.AskIn(0), 40) : null,
            IsOver ? Heading(Headline, 70, name: "result") : Paragraph(Headline),
            state == ClashState.WithoutClub ? Invitation() : isWaiting ? Sides() : Board(),
            state == ClashState.WithoutClub || isWaiting ? null : contribution,
            state switch
            {
                ClashState.Won => EventLook.CollectButton(this, Clash, board!.Coins.Object, board.Golden.Object),
                ClashState.Lost => Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, GoOn),
                ClashState.WithoutClub => Push("FindClub", Localization.Localize("find_club_upper", "FIND CLUB"), Tone.Action, FindClub),
                _ => EventLook.PlayButton(this),
            },
            IsOver ? null : Closer(Close));
    }

    string Headline => state switch
    {
        ClashState.Won => Localization.Localize("your_club_won_upper", "YOUR CLUB WON!"),
        ClashState.Lost => Localization.Localize("your_club_lost", "Your Club Lost."),
        ClashState.WithoutRival => Localization.Localize("crown_clash_findClub", "Please wait while we find a match for your Club!"),
        ClashState.Counting => Localization.Localize("crown_clash_complete", "Event Complete! Your reward will be available soon!"),
        _ when !NetworkConnectivityPinger.Connected => Localization.Localize("internet_required_updates", "Internet required for updates!"),
        _ => Clash.Explanation,
    };

    protected override void OnCreated()
    {
        if (state == ClashState.Won)
            ThrowConfetti(Object);
    }

    /// <summary>Another state, such as when a rival was found, is another window.</summary>
    protected override void OnFrame()
    {
        // Stands before the return below, so that the amount keeps up with what is earned while
        // the state stays the same.
        contribution.Text = string.Format(Localization.Localize("earn_apples_for_club", "You've earned {0} Golden Apples for your Club!"), LocalNumbers.Show(Clash.MembershipCrowns));
        if (Clash.State == state || IsOver || IsClosing)
            return;
        if (Clash.State != ClashState.Over)
            Popups.OpenNext(new ClubClashEventWindow { Clash = Clash, Closed = Closed });
        // The next window has been given Closed, so this one must let go of it before it closes.
        Closed = null;
        Close();
    }

    SceneObject Board()
    {
        // A won prize becomes a single tier from pool 0, which PoolTier.Reached picks for any
        // pool. The board so shows the amounts in the server's result, not those that the crowns
        // would give by the table.
        PoolTier[]? won = Clash.Reward is { } prize ? [new(0, prize.Coins, prize.Golden)] : null;
        board = new() { Crowns = () => (Clash.ClubCrowns, Clash.Rival?.Crowns ?? 0), Tiers = () => won ?? Clash.Tiers, IsSettled = IsOver };
        return board.View(Side(Clash.Home), Side(Clash.Rival), hasPrize: state != ClashState.Lost);
    }

    SceneObject Sides() => InRow(40, Side(Clash.Home), Icon("crown", 110), Side(Clash.Rival));

    /// <summary>
    /// Without a club a question mark stands for both emblem and name, so callers may pass null.
    /// </summary>
    static SceneObject Side(ClashClub? club) =>
        club != null ? ClashBoard.Side(Avatars.Club(club.Avatar, Emblem), club.Name, club.IsOwn) : ClashBoard.Side(Icon("question-mark", Emblem), "?");

    /// <summary>What a club could win.</summary>
    SceneObject Invitation()
    {
        // The highest coins and the highest golden are looked up apart and needn't come from the
        // same prize. The usual prizes give 500 and 140.
        var prizes = Clash.Prizes;
        return InColumn(30, InRow(40, Avatars.Club(ClubClashEvent.AnyEmblems[0], Emblem), Icon("crown", 110), Avatars.Club(ClubClashEvent.AnyEmblems[1], Emblem)),
            ClashBoard.Prize(Localization.Localize("rewards_up_to_upper", "REWARDS UP TO"), Heading($"{prizes.Max(prize => prize.Coins)}", 60, name: "coins"), Heading($"{prizes.Max(prize => prize.Golden)}", 60, name: "golden")));
    }

    void FindClub()
    {
        if (!NetworkConnectivityPinger.Connected)
        {
            LeadTo(Message.InternetRequired(), () => new ClubClashEventWindow { Clash = Clash });
            return;
        }
        FeatureScreens.Open(new ClubsScreen());
        Close();
    }

    void GoOn()
    {
        Clash.AcceptDefeat();
        Close();
    }
}
