using System.Collections;

namespace Game;

/// <summary>
/// Friends who come by the player's link earn the player coins once they have got far enough. Who was paid for stands in the player's record beside the coins, so
/// that no other device pays again.
/// </summary>
public sealed partial class InviteManager : Feature
{
    const int TimeOut = 10;

    /// <summary>No friends were ever looked at. Those who are found then belong to an earlier time, which may have paid.</summary>
    const string NeverLooked = "-";

    [SoftSaved("wfi_amb_code")] string installCode = "";
    [SoftSaved("wfi_is_invited")] int wasInvited;
    [SoftSaved("wfi_invites_send")] int invitesSend;
    [SoftSaved("friend_invite_sent")] int inviteSent;
    [SoftSaved("Coined_FriendIDs"), HardSaved("coined_friends")] string coinedFriends = NeverLooked;

    /// <summary>The number in the player's links, and whom it was told to.</summary>
    (string Player, int Id)? member;

    List<string> needCoined = [];
    bool hasRequested;

    public static InviteManager? Instance => Features.Get<InviteManager>();

    public override bool IsOn => Econ.FInviterEnabled && App.Meta.supportsFriendInviter;

    /// <summary>This player came by an invitation.</summary>
    public bool IsInvited => wasInvited > 0;

    /// <summary>Coins for the friends who got far enough and weren't paid for yet.</summary>
    public int RewardCoinsCount => needCoined.Count * Econ.FInviterCoinsReward;

    static GameEcon Econ => App.getGameEcon;

    /// <summary>Each server is asked once.</summary>
    static string CheckedInstall => ServerAddress.KeyHere("wfi_checkedInstall");

    public override void OnServerSync()
    {
        if (installCode.Length > 0)
            SendRecruitRequest();
        else if (!Preferences.Has(CheckedInstall) && !hasRequested)
            AskWhoInvited();
    }

    public override string? Follow(DeeplinkPayload link)
    {
        if (!link.HasInviteCode)
            return null;
        installCode = link.InviteCode;
        Save();
        if (App.Player.id != Player.NoId)
            SendRecruitRequest();
        return "Invite_Code";
    }

    /// <summary>What another device has earned and was paid for comes together.</summary>
    public override void TrustServerData(IDictionary user)
    {
        coinedFriends = user["coined_friends"] as string ?? NeverLooked;
        (member, needCoined) = (null, []);
        Save();
    }

    public override void DescribePlayer(Dictionary<string, object> tracked) =>
        (tracked["Number Friends Invited"], tracked["Was Invited"], tracked["recommender"]) = (invitesSend, IsInvited, inviteSent > 0);

    /// <summary>For the debug panel: as if so many had got far enough.</summary>
    internal int FriendsToPayFor { get => needCoined.Count; set => needCoined = [.. Enumerable.Range(1, value).Select(number => $"-{number}")]; }

    /// <summary>Pays for the friends of <see cref="RewardCoinsCount"/>.</summary>
    public int Collect()
    {
        var coins = RewardCoinsCount;
        coinedFriends = string.Join(':', coinedFriends.Split(':', StringSplitOptions.RemoveEmptyEntries).Concat(needCoined));
        needCoined = [];
        Save();
        Currency.Coins.Pay(coins, Events.WG_FRIEND_INVITER);
        return coins;
    }

    /// <summary>The link may have been opened before there was a game to open it.</summary>
    void AskWhoInvited()
    {
        hasRequested = true;
        var device = new Hashtable { ["platform"] = DeviceProperties.Platform, ["os"] = DeviceProperties.SimpleOSVersion, ["device_model"] = DeviceProperties.SimpleDeviceModel };
        App.ApiRequester?.DoGet("/api/ambassador_queues", (_, answer) =>
        {
            // Lost on its way: the next sync asks again.
            if (JsonRequest.IsLost(answer))
            {
                hasRequested = false;
                return;
            }
            Preferences.SetInt(CheckedInstall, 1);
            if (answer["success"] is true)
                installCode = LooseValue.TextOf(answer["amb_code"]);
            Save();
            if (installCode.Length > 0)
                SendRecruitRequest();
        }, getParams: device, timeout: TimeOut);
    }

    /// <summary>Tells the server who has brought this player here.</summary>
    void SendRecruitRequest()
    {
        var code = installCode;
        App.ApiRequester?.DoPost("/api/recruits", new Hashtable { ["id"] = App.Player.id, ["amb_code"] = code }, (_, answer) =>
        {
            // Lost on its way, or too early: the next sync tries again.
            if (code != installCode || JsonRequest.IsLost(answer) || answer["later"] is true)
                return;
            installCode = "";
            if (answer["success"] is true)
                wasInvited = 1;
            else
                Log.Warning($"The invitation doesn't count: {Json.Write(answer["errors"])}");
            Save();
        }, TimeOut);
    }

    /// <summary>Finds out the player's own number, and which friends have come by it. Once that is known the server isn't asked again in this run.</summary>
    void GetProfile(Action<bool> then)
    {
        var player = App.Player.id;
        if (member?.Player == player)
        {
            then(true);
            return;
        }
        if (App.ApiRequester is not { } requester || player == Player.NoId)
        {
            then(false);
            return;
        }
        requester.DoGet("/api/recruits", (_, answer) =>
        {
            var isKnown = LooseValue.TryRead<int>((answer?["profile"] as IDictionary)?["m_id"], out var id) && player == App.Player.id;
            if (isKnown)
            {
                member = (player, id);
                Evaluate(answer!["invites"] as IList ?? Array.Empty<object>());
            }
            then(isKnown);
        }, getParams: new Hashtable { ["id"] = player }, timeout: TimeOut);
    }

    void Evaluate(IList friends)
    {
        var coined = coinedFriends.Split(':');
        needCoined = [.. friends.OfType<IDictionary>()
            .Where(friend => LooseValue.TryRead<int>(friend["level"], out var level) && level >= Econ.FInviterLevelComplete)
            .Select(friend => LooseValue.TextOf(friend["m_id"])).Where(id => int.TryParse(id, out _)).Distinct().Except(coined)];
        if (coinedFriends != NeverLooked)
            return;
        coinedFriends = string.Join(':', needCoined);
        needCoined = [];
        Save();
    }
}
