namespace Game;

/// <summary>An animal to collect.</summary>
/// <param name="Name">As the server knows it.</param>
/// <param name="RequiredStars">Of a lifetime; 0 for the animal of a month.</param>
public sealed record ZooTile(string Name, int RequiredStars, string TitleKey, string EnglishTitle, string FactKey, string EnglishFact)
{
    public string Title => Localization.Localize(TitleKey, EnglishTitle);
    public string Fact => Localization.Localize(FactKey, EnglishFact);
    public string Icon => Name.Split(' ')[^1].ToLowerInvariant();
}
