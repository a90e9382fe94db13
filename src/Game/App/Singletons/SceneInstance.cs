namespace Game;

/// <summary>One in each scene, found from anywhere while it lives; the one created last counts.</summary>
public abstract class SceneInstance<T> : Component where T : SceneInstance<T>
{
    static T? latest;

    public static T? instance => latest.OrNone();

    protected override void OnCreated() => latest = (T)this;
}
