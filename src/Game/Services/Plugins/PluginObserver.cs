namespace Game;

/// <summary>An outside service that tells how it is doing.</summary>
public interface PluginObserver
{
    PluginObserverManager.ObserverType getType { get; }
    string pluginName { get; }

    /// <summary>One line, also when all is well.</summary>
    string errorMessage { get; }

    bool isWorking { get; }
    bool isInitialized { get; }
}
