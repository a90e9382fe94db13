/*
 * Runs a pack's levels as a play mode, with the manager keeping the progress. ChooseLevel resumes
 * the stored level or builds one around the pack's next word, and Complete raises the progress and
 * notes whether a chapter ended. The numbers and texts are read from the manager on each call, so
 * those asked for after Complete already describe the state after the level.
 */
namespace Game;

/// <summary>Plays the levels of one pack, each around a word of its theme.</summary>
public sealed class CategoryPackMode(CategoryPacksManager packs, CategoryPackInfo pack) : BoardMode
{
    /// <summary>Set by the last completion, until the next level stands.</summary>
    bool endsChapter;

    public CategoryPackInfo Pack => pack;

    public override GameplayMode Kind => GameplayMode.CategoryPacks;
    public override Dictionary<string, object> Parameters => new() { [PlayingLevel.CategoryId] = pack.packId };
    public override string LevelName => $"{pack.FullTitle} - {LevelNumber + 1}/{packs.SizeOf(pack.packId)}";
    public override int LevelNumber => packs.GetPackProgress(pack.packId);
    /// <summary>
    /// The level's word may carry bars, which are taken out to give the plain word.
    /// </summary>
    public override string WordOf(GameLevel level) => level.word.Replace("|", "");

    /// <summary>The level that was begun, or one around the pack's next word.</summary>
    public override GameLevel ChooseLevel()
    {
        // Cleared first, since a resumed level returns early and would otherwise keep the last
        // chapter's end.
        endsChapter = false;
        // A stored level is used only while its number matches the progress; one left from an
        // earlier position is dropped and replaced.
        if (PlayingLevel.GetLevel(Kind, Parameters) is { } stored && stored.playerLevel == LevelNumber)
            return stored;
        // There is no word when the pack is completed or has no words in the current language, so
        // neither may reach this point. GoOn keeps to that by leaving for the lobby after the last
        // level.
        var word = packs.GetWordFromPack(pack.packId) ?? throw new InvalidOperationException($"{pack.FullTitle} has no further level");
        var isHard = Features.Any(feature => feature.PlaysHarderLevels);
        var level = LevelLibrary.Instance.BuildLevelBasedOnWord(new()
        {
            levelWord = word,
            runWordRemoval = true,
            amountRequired = App.getGameEcon.categoryMaxRequiredWords,
            isChallengingLevel = isHard,
            includeUncommonAsRequiredWords = isHard,
        });
        // Must be set before the level is stored, because the check above compares it when the
        // level is resumed.
        level.playerLevel = LevelNumber;
        PlayingLevel.SetLevel(Kind, level, Parameters, skipSaving: false);
        return level;
    }

    /// <summary>
    /// True when the progress reaches a multiple of 20: going from 19 to 20 ends a chapter, from 20
    /// to 21 doesn't.
    /// </summary>
    public override void Complete() => endsChapter = packs.CompleteLevel(pack);

    public override bool IsChapterComplete => endsChapter;

    /// <summary>A completed pack counts towards its own reward.</summary>
    public override bool PaysChapter => !packs.IsPackCompleted(pack.packId);

    /// <summary>Of the whole pack: its chapters have no end of their own to look forward to.</summary>
    public override (int Done, int All) ChapterProgress => (LevelNumber, packs.SizeOf(pack.packId));
    public override int LevelsPerReward => CategoryPacksManager.LevelsPerChapter;
    /// <summary>
    /// Uses the progress without the 1 that LevelName adds, as it speaks of the level just
    /// finished: after the 20th of 40 it reads 20/40, while LevelName already reads 21/40.
    /// </summary>
    public override string LevelDone => $"{pack.FullTitle} - {LevelNumber}/{packs.SizeOf(pack.packId)}";
    public override string ChapterDone => packs.IsPackCompleted(pack.packId) ? Localization.Localize("category_complete_e_upper", "CATEGORY COMPLETE!") : LevelDone;

    public override decimal? ChapterReward => App.getGameEcon.categoryChapterReward;
    public override string ChapterRewardSource => "Category Chapter Complete";

    public override void GoOn()
    {
        if (packs.IsPackCompleted(pack.packId))
            packs.ShowInLobby();
        else
            base.GoOn();
    }

    public override void GoHome() => End();

    public override string TrackedName => "Categories";

    protected override void DescribeLevel(Dictionary<string, object> tracked, bool isComplete)
    {
        // Adds 1 to the finished levels to name the one in play, which holds only before Complete
        // raises the progress. With 19 of 20 finished, it gives level 20 and the pack as complete.
        tracked["Category Level"] = LevelNumber + 1;
        tracked["Category Level Pack"] = pack.packId;
        if (isComplete)
            tracked["Category Level Pack Complete"] = LevelNumber + 1 >= packs.SizeOf(pack.packId);
    }

    /// <summary>
    /// The pack id is part of both keys, so each pack keeps values of its own.
    /// </summary>
    public override string ProgressKey => $"catpak_lvlprog_{pack.packId}";
    public override string ExtraRequiredKey => $"catpak_lvlprog_ew_{pack.packId}";
}
