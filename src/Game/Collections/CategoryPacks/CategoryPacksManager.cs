using System.Collections;

namespace Game;

/// <summary>Packs of levels around a theme: which are bought, how far each is, and what completed ones earn.</summary>
public sealed partial class CategoryPacksManager : Feature
{
    public const int LevelsPerChapter = 20;

    const string EVENT_PACK_COMPLETE = "Category Pack Complete", Purchase = "Category Level Pack";
    const string PREFKEY_PACKLVLSEQ = "catpak_paklvlseq", PREFKEY_DISCOVEREDPACKS = "catpak_discovered", NewlyCompleted = "cpcr", Counted = "catpak_counted";

    /// <summary>The economy's switch.</summary>
    public static bool featureEnabled = true;

    readonly Dictionary<string, Dictionary<int, List<string>>> words = [];

    public static CategoryPacksManager? Instance => Features.Get<CategoryPacksManager>();

    /// <summary>The pack being played.</summary>
    public static CategoryPackInfo? Played => (PlayMode.Current as CategoryPackMode)?.Pack;

    public override bool IsOn => featureEnabled && App.Meta.supportsCategoryLevelPacks;

    static PlayerProperties Properties => App.Player.Properties;
    static Dictionary<int, int> Progress => Properties.CategoryPacksProgress;

    static string Language => App.Meta.GetCurrentLanguage();

    /// <summary>Of the player's language, which may lack some packs.</summary>
    Dictionary<int, List<string>> Words
    {
        get
        {
            if (!words.TryGetValue(Language, out var packs))
                words[Language] = packs = PackWords.Read(Resources.Text($"{LevelLibrary.PathToGameResources}CategoryPacks/categories_packwords_{Language}") ?? "");
            return packs;
        }
    }

    public int SizeOf(int packId) => Words.GetValueOrDefault(packId)?.Count ?? 0;

    /// <summary>Finished levels.</summary>
    public int GetPackProgress(int packId) => Math.Max(0, Progress.GetValueOrDefault(packId));

    public bool IsPackOwned(int packId) => Progress.GetValueOrDefault(packId, -1) >= 0;
    public bool IsPackCompleted(int packId) => IsPackOwned(packId) && SizeOf(packId) is > 0 and var size && GetPackProgress(packId) >= size;

    public int TotalCompletedPacks => Progress.Keys.Count(IsPackCompleted);
    public int TotalPurchasedPacks => Progress.Keys.Count(IsPackOwned);

    /// <summary>False when there are too few coins, or the pack isn't to be had.</summary>
    public bool PurchasePack(CategoryPackInfo pack)
    {
        if (IsPackOwned(pack.packId))
            return true;
        if (!pack.IsAvailable || pack.cost > 0 && !Currency.Coins.TryCharge(pack.cost, Purchase, new() { ["Category Level Pack Purchased"] = pack.packId }))
            return false;
        Progress[pack.packId] = 0;
        App.Player.SaveState();
        return true;
    }

