namespace Game;

/// <summary>Makes a cell answer to taps. Switched off, it shows the cell as picked.</summary>
public sealed class CellButton : Button
{
    public Sprite? disabledSprite;

    Image? picked;

    protected override void Show(ButtonState state, bool instant)
    {
        if (disabledSprite == null)
            return;
        picked ??= Object.Add(new Image(disabledSprite) { Touchable = false });
        picked.Enabled = state == ButtonState.Disabled;
    }
}
