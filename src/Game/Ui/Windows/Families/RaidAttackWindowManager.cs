namespace Game;

/// <summary>Marks a popup of the raids scene.</summary>
public sealed class RaidAttackWindow : QMBWindow;

/// <summary>The popups of the raids scene.</summary>
public sealed class RaidAttackWindowManager() : QMBWindowManager<RaidAttackWindowManager, RaidAttackWindow>(rank: 7);
