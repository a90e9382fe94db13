/*
 * Supplies the next level of the main progression and moves the player on when one is finished.
 * Complete relies on its order: the level is closed first, then the player's number rises, and
 * only then is the end of a chapter looked for.
 */
namespace Game;

/// <summary>One level after another, in chapters and books.</summary>
public class NormalProgression : BoardMode
{
    public override GameplayMode Kind => GameplayMode.NormalProgression;

    public override GameLevel ChooseLevel() => PlayingLevel.GetLevelForPlayerLevel(-1, checkLevelSkip: !Features.Any(feature => feature.PlaysHarderLevels));

    public override bool IsHard => GameController.CheckIfLevelIsHard(LevelNumber);

    public override bool IsChapterComplete => ChapterManager.ChapterComplete;

    /// <summary>At the end of a book the book is the reward.</summary>
    public override bool PaysChapter => !App.Meta.supportsLibrary || !ChapterBookLogic.ShowBookComplete(App.Player.level);

    public override void Complete()
    {
        var properties = App.Player.Properties;
        // A negative count means that none is being kept, and it stays untouched; from 0 on, each
        // finished level adds one.
        if (properties.LevelsPlayedPostPurchase >= 0)
        {
            properties.LevelsPlayedPostPurchase++;
            properties.Save(writePrefs: true);
        }
        PlayingLevel.CompleteLevel(Kind, null);
        App.Meta.PlayerLevel++;
        // BeginChapter weighs the hints used so far before it resets them, and drops the drawn
        // extra word levels so that new ones are drawn.
        if (IsChapterComplete)
            GameController.BeginChapter(properties);

        ChapterProgression.TrackReached(App.Meta.PlayerLevel);
        ChapterManager.Instance.LevelWasCompleted();
    }
}
