/*
 * Lays out a popup over the whole stage in two parts, side by side on a wide screen and one above
 * the other on a tall one. Subclasses pass their content to Halves. Outside the game scene it adds
 * its own ground and back button, and the back key closes it; in the game scene that key leads
 * home.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>A popup that takes the whole stage while no question stands there. Over the lobby it brings the stage with it.</summary>
public abstract class StagePopup : QuizPopup
{
    const float Margin = 48;

    public override WindowBackgroundType Backdrop => WindowBackgroundType.INVISIBLE;
    protected override bool HasSound => false;

    /// <summary>What happened, and what to do now.</summary>
    /// <param name="lowerShare">Of the height.</param>
    protected SceneObject Halves(SceneObject upper, SceneObject lower, float lowerShare = 0.5f)
    {
        var (above, below) = (new SceneObject("upper") { new FitsInside(), upper }, new SceneObject("lower") { new FitsInside(), lower });
        below.Arrange(isWide =>
        {
            // Converts the strip's height from screen points to stage units: 100 on a screen 1000
            // points high takes a tenth of WideHeight.
            if (isWide)
                Stage.PutRight(below, bottom: Margin + BottomStrip.Height * Stage.WideHeight / Screen.Points.Y);
            else
                below.Between(0, lowerShare, 0, Margin + BottomStrip.Height);
        });
        above.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutLeft(above);
            else
                above.Between(lowerShare, 1, LevelScene.TopBarHeight, 0);
        });
        if (SceneDictator.IsInGameScene())
            return Stage.View("stage", above, below);
        var back = Disc("Back", "back", 58, 1.05f);
        back.Clicked = Close;
        return new SceneObject("theatre") { new SceneObject("ground") { new Background { isCalm = true } }.Fill(), Stage.View("stage", above, below, back.Object.At(106, -TopLine, Anchors.TopLeft)) }.Fill();
    }

    protected internal override void OnBackKey()
    {
        if (SceneDictator.IsInGameScene())
            App.Meta.OnClickHome();
        else
            Close();
    }
}
