/*
 * Shows a pet on a card in front of gold rays and lets it cheer once, half a second in. The Meet
 * button opens that pet's page and then closes the card; the closer only closes it.
 */
using Pets;
using static Game.Look;

namespace Game;

/// <summary>A pet has come to stay.</summary>
public sealed class PetUnlockedPopup : Popup
{
    public required Pet Pet;

    public static PetUnlockedPopup Example() => new() { Pet = new(PetsData.PetsInfo[0]) { Unlocked = true, LevelIndex = 0, LastFedUtcTime = DateTimeCheat.UtcNow } };

    protected override SceneObject View()
    {
        var pet = PetView.Of(Pet, 520);
        // PetView plays nothing for a pet that isn't unlocked, so Unlocked must be set by now.
        After(0.5f, () => pet.Play("Happy"));
        var rays = Rays(900, Palette.Gold.Fade(0.5f), 12);
        var picture = new SceneObject("picture") { rays, pet };
        picture.Size = new(600, 540);
        return Card(880,
            Heading(Localization.Localize("pet_unlocked_upper", "NEW PET!"), 84),
            picture,
            Push("Meet", string.Format("{0} {1}", Localization.Localize("meet_upper", "MEET"), Pet.Info.Name), Tone.Action, Meet),
            Closer(Close));
    }

    void Meet()
    {
        PetsScreenUI.Open(Pet);
        Close();
    }
}
