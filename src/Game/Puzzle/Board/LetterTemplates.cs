namespace Game;

/// <summary>The templates that the game scene makes its letters of, and the layer in which they fly.</summary>
public sealed class LetterTemplates : SceneInstance<LetterTemplates>
{
    static readonly Template<Cell> plainCell = new(static () => Cell.View());
    static readonly Template<LetterTile> plainTile = new(Game.LetterTile.View);

    public Template<AnswerRow> lineWord = new(static () => new SceneObject { new AnswerRow() });
    public Template<Label> letter = null!;
    public SceneObject textFlyTransform = null!;
    public ParticleEffect? tileTrailEffect;

    public Template<Cell> cell => Theme?.cellTile ?? plainCell;
    public Template<LetterTile> letterTile => Theme?.LetterTile ?? plainTile;

    static ThemeSettings? Theme => ThemesHandler.Instance?.CurrentTheme.themeSettings;
}
