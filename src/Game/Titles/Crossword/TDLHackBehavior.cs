/*
 * Adds nothing to HackBehavior, so the inherited behaviour applies unchanged.
 */
namespace Game;

public sealed class TDLHackBehavior : HackBehavior;
