/*
 * Offers switches for testing the quiz. The two display options are kept in SecretPreferences,
 * while fast mode and automatic answers are static values of the controller.
 */
using Game;

namespace Quizmoor;

/// <summary>The quiz's first page: shortcuts through a quiz.</summary>
public sealed class Tweakpages_QZT : TitlePage
{
    public static Tweakpages_QZT Instance { get; } = new();

    [Option(Group = "Quiz")]
    public bool HighlightCorrectAnswer { get => SecretPreferences.GetBool(QuizmoorQuestionButton.HighlightKey); set => SecretPreferences.SetBool(QuizmoorQuestionButton.HighlightKey, value); }

    public bool DisplayCardValue { get => SecretPreferences.GetBool(QuizmoorPickerGameButton.DisplayKey); set => SecretPreferences.SetBool(QuizmoorPickerGameButton.DisplayKey, value); }
    public bool FastMode { get => QuizmoorGameController.QAHACK_HURRY; set => QuizmoorGameController.QAHACK_HURRY = value; }

    public bool AutoAnswer
    {
        get => QuizmoorGameController.QAHACK_CORRECT;
        set
        {
            QuizmoorGameController.QAHACK_CORRECT = value;
            // Automatic answers bring fast mode with them, but turning them off leaves it as it
            // is. The page is then told, since FastMode changed without its own setter.
            QuizmoorGameController.QAHACK_HURRY |= value;
            DoOnPropertyChanged(nameof(FastMode));
        }
    }

    public void FreeExtraLife() => QuizmoorDataParser.Instance.playerPersistence.UseFreeLife(default);
}