    public void OpenAndPlayPack(CategoryPackInfo pack)
    {
        PlayMode.Begin(new CategoryPackMode(this, pack));
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    /// <summary>Back in the lobby the normal levels are next.</summary>
    public override void OnSceneLoaded(SceneType scene)
    {
        if (scene == SceneType.Lobby && Played != null)
            PlayMode.End();
    }

    /// <summary>The word of the pack's next level. Its words come in an order of each player's own, which never changes.</summary>
    public string? GetWordFromPack(int packId)
    {
        if (IsPackCompleted(packId) || SizeOf(packId) == 0)
            return null;
        var (all, key) = (Words[packId], Language == "en" ? $"{packId}" : $"{packId}_{Language}");
        var orders = Json.Read(Preferences.GetText(PREFKEY_PACKLVLSEQ)) as IDictionary ?? new Dictionary<string, object?>();
        var order = KnobLists.Integers(orders[key]) ?? [];
        if (!order.Order().SequenceEqual(Enumerable.Range(0, all.Count)))
        {
            order = [.. Enumerable.Range(0, all.Count)];
            ShuffleWithinChapters(order);
            orders[key] = order;
            Preferences.SetText(PREFKEY_PACKLVLSEQ, Json.Write(orders));
            PreferenceSaver.SavePlayerPrefs();
        }
        return all[order[GetPackProgress(packId)]];
    }

    /// <summary>True when a chapter ends here.</summary>
    internal bool CompleteLevel(CategoryPackInfo pack)
    {
        var before = GetPackProgress(pack.packId);
        var now = Progress[pack.packId] = Math.Min(before + 1, SizeOf(pack.packId));
        PlayingLevel.CompleteLevel(GameplayMode.CategoryPacks, new() { [PlayingLevel.CategoryId] = pack.packId });
        // In another language a pack may have more levels; it counts only the first time.
        if (IsPackCompleted(pack.packId) && !IsMarked(Counted, pack))
        {
            Mark(Counted, pack);
            SecretPreferences.SetInt(NewlyCompleted, pack.packId);
        }
        App.Player.SaveState();
        return before / LevelsPerChapter < now / LevelsPerChapter;
    }

    /// <summary>Its completion was not yet counted towards the reward.</summary>
    public CategoryPackInfo? PackNewlyCompleted => CategoryPackData.packList.Find(pack => pack.packId == SecretPreferences.GetInt(NewlyCompleted, -1));

    /// <summary>Counts the completed pack, once. Enough of them earn a reward, which is paid here, and the next one takes more.</summary>
    public CategoryCompletionReward? ResolveNewlyCompletedPack()
    {
        if (PackNewlyCompleted == null)
            return null;
        SecretPreferences.SetInt(NewlyCompleted, -1);
        var (target, reward) = (Properties.CategoryRewardTargetPacks, default(CategoryCompletionReward));
        if (++Properties.CategoryRewardCurrentPacks >= target)
        {
            Properties.CategoryRewardCurrentPacks = 0;
            Properties.CategoryRewardTargetPacks = Math.Min(target + App.getGameEcon.categoryCompletionCountIncrease, App.getGameEcon.categoryCompletionGoalMax);
            reward = CategoryCompletionReward.All[Random.Shared.Next(CategoryCompletionReward.All.Count)];
            if (reward.Coins > 0)
                Currency.Coins.Pay(reward.Coins, EVENT_PACK_COMPLETE);
            if (reward.Golden > 0)
                GoldenApplesManager.AwardApple(reward.Golden, EVENT_PACK_COMPLETE, isBoosted: false);
            if (reward.BonusGame != BonusGame.None)
                App.Player.TrackNonCoinReward(EVENT_PACK_COMPLETE, "", reward.BonusGame == BonusGame.Wheel ? Events.WG_BONUSGAME_WHEEL : Events.WG_BONUSGAME_SLOTMACHINE);
        }
        App.Player.SaveState();
        return reward;
    }

    /// <summary>To buy, and never seen before.</summary>
    public bool IsPackNewlyDiscovered(CategoryPackInfo pack) => !IsPackOwned(pack.packId) && pack.IsAvailable && !IsMarked(PREFKEY_DISCOVEREDPACKS, pack);

    public void SetPackDiscovered(CategoryPackInfo pack)
    {
        Mark(PREFKEY_DISCOVEREDPACKS, pack);
        PreferenceSaver.SavePlayerPrefs();
    }

    static bool IsMarked(string key, CategoryPackInfo pack) => (Preferences.GetInt(key) & 1 << pack.packId) != 0;
    static void Mark(string key, CategoryPackInfo pack) => Preferences.SetInt(key, Preferences.GetInt(key) | 1 << pack.packId);

    /// <summary>The list goes from well-known words to rarer ones: a chapter keeps its place in that.</summary>
    static void ShuffleWithinChapters(List<int> order)
    {
        for (var start = 0; start < order.Count; start += LevelsPerChapter)
        {
            var chapter = order.GetRange(start, Math.Min(LevelsPerChapter, order.Count - start));
            chapter.Shuffle();
            for (var i = 0; i < chapter.Count; i++)
                order[start + i] = chapter[i];
        }
    }
}
