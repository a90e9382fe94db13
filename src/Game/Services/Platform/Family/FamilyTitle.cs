namespace Game;

/// <summary>A game of the family, as the other ones know it.</summary>
/// <param name="Shown">Its name for players.</param>
/// <param name="Package">Its name in the platform's store.</param>
public sealed record FamilyTitle(GameNames Name, string Shown, string Package, string English)
{
    /// <summary>Those that are part of this program.</summary>
    public static IReadOnlyList<FamilyTitle> All => field ??= [.. Enum.GetValues<GameNames>().Where(name => Title.Of(name).IsPlayable).Select(Read)];

    public static IReadOnlyList<FamilyTitle> Others => [.. All.Where(title => title.Name != App.Game)];

    /// <summary>What one does there, in a sentence.</summary>
    public string Description => Localization.Localize($"about_{Name}", English);

    public Sprite? Icon => Resources.Sprite($"game/{Name}/icon");

    public SceneObject Picture(float size) => new("icon") { Width = size, Height = size, Content = { new Image(Icon) { Fit = ImageFit.Contain, Touchable = false } } };

    /// <summary>All titles come with this program: one counts as installed from its first start on.</summary>
    public bool IsInstalled => Preferences.Folder is not { } own || Directory.Exists(Path.Combine(Path.GetDirectoryName(own)!, $"{Name}"));

    /// <summary>Starts a game beside the running one, and tells it where its player comes from; the program sets it.</summary>
    public static Action<GameNames, string> Start { get; set; } = (title, _) => Log.Info($"Would start {title}");

    static FamilyTitle Read(GameNames name)
    {
        var configs = AppConfigs.Of(name);
        return new(name, configs.appConfig.gameName, configs.appConfig.Free_Android?.packageName ?? "", configs.gameConfig.appIndexDescription);
    }
}
