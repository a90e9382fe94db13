using System.Collections;
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>Who buys anything while the party lasts is a VIP: each chapter brings more coins. Others see what they miss.</summary>
public sealed class VIPPartyEventHandler : LiveEvent
{
    const string Vip = "vip";
    const int UsualCoins = 25;

    /// <summary>The amounts that the server names are coins, whatever it calls them.</summary>
    static readonly string[] rewardNames = ["coins", "bonus_wheel", "bonus_spin"];

    static readonly TimeSpan justNow = TimeSpan.FromMinutes(10);

    /// <summary>A chapter's end that waits for the player to join.</summary>
    Action? joined;

    public override string Type => "VipParty";
    public override string Icon => "cocktail";
    public override SKColor Color => Palette.Hex("#E8743B");
    public override string Title => Localization.Localize("vip_party_upper", "VIP PARTY");

    public override int Done => 0;
    public override int Goal => 0;

    public override bool IsAnnounced => false;

    public bool IsVip => Progress[Vip] > 0;

    /// <summary>Players are divided into groups with settings of their own.</summary>
    public int ChapterCoins
    {
        get
        {
            var terms = Economy.getJsonDictionary("reward")?.getJsonDictionary("android")?.getJsonDictionary(App.Player.playerBucket.ToUpperInvariant());
            foreach (DictionaryEntry entry in terms?.getData() ?? new Hashtable())
                if (rewardNames.Contains($"{entry.Key}".Trim().ToLowerInvariant()) && LooseValue.TryRead<int>(entry.Value, out var coins) && coins > 0)
                    return coins;
            return UsualCoins;
        }
    }

    public override string Note => IsVip ? Localization.Localize("vip_privileges_upper", "VIP PRIVILEGES") : Localization.Localize("become_vip_now_upper", "BECOME VIP NOW");
    public override string Explanation => IsVip
        ? Localization.Localize("vip_party_member", "You are a VIP! Every chapter brings you more Coins until the party ends.")
        : Localization.Localize("vip_party_invitation", "Buy anything in the store and be a VIP: every chapter brings you more Coins until the party ends!");

    /// <summary>The server may know of a purchase on another device, or not yet of the one here.</summary>
    protected override void OnRunUpdated()
    {
        // A purchase that arrives as the game starts is faster than the news of the party.
        if (!IsVip && IsRunning && KeptTime.Last(App.Player.last_purchase) is var bought && bought >= Run!.timeStart && DateTimeCheat.UtcNow - bought < justNow)
            Enter();
        if (Data.getJsonDictionary("status") is not { } status)
            return;
        if (status.getBool("isVIP"))
            Progress[Vip] = 1;
        else if (IsVip)
            Report();
    }

    void Report() => Tell(new() { ["isVIP"] = true });

    public override void OnPurchased(PurchaseModel purchase)
    {
        if (IsRunning)
            Enter();
    }

    void Enter()
    {
        App.Player.Properties.LifetimeVipPartyPurchases++;
        App.Player.SaveState();
        Progress[Vip] = 1;
        Report();
    }

    public override SceneObject Details()
    {
        var extras = EventLook.Extras(IsVip, ("trophy", ChapterCoins, Localization.Localize("golden_gala_chapter", "each chapter")));
        return IsVip ? extras : InColumn(34, extras, Push("BecomeVip", Localization.Localize("become_vip_now_upper", "BECOME VIP NOW"), Tone.Calm, OpenStore));
    }

    void OpenStore()
    {
        var (then, point) = (joined, joined != null ? TrackerPurchasePoints.Chapter_Complete_VIP_Party_UI
            : SceneDictator.IsInGameScene() ? TrackerPurchasePoints.Game_VIP_Party_Button : TrackerPurchasePoints.Lobby_VIP_Party_Button);
        Popups.Find<EventPopup>()?.Close();
        GameStoreManager.ShowStore(closed: _ => then?.Invoke(), point: point);
    }

    public override ChapterBonus? ChapterBonus => IsRunning ? new("VIP Party Bonus", Icon, "vip_party_upper", "VIP PARTY", ChapterCoins, IsVip) { Explain = Explain } : null;

    void Explain(Action joined)
    {
        this.joined = joined;
        Popups.Open(new EventPopup { Event = this, IsInFront = true, Closed = () => this.joined = null });
    }
}
