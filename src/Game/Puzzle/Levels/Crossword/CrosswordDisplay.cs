using Game;
using static Game.Look;

namespace CrosswordCreator.Crossword;

/// <summary>Shows a finished crossword to whoever works on the generator.</summary>
public sealed class CrosswordDisplay : Component
{
    const float CellSize = 80, EmptyAlpha = 0.5f;

    /// <summary>A cell with its letter.</summary>
    public Template text_prefab = new("cell", static () => new SceneObject { new Shape { Fill = Palette.Cream, Radius = 12 }, Heading(size: 56) });

    public Grid this_grid = null!;
    public Label percent_whitespace = null!, unused_words = null!;

    [Template("ui/CrosswordDisplay")]
    static SceneObject View(CrosswordDisplay display)
    {
        display.this_grid = new Grid { CellSize = new(CellSize), Spacing = new(4), Align = Align.Center };
        return new SceneObject
        {
            display,
            new Column { Spacing = 30, Align = Align.Center },
            (display.percent_whitespace = Caption()).Object,
            new SceneObject("grid") { display.this_grid },
            (display.unused_words = Caption()).Object,
        };
    }

    /// <param name="pct_space">The share of squares without a letter.</param>
    public void Setup(Crossword board, float pct_space, IReadOnlyList<string> unusedWords)
    {
        percent_whitespace.Text = $"{pct_space:#.#%} empty";
        unused_words.Text = unusedWords.Count == 0 ? "no dropped words" : "dropped words:" + string.Concat(unusedWords.Select(word => ' ' + word));
        this_grid.Object.DestroyChildren();
        this_grid.Columns = board.Width;
        for (var j = 0; j < board.Height; j++)
            for (var i = 0; i < board.Width; i++)
            {
                var cell = text_prefab.Create(this_grid.Object);
                cell.Name = $"{i},{j}";
                cell.GetBelow<Label>()!.Text = board[i, j].ToString();
                cell.Get<Shape>()!.Alpha = board[i, j] == Crossword.EMPTY ? EmptyAlpha : 1;
            }
    }
}
