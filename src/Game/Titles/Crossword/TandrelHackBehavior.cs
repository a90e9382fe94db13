namespace Game;

public sealed class TandrelHackBehavior : HackBehavior;
