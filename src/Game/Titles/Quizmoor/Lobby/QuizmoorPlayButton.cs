using Game;

namespace Quizmoor;

/// <summary>The way into the theatre, for the price of a quiz.</summary>
public sealed class QuizmoorPlayButton : MyButton
{
    public override void OnButtonClick()
    {
        base.OnButtonClick();
        // The last quiz is still to be paid out: it comes before the next one.
        if (QuizmoorDataParser.Instance.playerPersistence.Unpaid is { } unpaid)
        {
            Popups.Open(new QuizmoorLevelComplete { Result = unpaid });
            return;
        }
        if (!QuizEntry.Pay("Start Quiz"))
            return;
        button!.Interactable = false;
        PlayMode.End();
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.game_lobby_play_button;
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }
}
