namespace Game;

public sealed class HintButtonDemoPopup : HintDemoPopup<HintButton>
{
    protected override string Text => Localization.Localize("hint_demo", "Stuck? A hint shows you the next letter. Try it, this one is free!");
}
