namespace Game;

/// <summary>Marks a popup of the raids scene.</summary>
public sealed class RaidAttackWindow : Window;

/// <summary>The popups of the raids scene.</summary>
public sealed class RaidAttackWindowManager() : WindowFamily<RaidAttackWindowManager, RaidAttackWindow>(rank: 7);
