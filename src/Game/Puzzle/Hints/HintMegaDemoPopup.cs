namespace Game;

public sealed class HintMegaDemoPopup : HintDemoPopup
{
    public static bool IsShowing => IsOpen<HintMegaDemoPopup>();

    protected override SceneObject? Target => MegaHintButton.instance?.Object;
    protected override string Text => Localization.Localize("megahint_demo", "New! The mega hint shows you several letters at once. Try it, this one is free!");
    protected override void RefreshButton() => MegaHintButton.instance?.Refresh();
}
