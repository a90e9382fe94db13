namespace Game;

/// <summary>The running title's hooks for the debug panel.</summary>
public class HackBehavior;
