namespace Game;

/// <summary>The running title's catalogue.</summary>
public static class PackagesManager
{
    static PackageDefinitions? definitions;

    public static PackageDefinitions Catalogue => definitions ??= (PackageDefinitions)Activator.CreateInstance(App.Meta.getDefinitions<PackageDefinitions>())!;

    /// <summary>The standard packs of a currency; none for one that isn't sold.</summary>
    public static IReadOnlyList<Package> GetPackages(Currency currency) =>
        currency == Currency.Coins ? Catalogue.Coins
        : currency == Currency.Gems ? Catalogue.Gems
        : currency == Currency.PetFood ? Catalogue.PetsFood
        : currency == Currency.PetPotions ? Catalogue.PetsPotions
        : [];

    public static Package? GetPackageById(string? id) => Catalogue.All.FirstOrDefault(package => package.Id == id);

    /// <summary>One that is bought once and for good.</summary>
    public static bool IsNonConsumable(string id) => id.Contains("remove");

    /// <param name="prices">As the store writes them, by the ids of the catalogue.</param>
    public static void UpdateFromStore(IReadOnlyDictionary<string, string> prices)
    {
        foreach (var package in Catalogue.All)
            if (prices.TryGetValue(package.Id, out var price))
                package.RegularPrice = price;
    }

    internal static void Forget() => definitions = null;
}
