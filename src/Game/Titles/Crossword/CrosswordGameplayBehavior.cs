/*
 * Routes the presses on the hint buttons to the board or to the hint controllers, and answers what
 * the crossword titles support. The handlers do nothing on a board or controller that doesn't
 * exist. After a plain or picker hint, EndDemo closes the hint demonstration if the title has demo
 * popups enabled.
 */
namespace Game;

/// <summary>The board's rules that all titles of the crossword family share.</summary>
public abstract class CrosswordGameplayBehavior : GameplayBehavior
{
    public override bool SupportsHintTutorials() => true;
    public override bool SupportsPickerHint() => true;
    public override bool IsPickerHintActivated() => HintPickerController.Instance?.IsGroupActive ?? false;
    public override string StoreBonusAmountText(decimal rawPercent) => Percent("#_pct_free_upper", "{0}% FREE", rawPercent);
    public override string GetExtraReqWordsInfo() => AnswerBoard.instance?.Debug_GetExtraRequiredWordsInfo() ?? "";

    public override void OnClick_UseHint()
    {
        // Whether the demo is showing is read before EndDemo, which may change the answer.
        AnswerBoard.instance?.HintClick(HintButtonDemoPopup.IsShowing);
        EndDemo();
    }

    public override void OnClick_UsePickerHint()
    {
        HintPickerController.Instance?.OnHintPickButtonClicked(HintPickerDemoPopup.IsShowing);
        EndDemo();
    }

    /// <summary>Reached only where a mega hint button shows although the title offers none.</summary>
    public override void OnClick_UseMegaHint()
    {
        // Given as a free hint; the demonstration ends here without asking DemoPopupEnabled.
        MegaHintController.Instance?.OnMegaHintPressed(freeHint: true);
        AnswerBoard.instance?.OnHintDemoDisable();
        ScreenOverlay.Instance?.ToggleDarkener(state: true, animated: false, duration: 0.4f);
        App.Player.Properties.Save(writePrefs: true);
    }

    void EndDemo()
    {
        if (DemoPopupEnabled())
            AnswerBoard.instance?.OnHintDemoDisable();
    }
}
