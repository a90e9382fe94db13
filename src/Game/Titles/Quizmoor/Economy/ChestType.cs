using Game;

namespace Quizmoor;

/// <summary>The trunk at the end of a quiz. The better ones hold more cards.</summary>
public enum ChestType { Wooden, Silver, Golden }
