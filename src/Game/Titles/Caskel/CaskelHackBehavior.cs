namespace Game;

public sealed class CaskelHackBehavior : HackBehavior;
