/*
 * Checks that static methods marked with Template or Scene are registered by path or name and
 * build what they promise. Two nested components carry the views: the one of Panel sets all that
 * it has to, the one of RoundPanel sets nothing, which the last test relies on. The static
 * constructor registers the whole assembly once, before the first test runs.
 */
namespace Engine.Tests;

public sealed class TemplateTests : World
{
    class Panel : Component
    {
        public string title = null!;
        public string? Subtitle { get; set; }
        public string Text { get; set; } = null!;

        [Template("ui/Panel")]
        static SceneObject View(Panel panel)
        {
            panel.title = "Title";
            panel.Text = "Name";
            // The name "built" doesn't last: the first test expects "Panel", the last part of the
            // path.
            return new("built") { panel };
        }
    }

    sealed class RoundPanel : Panel
    {
        public bool WasCreated;

        protected override void OnCreated() => WasCreated = true;

        /// <summary>
        /// One view answers to two paths, and its component sits on a child, so it has to be
        /// searched for below the root.
        /// </summary>
        [Template("ui/RoundPanel"), Template("ui/deeper/Panel")]
        static SceneObject View(RoundPanel panel) => new() { new SceneObject("inner") { panel } };
    }

    static TemplateTests() => Templates.AddFrom(typeof(TemplateTests).Assembly);

    [Scene("Panels")]
    static void Panels(Scene scene) => scene.Add(Templates.Find("ui/Panel")!.Create());

    [Fact]
    public void A_view_beside_its_component_is_found_by_path()
    {
        var panel = Templates.Create<Panel>("ui/Panel");
        Assert.Equal(("Panel", "Title"), (panel!.Object.Name, panel.title));
        Assert.Null(Templates.Find("ui/Nothing"));
        // Only what lies directly in the folder is listed, so "ui/deeper/Panel" is missing here.
        Assert.Equal(["ui/Panel", "ui/RoundPanel"], Templates.In("ui").Select(template => template.Path));
    }

    [Fact]
    public void A_subclass_answers_for_its_base_type_and_lives_when_activated()
    {
        var parent = Put();
        // Asking for the base type gives the RoundPanel. Created inactive, it doesn't get its
        // OnCreated call until its object is activated.
        var panel = Templates.Find("ui/deeper/Panel")!.For<Panel>().Create(parent, active: false);
        var round = Assert.IsType<RoundPanel>(panel);
        Assert.False(round.WasCreated);

        parent.Children[0].Active = true;
        Assert.True(round.WasCreated);
    }

    [Fact]
    public void A_registered_scene_can_be_loaded()
    {
        Scenes.Source = Templates.FindScene;
        Scenes.Load("Panels");
        Frame();
        Assert.NotNull(Scenes.Find<Panel>());
    }

    /// <summary>
    /// Subtitle isn't set either but may be null, so it isn't named. The filter by path leaves out
    /// the faults of other views.
    /// </summary>
    [Fact]
    public void The_check_names_what_a_view_forgot() =>
        Assert.Equal(
            ["ui/RoundPanel: /RoundPanel/inner (RoundPanel).title isn't set", "ui/RoundPanel: /RoundPanel/inner (RoundPanel).Text isn't set"],
            ViewCheck.Faults().Where(fault => fault.StartsWith("ui/RoundPanel", StringComparison.Ordinal)));
}
