namespace Game;

/// <summary>What a feature adds to the analytics of others.</summary>
public partial class Feature
{
    /// <summary>A level begins, or is complete but not yet counted.</summary>
    public virtual void Describe(GameLevel level, bool isComplete, Dictionary<string, object> tracked) { }

    /// <summary>Coins were spent.</summary>
    public virtual void DescribeSpending(string source, Dictionary<string, object> tracked) { }

    public virtual void DescribeSession(Dictionary<string, object> tracked) { }
}
