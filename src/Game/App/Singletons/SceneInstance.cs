namespace Game;

/// <summary>Found from anywhere while it lives. Of several, such as one that waits switched off, the one that is active counts, else the latest.</summary>
public abstract class SceneInstance<T> : Component where T : SceneInstance<T>
{
    static readonly List<T> living = [];

    public static T? instance
    {
        get
        {
            ForgetDestroyed();
            return living.FindLast(static one => one.IsActive) ?? living.LastOrDefault();
        }
    }

    protected override void OnCreated()
    {
        ForgetDestroyed();
        living.Add((T)this);
    }

    static void ForgetDestroyed() => living.RemoveAll(static one => one.IsDestroyed);
}
