namespace Game;

public partial class LevelCompletePopup
{
    const float LowerHeight = 360;

    [Template("ui/LevelCompletePopup")]
    static SceneObject View(LevelCompletePopup popup) => new SceneObject()
    {
        popup,
        new QMBWindowSetting { backButtonCanClose = false },
        new WindowTransitionTween(),
        Rays(),
        new SceneObject("Upper")
        {
            (popup.allUpperUI = new()),
            (popup.levelClearPopup = WGLevelClearPopup.View(popup)),
            (popup.chapterClearPopup = WGChapterClearPopup.View(popup)),
        }.Fill(),
        Lower(popup),
    }.Fill();

    /// <summary>Below the card, for what features add to a level's end.</summary>
    static SceneObject Lower(LevelCompletePopup popup)
    {
        popup.goldenApplesGroup = LevelCompleteGoldenApplesUI.View(popup);
        var lower = new SceneObject("Lower") { (popup.allLowerUI = new()), popup.goldenApplesGroup.Object };
        lower.Anchors = Anchors.StretchBottom;
        lower.Pivot = new(0.5f, 0);
        lower.Height = LowerHeight;
        return lower;
    }

    /// <summary>Light that turns slowly behind the card.</summary>
    static SceneObject Rays()
    {
        var rays = new SceneObject("rays") { new Image(Resources.Sprite("textures/rays")) { Color = Palette.Hex("#FFE9A8").Fade(0.5f), Touchable = false }, new Turning(6) };
        rays.Size = new(2600);
        return Look.At(rays, 0, 250);
    }
}
