namespace Content.Words;

/// <summary>What a noun is about, as far as it matters here. The numbers are the thesaurus's own.</summary>
public enum Topic
{
    Animal = 5,
    Food = 13,
    Nature = 17,
    Plant = 20,
}
