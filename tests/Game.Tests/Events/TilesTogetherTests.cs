/*
 * Plays ten levels in two titles with every tile event set to each level, and checks that no tile
 * is taken from the player unfairly. A random choice between a free hint and the answer under a
 * tile removes the tiles one by one; the words left are then swiped until the level is over.
 * Witness sits among the features and counts the losses that no found word explains.
 */
using Engine;

namespace Game.Tests;

/// <summary>Levels with the tiles of all features at once, and hints among them.</summary>
public sealed class TilesTogetherTests : EventWorld
{
    const int Levels = 10;

    /// <summary>Counts tiles that are lost although no word without a tile was found just before.</summary>
    sealed class Witness : Feature
    {
        /// <summary>
        /// One and a half frames: a loss in the frame of the word or the next one is excused, a
        /// loss two frames later is not.
        /// </summary>
        const double Frames = 1.5 / 60;

        public int Lost;
        double otherFound;

        public override void OnWord(string word, bool isExtra, bool byHints)
        {
            if (!isExtra && !Board.isMovingObjectCollected)
                otherFound = Clock.Now;
        }

        public override bool SavesPiece(SceneObject place, Action restore)
        {
            if (Clock.Now > otherFound + Frames)
                Lost++;
            // False leaves the piece unsaved, so that watching does not change what happens to the
            // tile.
            return false;
        }
    }

    static List<RowTile> Tiles => [.. Engine.Scenes.FindAll<RowTile>()];

    [Theory]
    [InlineData(GameNames.Tandrel)]
    [InlineData(GameNames.Ravelle)]
    public void No_tile_is_lost_to_another_or_to_a_hint(GameNames title)
    {
        Open(title, playerLevel: 150);
        var witness = new Witness();
        Features.Create([witness]);
        (App.getGameEcon.ab_minLevelsPerTile, App.getGameEcon.ab_maxLevelsPerTile) = (1, 1);
        List(Run("KeyToRiches", """{"lvls_pk":1}"""), Run("PuzzleCollection", """{"intervals":{"min":1,"max":1}}"""));
        // The fixed seed gives the same mix of hints and swipes in each run.
        var (seen, random) = (0, new Random(7));
        for (var level = 0; level < Levels; level++)
        {
            Engine.Scenes.Load("Game");
            Frame(60);
            CloseOffers();
            seen += Tiles.Count;
            while (Tiles.FirstOrDefault() is { } tile)
            {
                // Two tiles on one parent would make fewer distinct parents than tiles.
                Assert.Equal(Tiles.Count, Tiles.Select(one => one.Object.Parent).Distinct().Count());
                if (random.Next(2) == 0)
                    Board.HintClick(free: true);
                else
                    Swipe(tile.Row.answer);
                Frame(3);
                CloseOffers();
            }
            while (Board.getLines.Find(row => !row.isShown) is { } open)
            {
                CloseOffers();
                Swipe(open.answer);
            }
            Frame(200);
            Assert.True(LevelFlow.IsOver);
        }
        Assert.Equal(0, witness.Lost);
        // Guards against a hollow success: without tiles nothing could be lost. Ten levels must
        // show 20 to 30.
        Assert.InRange(seen, 2 * Levels, 3 * Levels);
    }
}
