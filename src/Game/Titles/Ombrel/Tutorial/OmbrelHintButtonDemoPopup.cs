/*
 * Puts a spotlight on the scene's hint button while offering free hints up to the economy's last
 * free level, and closes itself once the controller reports a used hint.
 */
using Game;

namespace Ombrel;

/// <summary>Offers a hint to who has never had one.</summary>
public sealed class OmbrelHintButtonDemoPopup : SpotlightPopup
{
    protected override SceneObject? Target => Scenes.Find<OmbrelHintButton>()?.Object;

    protected override string Text => string.Format(Localization.Localize("try_hints_until_level_x", "Try a Hint! \nFree until Level {0}"), App.getGameEcon.freeHintFinalLevel);

    protected override void OnStarted()
    {
        base.OnStarted();
        OmbrelGameController.Instance?.OnHintedUsed += Close;
    }
}
