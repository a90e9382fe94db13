using Game;

namespace Zentivo;

/// <summary>A player with a forest. Acorns are the golden currency that all titles have.</summary>
public sealed class ZentivoPlayer : WordPlayer
{
    const int CURRENT_FOREST_VERSION = 1, MostForests = 50, MostWords = 1_000_000, MostVisits = 20;
    const string MapKey = "znv_frst_mapdata", ForestKey = "znv_curr_forest", VersionKey = "znv_forest_ver", ServerIdKey = "znv_frst_serv_id";

    [SoftSaved(VersionKey)] public int ForestVersion;
    [SoftSaved("znv_acnbal_tmp", Least = 0)] public int starsLevelBalanceNormal;
    [SoftSaved("znv_acnbal_tmp_dc", Least = 0)] public int starsLevelBalanceDailyChallenge;
    [SoftSaved("znv_tuts")] public int tutorialCompleted;
    [SoftSaved("znv_wrdcht_type", Least = 0, Most = 3)] public int currentWordChestType;
    [SoftSaved("znv_wrdcht_req", Least = 0, Most = MostWords)] public int currentWordChestWordRequired;
    [SoftSaved("znv_wrdcht_comp", Least = 0, Most = MostWords)] public int currentWordChestWordCompleted;

    /// <summary>Out of a chest, and not begun yet.</summary>
    [SoftSaved("znv_raids_due", Least = 0, Most = MostVisits)] public int raidsDue;
    [SoftSaved("znv_attacks_due", Least = 0, Most = MostVisits)] public int attacksDue;

    /// <summary>The forest that is being grown, from 1.</summary>
    [SoftSaved(ForestKey, Least = 0, Most = MostForests)] public int currentForestID = 1;

    /// <summary>The forest whose chest was taken last, or needn't be.</summary>
    [SoftSaved("znv_curr_chest", Least = 0, Most = MostForests)] public int currentChestID = 1;

    /// <summary>Of a game that kept no map.</summary>
    [SoftSaved("znv_curr_growth", Least = 0, Most = 100)] public int currentForestGrowth;

    [SoftSaved("znv_raids_sent")] public int raidsSent;
    [SoftSaved("znv_raids_rec")] public int raidsReceived;
    [SoftSaved("znv_attacks_sent")] public int attacksSent;
    [SoftSaved("znv_attacks_rec")] public int attacksReceived;

    public Map forestMapData = null!;

    public static ZentivoPlayer Instance => (ZentivoPlayer)App.Player;

    [SoftSaved(MapKey)] public string forestMapDataJson => Json.Write(forestMapData.Encode());

    public int acorns
    {
        get => Currency.Golden.Count;
        set => Currency.Golden.Set(value);
    }

    /// <summary>The forest's own number on the present server; 0 until it has one.</summary>
    public int forestServerId
    {
        get => Preferences.GetInt(ServerAddress.KeyHere(ServerIdKey));
        set => Preferences.SetInt(ServerAddress.KeyHere(ServerIdKey), value);
    }

    /// <summary>At most <see cref="ZentivoGameEcon.MaxShields"/>.</summary>
    public int shields
    {
        get => Math.Min(Currency.Shields.Count, ZentivoGameEcon.MaxShields);
        set => Currency.Shields.Set(Math.Clamp(value, 0, ZentivoGameEcon.MaxShields));
    }

    /// <summary>Acorns that came on top of the letters' in the level in play. They are banked at its end.</summary>
    public int starsLevelBalance
    {
        get => IsPlayingChallenge ? starsLevelBalanceDailyChallenge : starsLevelBalanceNormal;
        set
        {
            if (IsPlayingChallenge)
                starsLevelBalanceDailyChallenge = value;
            else
                starsLevelBalanceNormal = value;
        }
    }

    static bool IsPlayingChallenge => PlayMode.IsDailyChallenge;

    /// <summary>Played before forests had maps.</summary>
    public bool UpgradePlayer => ForestVersion < CURRENT_FOREST_VERSION;

    public ZentivoWordChestType CurrentWordChestType
    {
        get => (ZentivoWordChestType)currentWordChestType;
        set => currentWordChestType = (int)value;
    }

    public bool Knows(TutorialId lesson) => tutorialCompleted.IsBitSet((int)lesson);

    public void Learn(TutorialId lesson) => tutorialCompleted = tutorialCompleted.SetBit((int)lesson);

    public override void LoadFromLocal()
    {
        base.LoadFromLocal();
        forestMapData = Preferences.Values(MapKey).Select(stored => Map.Decode(Json.Read(stored as string ?? ""))).FirstOrDefault(map => map?.Trees.Any() == true)!;
        LocalDataIntegrityCheck();
    }

    /// <summary>A forest without a map comes from a game that counted forests from 0, or its map is damaged: then it begins anew.</summary>
    void LocalDataIntegrityCheck()
    {
        if (forestMapData != null)
            return;
        if (!UpgradePlayer || !Preferences.Has(ForestKey))
        {
            currentForestID = Math.Max(1, currentForestID);
            forestMapData = ZentivoGameEconHelper.CreateMap(currentForestID, 0, 0);
            return;
        }
        if (CompanyDevices.CompanyDevice())
            Log.Error("[Data] Old forest data detected. Doing data migration.");
        forestMapData = ZentivoGameEconHelper.MapDataV1ToV2Migration(currentForestID, currentForestGrowth);
        currentForestID = currentChestID = currentForestID + 1;
    }

    public override void CreateNewPlayer(string id)
    {
        base.CreateNewPlayer(id);
        Balances[Currency.Golden] = ZentivoGameEcon.Instance.InitialPlayerGoldenCurrency;
        starsLevelBalanceNormal = starsLevelBalanceDailyChallenge = tutorialCompleted = 0;
        currentWordChestType = currentWordChestWordRequired = currentWordChestWordCompleted = raidsDue = attacksDue = 0;
        (currentForestID, currentChestID) = (1, 1);
        forestMapData = ZentivoGameEconHelper.CreateStartingMap();
        ForestVersion = CURRENT_FOREST_VERSION;
    }
}
