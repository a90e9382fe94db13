namespace Game;

/// <summary>What a feature adds to the analytics of others.</summary>
public partial class Feature
{
    /// <summary>A level begins, or is complete but not yet counted.</summary>
    public virtual void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked) { }

    /// <summary>A level's end was told, and nothing has changed yet: the time to tell what belongs to it.</summary>
    public virtual void OnLevelReported(PlayedLevel level) { }

    /// <summary>Coins were spent.</summary>
    public virtual void DescribeSpending(string source, Dictionary<string, object> tracked) { }

    /// <summary>The player leaves.</summary>
    public virtual void DescribeSession(Dictionary<string, object> tracked) { }

    /// <summary>What holds for the player now, whatever is being told. Asked with every event of product analytics: it has to be quick.</summary>
    public virtual void DescribePlayer(Dictionary<string, object> tracked) { }
}
