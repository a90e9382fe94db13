namespace Game;

/// <summary>Has nothing to do: <see cref="UserConsentManager"/> asks before any service runs.</summary>
public sealed class UserConsentComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName);
