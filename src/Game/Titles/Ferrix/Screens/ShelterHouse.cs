using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace Ferrix;

/// <summary>The house with a cat's ears. Pets look out of its five windows.</summary>
public sealed class ShelterHouse : Component
{
    const float Width = 980, Height = 1060, WindowSize = 260, PetSize = 236, DoorWidth = 260, DoorHeight = 380;

    /// <summary>The middle of each in the picture, the one under the roof last.</summary>
    static readonly Vector2[] places = [new(256, 554), new(724, 554), new(256, 854), new(724, 854), new(490, 262)];

    readonly SceneObject[] windows = new SceneObject[places.Length];

    /// <summary>Who looks out of each window.</summary>
    readonly ((int Number, PellixType Kind) Who, SceneObject View)?[] guests = new ((int, PellixType), SceneObject)?[places.Length];
    SceneObject door = null!, doorway = null!;

    public static int Windows => places.Length;

    /// <summary>Stands on the lower edge of its object.</summary>
    public static ShelterHouse View(float width = Width, bool isDusk = false)
    {
        var house = new ShelterHouse();
        var picture = new SceneObject("House") { house, Pictures.Image(isDusk ? "house-dusk" : "house") };
        picture.Size = new(Width, Height);
        picture.Pivot = new(0.5f, 0);
        picture.Scale = new(width / Width);
        for (var i = 0; i < places.Length; i++)
        {
            var window = house.windows[i] = new SceneObject("window") { Pictures.Image("window") };
            window.Size = new(WindowSize);
            window.Add(new SceneObject("sill") { Pictures.Image("sill") }.Fill());
            window.Scale = new(i == places.Length - 1 ? 0.92f : 1);
            picture.Add(window.At(places[i].X, -places[i].Y, Anchors.TopLeft));
        }
        house.doorway = Part("doorway");
        house.door = Part("door");
        house.door.Add(Icon("paw", 116, Palette.Cream).Object.At(0, 20));
        house.doorway.Active = false;
        return house;

        SceneObject Part(string name)
        {
            var part = new SceneObject(name) { Pictures.Image(name) };
            part.Size = new(DoorWidth, DoorHeight);
            picture.Add(part.At(0, DoorHeight / 2 - 20 + 10, Anchors.Bottom));
            return part;
        }
    }

    /// <summary>Puts the house on the ground of a tall window, or into the left half of a wide one.</summary>
    /// <param name="floor">From the lower edge of a tall window.</param>
    /// <param name="wideFloor">The same in a wide one.</param>
    public SceneObject Place(float width, float floor, float wideFloor = 84)
    {
        const float wideTop = 130;
        var place = new SceneObject("HousePlace") { Fitting.View(Object.At(0, 0, Anchors.Bottom)) };
        return place.Arrange(isWide =>
        {
            if (isWide)
                Stage.PutLeft(place, wideTop, wideFloor);
            else
                place.At(0, floor + width * Height / Width / 2, Anchors.Bottom).Size = new(width, width * Height / Width);
        });
    }

    public void Open(bool isOpen) => (door.Active, doorway.Active) = (!isOpen, isOpen);

    /// <summary>Those who came in last look out.</summary>
    public void Show(IReadOnlyList<PellixType> pets)
    {
        for (var window = 0; window < Windows; window++)
        {
            var last = window + (pets.Count - 1 - window) / Windows * Windows;
            (int, PellixType)? who = window < pets.Count ? (last, pets[last]) : null;
            if (guests[window]?.Who == who)
                continue;
            guests[window]?.View.Destroy();
            guests[window] = who is var (number, kind) ? ((number, kind), Welcome(window, FerrixShelterController.GetPet(kind), isLit: false)) : null;
        }
    }

    /// <summary>Someone looks out, by day or with the light on.</summary>
    internal SceneObject Welcome(int window, Pellix pet, bool isLit, bool isNew = false)
    {
        var place = windows[window];
        if (isLit)
            place.Get<Image>()!.Sprite = Resources.Sprite(Pictures.Path("window-lit"));
        var face = new PetPortrait(pet) { IsAlive = true, Ground = SKColors.Transparent, Touchable = false };
        var portrait = new SceneObject(pet.Name) { face };
        portrait.Size = new(PetSize);
        Petting.Allow(portrait, pet, () =>
        {
            face.BeGlad();
            portrait.PunchScale(0.12f, 0.5f);
        });
        portrait.At(0, 12).MoveTo(place, index: 0);
        if (isNew)
            place.Add(NewTag().At(84, 104));
        return portrait;
    }

    static SceneObject NewTag()
    {
        var text = Caption(Localization.Localize("new_upper", "NEW"), 42);
        text.Color = SKColors.White;
        return new SceneObject("new") { Rotation = -12, Content = { new Shape { Fill = Palette.Accent, Radius = Shape.Round, Lip = new(5, Pictures.Ink(isChosen: true)), Touchable = false }, new Row { Padding = new(26, 8) }, text } };
    }
}
