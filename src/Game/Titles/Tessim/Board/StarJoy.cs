/*
 * Plays the closing animation over a won board. Play waits, moves the blocks of all cells that are
 * on into one whirl object, sprouting new blocks for empty cells, and sends each to a seat on a
 * spiral. A second sequence turns and shrinks the whirl, calls Lay to put the star in its place,
 * and destroys the whirl with the tiles in it. The cells don't get their blocks back, so the board
 * has to be generated anew before further play.
 */
using Game;

namespace Tessim;

/// <summary>The end of a won level: the board's tiles turn towards the middle, whirl there and run together into the chapter's star.</summary>
static class StarJoy
{
    /// <summary>For the last line to break.</summary>
    const float StartAfter = 0.35f;

    /// <summary>
    /// With StartAfter these add up to 1.97 seconds. A tile sets out before LatestStart and runs
    /// for RunSeconds, so all have arrived when the whirl begins.
    /// </summary>
    const float RunSeconds = 0.5f, LatestStart = 0.3f, WhirlSeconds = 0.42f, WhirlDegrees = 150, StarSeconds = 0.4f;

    /// <summary>As a sunflower places its seeds.</summary>
    const float Golden = 137.5f, Spread = 0.62f;

    /// <summary>Until the star lies still.</summary>
    public const float Seconds = StartAfter + LatestStart + RunSeconds + WhirlSeconds + StarSeconds;

    /// <summary>Beside the board, where there is room.</summary>
    const float StarShare = 1.14f;

    public const float LargestStar = 970;

    /// <summary>
    /// On a narrow screen the star is 14% wider than the board up to the limit: a board of 800
    /// gives 912, one of 900 gives 970 instead of 1026.
    /// </summary>
    public static Vector2 SizeOn(GameBoardGenerator board) => new(Screen.IsWide ? board.Object.Width : MathF.Min(LargestStar, board.Object.Width * StarShare));

    public static void Play(GameBoardGenerator board, float gilded) => board.After(StartAfter, () =>
    {
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
        var whirl = new SceneObject("Whirl");
        board.effects.Add(whirl);
        // The farthest cells come first: they set out first, and their high seed puts them at the
        // rim. The nearest one gets seed 0, the middle.
        var cells = GamePlay.Instance!.cellGrid.Where(cell => cell.isOn).OrderByDescending(cell => cell.Object.LocalPosition.LengthSquared()).ToArray();
        foreach (var (index, cell) in cells.Index())
        {
            // What is free is filled on the way.
            var tile = cell.ChildBlock?.Object ?? Sprout(cell);
            tile.MoveTo(whirl, keepWorldPlace: true);
            tile.SiblingIndex = index;
            // The angle grows by 137.5 degrees a seed and the distance with its root, which
            // spreads the tiles evenly. Seed 4 stands at 550, which is 190 degrees, and 1.24 steps
            // out.
            var seed = cells.Length - 1 - index;
            var (sin, cos) = MathF.SinCos(seed * Golden * MathF.PI / 180);
            var share = index / (float)cells.Length;
            // From 0.55 at the rim to almost 1.25 in the middle.
            var scale = 1.25f - 0.7f * (1 - share);
            new Sequence().Wait(share * LatestStart)
                .Append(tile.MoveTo(new Vector2(sin, cos) * board.Step * Spread * MathF.Sqrt(seed), RunSeconds).Ease(Ease.InOutSine))
                .Join(tile.TurnTo(seed * Golden % 360 - 180, RunSeconds).Ease(Ease.InOutSine))
                .Join(tile.ScaleTo(scale, RunSeconds)).On(tile);
        }
        new Sequence().Wait(LatestStart + RunSeconds)
            .Append(whirl.TurnBy(-WhirlDegrees, WhirlSeconds).Ease(Ease.InQuad))
            .Join(whirl.ScaleTo(0.2f, WhirlSeconds).Ease(Ease.InQuad))
            .Call(() => Lay(board, gilded))
            .Then(whirl.Destroy).On(whirl);
    });

    static SceneObject Sprout(GridCell cell)
    {
        var colors = BlockColor.STANDARD_REGULAR_COLORS;
        // The colour follows from the place, not from chance: row 1, column 2 gives 12 % 6 = 0, so
        // Color1. The level's data isn't touched, and the cell still counts as empty.
        var block = Block.CreateColorFillBlock(colors[(cell.rowId * 2 + cell.columnId * 5) % colors.Length]);
        cell.Object.Add(block);
        block.Object.Size = new(cell.Object.Width * Tile.Reach);
        // It starts at nothing, and the ScaleTo in Play lets it grow on its way.
        block.Object.Scale = Vector2.Zero;
        return block.Object;
    }

    static void Lay(GameBoardGenerator board, float gilded)
    {
        var star = new SceneObject("Star") { new Rosette { Gilded = gilded } };
        star.Size = SizeOn(board);
        (star.Scale, star.Rotation) = (new(0.15f), 72);
        board.effects.Add(star);
        star.ScaleTo(1, StarSeconds).Ease(Ease.OutBack);
        star.TurnTo(0, StarSeconds).Ease(Ease.OutQuad);
        ParticleEffects.StarBurst.PlayOn(board.effects, Vector2.Zero);
    }
}
