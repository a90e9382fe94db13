namespace Game;

/// <summary>The places of a level's scene that are free for features.</summary>
/// <param name="Wheel">The area of the wheel, whose four corners hold the level's tools.</param>
/// <param name="TopRow">Small round buttons after the way out.</param>
/// <param name="Overlay">Over all of the screen; takes no touches by itself.</param>
/// <param name="Play">Board, wheel and bar.</param>
public sealed record LevelScreen(SceneObject Wheel, SceneObject TopRow, SceneObject Overlay, SceneObject Play, AnswerBoard Board)
{
    float rows;

    /// <summary>Adds a row below the top bar. The board stands lower by as much.</summary>
    public void AddRow(SceneObject row, Anchors side, float x, float height)
    {
        Overlay.Add(row.At(x, -GameArea.TopBarHeight - rows - height / 2, side));
        rows += height;
        foreach (var area in new[] { Board.safeAreaWithinParent!, Board.visibleRoom! })
        {
            area.SizeDelta -= new Vector2(0, height);
            area.Position -= new Vector2(0, height / 2);
        }
    }

    /// <summary>Raises the level above a strip at the screen's lower edge.</summary>
    /// <param name="share">Of the screen's height.</param>
    public void PutBelow(SceneObject strip, float share)
    {
        Play.Anchors = new(new(0, share), Vector2.One);
        var place = new SceneObject("Below") { Anchors = new(Vector2.Zero, new(1, share)), Content = { strip } };
        place.SizeDelta = Vector2.Zero;
        place.Add(new BottomStrip());
        place.MoveTo(Play.Parent, index: 1);
    }
}

/// <summary>Marks what lies along the lower edge of a level, for what mustn't cover it.</summary>
public sealed class BottomStrip : Component
{
    /// <summary>0 where there is none.</summary>
    public static float Height => Scenes.Find<BottomStrip>() is { } strip ? strip.Object.Height : 0;
}
