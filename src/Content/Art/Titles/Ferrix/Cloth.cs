namespace Content.Art.Titles.Ferrix;

/// <summary>What a cushion is sewn of: in the light, plain, and in the shade.</summary>
sealed record Cloth(string Light, string Plain, string Shade)
{
    public static readonly Cloth Teal = new("#15858E", "#0C6E7B", "#07505E"), Coral = new("#D63E3A", "#C92836", "#8E1A2E"), Violet = new("#8A5CC4", "#6E41A8", "#4A2878");

    /// <summary>By the names of their pictures: at rest, chosen, and tied to a balloon.</summary>
    public static readonly (string Name, Cloth Cloth)[] All = [("cushion", Teal), ("cushion-chosen", Coral), ("cushion-balloon", Violet)];
}
