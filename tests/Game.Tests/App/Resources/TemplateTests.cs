using static Game.WordGames;

namespace Game.Tests;

public sealed class TemplateTests : GameWorld
{
    class Window : Component
    {
        [Template("test_ui/Window")]
        static SceneObject View(Window window) => new() { window };
    }

    sealed class TitleWindow : Window
    {
        [Template("game/Tandrel/test_ui/Window")]
        static SceneObject View(TitleWindow window) => new() { window };

        [Template("test_ui/Neon/Window")]
        static SceneObject Neon(TitleWindow window) => new() { new SceneObject("neon"), window };
    }

    sealed class Row : Component
    {
        [Template("test_ui/more/Row"), Template("Prefabs/Test/Row"), Template("Prefabs/Test/Neon/Column")]
        static SceneObject View(Row row) => new() { row };

        [Template("test_ui/Tagged")]
        static SceneObject Tagged() => new() { Tag = "tagged" };
    }

    sealed class Missing : Component;

    readonly PrefabsFromFolder windows = new() { folder = "test_ui", instantiateAllOnAwake = false };
    readonly AppConfigs configs = new();

    static TemplateTests() => Templates.AddFrom(typeof(TemplateTests).Assembly);

    public TemplateTests()
    {
        Run("Caskel");
        Scenes.Active!.Add(new WordApp { appConfigs = configs });
        Scenes.Active.Add(windows);
    }

    void Run(string title) => configs.appConfig.gamePathName = title;

    void Choose(Themes theme)
    {
        configs.gameConfig.themesEnabled = true;
        configs.Themes.themes = [new() { themeType = theme }];
        Scenes.Active!.Add(new ThemesHandler());
    }

    [Fact]
    public void A_window_is_placed_once_asleep_by_its_type()
    {
        var window = windows.LoadStrictlyTypeNamedTemplate<Window>();
        Assert.Equal(("Window", false, windows.Object), (window!.Name, window.Object.Active, window.Object.Parent));
        Assert.Same(window, windows.LoadStrictlyTypeNamedTemplate<Window>());
        Assert.Same(window, windows.LoadStrictlyTypeNamedTemplate(nameof(Window)));
        Assert.NotSame(window, windows.LoadStrictlyTypeNamedTemplate<Window>(allowMultiple: true));
    }

    [Fact]
    public void A_title_may_have_its_own_in_place_of_the_shared_one()
    {
        Run("Tandrel");
        Assert.IsType<TitleWindow>(windows.LoadStrictlyTypeNamedTemplate<Window>());
    }

    [Fact]
    public void A_look_without_its_own_template_takes_the_default_one()
    {
        Choose(Themes.Neon);
        Assert.NotNull(windows.LoadStrictlyTypeNamedTemplate<Window>()?.Object.Find("neon"));
        Assert.NotNull(TemplateLoader.LoadTemplate<Row>("Test"));
        Assert.NotNull(TemplateLoader.LoadTemplate("Test", "Column"));
    }

    [Fact]
    public void Further_folders_are_searched_and_what_is_nowhere_is_logged()
    {
        windows.allowedSubFolders.Add("test_ui/more");
        Assert.NotNull(windows.LoadStrictlyTypeNamedTemplate<Row>());
        Assert.Null(windows.LoadStrictlyTypeNamedTemplate<Missing>());
        Assert.Null(TemplateLoader.LoadTemplate<Missing>("Test"));
        Assert.Equal(2, Errors.Count);
        Errors.Clear();
    }

    [Scene("test_Game")]
    static void Shared(Scene scene) => scene.Add(new SceneObject("shared"));

    [Scene("game/Tandrel/test_Game"), Scene("test_Game_Neon")]
    static void Own(Scene scene) => scene.Add(new SceneObject("own"));

    [Theory]
    [InlineData(GameNames.Caskel, "test_Game", "shared")]
    [InlineData(GameNames.Caskel, "test_Game_Skeuomorphic", "shared")]
    [InlineData(GameNames.Caskel, "test_Game_Neon", "own")]
    [InlineData(GameNames.Tandrel, "test_Game_Skeuomorphic", "own")]
    public void A_scene_is_filled_for_its_title_and_look(GameNames title, string name, string expected)
    {
        App.Game = title;
        var scene = new Scene(name);
        TitleScenes.Find(name)!(scene);
        Assert.Equal(expected, scene.Roots[0].Name);
        Assert.Null(TitleScenes.Find("test_Game_framework"));
    }

    [Theory]
    [InlineData(FilterMode.None, "Tagged Window")]
    [InlineData(FilterMode.Include, "Tagged")]
    [InlineData(FilterMode.Exclude, "Window")]
    public void A_folder_is_placed_whole_but_only_once(FilterMode mode, string expected)
    {
        (windows.tagFilterMode, windows.tagFilter) = (mode, ["tagged"]);
        windows.LoadAll();
        windows.LoadAll();
        Assert.Equal(expected, string.Join(" ", windows.Object.Children.Select(child => child.Name)));
    }
}
