namespace Game;

/// <summary>Leads to another scene.</summary>
public class ButtonGotoScene : MyButton
{
    public SceneType sceneIndex;
    public FeatureAccessPoints accessPoint = FeatureAccessPoints.game_lobby_play_button;

    /// <summary>The scene opens with the normal levels, whatever was played before.</summary>
    public bool returnsToNormal;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        if (returnsToNormal)
            PlayMode.End();
        AmplitudePluginHelper.LastFeatureAccessPoint = accessPoint;
        App.Meta.LoadScene(sceneIndex, immediate: false);
    }
}
