/*
 * Shows App.Player.food in a counter; OnPetsFoodUpdated, whose name doubles as the notification
 * name, refreshes it through a non-instant UpdateBalance.
 */
namespace Game;

public sealed class PetsFoodStatView : CurrencyStatView
{
    [Template("Prefabs/StatViews/StatView_PetFood")]
    static SceneObject View(PetsFoodStatView counter) => CounterView.Of(counter, "pet-food");

    protected override decimal Balance => App.Player.food;
    protected override string GetBalanceUpdateNotificationName() => nameof(OnPetsFoodUpdated);

    void OnPetsFoodUpdated() => UpdateBalance(instantly: false);
}
