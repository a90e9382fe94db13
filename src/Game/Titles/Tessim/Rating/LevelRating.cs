namespace Tessim;

/// <summary>Tells how hard a level is, by playing it: the player turns pieces, looks two of them ahead, uses no helpers, and overlooks two places of three.</summary>
sealed class LevelRating(ShapeBlockList shapes)
{
    const double Overlooked = 2 / 3.0;
    const int Patience = 250;

    /// <summary>The share of games won, and the pieces that the middle one of them took.</summary>
    /// <param name="allowed">The pieces that come.</param>
    /// <param name="isEasy">Only such come as fit.</param>
    public (double Won, int Pieces) Play(Level level, IReadOnlyList<int> allowed, int games, bool isEasy = false, int seed = 0)
    {
        var field = new Field(level.gridLayout);
        var places = allowed.ToDictionary(id => id, id => field.Places([.. shapes.Find(id)!.Cells]));
        var start = Position.Of(level, field);
        var won = new List<int>();
        for (var game = 0; game < games; game++)
            if (Play(level, field, places, start, isEasy, new(seed + game)) is { } pieces)
                won.Add(pieces);
        won.Sort();
        return ((double)won.Count / games, won.Count > 0 ? won[won.Count / 2] : 0);
    }

    /// <summary>How many pieces it took; null for a game that was lost.</summary>
    static int? Play(Level level, Field field, Dictionary<int, Place[]> places, Position now, bool isEasy, Random random)
    {
        var player = new Strategist(field, level.goals!, Overlooked, random);
        var (pieces, colors) = (new PiecePool<int>(() => places.Keys, random), new PiecePool<BlockColorType>(() => BlockColor.STANDARD_REGULAR_COLORS, random));
        var tray = new Strategist.Piece?[Level.Slots];
        for (var used = 0; used < Patience; used++)
        {
            if (tray.All(piece => piece == null))
                Deal(now.Filled);
            if (player.Choose(now, tray) is not { } move)
                return null;
            now = move.After;
            tray[move.Piece] = null;
            if (player.HasWon(now))
                return used + 1;
        }
        return null;

        void Deal(UInt128 filled)
        {
            const int attempts = 100;
            for (var slot = 0; slot < tray.Length; slot++)
            {
                var drawn = places[pieces.Draw()];
                for (var attempt = 1; isEasy && attempt < attempts && !Fits(drawn); attempt++)
                    drawn = places[pieces.Draw()];
                filled |= drawn.FirstOrDefault(place => place.Turn == 0 && (place.Cells & filled) == 0).Cells;
                tray[slot] = new(drawn, colors.Draw());
            }

            bool Fits(Place[] shape) => shape.Any(place => place.Turn == 0 && (place.Cells & filled) == 0);
        }
    }
}
