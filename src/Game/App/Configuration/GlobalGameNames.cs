/*
 * Numbers the titles; WordGame is 4, so an unset value of 0 names none.
 */
namespace Game;

public static class GlobalGameNames
{
    public enum GameNames
    {
        WordGame = 4,
    }
}
