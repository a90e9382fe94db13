using Game;

namespace Zentivo;

/// <summary>The end of a level is in the player's forest: the acorns make the next tree ripe. A chapter's reward comes after that.</summary>
public sealed class ZentivoLevelCompletePopup : LevelCompletePopup
{
    bool isChapterDue = PlayMode.Current.IsChapterComplete;

    public ZentivoLevelCompletePopup()
    {
        if (PlayMode.Current is { IsApart: true } challenge)
            Closed = () => Popups.Open(challenge.ClearPopup());
    }

    protected override bool BeginsWithChapter => false;

    /// <summary>The panel of a level's end has the whole window, not only the room of a card.</summary>
    protected override SceneObject View()
    {
        var (player, cards) = (ZentivoPlayer.Instance, base.View());
        return new SceneObject("End") { new TouchArea(), ZentivoForestContent.View(new(player.currentForestID, player.forestMapData)), cards, levelClearPopup.Object }.Fill();
    }

    protected override LevelClearPopup LevelEnd() => ZentivoLevelClearPopup.View(this);

    protected internal override void OnBackKey()
    {
        if (PlayMode.Current.IsApart)
            Close();
        else
            base.OnBackKey();
    }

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
