/*
 * Jumps the player to another rank or checkpoint by overwriting the stored progress and then
 * taking the same restart path as the game.
 */
namespace QMB.Minigames;

/// <summary>For trying it out: each moves the player and begins anew.</summary>
public sealed partial class MinigameManager
{
    public void QAHACK_IncrementCheckpoint() => Move(RankIndex, GetNextCheckpointLevel);
    /// <summary>
    /// FindLast gives 0 when no checkpoint is lower, and that is the start of the rank.
    /// </summary>
    public void QAHACK_DecrementCheckpoint() => Move(RankIndex, GetCurrentRank.rankCheckpoints.FindLast(checkpoint => checkpoint < currentPlayerData.checkpointLevel));
    public void QAHACK_IncrementRank() => Move(Math.Min(RankIndex + 1, currentRankData.ranks.Count - 1), 0);
    public void QAHACK_DecrementRank() => Move(Math.Max(0, RankIndex - 1), 0);

    void Move(int rank, int checkpoint)
    {
        (currentPlayerData.rankIndex, currentPlayerData.checkpointLevel) = (rank, checkpoint);
        // Must come before the restart, which reads the progress back from storage and would
        // otherwise return to the old place.
        SaveCurrentPlayerData();
        HandleGameRestart();
    }
}
