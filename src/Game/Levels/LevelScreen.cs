namespace Game;

/// <summary>The places of a level's scene that are free for features, whatever the title.</summary>
/// <param name="bar">The one on top.</param>
/// <param name="overlay">Over all of the screen; takes no touches by itself.</param>
/// <param name="play">All that the level is played with, the bar included.</param>
/// <param name="yielding">What gives way when something needs a row below the bar.</param>
public class LevelScreen(TopBar bar, SceneObject overlay, SceneObject play, params SceneObject[] yielding)
{
    float rows, wideRows;

    /// <summary>Small round buttons after the menu.</summary>
    public SceneObject TopRow => bar.Buttons;

    /// <summary>Of the level, in the bar. Titles that don't name it there use it otherwise.</summary>
    public SceneObject NamePlace => bar.NamePlace;

    public SceneObject Overlay => overlay;

    /// <summary>Adds a round button that doesn't have to be at hand all the time.</summary>
    public virtual void AddTool(SceneObject tool) => TopRow.Add(tool);

    /// <summary>Adds a row below the top bar. The level stands lower by as much.</summary>
    /// <param name="x">From that side. In a wide window the row has the left half.</param>
    /// <param name="wideHeight">There, when it isn't the same.</param>
    public void AddRow(SceneObject row, Anchors side, float x, float height, float? wideHeight = null)
    {
        var wide = wideHeight ?? height;
        var (y, wideY) = (rows + height / 2, wideRows + wide / 2);
        Overlay.Add(row.Arrange(isWide => _ = isWide
            ? row.At(x + side.Min.X * Stage.Margin / 2, -Stage.BarHeight - wideY, Anchors.At(side.Min.X / 2, 1))
            : row.At(x, -LevelScene.TopBarHeight - y, side)));
        (rows, wideRows) = (rows + height, wideRows + wide);
        foreach (var area in yielding)
            area.Arrange(isWide =>
            {
                var taken = isWide ? wide : height;
                area.SizeDelta -= new Vector2(0, taken);
                area.Position -= new Vector2(0, taken / 2);
            });
    }

    /// <summary>Raises the level above a strip at the screen's lower edge.</summary>
    /// <param name="share">Of the screen's height.</param>
    public void PutBelow(SceneObject strip, float share)
    {
        const float wideShare = 0.11f, wideScale = 0.75f;
        var place = new SceneObject("Below") { new BottomStrip(), strip };
        place.Arrange(isWide =>
        {
            var height = isWide ? wideShare : share;
            play.Anchors = new(new(0, height), Vector2.One);
            place.Anchors = new(Vector2.Zero, new(1, height));
            place.SizeDelta = Vector2.Zero;
            strip.Scale = new(isWide ? wideScale : 1);
        });
        place.MoveTo(play.Parent, index: 0);
    }
}

/// <summary>Marks what lies along the lower edge of a level, for what mustn't cover it.</summary>
public sealed class BottomStrip : Component
{
    /// <summary>0 where there is none.</summary>
    public static float Height => Scenes.Find<BottomStrip>() is { } strip ? strip.Object.ScreenBox.Height : 0;
}
