/*
 * Shows either the sheets of the player's club or those to find and found one, and tells what has
 * changed meanwhile. View adds a ClubFollower for Refresh, through which everything passes: it
 * sets the notice, calls Show when membership differs from isInClub, marks unread messages and
 * lets TellNews open popups. Setting isInClub to null forces the sheets to be built again.
 * OnStarted may swap the music, and Leave brings the former kind back.
 */
using static Game.Look;

namespace Game;

/// <summary>The clubs: the player's own, or those to join.</summary>
public sealed class ClubsScreen : FeatureScreen<LeaguesWindowManager>
{
    const float Width = 1010;

    readonly SceneObject place = new("Clubs");
    readonly Label notice = Pill("", 40, name: "notice");
    Image avatar = null!;
    SceneObject? unread;

    /// <summary>What played before, if it was something else than here.</summary>
    MusicType music = MusicType.None;

    /// <summary>What is shown now; null before anything.</summary>
    bool? isInClub;

    /// <summary>
    /// Follows enabling and disabling rather than start and leave, so it is false too while the
    /// screen exists but is disabled.
    /// </summary>
    public static bool IsOpen { get; private set; }

    public override SceneType Kind => SceneType.Leagues;
    protected override string Heading => Localization.Localize("clubs_upper", "CLUBS");

    static LeaguesManager Manager => LeaguesManager.Instance!;
    static LeaguesDataController Data => Manager.Data;

    protected override SceneObject Content() => place;

    protected override SceneObject Companion()
    {
        var profile = Disc("Profile", "star", 58);
        // The picture is found by the icon name given to Disc above, so the two must change
        // together. It makes room for the avatar.
        profile.Object.Find("star")!.Destroy();
        profile.Object.Add((avatar = Avatars.Me(112)).Object);
        profile.Clicked = () => Popups.Open(new Profile_Window { Shown = Data.MyProfile });
        return profile.Object;
    }

    protected override SceneObject View()
    {
        // The base view comes first, because the notice is put into the parent of the title. In a
        // narrow window it takes the title's own height, which works since Refresh shows just one
        // of the two.
        var view = base.View();
        Title.Object.Parent!.Add(notice.Object.Arrange(isWide => notice.Object.At(0, isWide ? -TopLine : Title.Object.Y, Anchors.Top)));
        view.Add(new ClubFollower(Refresh));
        return view;
    }

    protected override void OnStarted()
    {
        // If the setting is off or the menu music already plays, music stays None and Leave
        // touches nothing.
        if (App.Meta.playMusicInLeagues && AudioController.Instance?.music is { CurrentType: not MusicType.Menu } player)
        {
            music = player.CurrentType;
            player.PlayRandomMusicTrack(MusicType.Menu);
        }
        Manager.ResetRefreshTime();
        // The sheets are laid out differently in wide and narrow windows, so a new arrangement has
        // to build them anew. Null equals neither true nor false, which makes Refresh call Show as
        // soon as the data is known.
        Object.Arrange(_ =>
        {
            isInClub = null;
            Refresh();
        });
    }

    public override void Leave()
    {
        if (music != MusicType.None)
            AudioController.Instance?.music?.PlayRandomMusicTrack(music);
        base.Leave();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        IsOpen = true;
    }

    protected override void OnDisabled()
    {
        IsOpen = false;
        base.OnDisabled();
    }

    void Refresh()
    {
        avatar.Sprite = Avatars.Mine;
        // Either sign is enough to count as offline. The notice is then shown even over known
        // data; online it is shown only until the data is known.
        var isOffline = Manager.IsOffline || !varnholt.net.JsonApiRequester.Reachable();
        notice.Object.Active = isOffline || !Data.IsKnown;
        Title.Object.Active = !notice.Object.Active;
        notice.Text = !isOffline ? Localization.Localize("clubs_loading", "Asking how the clubs stand…")
            : Manager.PointsUnderWay > 0 ? string.Format(Localization.Localize("clubs_offline_points", "No connection. {0} points wait for your club."), LocalNumbers.Show(Manager.PointsUnderWay))
            : Localization.Localize("league_requires_connection", "Leagues Requires a Network Connection");
        // A first answer always gets through, as null differs from both values; later only joining
        // or leaving does, so other refreshes keep the open tab. While nothing is known, the
        // waiting card is added just once, into an empty place.
        if (Data.IsKnown && isInClub != (Data.MyGuild != null))
            Show(Data.MyGuild != null);
        else if (!Data.IsKnown && place.Children.Count == 0)
            place.Add(Waiting());
        // Inactive rings are searched too, or one hidden while offline would not be found again
        // when the connection returns.
        place.GetBelow<WaitingRing>(includeInactive: true)?.Object.Active = !isOffline;
        CountUnread();
        // Before that, they would open over the lobby.
        if (Data.IsKnown && LeaguesWindowManager.Instance != null)
            TellNews();
    }

