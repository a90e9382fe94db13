/*
 * Shows the day's food and sends it flying once it is collected. Both the button and the back key
 * go through Collect, which starts the flight; when that ends, GoOn closes the card and may lead
 * on to the pets.
 */
using static Game.Look;

namespace Game;

/// <summary>The free food of the day, which is the player's already. When all pets are hungry it leads to them.</summary>
public sealed class PetsFreeFoodPopup : Popup
{
    public required int Amount;

    SceneObject food = null!;
    PushButton collect = null!;

    public static PetsFreeFoodPopup Example() => new() { Amount = 1 };

    protected override SceneObject View()
    {
        food = Shining("pet-food", 300);
        return Card(860,
            Heading(Localization.Localize("free_pet_food_upper", "FREE PET FOOD"), 78),
            food,
            Heading("+ " + LocalNumbers.Show(Amount), 96, Palette.DeepAccent, "amount"),
            Paragraph(Localization.Localize("free_pet_food_explanation", "Your pets get something to eat every day.")),
            collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, Collect));
    }

    protected override void OnCreated() => Currency.PetFood.HoldBack(Amount, until: this);

    protected internal override void OnBackKey() => Collect();

    void Collect()
    {
        // The button's own state is the guard, since the back key comes here too and could
        // otherwise start a second flight.
        if (!collect.Interactable)
            return;
        collect.Interactable = false;
        Currency.PetFood.Fly(food, Amount, GoOn);
    }

    void GoOn()
    {
        Close();
        var pets = PetsManager.Instance?.UnlockedPets.ToList();
        // TrueForAll is true for an empty list, so the count is checked as well. A single pet
        // opens by itself; null opens all of them.
        if (pets is { Count: > 0 } && pets.TrueForAll(pet => pet.IsHungry))
            PetsScreenUI.Open(pets.Count == 1 ? pets[0] : null);
    }
}
