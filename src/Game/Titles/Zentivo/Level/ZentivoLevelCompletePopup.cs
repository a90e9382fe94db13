using Game;

namespace Zentivo;

/// <summary>The end of a level is in the player's forest: the acorns make the next tree ripe. A chapter's reward comes after that.</summary>
public sealed class ZentivoLevelCompletePopup : LevelCompletePopup
{
    bool isChapterDue = PlayMode.Current.IsChapterComplete;

    protected override bool BeginsWithChapter => false;

    protected override LevelClearPopup LevelEnd() => ZentivoLevelClearPopup.View(this);

    /// <param name="then">The next level, or the forest.</param>
    internal void HandleWindowClose(SceneType then)
    {
        if (then == SceneType.Special)
            Closed = () => App.Meta.LoadScene(SceneType.Special, immediate: false);
        if (isChapterDue)
        {
            isChapterDue = false;
            Show(chapter: true);
        }
        else
            Close();
    }
}
