namespace Game;

/// <summary>Lies unseen over the screen for a tutorial that goes on with a tap anywhere.</summary>
public sealed class ClickableMask : Popup
{
    public override WindowBackgroundType Backdrop => WindowBackgroundType.INVISIBLE;
    public override bool HearsBackKey => false;
    protected override WindowTransitionTween? Transition => null;

    protected override SceneObject View() => new SceneObject("mask") { new TouchArea(), new Button { Clicked = Close } }.Fill();
}
