namespace Game;

public sealed class HintButtonDemoPopup : HintDemoPopup
{
    public static bool IsShowing => IsOpen<HintButtonDemoPopup>();

    protected override SceneObject? Target => HintButton.instance?.Object;
    protected override string Text => Localization.Localize("hint_demo", "Stuck? A hint shows you the next letter. Try it, this one is free!");
    protected override void RefreshButton() => HintButton.instance?.Refresh();
}
