namespace Game;

public partial class Currency
{
    /// <summary>Bought keys. Unlike those found in levels they are kept for the next event.</summary>
    public static readonly Currency Keys = new("keys") { Icon = "key", Saved = "event_keys", IsKnown = () => false };
}
