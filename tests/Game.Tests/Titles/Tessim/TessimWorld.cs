using Engine;
using Game.Tests;
using Game;

namespace Tessim.Tests;

/// <summary>The block game as a person plays it.</summary>
public abstract class TessimWorld : VisitWorld
{
    protected static GamePlay Board => GamePlay.Instance!;
    protected static Level Level => Board.CurrentLevel!;
    protected static BlockShapeSpawner Tray => BlockShapeSpawner.Instance!;
    protected static MorvanePlayer Player => MorvanePlayer.Instance;

    protected TessimWorld() : base(GameNames.Tessim) => Play("until Play");

    protected new void KillAndStart()
    {
        base.KillAndStart();
        Play("until Play");
    }

    /// <summary>As a good player does, from level to level; leaves off in the middle of whatever happens then.</summary>
    protected static void Play(int frames)
    {
        Script? move = null;
        for (; frames > 0; frames--)
        {
            if (move is not { IsOver: false })
            {
                var game = GamePlay.Instance is IPlayable { IsOpen: true } open ? open : null;
                // Between the levels there may be something to close.
                string[] lines = game != null ? [.. game.NextMove(wins: true)] : [.. new[] { "Continue", "Restart", "Close" }.Where(name => Elements.WhyOutOfReach(name, out _) == null).Take(1).Select(name => $"tap {name}")];
                move = lines.Length > 0 ? new(new ScriptLines(lines), TextWriter.Null) : null;
            }
            move?.Frame(1 / 60.0);
            Frame();
        }
    }

    /// <summary>Begins the level past its lessons.</summary>
    protected static void Open(int level, GameMode mode = GameMode.Challenge)
    {
        (Player.tutorialCompleted, App.Player.level) = (-1, level);
        App.Meta.LoadScene(mode == GameMode.Zen ? SceneType.GameMode02 : SceneType.Game, immediate: false);
        Frame(60);
        Popups.CloseAll();
        Frame(60);
    }

    /// <summary>Lays out the board: a letter for a tile of that colour, S for a stone and s for a cracked one; capitals B, G, … have a jelly below.</summary>
    protected static void Lay(params string[] rows)
    {
        var layout = new PlayerGridLayout(new GridLayout(9, [.. Enumerable.Repeat(1, 81)]));
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
            {
                var (cell, sign) = (row * 9 + column, rows[row][column]);
                if (sign is 'S' or 's')
                {
                    layout.SetFlagToGridDataNode(cell, GridLayout.NodeType.Stone);
                    layout.gridBlockData[cell].breaksRequired = sign == 'S' ? 2 : 1;
                    continue;
                }
                layout.gridBlockData[cell].fillColorType = BlockColor.STANDARD_REGULAR_COLORS.FirstOrDefault(color => Tile.ColorOf(color).Word[0] == char.ToLowerInvariant(sign));
                if (char.IsUpper(sign))
                    layout.SetFlagToGridDataNode(cell, GridLayout.NodeType.Dot);
            }
        Level.gridLayout = layout;
        Board.board.GenerateBoard(layout);
    }
}
