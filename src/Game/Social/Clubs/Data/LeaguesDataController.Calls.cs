/*
 * Sends the club calls to the server and spreads their answers. The public methods choose path and
 * values and go through Ask, which lets Take store what the answer tells of club and player before
 * the caller's own callback runs, and informs the manager last. Change wraps Ask for calls that
 * alter something: it loads the lists again and reports success or failure. Move wraps Change for
 * those that may alter the player's own club, and keeps isMoving set until the outcome is known.
 */
using System.Collections;

namespace Game;

/// <summary>The calls. Whoever asks for a change is told whether it was made.</summary>
public partial class LeaguesDataController
{
    const string Api = "/api/league", Clubs = Api + "/clubs/", Members = Api + "/memberships/";
    const int TimeOut = 15;
    const int ShortestSearch = 2;

    enum Verb { Get, Post, Put, Delete }

    /// <summary>In coins, and for what.</summary>
    sealed record Price(decimal Coins, string For);

    /// <summary>
    /// True while a profile update is under way, so that no second one starts beside it; both
    /// outcomes clear it.
    /// </summary>
    bool isUpdating;

    /// <summary>How the player stands, and all that is the same for everybody.</summary>
    /// <param name="then">The player's place is known.</param>
    public void Begin(Action then) => Ask(Verb.Get, Clubs, new() { ["user_id"] = App.Player.id }, answer =>
    {
        manager.TakeSettings(answer);
        UpdateMyProfileInfo(false);
        then();
    });

    /// <summary>What the screens show beside the player's own place.</summary>
    public void GetLists()
    {
        // An id from 0 on means that the player has a club: then its members and its rivals are
        // loaded, otherwise the clubs that could be joined.
        if (MyProfile.GuildServerId >= 0)
        {
            GetGuildAndMembers(MyProfile.GuildServerId);
            Ask(Verb.Get, $"{Clubs}{MyProfile.GuildServerId}/ranks/", new(), answer => GuildsInMyTier = RememberAll(answer["guilds"]));
            return;
        }
        Ask(Verb.Get, Clubs + "open/", new(), answer => GuildsToJoin = RememberAll(answer["guilds"]));
        // The path needs the player's membership id, which only an answer can bring.
        if (IsKnown)
            Ask(Verb.Get, $"{Members}{MyProfile.ServerId}/invites/", new(), answer => GuildsInvited = RememberAll(answer["guilds"]));
    }

    /// <summary>Tells the server of the player's name, picture and progress, where they are other than it knows.</summary>
    public void UpdateMyProfileInfo(bool force)
    {
        if (!IsKnown || isUpdating)
            return;
        var properties = App.Player.Properties;
        var hasTicket = SubscriptionManager.Instance?.hasAnySubscription == true;
        var isSame = MyProfile.Name == SocialManager.ProfileName && MyProfile.AvatarId == SocialManager.AvatarID && MyProfile.Level == App.Meta.PlayerLevel
            && MyProfile.goldenCurrency == Currency.Golden.Count && MyProfile.hasSubscriptionActive == hasTicket
            && MyProfile.FacebookId == properties.offline_fb_id && MyProfile.UseFacebook == FacebookPlugin.IsLoggedIn && !manager.OwesThanks;
        // OwesThanks makes isSame false, so the update goes out even when the profile itself
        // hasn't changed.
        if (isSame && !force)
            return;
        // Set before the call, because Ask can fail on the spot and clear it again.
        isUpdating = true;
        // Kept to find out, when the answer comes, whether the player has chosen another name or
        // picture since.
        var sent = (Name: SocialManager.ProfileName, Avatar: SocialManager.AvatarID);
        Ask(Verb.Put, Members + MyProfile.ServerId, new()
        {
            ["user_id"] = App.Player.id, ["name"] = sent.Name, ["avatar"] = sent.Avatar, ["level"] = App.Meta.PlayerLevel,
            ["golden_currency"] = Currency.Golden.Count, ["word_player_iq"] = LooseValue.TextOf(properties.PlayerIQ), ["gt_subscription"] = hasTicket, ["season_taken"] = manager.SeasonTaken,
            ["fbid"] = properties.offline_fb_id, ["use_fb_pic"] = FacebookPlugin.IsLoggedIn,
        }, answer =>
        {
            // Has to come before the repeated call below, which would otherwise return at once.
            isUpdating = false;
            manager.TakeSettings(answer);
            if (sent != (SocialManager.ProfileName, SocialManager.AvatarID))
            {
                // The player has changed them meanwhile.
                UpdateMyProfileInfo(true);
                // Leaves before the server's older name could replace the one just chosen.
                return;
            }
            // As the server writes it.
            properties.profile_name = MyProfile.Name;
            properties.Save(true);
        }, _ => isUpdating = false);
    }

