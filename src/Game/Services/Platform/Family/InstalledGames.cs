/*
 * Tells which of the family's other games are installed and starts them, finding each by its store
 * package; the running game is not among them.
 */
namespace Game;

/// <summary>The maker's other games on this device.</summary>
sealed class InstalledGames : INativePlugin
{
    public object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("checkInstalledApps", [IEnumerable<string> packages]):
                // One digit for each package, in the order asked: "101" means the second is not
                // installed or not known.
                return string.Concat(packages.Select(package => Find(package) is { IsInstalled: true } ? '1' : '0'));
            case ("openApp", [string package, string referrer]):
                if (Find(package) is { } title)
                    FamilyTitle.Start(title.Name, referrer);
                return null;
            default:
                throw new MissingMethodException(nameof(InstalledGames), method);
        }
    }

    static FamilyTitle? Find(string package) => FamilyTitle.Others.FirstOrDefault(title => title.Package == package);
}
