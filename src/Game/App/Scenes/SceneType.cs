/*
 * Numbers the kinds of scene that loading and routing go by.
 */
namespace Game;

public enum SceneType
{
    Bootstrap = 0,
    Lobby = 1,
    Game = 2,
    Minigame = 3,
    Leagues = 4,
    Special = 5,
    Store = 6,
    Library = 7,
    CategoryPacks = 8,
    GameMode02 = 9,
    Pets = 10,
    RaidAttack = 11,
}