    public void GetGuildAndMembers(int id) => Ask(Verb.Get, Clubs + id, new(), answer =>
    {
        // Take has already remembered a club that came with this answer, so it is found here even
        // when it is asked for the first time.
        if (GetGuild(id) is not { } guild)
            return;
        guild.members = ServerList.Read<Profile>(answer["memberships"]);
        guild.pendingRequests = Requests(answer["invites"]);
    });

    /// <summary>Too short a text finds nothing.</summary>
    public void GetGuildsByName(string beginning)
    {
        beginning = beginning.Trim();
        // The old results go at once, also when the text is too short to be sent: " a " is trimmed
        // to one letter and leaves the list empty.
        GuildsFound = [];
        if (beginning.Length >= ShortestSearch)
            Ask(Verb.Get, Clubs + "search/", new() { ["q"] = beginning }, answer => GuildsFound = RememberAll(answer["guilds"]));
    }

    public void PurchaseGuild(Guild club, Action<bool>? done = null) =>
        Move(Verb.Post, Clubs, new() { ["guild"] = Settings(club), ["user_id"] = App.Player.id }, done, new(LeaguesEconomy.CostToCreate, "Club Creation"));

    public void UpdateMyGuildInfo(Guild club, Action<bool>? done = null) => Change(Verb.Put, Clubs + club.ServerId, new() { ["guild"] = Settings(club) }, done);

    /// <summary>A club that asks first gets a request; the player leaves the old club when it is accepted.</summary>
    public void JoinGuild(Guild club, Action<bool>? done = null)
    {
        // A request alone doesn't change the player's club, so it goes through Change; joining
        // directly goes through Move.
        if (club.InviteRequired)
            Change(Verb.Post, Api + "/invites/", new() { ["guild_id"] = club.ServerId }, done);
        else
            Move(Verb.Post, $"{Clubs}{club.ServerId}/join/", new() { ["user_id"] = App.Player.id }, done);
    }

    public void RespondToClubInvite(Guild club, bool accepted, Action<bool>? done = null) =>
        Move(Verb.Post, $"{Members}{MyProfile.ServerId}/invites/{(accepted ? "accept" : "reject")}", new() { ["guild_id"] = club.ServerId }, done);

    public void LeaveGuild(Action<bool>? done = null) => Move(Verb.Delete, $"{Clubs}{MyProfile.GuildServerId}/members/", new() { ["membership_id_to_remove"] = MyProfile.ServerId }, done);

    /// <summary>
    /// The same call as for leaving, but with another's membership id. The player stays in the
    /// club, so it isn't a Move.
    /// </summary>
    public void RemoveGuildMember(Profile member, Action<bool>? done = null) =>
        Change(Verb.Delete, $"{Clubs}{MyProfile.GuildServerId}/members/", new() { ["membership_id_to_remove"] = member.ServerId }, done);

    public void AnswerGuildRequest(GuildJoinRequest request, bool accepted, Action<bool>? done = null) =>
        Change(Verb.Post, $"{Api}/invites/{request.ServerId}/{(accepted ? "accept" : "reject")}/", new(), done);

    /// <summary>
    /// One path for both: Post makes the member an officer, Delete takes it back.
    /// </summary>
    public void SetOfficer(Profile member, bool isOfficer, Action<bool>? done = null) =>
        Change(isOfficer ? Verb.Post : Verb.Delete, $"{Clubs}{MyProfile.GuildServerId}/co_leaders/", new() { ["co_leader_membership_id"] = member.ServerId }, done);

    /// <summary>
    /// The coins are tracked only once the server has accepted them.
    /// </summary>
    public void ContributeCoins(decimal coins, Action<bool>? done = null) => Change(Verb.Post, $"{Clubs}{MyProfile.GuildServerId}/coins/", new() { ["coins"] = LooseValue.TextOf(coins) }, done,
        new(coins, "Club Contribution"), () => manager.TrackCoins(coins, "Club Level"));

