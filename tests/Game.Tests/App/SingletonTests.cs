/*
 * Checks the four kinds of shared instance, which differ in where `Instance` comes from:
 * `Singleton` finds one placed in a scene, `SelfMadeSingleton` makes its own, `TemplateSingleton`
 * builds one from a template, and `SceneInstance` picks among those in the open scenes.
 */
using Engine;

namespace Game.Tests;

public class SingletonTests : TitleWorld
{
    sealed class Placed : Singleton<Placed>
    {
        public int Inits;
        public override void InitMonoSingleton() => Inits++;
    }

    sealed class Generated : SelfMadeSingleton<Generated>;

    sealed class Templated : TemplateSingleton<Templated>
    {
        [Template("Prefabs/Templated")]
        static SceneObject View(Templated manager) => new() { manager };
    }

    sealed class Controller : SceneInstance<Controller>;

    /// <summary>
    /// Has no view registered, so asking for it gives null and one error.
    /// </summary>
    sealed class Missing : TemplateSingleton<Missing>;

    static SingletonTests() => Templates.AddFrom(typeof(SingletonTests).Assembly);

    [Fact]
    public void An_instance_may_come_from_its_template()
    {
        var made = Templated.Instance!;
        Assert.Equal("Templated Singleton (self-instantiated)", made.Name);
        Assert.Same(made, Templated.Instance);
        Assert.Null(Missing.Instance);
        Assert.Equal("Could not find Prefabs/Missing in resources.", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    [Fact]
    public void The_first_placed_instance_stays_and_a_failed_search_is_not_final()
    {
        // This search finds nothing, and the result must not be remembered, since the instance
        // placed below has to be found.
        Assert.Null(Placed.Instance);
        var first = new Placed();
        var second = new Placed();
        Scenes.Create("first", first);
        Scenes.Create("second", second);
        Assert.Same(first, Placed.Instance);
        Assert.False(second.Exists());
        // The second one was removed without ever being initialised.
        Assert.Equal((1, 0), (first.Inits, second.Inits));
        first.Object.Destroy();
        // A destroyed instance reads as null instead of being handed out further.
        Assert.Null(Placed.Instance);
    }

    [Fact]
    public void Of_several_in_a_scene_the_active_one_counts()
    {
        var (plays, waits) = (new Controller(), new Controller());
        Scenes.Create("plays", plays);
        Scenes.Create("waits", waits);
        // Both are active, and the one created later wins.
        Assert.Same(waits, Controller.instance);
        waits.Object.Active = false;
        Assert.Same(plays, Controller.instance);
        plays.Object.Destroy();
        // "waits" is still inactive but is now the last one left, so it is taken after all.
        Assert.Same(waits, Controller.instance);
        waits.Object.Destroy();
        Assert.Null(Controller.instance);
    }

    [Fact]
    public void A_self_made_instance_is_made_once_and_not_while_quitting()
    {
        // Asking whether an instance exists must not create one.
        Assert.False(Generated.InstanceExists);
        var made = Generated.Instance;
        Assert.Same(made, Generated.Instance);
        Assert.Equal("Generated_(self-generated)", made.Name);
        // Destroyed first, so that the null below shows that nothing new is made while quitting.
        made.Object.Destroy();
        App.IsQuitting = true;
        Assert.Null(Generated.Instance);
    }
}
