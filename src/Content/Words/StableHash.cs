namespace Content.Words;

/// <summary>The same number for the same text on every machine and in every run.</summary>
public static class StableHash
{
    public static int Of(string text) => text.Aggregate(17, (hash, letter) => unchecked(hash * 31 + letter));
}
