namespace Game;

/// <summary>What follows the clear popup.</summary>
public partial class GameController
{
    public virtual void OnLevelClearClosed()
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
