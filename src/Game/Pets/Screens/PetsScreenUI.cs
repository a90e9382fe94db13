using Pets;
using static Game.Look;

namespace Game;

/// <summary>All pets side by side, and each of them by itself. The way back leads from one pet to all of them, and from there out.</summary>
public sealed class PetsScreenUI : FeatureScreen<PetsWindowManager>
{
    readonly PetDetailsScreen details = new();
    SceneObject detailsView = null!;
    LongList<Pet> list = null!;

    /// <summary>The one it opens with; null for all.</summary>
    public Pet? Shown;

    public override SceneType Kind => SceneType.Pets;
    protected override string Heading => Localization.Localize("pets_upper", "PETS");
    protected override IReadOnlyList<Currency> Counters => [Currency.PetPotions, Currency.PetFood];

    static PetsManager Manager => PetsManager.Instance!;

    /// <summary>Also while it is open already.</summary>
    public static void Open(Pet? pet = null)
    {
        if (FeatureScreens.Current is PetsScreenUI open)
            open.Show(pet);
        else
            FeatureScreens.Open(new PetsScreenUI { Shown = pet });
    }

    protected override SceneObject Content()
    {
        const float rowHeight = 502, side = 26;
        list = LongList<Pet>.View(rowHeight, () => new PetsListItem(Show), columns: 2, name: "AllPets");
        detailsView = details.View(Show).Fill();
        var info = Disc("PetsInfo", "question-mark", 46);
        info.Clicked = () => Popups.Open(new PetsInfoPopup());
        return new SceneObject("Pets") { list.Object.Fill(side, 0, side), detailsView, info.Object.At(-100, 78, Anchors.TopRight) }.Fill();
    }

    protected override void OnStarted() => Show(Shown);

    public override void Leave()
    {
        if (Shown == null)
            base.Leave();
        else
            Show(null);
    }

    void Show(Pet? pet)
    {
        Shown = pet;
        (list.Object.Active, detailsView.Active) = (pet == null, pet != null);
        Title.Text = pet == null ? Heading : pet.Unlocked ? $"{pet.Info.Name}" : "????";
        if (pet != null)
            details.Show(pet);
        else
            list.Items = Manager.AllPets;
    }

    Label Title => Object.Find("Screen/Heading")!.Get<Label>()!;
}
