namespace Game;

/// <summary>Who started a purchase. Kept with it, for features that must know also after a restart.</summary>
public enum PurchaseCommands
{
    /// <summary>The record was lost and made anew from the catalogue.</summary>
    Resumed = 0,

    Featured_Offer = 1,
    Store_Purchase = 2,
}
