namespace Game;

/// <summary>Leads to another scene.</summary>
public class ButtonGotoScene : MyButton
{
    public SceneType sceneIndex;
    public FeatureAccessPoints accessPoint = FeatureAccessPoints.game_lobby_play_button;

    /// <summary>Leaves the daily challenge first, so that the scene opens with the normal levels.</summary>
    public bool abortDailyChallenge;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        if (abortDailyChallenge)
            DailyChallengeManager.StopPlaying();
        AmplitudePluginHelper.LastFeatureAccessPoint = accessPoint;
        App.Meta.LoadScene(sceneIndex, immediate: false);
    }
}
