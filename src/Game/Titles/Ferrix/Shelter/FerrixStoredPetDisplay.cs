/*
 * Shows one kind of pet as a reusable cell of the shelter list. View builds the fixed parts once,
 * with an empty place for the pet, and ScrollCellIndex fills them for whichever index the cell is
 * given. The figure is rebuilt only when the kind changes. The pictures are shared and belong to
 * the screen, which disposes them.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>A kind of pet in the shelter, on its cushion, with how many of it there are.</summary>
sealed class FerrixStoredPetDisplay(PetPictures pictures) : Component, IListCell
{
    const float PetSize = 240, CushionWidth = 270;

    /// <summary>
    /// Holds nothing but the figure, so its children can be destroyed without touching cushion or
    /// badge.
    /// </summary>
    readonly SceneObject place = new("place");
    readonly Label petName = Caption(size: 40, name: "name"), petAmount = Heading("", 38, Palette.Ink, "amount");
    PetFigure? figure;

    public SceneObject View()
    {
        (petName.Color, petName.Wraps, petName.Lip, petAmount.Wraps) = (SKColors.White, false, new(3, Pictures.Ink(false)), false);
        var cushion = new SceneObject("cushion") { Pictures.Image("cushion"), petName };
        cushion.Size = new(CushionWidth, 130);
        petName.Object.Fill(20, 0, 20, 10);
        var badge = new SceneObject("badge") { new Shape { Fill = Palette.Cream, Radius = Shape.Round, Lip = new(5, Palette.Hex("#D08B33")), Touchable = false }, new Row { Padding = new(18, 4) }, petAmount };
        return new SceneObject("StoredPet") { this, cushion.At(0, 70, Anchors.Bottom), place.At(0, 118, Anchors.Bottom), badge.At(104, 128, Anchors.Bottom) };
    }

    public void ScrollCellIndex(int index)
    {
        // With no shelter, or an index past its end, the cell keeps what it showed.
        if (FerrixShelterController.Instance is not { } shelter || index >= shelter.PetDataList.Count)
            return;
        // Counts from the end to put the newest first: of 5 records, index 0 takes the fifth and
        // index 1 the fourth.
        var stored = shelter.PetDataList[^(index + 1)];
        var pet = FerrixShelterController.GetPet(stored.type);
        (petName.Text, petAmount.Text) = (pet.Name, $"×{stored.amount}");
        // The parent is the whole badge, which is hidden for a single pet.
        petAmount.Object.Parent!.Active = stored.amount > 1;
        // Name and amount are already up to date here, so the same pet can keep its figure and go
        // on moving undisturbed.
        if (figure?.Pet == pet)
            return;
        place.DestroyChildren();
        figure = new PetFigure(pet) { Touchable = false, Pictures = pictures };
        var view = new SceneObject(pet.Name) { Pivot = new(0.5f, 0), Content = { figure } };
        view.Size = new(PetSize);
        Petting.Allow(view, pet, () => figure?.AnimateJoy());
        place.Add(view);
        // Pets at even and odd indexes face opposite ways.
        figure.Flip(index % 2 == 0);
    }

    /// <summary>While the list runs past, they hold still.</summary>
    protected override void OnFrame() => figure?.IsResting = Object.GetAbove<ScrollView>() is { IsMoving: true };
}
