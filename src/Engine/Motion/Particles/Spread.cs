namespace Engine;

/// <summary>Anything between two values; written as one number or as a pair.</summary>
public readonly record struct Spread(float Min, float Max)
{
    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float Min, float Max) ends) => new(ends.Min, ends.Max);
    public static Spread operator *(Spread spread, float factor) => new(spread.Min * factor, spread.Max * factor);

    internal float Pick() => At(Random.Shared.NextSingle());
    internal float At(float share) => Min + (Max - Min) * share;
}
