/*
 * Closing the clear popup leads to GoOn, either at once or, when a feature shows a break, through
 * the callback handed to it; a finished chapter passes the new landscape first.
 */
namespace Game;

/// <summary>What follows the clear popup.</summary>
public partial class GameController
{
    public virtual void OnLevelClearClosed()
    {
        if (!Features.Any(feature => feature.ShowBreak(GoOn)))
            GoOn();
    }

    static void GoOn()
    {
        PlayMode.Current.GoOn();
        Features.Tell(feature => feature.OnLevelClosed());
    }

    public void OnChapterClearClosed()
    {
        AudioController.Instance?.music?.PlayRandomMusicTrack(MusicType.Gameplay);
        NewLandscape.Show(this, then: OnLevelClearClosed);
    }
}
