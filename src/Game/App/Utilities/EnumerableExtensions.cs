/*
 * Dictionary helpers that write a value under a key, whether or not the key is there yet.
 */
using System.Runtime.InteropServices;

namespace Game;

public static class EnumerableExtensions
{
    public static void SetOrAdd<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key, TValue newValue) where TKey : notnull => dic[key] = newValue;

    /// <summary>A missing key is added with the default.</summary>
    public static TValue GetOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> dic, TKey key, TValue defaultValue) where TKey : notnull
    {
        // The ref points into the dictionary, so assigning to it stores the default without a
        // second lookup. Nothing may be added or removed while it is in use.
        ref var value = ref CollectionsMarshal.GetValueRefOrAddDefault(dic, key, out var exists);
        return exists ? value! : value = defaultValue;
    }
}
