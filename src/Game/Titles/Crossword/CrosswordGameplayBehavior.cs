namespace Game;

/// <summary>The board's rules that all titles of the crossword family share.</summary>
public abstract class CrosswordGameplayBehavior : GameplayBehavior
{
    public override bool SupportsHintTutorials() => true;
    public override bool SupportsPickerHint() => true;
    public override bool IsPickerHintActivated() => HintPickerController.Instance?.IsGroupActive ?? false;
    public override string StoreBonusAmountText(decimal rawPercent) => Percent("#_pct_free_upper", "{0}% FREE", rawPercent);
    public override string GetExtraReqWordsInfo() => WordRegion.instance?.Debug_GetExtraRequiredWordsInfo() ?? "";

    public override void OnClick_UseHint()
    {
        WordRegion.instance?.HintClick(WGHintButtonDemoPopup.IsShowing);
        EndDemo();
    }

    public override void OnClick_UsePickerHint()
    {
        HintPickerController.Instance?.OnHintPickButtonClicked(WGHintPickerDemoPopup.IsShowing);
        EndDemo();
    }

    /// <summary>Reached only where a mega hint button shows although the title offers none.</summary>
    public override void OnClick_UseMegaHint()
    {
        WGMegaHintController.Instance?.OnMegaHintPressed(freeHint: true);
        WordRegion.instance?.OnHintDemoDisable();
        ScreenOverlay.Instance?.ToggleDarkener(state: true, animated: false, duration: 0.4f);
        App.Player.Properties.Save(writePrefs: true);
    }

    void EndDemo()
    {
        if (DemoPopupEnabled())
            WordRegion.instance?.OnHintDemoDisable();
    }
}
