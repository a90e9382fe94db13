/*
 * Offers the mega hint at its price, or free during its demonstration. View also puts the
 * MegaHintController on the button's object.
 */
using static Game.Look;

namespace Game;

/// <summary>Reveals several letters at once, in titles that have this.</summary>
public sealed class MegaHintButton : HintTool<MegaHintButton>
{
    public MegaHintButton() => useCustomSound = true;

    protected override decimal Price => App.getGameEcon.HintMEGACost;

    public static SceneObject View()
    {
        var mega = Disc<MegaHintButton>("MegaHint", "sparkles");
        mega.tag = Tag.On(mega.Object);
        mega.Object.Add(new MegaHintController());
        return mega;
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        // The free try goes through the gameplay behavior; a paid press goes straight to the
        // controller, which charges it.
        if (IsFree)
            App.getBehavior.gameplayBehavior.OnClick_UseMegaHint();
        else
            MegaHintController.Instance?.OnMegaHintPressed(freeHint: false);
    }
}
