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

    public static PetsScreenUI Example() => PetsManager.Instance != null ? new() : throw new NotNow("this title has no pets");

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
        list = LongList<Pet>.View(rowHeight, () => new PetsListItem(Show, pet => Screen.IsWide && pet == details.Pet), columns: 2, name: "AllPets");
        detailsView = details.View(Show).Fill();
        var info = Disc("PetsInfo", "question-mark", 46);
        info.Clicked = () => Popups.Open(new PetsInfoPopup());
        var pages = Spread.Pages(new SceneObject("AllPage") { list.Object.Fill(side, 0, side) }, detailsView);
        return new SceneObject("Pets") { pages, info.Object.Arrange(isWide => info.Object.At(-100, isWide ? -60 : 78, Anchors.TopRight)) };
    }

    protected override void OnStarted() => Object.Arrange(_ => Show(Shown));

    public override void Leave()
    {
        if (Shown == null || Screen.IsWide)
            base.Leave();
        else
            Show(null);
    }

    /// <summary>In a wide window all pets stay beside the one that is looked at.</summary>
    void Show(Pet? pet)
    {
        Shown = pet;
        var isWide = Screen.IsWide;
        (list.Object.Active, detailsView.Active) = (isWide || pet == null, isWide || pet != null);
        Title.Text = pet == null || isWide ? Heading : NameOf(pet);
        if (detailsView.Active)
            details.Show(pet ?? Manager.AllPets[0]);
        if (list.Object.Active)
            list.Follow(Manager.AllPets);
    }

    internal static string NameOf(Pet pet) => pet.Unlocked ? $"{pet.Info.Name}" : "????";
}
