namespace Game;

/// <summary>So much of a currency, such as "credits".</summary>
public class ConsumableAmountPair : SerializableKeyValuePair<string, decimal>
{
    public int Scale;

    public ConsumableAmountPair(string key, decimal amount, int scale = 1) => (Key, Value, Scale) = (key, amount, scale);
}
