namespace Game;

/// <summary>A game of the family, as the other ones know it.</summary>
/// <param name="Package">Its name in the platform's store.</param>
public sealed record FamilyTitle(GameNames Name, string Package)
{
    static FamilyTitle[]? all;

    /// <summary>Those that are part of this program, but for the running one.</summary>
    public static IReadOnlyList<FamilyTitle> Others => [.. (all ??= Find()).Where(title => title.Name != App.Game)];

    public Sprite? Icon => Resources.Sprite($"game/{Name}/icon");

    /// <summary>All titles come with this program: one counts as installed from its first start on.</summary>
    public bool IsInstalled => Preferences.Folder is not { } own || Directory.Exists(Path.Combine(Path.GetDirectoryName(own)!, $"{Name}"));

    /// <summary>Starts a game beside the running one, and tells it where its player comes from; the program sets it.</summary>
    public static Action<GameNames, string> Start { get; set; } = (title, _) => Log.Info($"Would start {title}");

    static FamilyTitle[] Find() =>
        [.. Enum.GetValues<GameNames>().Where(name => Title.Of(name).IsPlayable).Select(name => new FamilyTitle(name, AppConfigs.Of(name).appConfig.Free_Android?.packageName ?? ""))];
}