    /// <summary>Until the first answer: something to know about the clubs.</summary>
    static SceneObject Waiting()
    {
        // The list of hints mustn't be empty: Next(0) gives 0, and there would be no entry at that
        // index.
        var hints = App.Meta.LeagueHints();
        var (key, text) = hints[Random.Shared.Next(hints.Count)];
        var ring = new SceneObject("ring") { new WaitingRing { Color = Palette.Accent } };
        ring.Size = new(130);
        return Card(820, Icon("shield", 200), Paragraph(Localization.Localize(key, text), 54, Palette.Ink), ring);
    }

    void CountUnread()
    {
        // The mark is made anew at each refresh, so the old one goes first and two never pile up.
        // None is set while the chat view is there, nor for a count of 0.
        unread?.Destroy();
        unread = null;
        if (isInClub == true && place.GetBelow<LeaguesUIChatView>() == null && Data.UnreadMessages is > 0 and var count)
            PartNamed("Chat")?.Add(unread = NewsMark(54, count.ToString()));
    }

    /// <summary>A card or a tab, for the tour.</summary>
    internal SceneObject? PartNamed(string name) => place.GetAllBelow<Shape>().Select(face => face.Object).FirstOrDefault(part => part.Name == name);

    void Show(bool inClub)
    {
        isInClub = inClub;
        // Clears the sheets of the other state, or the waiting card. The tab names matter beyond
        // this method: CountUnread looks for "Chat" through PartNamed, and would quietly set no
        // mark if that name changed.
        place.DestroyChildren();
        place.Add(inClub
            ? Sheets(new("MyClub", "club_upper", "CLUB", () => new MyClubSheet().Build()),
                new("Members", "members_upper", "MEMBERS", () => new LeaguesUIMembersView().Build()),
                new("Chat", "chat_upper", "CHAT", () => new LeaguesUIChatView().Build()),
                new("Ranks", "ranks_upper", "RANKS", () => new RanksSheet().Build()))
            : Sheets(new("OpenClubs", "open_clubs_upper", "JOIN", () => new OpenClubsSheet().Build()),
                new("Search", "search_upper", "SEARCH", () => new SearchSheet().Build()),
                new("CreateClub", "create_club_upper", "CREATE", () => new LeaguesUICreateGuildView().Build())));
    }

    /// <summary>In a wide window the first sheet stays, and the others change beside it.</summary>
    static SceneObject Sheets(Tab first, params Tab[] others) =>
        Screen.IsWide ? Spread.Pages(first.Sheet(), Tabs(Width, others)) : Tabs(Width, [first, .. others]);

    /// <summary>What has happened to the player since the clubs were last seen, once.</summary>
    void TellNews()
    {
        // News of joining is held back while the member list is empty: the local copy becomes
        // none, Manager.News stays, and a later refresh tries again. Any other news is cleared
        // before its popup opens, so the next refresh can't tell it twice.
        var (news, congratulations) = (Manager.News, Localization.Localize("congrats_upper", "CONGRATULATIONS!"));
        // Those who say hello must be known first.
        if (news == GuildStateChange.joinGuild && Data.MyGuild is { members.Count: 0 })
            news = GuildStateChange.none;
        else
            Manager.News = GuildStateChange.none;
        switch (news)
        {
            case GuildStateChange.joinGuild when Data.MyGuild is { } club:
                Popups.Open(new LeaguesWelcome_Window { Club = club });
                break;
            case GuildStateChange.leaveGuild:
                Popups.Open(new Message { Title = Localization.Localize("removed_upper", "REMOVED"), Text = Localization.Localize("removed_from_club", "You've been removed from your club.") });
                break;
            case GuildStateChange.becameMaster:
                Popups.Open(new Message { Title = congratulations, Text = Localization.Localize("league_now_leader", "You are now the LEADER of your club!\nCongratulations!") });
                break;
            case GuildStateChange.becameOfficer:
                Popups.Open(new Message { Title = congratulations, Text = Localization.Localize("league_now_co_leader", "You are now a CO-LEADER of your club!\nCongratulations!") });
                break;
            case GuildStateChange.nowPendingInvite:
                Popups.Open(new Message { Text = Localization.Localize("join_request_success", "Join request successful!") });
                break;
        }
        // Opening the window doesn't clear the season here, so the check for an open one keeps
        // further refreshes from stacking more of them. Without a club the result is dropped
        // unseen.
        if (Manager.Season is { } season && !Popups.IsOpen<SeasonResult_Window>())
        {
            if (Data.MyGuild != null)
                Popups.Open(new SeasonResult_Window { Season = season });
            else
                Manager.DropSeason();
        }
    }
}
