using static Game.Look;

namespace Game;

/// <summary>Thanks for the video that keeps ads away for some levels. It comes over the level's end.</summary>
public sealed class FreeAdsControlPopup : Popup
{
    public override IWindowFamily? Family => WindowFamilies.FlyoutInFront;

    protected override SceneObject View() => Card(880,
        Icon("no-ads", 180),
        Heading(Localization.Localize("thank_you_e_upper", "THANK YOU!")),
        Paragraph(string.Format(Localization.Localize("free_ads_control_success_description", "Thank you for watching!\n\nAds are removed for the next {0} levels"), App.getGameEcon.postLevelAdsControl_duration)),
        Push("Continue", Localization.Localize("continue_upper", "CONTINUE"), Tone.Forward, Close));
}
