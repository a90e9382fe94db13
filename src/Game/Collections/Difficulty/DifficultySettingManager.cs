/*
 * Decides whether a level is replaced by a challenging one, and pays extra for playing it. The
 * setting is loaded when the app starts, reset for a new player and changed by Choose, and each
 * change is saved at once. Replace supplies the level while PlaysHarderLevels holds; OnStreakPaid
 * then gathers the extra on the level itself, and OnLevelCompleted awards it and keeps it in bonus
 * for Results and AddTo. OnLevelBegun clears bonus, so it must run before the next level ends.
 */
using static Game.Look;

namespace Game;

/// <summary>Levels that ask for unusual words as well. Hints cost less on them, and words in a row pay golden currency twice.</summary>
public sealed class DifficultySettingManager : Feature
{

    /// <summary>
    /// Holds the defaults until OnAppStarted loads what is stored.
    /// </summary>
    DifficultySetting setting = new();

    /// <summary>What the level's end paid once more.</summary>
    int bonus;

    public static DifficultySettingManager? Instance => Features.Get<DifficultySettingManager>();

    public override bool IsOn => App.Meta.supportsDifficultySetting;

    /// <summary>The word lists that know unusual words are English.</summary>
    static bool HasLevels => App.Meta.GetCurrentLanguage() == "en";

    static int UnlockLevel => App.getGameEcon.difficultySettingPromptLevel;

    public DifficultyMode Mode => setting.Mode;

    /// <summary>Levels already begun stay as they are: it counts from the next one on.</summary>
    public void Choose(DifficultyMode mode)
    {
        (setting.Mode, setting.StartingLevel) = (mode, App.Player.level + 1);
        setting.Save();
    }

    /// <summary>
    /// Category packs follow the mode at any player level, while normal progression waits for the
    /// later of the starting level and the unlock level. A choice made at level 40 starts at 41,
    /// but with an unlock level of 50 the harder levels come from 50 on. A starting level of -1
    /// keeps normal progression out altogether.
    /// </summary>
    public override bool PlaysHarderLevels => HasLevels && Mode == DifficultyMode.Challenging && BoardMode.Current.Kind switch
    {
        GameplayMode.CategoryPacks => true,
        GameplayMode.NormalProgression => setting.StartingLevel != -1 && App.Player.level >= Math.Max(setting.StartingLevel, UnlockLevel),
        _ => false,
    };

    public override void OnAppStarted() => setting = DifficultySetting.Load();

    public override void DescribePlayer(Dictionary<string, object> tracked) => tracked["Difficulty Setting"] = Mode;

    public override void OnNewPlayer() => (setting = new()).Save();

    public override GameLevel? Replace(GameLevel level) => PlaysHarderLevels ? LevelLibrary.Instance.BuildChallengingLevelForNormalProgression(0) : null;

    public override void OnLevelBegun(PlayedLevel level)
    {
        bonus = 0;
        // The flag is saved before the tip is shown, so the tip comes once for a stored setting.
        if (level is GameLevel { isChallengingLevel: true } && !setting.IsTutorialSeen)
        {
            setting.IsTutorialSeen = true;
            setting.Save();
            Notices.Tell(Localization.Localize("challenging_level_tip", "Challenging level: rarer words, cheaper hints, more golden apples!"));
        }
        // The level must match exactly: a player already past the unlock level is not prompted
        // here.
        if (App.Player.level != UnlockLevel || setting.IsPrompted || !PlayMode.IsNormal || !HasLevels)
            return;
        setting.IsPrompted = true;
        setting.Save();
        Open();
    }

    /// <summary>With the golden multiplier on, that grows instead.</summary>
    public override GoldenBoost? GoldenBoost =>
        GoldenBoost.WaitsForLevelEnd && GameController.instance?.gameLevel is { isChallengingLevel: true }
            ? new(2, "Challenge Bonus", "muscle", Localization.Localize("challenge_boost", "Challenging levels: +1")) : null;

    public override void OnStreakPaid(GameLevel level, int earned)
    {
        // Adds what the streak has already paid, hence the doubling: payments of 3 and 2 leave 5
        // here for the level's end.
        if (level.isChallengingLevel)
            level.goldenExtraDifficulty += earned;
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        // Nothing gathered means nothing to award. While the golden multiplier waits for the
        // level's end, the GoldenBoost above stands in for this award, and paying here as well
        // would reward the difficulty twice.
        if (level is not GameLevel { isChallengingLevel: true, goldenExtraDifficulty: > 0 and var extra } || GoldenBoost.WaitsForLevelEnd)
            return;
        bonus = extra;
        GoldenApplesManager.AwardApple(bonus, "Gameplay", "difficulty", isBoosted: false, isTracked: false);
    }

    public override IEnumerable<LevelResult> Results => [LevelResult.Gain(Currency.Golden, bonus)];

    /// <summary>Who has just earned the bonus may want another difficulty for the next level.</summary>
    public override void AddTo(LevelCompletePopup popup)
    {
        if (bonus > 0)
            popup.lower.Add(Push("Difficulty", Localization.Localize("difficulty_upper", "DIFFICULTY"), Tone.Quiet, () => Popups.Open(new DifficultySettingPopup { Setting = this, IsInFront = true }), 420, 110, "muscle"));
    }

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Difficulty", "muscle", "difficulty_upper", "DIFFICULTY", Open)
    {
        Place = LobbyPlace.None,
        Row = MenuRow.Difficulty,
        UnlockLevel = UnlockLevel,
        IsHidden = () => !HasLevels,
    }];

    void Open() => Popups.OpenNext(new DifficultySettingPopup { Setting = this });
}
