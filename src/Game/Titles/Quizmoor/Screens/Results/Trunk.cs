using Game;

namespace Quizmoor;

/// <summary>The costume trunk that a won quiz opens.</summary>
static class Trunk
{
    public static string IconOf(ChestType chest, bool isOpen = false) => chest switch
    {
        ChestType.Golden => "chest-gold",
        ChestType.Silver => "chest-silver",
        _ => "chest-wood",
    } + (isOpen ? "-open" : "");
}
