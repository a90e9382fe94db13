namespace Game;

/// <summary>Creates the managers that live from the first lobby on. Entering a minigame removes them; the next lobby makes them again.</summary>
public sealed class ManagerLoader : Component
{
    public const string PreserveInMinigames = "PreserveInMinigames";

    static SceneObject? loaded;

    public IReadOnlyList<Template> managers = [];

    protected override void OnCreated()
    {
        if (loaded.Exists())
        {
            Object.Destroy();
            return;
        }
        loaded = Object;
        Object.MoveTo(null);
        Object.Keep();
        foreach (var template in managers)
        {
            var manager = template.Create(Object);
            if (manager.Tag.Contains(PreserveInMinigames))
                manager.MoveTo(null);
        }
    }

    public void KillYourself() => Object.Destroy();
}
