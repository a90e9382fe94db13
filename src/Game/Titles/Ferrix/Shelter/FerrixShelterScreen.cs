using Animals;
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>Where the rescued pets live: a yard to walk through, the newest kind first. Those that are seen breathe, look about and hop when they are tapped.</summary>
public sealed class FerrixShelterScreen : FeatureScreen<ShelterWindowManager>
{
    const float FloorHeight = 330, WideFloor = 200;

    readonly PetPictures pictures = new(PetCatalogue.All);

    public override SceneType Kind => SceneType.Special;

    protected override string Heading => string.Format(Localization.Localize("pet_shelter_with_#_upper", "PET SHELTER {0}"), Inhabitants(FerrixShelterController.Instance?.GetPetCount() ?? 0));

    /// <summary>Nobody is sent away from a full house; then only who lives there counts.</summary>
    static string Inhabitants(int count) => count <= FerrixShelterController.ShelterCapacity ? $"{count}/{FerrixShelterController.ShelterCapacity}" : $"{count}";

    protected override SceneObject Ground() => new SceneObject("Background") { new Yard(FloorHeight, WideFloor) { Touchable = false } }.Fill();

    protected override SceneObject Content()
    {
        var pets = FerrixShelterController.Instance?.PetDataList ?? [];
        if (pets.Count == 0)
            return Empty();
        var list = new RecyclingList { NewCell = () => new FerrixStoredPetDisplay(pictures).View(), Spacing = new(0, 8), Padding = new(36, 30), Count = pets.Count };
        var scroll = new SceneObject("Scroll") { new ScrollView(), new SceneObject("Pets") { list } };
        var journal = Push("Journal", Localization.Localize("pet_journal_upper", "PET JOURNAL"), Tone.Action, () => Popups.Open(new FerrixPetJournalPopup()), 560, 140, "paw").Object;
        return new SceneObject("Inventory") { new Rows(list, scroll), scroll, journal }.Fill().Arrange(isWide =>
        {
            journal.At(0, isWide ? 66 : 110, Anchors.Bottom);
            journal.Scale = new(isWide ? 0.75f : 1);
        });
    }

    /// <summary>As many pets to a row as there is room for, and all rows alike. Where there are few, they stand on the ground.</summary>
    sealed class Rows(RecyclingList list, SceneObject scroll) : Component
    {
        protected override void OnStarted() => Settle();
        protected override void OnResized() => Settle();

        void Settle()
        {
            var (most, height, bottom) = Screen.IsWide ? (5, 370, 126) : (3, 400, 210);
            var rows = (list.Count + most - 1) / most;
            (list.Columns, list.CellSize) = ((list.Count + rows - 1) / rows, new(0, height));
            var needed = rows * (height + list.Spacing.Y) + list.Padding.Top + list.Padding.Bottom;
            scroll.Fill(0, MathF.Max(0, Object.Height - bottom - needed), 0, bottom);
        }
    }

    protected override void OnDestroyed()
    {
        pictures.Dispose();
        base.OnDestroyed();
    }

    static SceneObject Empty()
    {
        var card = Card(820, Icon("paw", 150), Paragraph(Localization.Localize("shelter_empty", "Nobody lives here yet. The pets that you bring down from their cushions will!"), 50));
        return new SceneObject("Empty") { card }.Fill();
    }
}
