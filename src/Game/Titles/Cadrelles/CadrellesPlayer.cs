/*
 * Adds a count of shuffle hints to the word player, kept in both the soft and the hard save, and
 * sets it back to 0 for a new player.
 */
using Game;

namespace Cadrelles;

public sealed class CadrellesPlayer : WordPlayer
{
    [SoftSaved("cdr_total_Shuffle_hnts"), HardSaved("cdr_total_Shuffle_hnts")] public int LifetimeShuffleHints;

    public static CadrellesPlayer? Instance => App.Player as CadrellesPlayer;

    public override void CreateNewPlayer(string id)
    {
        base.CreateNewPlayer(id);
        LifetimeShuffleHints = 0;
    }
}
