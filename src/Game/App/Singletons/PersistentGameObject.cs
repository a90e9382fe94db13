namespace Game;

/// <summary>Keeps one copy of its object across scenes; later copies from the same place in the tree destroy themselves.</summary>
public sealed class PersistentGameObject : Component
{
    static readonly Dictionary<string, SceneObject> persistentObjects = [];

    public bool makeRootPersistent, unparentFromRootOnStart;
    string superName = "";

    protected override void OnCreated()
    {
        var target = makeRootPersistent ? Object.Root : Object;
        var path = Object.Path;
        if (persistentObjects.TryGetValue(path, out var kept) && kept.Exists())
        {
            target.Destroy();
            return;
        }
        superName = path;
        persistentObjects[path] = target;
        if (unparentFromRootOnStart)
            target.MoveTo(null);
        target.Keep();
        target.Name += " (Persistent)";
    }

    protected override void OnDestroyed() => persistentObjects.Remove(superName);
}
