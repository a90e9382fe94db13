/*
 * Builds the page of a single pet, with its figure on a hill, arrows to the others and a card with
 * progress, abilities and buttons. View has to run once before Show, since Show fills the objects
 * that View made. Show sets the pet and calls Refresh, which redraws everything; UpdateLogic then
 * only keeps the feed button and its countdown current. Feeding and levelling are done by
 * PetsManager, and this screen plays the effects and refreshes. An arrow doesn't switch the pet
 * itself but calls the action given to View.
 */
using Pets;
using static Game.Look;

namespace Game;

/// <summary>One pet at a time: how it is, what it does, and what it could do with.</summary>
sealed class PetDetailsScreen : FrameSkipper
{
    const float CardWidth = 980, FigureHeight = 780, BarWidth = 560, ButtonWidth = 410;

    /// <summary>In a wide window the pet has less height.</summary>
    const float WideScale = 0.52f;

    PetView view = null!;
    Label level = null!, triggered = null!, passive = null!, goal = null!;
    Meter potions = null!;
    SceneObject care = null!, toUnlock = null!, stage = null!;
    PushButton feed = null!, raise = null!, left = null!, right = null!;
    SceneObject leftNews = null!, rightNews = null!;
    Action<Pet> go = null!;
    /// <summary>
    /// Null until the first Show, which is why UpdateLogic tests it.
    /// </summary>
    Pet pet = null!;

    /// <summary>Over the pet, where the screen's title doesn't say it.</summary>
    readonly Label name = Caption(size: 76, name: "petName");

    public Pet Pet => pet;

    static PetsManager Manager => PetsManager.Instance!;

    /// <param name="show">Leads to another pet.</param>
    public SceneObject View(Action<Pet> show)
    {
        go = show;
        view = PetView.Of(null, FigureHeight);
        view.Object.Add(new TouchArea());
        view.Object.Add(new PushButton { Clicked = () => view.Play("Happy") });
        view.Object.Add(new ButtonSound());
        (left, leftNews) = Arrow("Previous", -1);
        (right, rightNews) = Arrow("Next", 1);
        var seat = new SceneObject("seat") { Hill(), view.Object.At(0, 60, Anchors.Bottom) };
        seat.Arrange(isWide => seat.At(0, 0, Anchors.Bottom).Scale = new(isWide ? WideScale : 1));
        stage = new SceneObject("Stage") { seat, left.Object.At(86, 0, Anchors.Left), right.Object.At(-86, 0, Anchors.Right) };
        // The pivot at the feet lets the figure stand on its spot, and grow or shrink upwards from
        // there.
        view.Object.Pivot = new(0.5f, 0);
        // Shown in wide windows only.
        stage.Add(name.Object.At(0, -60, Anchors.Top).Arrange(isWide => name.Object.Active = isWide));

        potions = Meter.View("PotionsProgress", BarWidth);
        level = Heading(size: 50, name: "level");
        level.Wraps = false;
        feed = Push("Feed", "", Tone.Action, Feed, ButtonWidth, 136, "pet-food");
        raise = Push("LevelUp", Localization.Localize("level_up_upper", "LEVEL UP"), Tone.Forward, Raise, ButtonWidth, 136, "potion");
        care = InRow(32, feed, raise);
        goal = Heading(size: 46, color: Palette.DeepAccent, name: "goal");
        goal.Object.Width = CardWidth - 2 * CardPadding;
        toUnlock = InRow(0, goal);
        var card = Box("info", CardWidth);
        card.Add(CardFace(56));
        card.Add(new Column { Spacing = 22, Padding = new(CardPadding, 36, CardPadding, 40), Align = Align.Center });
        // Both care and toUnlock go into the card, but Refresh leaves just one of them active, by
        // whether the pet is unlocked.
        foreach (var part in new[] { InRow(28, level, potions), Ability("sparkles", out triggered), Ability("star", out passive), care, toUnlock })
            card.Add(part);
        card.Pivot = new(0.5f, 0);
        // This object joins the tree itself, as the part that keeps the countdown running. The
        // stage ends 560 above the bottom to leave room for the card.
        return new SceneObject("Details") { this, stage.Fill(0, 0, 0, 560), card.At(0, 44, Anchors.Bottom) };
    }

    public void Show(Pet shown)
    {
        pet = shown;
        // A feeding time in the future can arise when the clock was set back. The pet is starved
        // before Refresh, so that the button is drawn from the corrected state.
        if (pet.Unlocked && pet.LastFedUtcTime > DateTimeCheat.UtcNow)
            pet.Starve();
        view.Pet = pet;
        name.Text = PetsScreenUI.NameOf(pet);
        Refresh();
    }

