namespace Game;

/// <summary>
/// Where a feature makes up for what the player is about to lose, or makes more of what others give. Who asks goes by its own rules when nobody answers.
/// </summary>
public partial class Feature
{
    /// <summary>A sun or moon of the daily challenge was missed. True when it is collected after all: <paramref name="collect"/> then runs once, a moment later.</summary>
    public virtual bool SavesPoint(Action collect) => false;

    /// <summary>
    /// An alphabet tile or a puzzle piece has come to the end of its word and would be lost. True when it gets another chance: <paramref name="restore"/> then
    /// runs once, a moment later.
    /// </summary>
    /// <param name="place">The cell where it was seen last.</param>
    public virtual bool SavesPiece(SceneObject place, Action restore) => false;

    /// <summary>What it takes off the price of another try at the daily challenge.</summary>
    public virtual decimal RetryDiscount(decimal price) => 0;

    /// <summary>In percent: how often an alphabet tile comes although none is due.</summary>
    public virtual int ExtraTileChance => 0;

    /// <summary>Stars of the daily challenge were earned and are in the player's record.</summary>
    public virtual void OnDailyStarsEarned() { }

    /// <summary>A month of daily challenges has brought its reward.</summary>
    public virtual void OnMonthlyRewardEarned() { }

    /// <summary>A tile that moves along its word stands on the board.</summary>
    /// <param name="isExtra">It came because of <see cref="ExtraTileChance"/>.</param>
    public virtual void OnTilePlaced(bool isExtra) { }

    /// <summary>The player has found the word with the level's alphabet tile.</summary>
    public virtual void OnAlphabetTileWon() { }

    /// <summary>What a complete alphabet collection brings in place of its coins.</summary>
    public virtual AlphabetPrize? AlphabetPrize => null;
}

/// <param name="Text">What the player can look forward to.</param>
/// <param name="View">Its picture, of this height.</param>
public sealed record AlphabetPrize(string Text, Func<float, SceneObject> View, Action Take);