    /// <param name="option">From 1, for analytics.</param>
    public void ContributeMultiplier(int option, decimal step, decimal cost, Action<bool>? done = null) =>
        Change(Verb.Post, $"{Clubs}{MyProfile.GuildServerId}/points_multiplier/", new() { ["multiplier"] = LooseValue.TextOf(step) }, done,
            new(cost, $"Leagues Multiplier Option {option}"), () => manager.TrackCoins(cost, "Leagues Multiplier"));

    internal void GivePoints(int club, int points, string delivery, Action<IDictionary> taken, Action<string?> failed) =>
        Ask(Verb.Post, $"{Clubs}{club}/points/", new() { ["points"] = points, ["delivery"] = delivery }, taken, failed, isQuiet: true);

    /// <summary>The player moves from club to club, or out of one. When no answer comes, the next one tells what came of it.</summary>
    void Move(Verb verb, string path, Hashtable values, Action<bool>? done, Price? price = null)
    {
        // Stays set while Take handles the answer, so that NoticeChange can see through IsMoving
        // that the player caused the change. The callback below runs after that.
        isMoving = true;
        Change(verb, path, values, success =>
        {
            isMoving = false;
            done?.Invoke(success);
        }, price);
    }

    void Change(Verb verb, string path, Hashtable values, Action<bool>? done, Price? price = null, Action? made = null) => Ask(verb, path, values, _ =>
    {
        made?.Invoke();
        // Take has stored the new place by now, so after joining this loads the new club and its
        // rivals, no longer the open clubs. The caller's done doesn't depend on these answers.
        GetLists();
        done?.Invoke(true);
    }, _ => done?.Invoke(false), price: price);

    static Hashtable Settings(Guild club) => new()
    {
        ["name"] = club.Name, ["avatar"] = club.AvatarId, ["motto"] = club.Motto, ["private"] = club.InviteRequired, ["vip_req"] = club.requiredGolden,
    };

    /// <param name="failed">Told the server's reason; null when none came.</param>
    /// <param name="isQuiet">The player didn't ask for it and isn't told why it failed.</param>
    void Ask(Verb verb, string path, Hashtable values, Action<IDictionary>? taken = null, Action<string?>? failed = null, bool isQuiet = false, Price? price = null)
    {
        // Without a requester the call fails before Ask returns, with neither a message to the
        // player nor word to the manager.
        if (App.ApiRequester is not { } server)
        {
            failed?.Invoke(null);
            return;
        }
        // Added to the caller's own table, so each call made after the first answer about the
        // player names the membership.
        if (IsKnown)
            values["membership_id"] = MyProfile.ServerId;
        switch (verb)
        {
            case Verb.Get:
                server.DoGet(path, Answer, getParams: values, timeout: TimeOut);
                break;
            case Verb.Delete:
                server.DoDelete(path, Answer, TimeOut, deleteParams: values);
                break;
            case Verb.Put:
                server.DoPut(path, values, Answer, TimeOut);
                break;
            // Has to stand before the default, which sends the unpaid posts. A price counts with
            // Post only; other verbs ignore it.
            case Verb.Post when price != null:
                PaidCalls.Instance?.Send(path, values, Currency.Coins, price.Coins, price.For, answer => Answer(path, answer));
                break;
            default:
                server.DoPost(path, values, Answer, TimeOut);
                break;
        }

        void Answer(string _, IDictionary? answer)
        {
            // It was for the player who was here before.
            if (manager.Data != this)
                return;
            var isOffline = JsonRequest.IsLost(answer);
            if (answer?["success"] is true)
            {
                Take(answer);
                taken?.Invoke(answer);
            }
            else
            {
                // Must come before the failure callback, which clears isMoving. The move may have
                // reached the server although its answer was lost, so the doubt stays until Take
                // accepts the next news of the player.
                mayHaveMoved |= isMoving && isOffline;
                // Null means that no answer came, an empty text that the server refused without a
                // reason. Of several errors only the first is used.
                var reason = isOffline ? null : LooseValue.TextsOf(answer!["errors"])?.FirstOrDefault() ?? "";
                failed?.Invoke(reason);
                if (!isQuiet)
                    ClubErrors.Show(reason, isAsked: verb != Verb.Get, isPaid: price != null);
            }
            // Comes after success and failure alike, when data and callbacks are done, so
            // listeners find the new state.
            manager.Tell(isOffline);
        }
    }
}
