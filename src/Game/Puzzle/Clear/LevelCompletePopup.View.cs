/*
 * Lays out the window: rays, an upper part with both panels, and a lower row for features. Each
 * part is stored in its field while the tree is built, so the popup can fade the upper and lower
 * groups separately.
 */
namespace Game;

public partial class LevelCompletePopup
{
    const float LowerHeight = 360, OpenSeconds = 0.15f;

    [Template("ui/LevelCompletePopup")]
    static SceneObject View(LevelCompletePopup popup) => new SceneObject()
    {
        popup,
        new WindowSetting { backButtonCanClose = false },
        new WindowTransitionTween { tweenDuration = OpenSeconds },
        Look.At(Look.Rays(2600, Palette.Hex("#FFE9A8").Fade(0.5f), 6), 0, 250),
        new SceneObject("Upper")
        {
            (popup.allUpperUI = new()),
            (popup.levelClearPopup = LevelClearPopup.View(popup)),
            (popup.chapterClearPopup = ChapterClearPopup.View(popup)),
        }.Fill(),
        Lower(popup),
    }.Fill();

    /// <summary>Below the card, for what features add to a level's end.</summary>
    static SceneObject Lower(LevelCompletePopup popup)
    {
        var lower = popup.lower = new SceneObject("Lower") { (popup.allLowerUI = new()), new Row { Spacing = 40 } };
        lower.Anchors = Anchors.StretchBottom;
        // The pivot on the lower edge keeps the row at the bottom of the screen, with its whole
        // height above.
        lower.Pivot = new(0.5f, 0);
        lower.Height = LowerHeight;
        return lower;
    }
}
