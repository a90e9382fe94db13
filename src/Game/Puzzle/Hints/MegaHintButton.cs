using static Game.Look;

namespace Game;

/// <summary>Reveals several letters at once, in titles that have this.</summary>
public sealed class MegaHintButton : MyButton
{
    static MegaHintButton? latest;

    Tag tag = null!;

    public MegaHintButton() => useCustomSound = true;

    public static MegaHintButton? instance => latest.OrNone();

    public static SceneObject View()
    {
        var mega = Disc<MegaHintButton>("MegaHint", "sparkles");
        mega.tag = Tag.On(mega.Object);
        mega.Object.Add(new MegaHintController());
        return mega;
    }

    protected override void OnCreated() => latest = this;

    protected override void OnStarted()
    {
        base.OnStarted();
        Refresh();
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        if (HintMegaDemoPopup.IsShowing)
            App.getBehavior.gameplayBehavior.OnClick_UseMegaHint();
        else
            MegaHintController.Instance?.OnMegaHintPressed(freeHint: false);
    }

    public void Refresh()
    {
        if (HintMegaDemoPopup.IsShowing)
            tag.Show(Localization.Localize("free_upper", "FREE"));
        else
            tag.ShowPrice(App.getGameEcon.HintMEGACost);
    }
}
