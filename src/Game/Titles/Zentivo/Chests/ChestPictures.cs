/*
 * Turns chest and reward kinds into the picture names that the chest popups pass to Icon.
 */
namespace Zentivo;

/// <summary>How the chests look, by their kind.</summary>
static class ChestPictures
{
    /// <summary>
    /// The suffix is added to whichever name was chosen, as in "chest-gold-open". Bronze and None
    /// both get the wooden chest.
    /// </summary>
    public static string Icon(this ZentivoWordChestType type, bool isOpen = false) => type switch
    {
        ZentivoWordChestType.Gold => "chest-gold",
        ZentivoWordChestType.Silver => "chest-silver",
        _ => "chest-wood",
    } + (isOpen ? "-open" : "");

    public static string Icon(this ZentivoRewardType type) => type switch
    {
        ZentivoRewardType.Coin => "coin",
        ZentivoRewardType.Shield => "shield",
        ZentivoRewardType.Raid => "shovel",
        ZentivoRewardType.Attack => "axe",
        _ => "acorn",
    };
}
