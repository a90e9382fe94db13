/*
 * Takes over the base hack behaviour without changing it.
 */
namespace Game;

public sealed class YPNHackBehavior : HackBehavior;
