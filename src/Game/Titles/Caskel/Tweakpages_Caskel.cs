/*
 * Offers the board's tweak page through one shared instance.
 */
namespace Game;

public sealed class Tweakpages_Caskel : BoardPage
{
    public static Tweakpages_Caskel Instance { get; } = new();
}
