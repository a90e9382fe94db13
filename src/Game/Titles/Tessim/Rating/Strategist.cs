/*
 * Picks moves by scoring the boards they lead to. Moves lists the placements that fit, each with
 * the Position after it and its Worth; Choose then weighs the best few by what the rest of the
 * tray could still do, while ChooseWorst takes the lowest score. RemoveBlocks goals are tied to
 * Position.Colored and Gone by their order alone, so colors, HasWon, Worth and Position.Of must go
 * through the goals in the same order.
 */
namespace Tessim;

/// <summary>Plays well: turns pieces, and thinks of the piece that comes after.</summary>
/// <param name="overlooks">The share of all moves that it doesn't see.</param>
sealed class Strategist(Field field, IReadOnlyList<Goal> goals, double overlooks = 0, Random? random = null)
{
    /// <summary>Of the best moves, so many are thought through.</summary>
    const int Considered = 6;

    /// <summary>
    /// Stands for the best reply when none is found, far enough down that a move with a reply is
    /// preferred.
    /// </summary>
    const double NoWay = -1000;

    readonly Random random = random ?? Random.Shared;
    /// <summary>
    /// A colour's index here is its index in Position.Colored and Gone, which have room for
    /// MostColors.
    /// </summary>
    readonly BlockColorType[] colors = [.. goals.Where(goal => goal.goalType == Goal.GoalType.RemoveBlocks).Select(goal => goal.goalColorValue).Take(Position.MostColors)];

    public sealed record Piece(Place[] Places, BlockColorType Color);

    /// <param name="Piece">Its place in the tray.</param>
    public readonly record struct Move(int Piece, Place Place, Position After, double Worth);

    /// <summary>Null when no piece fits.</summary>
    /// <param name="tray">Used ones are null.</param>
    public Move? Choose(in Position now, Piece?[] tray)
    {
        var moves = Moves(now, tray, overlooks);
        // Overlooking places must not lose the game by itself, so a second look sees them all;
        // null then means that nothing fits.
        if (moves.Count == 0 && overlooks > 0)
            moves = Moves(now, tray, 0);
        if (moves.Count == 0)
            return null;
        moves.Sort(static (one, other) => other.Worth.CompareTo(one.Worth));
        // Starting from negative infinity lets the first move considered take over, even when its
        // replies come to NoWay.
        var (best, worth) = (moves[0], double.NegativeInfinity);
        foreach (var move in moves.Take(Considered))
        {
            // A win needs no look ahead, but it is noticed only among the moves considered.
            if (HasWon(move.After))
                return move;
            Piece?[] rest = [.. tray];
            rest[move.Piece] = null;
            // With pieces left, a move is worth its best reply; the last piece of a tray has no
            // known successor, so its own Worth counts.
            var then = rest.All(piece => piece == null) ? move.Worth : Moves(move.After, rest, overlooks).Select(reply => reply.Worth).DefaultIfEmpty(NoWay).Max();
            if (then > worth)
                (best, worth) = (move, then);
        }
        return best;
    }

    /// <summary>Leaves gaps and breaks nothing.</summary>
    public Move? ChooseWorst(in Position now, Piece?[] tray) => Moves(now, tray, 0) is { Count: > 0 } moves ? moves.MinBy(move => move.Worth) : null;

    public bool HasWon(in Position now)
    {
        // Counts only the goals that reach the default arm, to find each one's place in Gone.
        var color = 0;
        foreach (var goal in goals)
        {
            var isMet = goal.goalType switch
            {
                Goal.GoalType.ClearRows => now.Rows >= goal.targetValue,
                Goal.GoalType.ClearColumns => now.Columns >= goal.targetValue,
                Goal.GoalType.ClearJellies => now.Jellies == 0,
                Goal.GoalType.ClearStones => (now.Hard | now.Soft) == 0,
                _ => now.Gone[color++] >= goal.targetValue,
            };
            if (!isMet)
                return false;
        }
        // A level without goals is never won.
        return goals.Count > 0;
    }

    List<Move> Moves(in Position now, Piece?[] tray, double overlooked)
    {
        var moves = new List<Move>();
        for (var piece = 0; piece < tray.Length; piece++)
        {
            if (tray[piece] is not { } shape)
                continue;
            // Gives −1 for a colour that no goal asks for, which Position.After takes as nothing
            // to count.
            var color = Array.IndexOf(colors, shape.Color);
            // At an overlooked share of 2/3 about one fitting place in three is kept; at 0 no
            // random number is drawn and none is dropped.
            foreach (var place in shape.Places)
                if ((place.Cells & now.Filled) == 0 && (overlooked == 0 || random.NextDouble() > overlooked))
                {
                    var next = now.After(place.Cells, color, field);
                    moves.Add(new(piece, place, next, Worth(next)));
                }
        }
        return moves;
    }

    /// <summary>Little gaps are bad; what the goals ask for is good, and so are fuller lines that bring it nearer.</summary>
    double Worth(in Position now)
    {
        var free = field.Cells & ~now.Filled;
        var (left, right, up, down) = field.Edges(free);
        // A lone free cell is an edge on all four sides and counts in both gap terms: 0.7 − 4 − 3
        // − 9 = −15.3.
        var worth = 0.7 * Field.Count(free) - Field.Count(left) - Field.Count(right) - Field.Count(up) - Field.Count(down)
            - 3 * Field.Count(left & right & (up | down) | up & down & (left | right)) - 9 * Field.Count(left & right & up & down);
        var color = 0;
        // Progress is capped at the target, so going beyond one goal can't outweigh another that
        // is still open.
        foreach (var goal in goals)
            worth += goal.goalType switch
            {
                Goal.GoalType.ClearRows => 4 * Math.Min(now.Rows, goal.targetValue),
                Goal.GoalType.ClearColumns => 4 * Math.Min(now.Columns, goal.targetValue),
                Goal.GoalType.ClearJellies => -1.5 * Field.Count(now.Jellies) + 0.5 * Field.Count(now.Jellies & now.Filled),
                Goal.GoalType.ClearStones => -6 * Field.Count(now.Hard) - 3 * Field.Count(now.Soft),
                _ => Math.Min(now.Gone[color++], goal.targetValue),
            };
        var wanted = now.Jellies | now.Hard | now.Soft;
        foreach (var line in field.Lines)
            if ((line & wanted) != 0)
            {
                // The line holds a wanted cell, so its count isn't zero. Cubing favours nearly
                // full lines: with two wanted cells, half full adds 0.25, and seven eighths about
                // 1.34.
                var filled = Field.Count(line & now.Filled) / (double)Field.Count(line);
                worth += Field.Count(line & wanted) * filled * filled * filled;
            }
        return worth;
    }
}
