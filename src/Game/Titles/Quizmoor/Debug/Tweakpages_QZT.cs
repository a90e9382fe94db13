using Game;

namespace Quizmoor;

/// <summary>The quiz's first page: shortcuts through a quiz.</summary>
public sealed class Tweakpages_QZT : BrightmoorTweakpagesParent<Tweakpages_QZT>
{
    protected internal override string Title => "Quiz";

    [Option(Group = "Game")]
    public bool HighlightCorrectAnswer { get => SecretPreferences.GetBool(QuizmoorQuestionButton.HighlightKey); set => SecretPreferences.SetBool(QuizmoorQuestionButton.HighlightKey, value); }

    public bool DisplayCardValue { get => SecretPreferences.GetBool(QuizmoorPickerGameButton.DisplayKey); set => SecretPreferences.SetBool(QuizmoorPickerGameButton.DisplayKey, value); }
    public bool FastMode { get => QuizmoorGameController.QAHACK_HURRY; set => QuizmoorGameController.QAHACK_HURRY = value; }

    public bool AutoAnswer
    {
        get => QuizmoorGameController.QAHACK_CORRECT;
        set
        {
            QuizmoorGameController.QAHACK_CORRECT = value;
            QuizmoorGameController.QAHACK_HURRY |= value;
            NotifyPropertyChanged(nameof(FastMode));
        }
    }

    public void CurrentLevelInfo() => ShowText("Current Level Info", Tweakdeck_Instantiator.GetGameLevelInfo);
    public void FreeExtraLife() => QuizmoorDataParser.Instance.playerPersistence.UseFreeLife(default);
}
