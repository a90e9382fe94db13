namespace Game;

public partial class GameController
{
    /// <summary>The last answer is placed: nothing more is accepted. The board has cheered already.</summary>
    public virtual void OnComplete()
    {
        if (LevelFlow.IsOver)
            return;
        ChapterManager.Instance.TrackLevelSkipLevelComplete(gameLevel!.avgCompletionTime);
        LevelFlow.Complete(delay: 0);
        ClearLevelTrackingProgress();
    }
}
