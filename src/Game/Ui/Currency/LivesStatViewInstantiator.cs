namespace Game;

/// <summary>Puts the lives counter of a title that has lives on a screen.</summary>
public sealed class LivesStatViewInstantiator : Component
{
    public Template? livesStatViewTemplate;
    public SceneObject? parentContainer;

    protected override void OnStarted() => livesStatViewTemplate?.Create(parentContainer ?? Object);
}
