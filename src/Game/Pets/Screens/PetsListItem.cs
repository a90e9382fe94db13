/*
 * Draws one pet's cell in the list of all pets. View builds the parts with no pet in them, and
 * Show fills them in for the pet it is given. ShowState then chooses between the feed button and
 * the time pill; it runs from Show, after a feeding, and regularly from a frame skipper on the
 * pill.
 */
using Pets;
using static Game.Look;

namespace Game;

/// <summary>A pet among all: a tap leads to it, and a hungry one can be fed right here.</summary>
/// <param name="isShown">It stands beside the list, in full.</param>
sealed class PetsListItem(Action<Pet> open, Func<Pet, bool> isShown) : ListRow<Pet>
{
    readonly Shape face = CardFace(48);
    /// <summary>
    /// The face's usual outline, kept so that Show can put it back on a pet that isn't the one
    /// shown beside the list.
    /// </summary>
    Outline? edge;
    PetView view = null!;
    Label name = null!, time = null!, level = null!;
    PushButton feed = null!;

    protected override SceneObject View()
    {
        edge = face.Outline;
        name = Heading(size: 54, name: "name");
        name.FitLine(54, 26);
        feed = Push("Feed", Localization.Localize("feed_upper", "FEED"), Tone.Action, Feed, 300, 92, "pet-food");
        time = Pill("", 38, 0.72f, "time");
        level = Pill("", 34, 0.5f, "level");
        // Keeps the countdown moving and brings up the feed button when a pet gets hungry while it
        // is on screen.
        time.Object.Add(new FrameSkipper { updateLogic = ShowState, framesToSkip = 20 });
        return new SceneObject("pet")
        {
            face, new PushButton { Clicked = () => open(Item) }, new ButtonSound(),
            (view = PetView.Of(null, 316)).Object.At(0, 4),
            name.Object.Fill(20, 12, 20, 424),
            level.Object.At(64, -84, Anchors.TopLeft),
            feed.Object.At(0, 64, Anchors.Bottom),
            time.Object.At(0, 62, Anchors.Bottom),
        };
    }

    protected override void Show(Pet pet)
    {
        view.Object.Parent!.Name = $"{pet.Info.Name}_pet_item";
        view.Pet = pet;
        face.Outline = isShown(pet) ? new(10, Palette.Accent) : edge;
        name.Text = pet.Unlocked ? $"{pet.Info.Name}" : "?";
        (level.Text, level.Object.Active) = ($"{pet.LevelIndex + 1}", pet.Unlocked);
        // A feeding time ahead of now, as after the clock was set back, would keep the pet fed for
        // too long, so it goes hungry instead.
        if (pet.Unlocked && pet.LastFedUtcTime > DateTimeCheat.UtcNow)
            pet.Starve();
        ShowState();
    }

    void ShowState()
    {
        var pet = Item;
        (feed.Object.Active, time.Object.Active) = (pet.IsHungry, !pet.IsHungry);
        time.Text = pet.Unlocked ? PetsManager.GetFormattedTimeText(pet.GetTimeCountdownToNextFeed()) : Localization.Localize("locked_upper", "LOCKED");
    }

    void Feed()
    {
        if (!PetsManager.Instance!.FeedPet(Item))
            return;
        view.Play("Eat");
        ShowState();
    }
}
