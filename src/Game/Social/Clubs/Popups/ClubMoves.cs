/*
 * Carries out joining and leaving for the windows that offer them. Join picks between answering an
 * invitation, entering directly, and asking first because a club would be left; Leave asks in
 * every case. The calls that go to the data controller get an action from Wait, which closes the
 * waiting window when the answer comes.
 */
namespace Game;

/// <summary>Joining and leaving a club, with the questions before.</summary>
static class ClubMoves
{
    static LeaguesDataController Data => LeaguesManager.DAO!;

    /// <param name="isInvited">The club has asked the player, who need not ask it.</param>
    public static void Join(Guild club, bool isInvited = false)
    {
        // An invitation is answered straight away; only without one does it matter whether the
        // player has a club to leave.
        if (isInvited)
            Data.RespondToClubInvite(club, accepted: true, WaitToJoin());
        else if (Data.MyGuild == null)
            Enter(club);
        else
            Ask(club.InviteRequired
                ? Localization.Localize("request_join_club_leave_club", "If you request to join this club you will leave your current club.")
                : Localization.Localize("join_club_leave_club", "If you join this club you will leave your current club."),
                Localization.Localize("join_club", "JOIN CLUB"), () => Enter(club));
    }

    public static void Leave() => Ask(
        string.Format(Localization.Localize("confirm_leave_club", "Are you sure you want to leave this club? Previously earned {0} will not transfer."), App.Meta.GetGoldenCurrencyName()),
        Localization.Localize("yes_leave_club", "YES, LEAVE CLUB"),
        () => Data.LeaveGuild(Wait(Localization.Localize("leaving_club_wait", "Leaving your Club.\nPlease Wait..."))));

    /// <summary>Shows that something is under way until it is done or has failed.</summary>
    public static Action<bool> Wait(string text)
    {
        var wait = Popups.OpenNext(new Wait_Window { Text = text });
        // The result is ignored: success and failure both just close this one window.
        return _ => wait.Close();
    }

    /// <summary>
    /// The argument is evaluated first, so the waiting window is open before JoinGuild starts.
    /// </summary>
    static void Enter(Guild club) => Data.JoinGuild(club, WaitToJoin());

    static Action<bool> WaitToJoin() => Wait(Localization.Localize("joining_club_wait", "Joining Club.\nPlease Wait..."));

    /// <summary>
    /// Cancel carries no action; go runs only from the second answer.
    /// </summary>
    static void Ask(string question, string yes, Action go) => Popups.OpenNext(new Message
    {
        Title = Localization.Localize("are_you_sure_upper", "ARE YOU SURE?"),
        Text = question,
        Answers = { new(Localization.Localize("cancel_upper", "CANCEL")), new(yes, go) },
    });
}
