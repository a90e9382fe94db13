/*
 * Shows the picker hint as a round button that is locked, priced or free. View builds it with its
 * icon, padlock and tag, and Refresh sets these from the player's level and the running
 * demonstration. A press is passed to the gameplay behavior.
 */
using static Game.Look;

namespace Game;

/// <summary>Lets the player choose the letter to reveal. Until its level it is locked and says when it opens.</summary>
public sealed class HintPickerButton : HintTool<HintPickerButton>
{
    SceneObject icon = null!, padlock = null!;

    protected override decimal Price => HintPrice.Picker.Cost;

    public static SceneObject View()
    {
        var picker = Disc<HintPickerButton>("PickHint", "target");
        (picker.icon, picker.tag) = (picker.Object.Find("target")!, Tag.On(picker.Object));
        picker.Object.Add(picker.padlock = Icon("lock", 66));
        return picker;
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        App.getBehavior.gameplayBehavior.OnClick_UsePickerHint();
    }

    public override void Refresh()
    {
        var unlockLevel = App.getGameEcon.hintPickerUnlockLevel;
        // The free demonstration opens the button even below the unlock level.
        var isOpen = GameEcon.IsEnabledAndLevelMet(App.Player.level, unlockLevel) || IsFree;
        // An unlock level of 0 or less takes the button off the screen, lock and all.
        Object.Active = unlockLevel > 0;
        (icon.Active, padlock.Active, button!.Interactable) = (isOpen, !isOpen, isOpen);
        if (isOpen)
            base.Refresh();
        else
            tag.Show(string.Format(Localization.Localize("level_#", "Level {0}"), unlockLevel));
    }
}
