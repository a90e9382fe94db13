namespace Game;

/// <summary>
/// Base of the handlers that any code reaches at any time. One is found in the loaded scenes, or makes itself on first use and stays for good.
/// It also pays goods into the player's balances.
/// </summary>
public abstract class DefaultHandler<T> : Component where T : DefaultHandler<T>, new()
{
    static T? _Instance;

    /// <summary>Absent only while quitting.</summary>
    public static T? Instance
    {
        get
        {
            if (!_Instance.Exists() && !App.IsQuitting)
                _Instance = Singletons.FindLast<T>() ?? Create();
            return _Instance.OrNone();
        }
    }

    static T? Create()
    {
        if (!Loop.IsPlaying)
            return null;
        var instance = new T();
        Scenes.Kept.Add(new SceneObject($"[HANDLER] {typeof(T).Name} (self-generated)") { instance });
        instance.AwakeLogic();
        return instance;
    }

    /// <summary>Runs once on a handler that made itself.</summary>
    protected virtual void AwakeLogic() { }

    protected static Player Player => App.Player;

    /// <param name="theType">Another one pays nothing.</param>
    public void RewardPlayer(string? theType, decimal amount, string sourceOfReward) => Currency.Named(theType)?.Pay(amount, sourceOfReward);
}
