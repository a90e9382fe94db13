namespace Game;

/// <summary>Opens the title's menu, in the lobby and over a level.</summary>
public sealed class MenuButton : MyButton
{
    public static SceneObject View(string icon = "gear") => Look.Disc<MenuButton>("Menu", icon, 58, 1.2f).Object;

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        App.Meta.OpenPauseMenu();
    }
}
