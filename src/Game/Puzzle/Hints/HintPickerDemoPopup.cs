/*
 * Introduces the picker hint with a free try, and hides itself and the spotlight while the
 * picker's overlay is open. It listens to the controller from its start until it is destroyed.
 */
namespace Game;

/// <summary>Makes way while the player chooses a box.</summary>
public sealed class HintPickerDemoPopup : HintDemoPopup<HintPickerButton>
{
    protected override string Text => Localization.Localize("hintpicker_demo", "New! Choose yourself which letter you want to see. Try it, this one is free!");

    protected override void OnStarted()
    {
        base.OnStarted();
        HintPickerController.Instance?.OnPickOverlayStateChanged += MakeWay;
    }

    protected override void OnDestroyed() => HintPickerController.Instance?.OnPickOverlayStateChanged -= MakeWay;

    void MakeWay(bool isPicking)
    {
        // Touch blocking is switched along with the opacity, since an invisible popup that still
        // blocked touches would keep them from the board.
        var group = Object.GetOrAdd<OpacityGroup>();
        (group.Alpha, group.BlocksTouches) = (isPicking ? 0 : 1, !isPicking);
        if (GameMaskOverlay.Instance is { } spotlight)
            (spotlight.Alpha, spotlight.BlockRaycasts) = (isPicking ? 0 : 1, !isPicking);
    }
}
