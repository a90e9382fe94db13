/*
 * A key and a value in public fields that can be set.
 */
namespace Game;

public class SerializableKeyValuePair<TKey, TValue>
{
    public TKey? Key;
    public TValue? Value;
}
