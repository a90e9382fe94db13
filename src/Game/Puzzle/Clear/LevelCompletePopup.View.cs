namespace Game;

public partial class LevelCompletePopup
{
    [Template("ui/LevelCompletePopup")]
    static SceneObject View(LevelCompletePopup popup) => new SceneObject()
    {
        popup,
        new QMBWindowSetting { backButtonCanClose = false },
        new WindowTransitionTween(),
        Rays(),
        (popup.levelClearPopup = WGLevelClearPopup.View(popup)),
        (popup.chapterClearPopup = WGChapterClearPopup.View(popup)),
    }.Fill();

    /// <summary>Light that turns slowly behind the card.</summary>
    static SceneObject Rays()
    {
        var rays = new SceneObject("rays") { new Image(Resources.Sprite("textures/rays")) { Color = Palette.Hex("#FFE9A8").Fade(0.5f), Touchable = false }, new Turning(6) };
        rays.Size = new(2600);
        return Look.At(rays, 0, 250);
    }
}
