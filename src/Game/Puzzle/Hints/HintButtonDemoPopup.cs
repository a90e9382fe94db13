/*
 * Words the hint button's demo: during the free trial it names the first level that costs,
 * otherwise it offers this one hint free.
 */
namespace Game;

public sealed class HintButtonDemoPopup : HintDemoPopup<HintButton>
{
    protected override string Text => Features.Get<FreeHintTrialHandler>() is { GivesFreeHint: true }
        ? string.Format(Localization.Localize("hint_demo_trial", "Stuck? A hint shows you the next letter. Hints are free until level {0}!"), FreeHintTrialHandler.Until)
        : Localization.Localize("hint_demo", "Stuck? A hint shows you the next letter. Try it, this one is free!");
}
