using static Game.Look;

namespace Game;

/// <summary>Lets the player choose the letter to reveal. Until its level it is locked and says when it opens.</summary>
public sealed class HintPickerButton : MyButton
{
    static HintPickerButton? latest;

    Tag tag = null!;
    SceneObject icon = null!, padlock = null!;

    public static HintPickerButton? instance => latest.OrNone();

    public static SceneObject View()
    {
        var picker = Disc<HintPickerButton>("PickHint", "target");
        (picker.icon, picker.tag) = (picker.Object.Find("target")!, Tag.On(picker.Object));
        picker.Object.Add(picker.padlock = Icon("lock", 66));
        return picker;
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
        App.getBehavior.gameplayBehavior.OnClick_UsePickerHint();
    }

    public void Refresh()
    {
        var unlockLevel = App.getGameEcon.hintPickerUnlockLevel;
        var isOpen = GameEcon.IsEnabledAndLevelMet(App.Player.level, unlockLevel) || HintPickerDemoPopup.IsShowing;
        Object.Active = unlockLevel > 0;
        (icon.Active, padlock.Active, button!.Interactable) = (isOpen, !isOpen, isOpen);
        if (!isOpen)
            tag.Show(string.Format(Localization.Localize("level_#", "Level {0}"), unlockLevel));
        else if (HintPickerDemoPopup.IsShowing)
            tag.Show(Localization.Localize("free_upper", "FREE"));
        else
            tag.ShowPrice(HintPrice.Picker.Cost);
    }
}
