using Game;

namespace Quizmoor;

/// <summary>A popup that takes the whole stage while no question stands there. Over the lobby it darkens what lies behind.</summary>
public abstract class StagePopup : QuizPopup
{
    const float Margin = 48;

    public override WindowBackgroundType Backdrop => SceneDictator.IsInGameScene() ? WindowBackgroundType.INVISIBLE : WindowBackgroundType.DARKEN;
    protected override bool HasSound => false;

    /// <summary>What happened, and what to do now.</summary>
    /// <param name="lowerShare">Of the height.</param>
    protected static SceneObject Halves(SceneObject upper, SceneObject lower, float lowerShare = 0.5f)
    {
        var (above, below) = (new SceneObject("upper") { new FitsInside(), upper }, new SceneObject("lower") { new FitsInside(), lower });
        below.Arrange(isWide =>
        {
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
        return Stage.View("stage", above, below);
    }

    protected internal override void OnBackKey() => App.Meta.OnClickHome();
}
