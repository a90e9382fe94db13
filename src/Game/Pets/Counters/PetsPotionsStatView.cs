/*
 * Shows App.Player.potions in a counter; OnPetsPotionsUpdated, whose name doubles as the
 * notification name, refreshes it through a non-instant UpdateBalance.
 */
namespace Game;

public sealed class PetsPotionsStatView : CurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_PetPotions")]
    static SceneObject View(PetsPotionsStatView counter) => CounterView.Of(counter, "potion");

    protected override decimal Balance => App.Player.potions;
    protected override string GetBalanceUpdateNotificationName() => nameof(OnPetsPotionsUpdated);

    void OnPetsPotionsUpdated() => UpdateBalance(instantly: false);
}
