/*
 * Shows the shield balance as a row of icons that opens a raid info popup when clicked. View
 * builds the scene object once and puts the component in it. OnFrame then compares the balance
 * with the last one drawn and touches the icons only when they differ.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Zentivo;

/// <summary>The shields that protect the player's forest, one icon for each; bare places say how many more there can be.</summary>
sealed class ZentivoShieldStatView : Component
{
    const float IconSize = 62, Missing = 0.28f, PopSeconds = 0.2f, PopScale = 1.5f;

    readonly Image[] shields = [.. Enumerable.Range(0, ZentivoGameEcon.MaxShields).Select(_ => Icon("shield", IconSize))];
    int shown = -1;

    public static SceneObject View()
    {
        var stat = new ZentivoShieldStatView();
        var icons = InRow(2, [.. stat.shields.Select(shield => shield.Object)]);
        var button = new PushButton { Clicked = () => Popups.Open(new ZentivoRaidAttackInfoPopup()) };
        var view = new SceneObject("Shields") { stat, Plate(), new TouchArea(), button, new ButtonSound(), icons };
        view.Size = new(ZentivoGameEcon.MaxShields * (IconSize + 2) + 44, CounterView.Height);
        return view;
    }

    protected override void OnFrame()
    {
        var balance = Math.Min((int)Currency.Shields.Shown, shields.Length);
        if (balance == shown)
            return;
        for (var i = 0; i < shields.Length; i++)
        {
            shields[i].Color = SKColors.White.Fade(i < balance ? 1 : Missing);
            // Gained and lost icons both pop: from 1 to 3, icons 1 and 2 do. The first fill, with
            // shown still -1, stays quiet.
            if (shown >= 0 && i < balance != i < shown)
            {
                shields[i].Object.Scale = new(PopScale);
                shields[i].Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
            }
        }
        shown = balance;
    }
}
