/*
 * Checks which template or scene builder is chosen for a title and a look. The nested panels
 * register views by path, and `Shared` and `Own` register scene builders by name. `Run` sets the
 * title that template paths use, `Choose` switches a theme on, and the tests then see whether the
 * special or the shared entry wins.
 */
using static Game.WordGames;

namespace Game.Tests;

public sealed class TemplateTests : GameWorld
{
    class Panel : Component
    {
        [Template("Prefabs/Test/Panel"), Template("Prefabs/Test/Neon/Other")]
        static SceneObject View(Panel panel) => new() { panel };
    }

    /// <summary>
    /// Derives from `Panel` so that a request for `Panel` can return it when the title has its own
    /// view.
    /// </summary>
    sealed class TitlePanel : Panel
    {
        [Template("game/Tandrel/Prefabs/Test/Panel")]
        static SceneObject View(TitlePanel panel) => new() { panel };
    }

    sealed class Missing : Component;

    readonly AppConfigs configs = new();

    /// <summary>
    /// Runs once for the class, whereas xUnit builds a new instance for each test.
    /// </summary>
    static TemplateTests() => Templates.AddFrom(typeof(TemplateTests).Assembly);

    public TemplateTests()
    {
        Run("Caskel");
        Scenes.Active!.Add(new WordApp { appConfigs = configs });
    }

    void Run(string title) => configs.appConfig.gamePathName = title;

    void Choose(Themes theme)
    {
        configs.gameConfig.themesEnabled = true;
        configs.Themes.themes = [new() { themeType = theme }];
        Scenes.Active!.Add(new ThemesHandler());
    }

    [Fact]
    public void A_title_may_have_its_own_in_place_of_the_shared_one()
    {
        // `IsNotType` compares the exact type, so a plain `Panel` passes although `TitlePanel`
        // derives from it.
        Assert.IsNotType<TitlePanel>(TemplateLoader.LoadTemplate<Panel>("Test")!.Create());
        Run("Tandrel");
        Assert.IsType<TitlePanel>(TemplateLoader.LoadTemplate<Panel>("Test")!.Create());
    }

    [Fact]
    public void A_look_without_its_own_template_takes_the_default_one()
    {
        Choose(Themes.Neon);
        // `Panel` has no view under "Neon", so the default path serves. "Other" on the next line
        // exists under "Neon" alone, which proves that the look is tried too.
        Assert.NotNull(TemplateLoader.LoadTemplate<Panel>("Test"));
        Assert.NotNull(TemplateLoader.LoadTemplate("Test", "Other"));
        Assert.Null(TemplateLoader.LoadTemplate<Missing>("Test"));
        // The one error belongs to `Missing`; falling back to the default is no error.
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Scene("test_Game")]
    static void Shared(Scene scene) => scene.Add(new SceneObject("shared"));

    [Scene("game/Tandrel/test_Game"), Scene("test_Game_Neon")]
    static void Own(Scene scene) => scene.Add(new SceneObject("own"));

    /// <summary>
    /// A look without a builder falls back to the plain name, where the title's own builder beats
    /// the shared one: Tandrel's "test_Game_Skeuomorphic" ends at "game/Tandrel/test_Game".
    /// </summary>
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
        // "framework" is no look, so the ending isn't cut off and nothing is found.
        Assert.Null(TitleScenes.Find("test_Game_framework"));
    }
}
