/*
 * Words the mega hint's demo; HintDemoPopup supplies its target and behaviour.
 */
namespace Game;

public sealed class HintMegaDemoPopup : HintDemoPopup<MegaHintButton>
{
    protected override string Text => Localization.Localize("megahint_demo", "New! The mega hint shows you several letters at once. Try it, this one is free!");
}