    void Refresh()
    {
        // The index counts from 0, the shown level from 1.
        level.Text = string.Format(Localization.Localize("level_#", "Level {0}"), pet.LevelIndex + 1);
        level.Object.Active = pet.Unlocked;
        (potions.Share, potions.Text) = PetsManager.GetPotionsProgress(pet);
        triggered.Text = PetsManager.GetTriggeredAbilityDescriptionText(pet);
        passive.Text = PetsManager.GetPassiveAbilityDescriptionText(pet);
        (care.Active, toUnlock.Active) = (pet.Unlocked, !pet.Unlocked);
        goal.Text = PetsManager.GetUnlockConditionDescriptionText(pet);
        // Stays usable without potions, because UpgradePet then opens the store.
        raise.Interactable = !pet.IsMaxLevel();
        Point(left, leftNews, -1);
        Point(right, rightNews, 1);
        // Called directly so that the feed button is right at once and doesn't show the previous
        // pet's state until the next update.
        UpdateLogic();
    }

    protected override void UpdateLogic()
    {
        // A locked pet has its buttons hidden, so there is nothing to update.
        if (pet is not { Unlocked: true })
            return;
        feed.Interactable = pet.IsHungry;
        LabelOf(feed.Object).Text = pet.IsHungry ? Localization.Localize("feed_upper", "FEED") : PetsManager.GetFormattedTimeText(pet.GetTimeCountdownToNextFeed());
    }

    void Feed()
    {
        // On false the store has opened instead, so there is no animation. Play's result is used
        // as a time in seconds: from 2 the sparkle would come after 1.7, just before the end.
        if (Manager.FeedPet(pet))
            view.After(view.Play("Eat") - 0.3f, () => ParticleEffects.Sparkle.PlayOn(view.Object));
        Refresh();
    }

    void Raise()
    {
        // False can also mean that potions were given but didn't suffice. With 10 needed, 4 given
        // and 3 owned, the pet takes the 3 and stands at 7/10 without a celebration.
        if (Manager.UpgradePet(pet))
        {
            view.Play("Happy");
            ParticleEffects.StarBurst.PlayOn(view.Object);
            Rise("+1");
        }
        // Needed in both cases, since the meter moves even when the level doesn't.
        Refresh();
    }

    /// <summary>A number that goes up over the pet.</summary>
    void Rise(string text)
    {
        var number = Caption(text, 130);
        number.Lip = new(8, Tone.Forward.Edge);
        var group = new OpacityGroup { BlocksTouches = false };
        number.Object.Add(group);
        stage.Add(number.Object.At(0, -160));
        number.Object.MoveTo(new(0, 110), 1);
        // The fade takes the second half of the one-second climb, and the number is destroyed at
        // its end so that repeated level-ups leave nothing on the stage.
        group.FadeTo(0, 0.5f).After(0.5f).Then(number.Object.Destroy);
    }

    /// <summary>To the next hungry pet on that side, or to the neighbour.</summary>
    void Point(PushButton arrow, SceneObject news, int step)
    {
        // Without a pet on that side the arrow is hidden; the mark shows only if the pet it leads
        // to is hungry.
        var next = Manager.NextFrom(pet, step);
        (arrow.Object.Active, news.Active) = (next != null, next?.IsHungry == true);
    }

    (PushButton, SceneObject) Arrow(string name, int step)
    {
        var arrow = Disc(name, "back", 62, 1.05f);
        var icon = arrow.Object.Find("back")!;
        icon.Get<Image>()!.Color = Palette.Ink;
        // The icon points left, so a step of 1 mirrors it to the right and −1 leaves it as it is.
        icon.Scale = new(-step, 1);
        arrow.Clicked = () =>
        {
            // Looked up at the click and not when the arrow is built, because the current pet and
            // who is hungry change in between.
            if (Manager.NextFrom(pet, step) is { } next)
                go(next);
        };
        var news = NewsMark(52);
        arrow.Object.Add(news);
        return (arrow, news);
    }

    static SceneObject Ability(string icon, out Label text)
    {
        text = Paragraph(size: 40, color: Palette.Ink);
        text.Align = Align.Left;
        // The 110 leaves room for the icon of 68 and the gap of 24, with 18 to spare, so that long
        // texts wrap inside the card.
        text.Object.Width = CardWidth - 2 * CardPadding - 110;
        return InRow(24, Icon(icon, 68), text);
    }

    /// <summary>Where the pet sits.</summary>
    static SceneObject Hill()
    {
        var hill = new SceneObject("hill") { new Figure(Meadow.Figure) { Touchable = false } };
        hill.Size = Meadow.Figure.Size;
        // Placed by its lower edge, which lies 150 below the bottom of the seat, so only the upper
        // part rises behind the pet.
        hill.Pivot = new(0.5f, 0);
        return hill.At(0, -150, Anchors.Bottom);
    }
}
