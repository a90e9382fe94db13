namespace Game;

/// <summary>Mixes the letters of the wheel, which clicks by itself.</summary>
public sealed class ShuffleButton : MyButton
{
    public ShuffleButton() => useCustomSound = true;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        LetterWheel.instance?.Shuffle();
    }
}
