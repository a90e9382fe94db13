using System.Collections;

namespace Game;

/// <summary>Another game of the maker's, as the server names it.</summary>
/// <param name="AssetName">Of its icon.</param>
/// <param name="IsPick">Of several, this one is to be advertised.</param>
public sealed record GameApp(string UniqueName, string PackageName, string AssetName, bool IsPick = false)
{
    const string Folder = "network_games";

    /// <summary>When the device was last asked.</summary>
    public bool IsInstalled { get; set; }

    string SavedIcon => $"networkgameicon{AssetName}.png";

    internal static GameApp Read(IDictionary game) =>
        new(LooseValue.TextOf(game["name"]), LooseValue.TextOf(game["package_name"]).Trim(), LooseValue.TextOf(game["asset"]), LooseValue.Read(game["manual"], false));

    internal Dictionary<string, object> Write() => new() { ["name"] = UniqueName, ["package_name"] = PackageName, ["asset"] = AssetName, ["manual"] = IsPick };

    /// <summary>A title of this program brings its icon; that of another game is fetched once and kept.</summary>
    public SceneObject Icon(float size)
    {
        var image = new Image(FamilyTitle.Others.FirstOrDefault(title => title.Package == PackageName)?.Icon ?? ImageRequest.LoadLocally(SavedIcon)) { Fit = ImageFit.Contain, Touchable = false };
        if (image.Sprite == null && AssetName.Length > 0)
            _ = new ImageRequest($"{App.ApiRequester?.ServerURL}/content/{Folder}/{Uri.EscapeDataString(AssetName)}", SavedIcon, (_, icon) => image.Sprite = icon ?? image.Sprite, null);
        return new SceneObject("icon") { Width = size, Height = size, Content = { image } };
    }

    /// <param name="campaign">Where the player tapped on it, for the other game's analytics.</param>
    public void Open(string campaign) => InstalledAppsPlugin.OpenApp(PackageName, $"utm_source={campaign}{App.Game}");
}
