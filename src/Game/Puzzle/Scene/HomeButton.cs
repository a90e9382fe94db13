namespace Game;

/// <summary>Leaves the game for the lobby.</summary>
public sealed class HomeButton : MyButton
{
    public override void OnButtonClick()
    {
        base.OnButtonClick();
        App.Meta.OnClickHome();
    }
}
