using Game;

namespace Zentivo;

/// <summary>The popups of the raids scene.</summary>
public sealed class RaidAttackWindowManager() : WindowFamily<RaidAttackWindowManager>(rank: 7);
