/*
 * Runs the choice of one letter, from the press on the picker button to the hint on the board.
 * OnHintPickButtonClicked opens the overlay and lifts the board above it; HintCellPicked then
 * marks a box through Choose, which alone sets picked and the text and buttons that go with it.
 * Confirming closes the overlay and hands the box to AnswerBoard.HintClick. Close undoes what
 * opening did and tells the listeners. While isFreeOne is set, neither the close button nor the
 * back action ends the choice.
 */
using static Game.Look;

namespace Game;

/// <summary>
/// The player chooses the letter to reveal: the game goes dark but for the board, a tap marks an empty box, and another choice or the answer follows.
/// </summary>
public sealed class HintPickerController : Singleton<HintPickerController>
{
    const float TextWidth = 860, Dark = 0.84f, FadeSeconds = 0.2f, ButtonWidth = 400, ButtonHeight = 130;

    readonly Label hintPickerText = Heading(size: 62, color: SkiaSharp.SKColors.White, name: "instruction");
    SceneObject group = null!, buttonsGroup = null!, closeButton = null!;
    OpacityGroup opacity = null!;
    Canvas? lifted;
    (AnswerRow Row, Cell Cell)? picked;
    bool isFreeOne;

    public static bool IsPickingHint => Instance is { IsGroupActive: true };

    /// <summary>The overlay has opened or closed.</summary>
    public event Action<bool>? OnPickOverlayStateChanged;

    public bool IsGroupActive => group.Active;

    public static SceneObject View()
    {
        var picker = new HintPickerController();
        picker.hintPickerText.Object.Width = TextWidth;
        var cancel = Push("CancelPick", Localization.Localize("cancel_upper", "CANCEL"), Tone.Quiet, picker.OnHintPickCancelButtonClicked, ButtonWidth, ButtonHeight);
        var confirm = Push("ConfirmPick", Localization.Localize("reveal_upper", "REVEAL"), Tone.Action, picker.OnHintPickConfirmButtonClicked, ButtonWidth, ButtonHeight);
        picker.buttonsGroup = Choices(30, cancel, confirm);
        picker.closeButton = Push("ClosePicker", Localization.Localize("cancel_upper", "CANCEL"), Tone.Quiet, picker.OnHintPickCloseButtonClicked, ButtonWidth, ButtonHeight);
        var area = GameArea.Wheel(new SceneObject("Choice")
        {
            new Column { Spacing = 50, Align = Align.Center },
            picker.hintPickerText,
            picker.buttonsGroup,
            picker.closeButton,
        });
        picker.group = new SceneObject("HintPicker")
        {
            Active = false,
            Content = { new Canvas { Order = Depth.Overlay }, (picker.opacity = new()), new SceneObject("dark") { new Image { Color = Palette.Deep.Fade(Dark) } }.Fill(), area },
        }.Fill();
        return new SceneObject("HintPickerController") { picker, picker.group }.Fill();
    }

    public void OnHintPickButtonClicked(bool free)
    {
        if (IsGroupActive || AnswerBoard.instance is not { canHint: true } board || LevelFlow.IsOver)
            return;
        // The balance is only compared here and nothing is charged, as the player can still
        // cancel. With too few coins the features may offer some, and the overlay stays closed.
        if (!free && Currency.Coins.Balance < HintPrice.Picker.Cost)
        {
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_HPK_OOC));
            return;
        }
        // Set before Choose is called below, which reads it to decide whether the close button
        // shows.
        isFreeOne = free;
        (group.Active, opacity.Alpha) = (true, 0);
        opacity.FadeTo(1, FadeSeconds);
        LetterWheel.instance?.centerPoint.FadeTo(0, FadeSeconds);
        // One order above the overlay's own canvas, so that the board isn't covered by the dark
        // image. Kept in a field because Close has to destroy it.
        lifted = board.Object.Parent!.Add(new Canvas { Order = Depth.Overlay + 1 });
        DeviceKeypressManager.AddBackAction(StepBack);
        Choose(null);
        OnPickOverlayStateChanged?.Invoke(true);
    }

    public void HintCellPicked(AnswerRow line, Cell cell) => Choose((line, cell));

    public void OnHintPickConfirmButtonClicked()
    {
        if (picked is not var (row, cell))
            return;
        // Close resets isFreeOne and picked, so the flag and the box are both copied before it
        // runs.
        var isFree = isFreeOne;
        Close();
        AnswerBoard.instance?.HintClick(isFree, row, cell, isPickerHint: true);
    }

    public void OnHintPickCancelButtonClicked() => Choose(null);

    /// <summary>One that is given to show how it works ends with a letter.</summary>
    public void OnHintPickCloseButtonClicked()
    {
        if (!isFreeOne)
            Close();
    }

    protected override void OnDestroyed() => DeviceKeypressManager.RemoveBackAction(StepBack);

    /// <summary>From the choice to the boxes, and from there to the game.</summary>
    void StepBack()
    {
        // Registered again before anything else, so that a Close reached from here can remove it.
        // Added afterwards, it would outlive the overlay.
        DeviceKeypressManager.AddBackAction(StepBack);
        if (picked != null)
            Choose(null);
        else
            OnHintPickCloseButtonClicked();
    }

    void Choose((AnswerRow Row, Cell Cell)? choice)
    {
        // The old box is unmarked before the new one is marked. In this order a second tap on the
        // same box leaves it marked.
        picked?.Cell.SetPickerHintSpriteSwap(true);
        picked = choice;
        picked?.Cell.SetPickerHintSpriteSwap(false);
        buttonsGroup.Active = choice != null;
        closeButton.Active = choice == null && !isFreeOne;
        hintPickerText.Text = choice == null
            ? Localization.Localize("hintpicker_pick_empty", "Pick an empty box to reveal that letter")
            : Localization.Localize("hintpicker_confirm_choice", "Confirm your choice");
    }

    void Close()
    {
        // Unmarks the chosen box while picked still holds it.
        Choose(null);
        isFreeOne = false;
        group.Active = false;
        LetterWheel.instance?.centerPoint.FadeTo(1, FadeSeconds);
        lifted?.Destroy();
        DeviceKeypressManager.RemoveBackAction(StepBack);
        // Comes last, so that listeners already find IsGroupActive false.
        OnPickOverlayStateChanged?.Invoke(false);
    }
}
