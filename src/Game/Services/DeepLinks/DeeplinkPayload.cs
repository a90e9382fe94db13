/*
 * Gives typed access to a link's JSON. Each property reads the dictionary anew through Text, which
 * turns a missing or null value into an empty string; Number and Whole parse that text and give
 * null when it isn't a number. The Has properties tell whether a value is there to act on, and
 * callers ask them first. HasHint, HasNoAds and CurrentReward also need isTrusted, so an unsigned
 * link can still name a scene or a page but brings no hint, credits or ad-free time.
 */
using System.Collections;
using System.Globalization;

namespace Game;

/// <summary>What a link asks for. A value that is empty, or can't be read, counts as absent.</summary>
/// <param name="isTrusted">Otherwise it gives nothing away.</param>
public sealed class DeeplinkPayload(IDictionary json, bool isTrusted)
{
    public const decimal DefaultPromoPrice = 1.99m;
    public const int DefaultPromoDuration = 60, DefaultPerk = -1, DefaultPerkDuration = 60;
    const string WallpostNotificationType = "1001", WallPostAction = "wallpost";

    /// <summary>
    /// Stands for no link: with an empty dictionary every Has property is false, so readers of
    /// Current need no null check.
    /// </summary>
    public static readonly DeeplinkPayload Nothing = new(new Dictionary<string, object?>(), false);

    public bool HasOneTimeKey => HasKey("onetimekey");
    public string OneTimeKey => Text("onetimekey");
    /// <summary>
    /// In whole seconds since 1970, UTC. A link without a readable end doesn't expire, and one that
    /// ends at 1000 is still good at exactly 1000.
    /// </summary>
    public bool HasExpired => long.TryParse(Text("expires"), out var end) && (DateTimeCheat.UtcNow - DateTime.UnixEpoch).TotalSeconds > end;
    public string GiftVersion => Text("v");

    public bool HasScene => HasKey("scene");
    public string Scene => Text("scene");
    /// <summary>
    /// Zero, a negative number and unreadable text all mean no mini game.
    /// </summary>
    public bool HasMiniGame => MiniGame > 0;
    public int MiniGame => Whole("mini_game") ?? 0;
    public bool HasOpenUrl => HasKey("url");
    public string OpenUrl => Text("url");
    public bool HasDailyChallenge => HasKey("daily_challenge");
    public string DailyChallenge => Text("daily_challenge");

    /// <summary>The live event or the feature that it leads to, by the name of its type or button.</summary>
    public string Opens => Text("opens");

    public bool HasInviteCode => HasKey("a");
    public string InviteCode => Text("a");

    /// <summary>The whole payload is the challenge.</summary>
    public bool HasChallengeFriendCode => HasKey("challenge_friend");
    public string ChallengeFriendCode => HasChallengeFriendCode ? Json.Write(json) : "";

    public bool HasNotificationType => NotificationType.Length > 0;
    /// <summary>
    /// A "notification_type" hides "rpn", which counts only when the first is absent or empty.
    /// </summary>
    public string NotificationType => HasKey("notification_type") ? Text("notification_type") : Text("rpn");
    public bool IsRemotePush => HasKey("rpn");
    public bool HasHelpshift => NotificationType == "helpshift";
    public bool HasLobby => NotificationType == "lobby";
    public bool HasForestNews => NotificationType == "zentivos_news";
    public bool HasProfileAction => ProfileAction.Length > 0;
    public string ProfileAction => Text("notification_type") == WallpostNotificationType ? WallPostAction : "";

    public bool HasReferral => HasKey("ref");
    public string Referral => Text("ref");
    public bool HasPopup => HasKey("monolith");
    public string Popup => Text("monolith");
    public bool HasPromoCode => HasKey("promo_code");
    public string PromoCode => Text("promo_code");
    public decimal PromoPrice => Number("promo_price") ?? DefaultPromoPrice;
    public int PromoDuration => Whole("promo_duration") ?? DefaultPromoDuration;
    /// <summary>
    /// Perk 0 is a real perk; only -1, given or by default, means none.
    /// </summary>
    public bool HasPerk => Perk != DefaultPerk;
    public int Perk => Whole("perk") ?? DefaultPerk;
    public int PerkDuration => Whole("perk_duration") ?? DefaultPerkDuration;

    /// <summary>A free hint.</summary>
    public bool HasHint => isTrusted && Whole("hint") is not (null or -1);

    /// <summary>No more ads: for good, unless there is a duration.</summary>
    public bool HasNoAds => isTrusted && Whole("no_ads") > 0 && (NoAdsDuration > 0 || !HasKey("no_ads_end"));

    /// <summary>In seconds.</summary>
    public int NoAdsDuration => Math.Max(0, Whole("no_ads_end") ?? 0);

    public bool HasCurrentReward => CurrentReward.Count > 0;

    /// <summary>
    /// Built anew on each read, so HasCurrentReward makes a list of its own just to count it.
    /// </summary>
    public IReadOnlyList<ConsumableAmountPair> CurrentReward
    {
        get
        {
            var rewards = new List<ConsumableAmountPair>();
            // A missing or unreadable amount is null, which fails the pattern just as 0 or less
            // does.
            if (isTrusted && Number("credits") is > 0 and var coins)
                rewards.Add(new("credits", coins));
            // Only ad-free time with an end is an award here: "no_ads" 1 with "no_ads_end" 3600
            // gives 3600 seconds. Without an end HasNoAds is true, but this list stays without it.
            if (HasNoAds && NoAdsDuration > 0)
                rewards.Add(new("no_ads", NoAdsDuration));
            return rewards;
        }
    }

    public bool HasKey(string key) => Text(key).Length > 0;

    public string Text(string key) => json[key]?.ToString() ?? "";

    decimal? Number(string key) => decimal.TryParse(Text(key), NumberStyles.Any, CultureInfo.InvariantCulture, out var number) ? number : null;
    /// <summary>
    /// A fraction is refused, not rounded: "2.0" gives 2, but "2.5" gives null and so the caller's
    /// default.
    /// </summary>
    int? Whole(string key) => int.TryParse(Text(key), NumberStyles.Any, CultureInfo.InvariantCulture, out var number) ? number : null;
}
