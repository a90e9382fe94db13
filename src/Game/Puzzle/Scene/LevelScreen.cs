namespace Game;

/// <summary>The places of a level's scene that are free for features.</summary>
/// <param name="Wheel">The area of the wheel, whose four corners hold the level's tools.</param>
/// <param name="TopRow">Small round buttons after the way out.</param>
/// <param name="Overlay">Over the board and the wheel; takes no touches by itself.</param>
public sealed record LevelScreen(SceneObject Wheel, SceneObject TopRow, SceneObject Overlay);
