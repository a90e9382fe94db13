namespace Ferrix;

/// <summary>What is explained once. The player's record keeps it by these numbers.</summary>
public enum TutorialId
{
    None = 0,
    GameplayLevel1 = 1,
    GameplayLevel2 = 2,
    TileCrate = 3,
    TileBalloon = 4,
    TileSpiderweb = 5,
    TileButterfly = 6,

    /// <summary>Only while the first level is explained.</summary>
    ColumnRefill = 7,
}
