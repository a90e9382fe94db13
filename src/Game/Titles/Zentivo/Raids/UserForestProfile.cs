/*
 * Describes an opponent's forest, with its owner's figures, map and news. From and ListFrom build
 * profiles out of server JSON through Decode, which leaves the marked fields to the base class and
 * reads map, news and auto_created itself. CreateDummyProfile instead draws random values within
 * the limits of the game's economy. A profile can lack a map, so its readers have to allow for
 * null.
 */
using System.Collections;
using Game;

namespace Zentivo;

/// <summary>Somebody's forest as the server describes it, or one that the game made up because the server has none to offer.</summary>
public sealed class UserForestProfile : EncodableModel
{
    const int Faces = 25;

    [EncodeToSource("id", "")] public int serverId;
    [EncodeToSource("avatar", "")] public int avatarId;
    [EncodeToSource("name", "")] public string name = "Player";
    [EncodeToSource("fbid", "")] public string facebookId = "";
    [EncodeToSource("level", "")] public int level = 1;
    [EncodeToSource("acorns", "")] public int acorns;
    [EncodeToSource("shields", "")] public int shields;
    [EncodeToSource("raids_sent_count", "")] public int raidsSent;
    [EncodeToSource("raids_received_count", "")] public int raidsReceived;
    [EncodeToSource("attacks_sent_count", "")] public int attacksSent;
    [EncodeToSource("attacks_received_count", "")] public int attacksReceived;

    /// <summary>Its owner isn't playing now.</summary>
    [EncodeToSource("offline", "")] public bool isOffline;

    public Map? map;
    public List<NewsArticle>? news;

    /// <summary>Made up on the device, or by the server.</summary>
    public bool isDummyAccount, autoCreated;

    public bool IsDummyAccount => isDummyAccount || autoCreated;

    /// <summary>
    /// Trees that are damaged don't count, and without a map the result is 0.
    /// </summary>
    public int StandingTrees => map?.CurrentForestGrowth(includeDamagedTrees: false) ?? 0;

    public static UserForestProfile From(IDictionary json)
    {
        var profile = new UserForestProfile();
        profile.Decode(json, TemplateModel.Server);
        return profile;
    }

    /// <summary>
    /// Gives null if the JSON is no list at all, but an empty list if it holds no dictionaries;
    /// entries of other kinds are skipped.
    /// </summary>
    public static List<UserForestProfile>? ListFrom(object? json) => (json as IList)?.OfType<IDictionary>().Select(From).ToList();

    public override void Decode(IDictionary json, TemplateModel sourceModel)
    {
        base.Decode(json, TemplateModel.Server);
        // A map or news that is missing from the JSON leaves the present one in place.
        map = Map.Decode(json["map"]) ?? map;
        news = (json["news"] as IList)?.OfType<IDictionary>().Select(NewsArticle.From).ToList() ?? news;
        autoCreated = LooseValue.Read(json["auto_created"], autoCreated);
    }

    /// <summary>Whoever holds this one sees what is new.</summary>
    public override void Merge(EncodableModel model)
    {
        base.Merge(model);
        // A profile that comes without a map doesn't wipe the one held here.
        if (model is UserForestProfile { map: { } newer })
            map = newer;
    }

    /// <param name="minTreesNormalized">So much of it has grown at least, from 0 to 1.</param>
    public static UserForestProfile CreateDummyProfile(int baseLevel, float minTreesNormalized, float maxTreesNormalized)
    {
        var (econ, random) = (ZentivoGameEcon.Instance, Random.Shared);
        // The upper bound of Next is exclusive, so the level shifts by -1, 0 or 1. With a base
        // level of 3 and chests that unlock at 10 and 8, the larger of 3 and 8 gives 7 to 9.
        var level = Math.Max(baseLevel, Math.Min(econ.RewardWordChestUnlockLevel, econ.MysteryChestUnlockLevel)) + random.Next(-1, 2);
        // Made-up ids run from -1 to -999, which marks them off from positive ones. The shield
        // follows attackSuccessRate as a percentage: at 70, about 70 in 100 profiles have none and
        // the others have one.
        return new()
        {
            isDummyAccount = true, isOffline = true,
            serverId = -random.Next(1, 1000), avatarId = random.Next(Faces), name = $"Player{random.Next(1000, 10000)}", acorns = random.Next(800, 8000), level = level,
            shields = random.NextSingle() * 100 <= econ.attackSuccessRate ? 0 : 1,
            map = ZentivoGameEconHelper.CreateMap(level, 0, float.Lerp(minTreesNormalized, maxTreesNormalized, random.NextSingle())),
        };
    }
}
