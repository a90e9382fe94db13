namespace Game;

/// <summary>Marks the title's scenes.</summary>
public sealed class TandrelController : Singleton<TandrelController>;
