using static Game.Look;

namespace Game;

/// <summary>Makes a cell answer to taps. Switched off, it shows the cell as picked.</summary>
public sealed class CellButton : Button
{
    const float PickedSize = 60;

    SceneObject? picked;

    protected override void Show(ButtonState state, bool instant)
    {
        if (Interactable)
        {
            picked?.Destroy();
            picked = null;
        }
        else if (picked == null)
        {
            var side = Object.Width;
            picked = new SceneObject("picked")
            {
                new Shape { Fill = Tone.Action.Face, Radius = side * 0.2f, Outline = new(side * 0.05f, SkiaSharp.SKColors.White), Touchable = false },
                Icon("bulb", side * PickedSize / Cell.Side),
            }.Fill();
            Object.Add(picked);
            Object.PunchScale(0.12f, 0.3f, vibrato: 4);
        }
    }
}
