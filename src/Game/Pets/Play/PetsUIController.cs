using Pets;
using static Game.Look;

namespace Game;

/// <summary>The pets' button in a level, with the one that helped last. When a pet does something it jumps out, and what it does comes from it.</summary>
public sealed class PetsUIController : SceneInstance<PetsUIController>
{
    const float Radius = 58, FigureHeight = 200, ActsAfter = 0.5f, Stays = 1.5f;

    readonly Queue<(Pet Pet, Action<SceneObject?> Effect)> waiting = [];
    PetView shown = null!;
    Label text = null!;
    SceneObject overlay = null!;
    bool isBusy;

    static PetsManager Manager => PetsManager.Instance!;

    /// <param name="overlay">Where they jump to.</param>
    public static SceneObject View(SceneObject overlay)
    {
        var controller = new PetsUIController { overlay = overlay };
        var disc = Disc("Pets", "paw", Radius);
        disc.Object.Find("paw")!.Destroy();
        disc.Clicked = () => PetsScreenUI.Open(Manager.GetSurfacingPet() is { Unlocked: true } pet ? pet : null);
        controller.shown = PetView.Of(Manager.GetSurfacingPet(), 2.1f * Radius);
        controller.text = Pill("", 36, 0.86f, "level");
        controller.text.Padding = new(14, 6);
        disc.Object.Add(controller.shown.Object.At(0, 6));
        disc.Object.Add(controller.text.Object.At(0, -8, Anchors.Bottom));
        disc.Object.Add(controller);
        disc.Object.Add(new FrameSkipper { framesToSkip = 50, updateLogic = controller.Refresh });
        return disc.Object;
    }

    void Refresh()
    {
        var pet = Manager.GetSurfacingPet();
        if (pet != shown.Pet)
            shown.Pet = pet;
        text.Object.Active = pet is { Unlocked: false };
        text.Text = string.Format("{0} {1}", Localization.Localize("level_abbreviation_upper", "LVL"), pet?.Info.UnlockConditionNum);
    }

    /// <summary>The pet stays by its button, clear of the board.</summary>
    /// <param name="effect">What the pet does, once the player has seen it. It never runs when the level is left before.</param>
    public void Celebrate(Pet pet, Action<SceneObject?> effect)
    {
        waiting.Enqueue((pet, effect));
        if (!isBusy)
            Next();
    }

    void Next()
    {
        isBusy = waiting.TryDequeue(out var act);
        if (!isBusy)
            return;
        Refresh();
        var pet = PetView.Of(act.Pet, FigureHeight, "HelpingPet");
        var group = new OpacityGroup { BlocksTouches = false };
        pet.Object.Add(group);
        pet.Object.Add(new Canvas { Order = Depth.Overlay });
        overlay.Add(pet.Object);
        pet.Object.ScreenPosition = Object.ScreenPosition;
        var place = pet.Object.Position + new Vector2(20, -30);
        pet.Object.Scale = new(0.2f);
        pet.Object.ScaleTo(1, 0.3f).Ease(Ease.OutBack);
        pet.Object.MoveTo(place, 0.3f);
        pet.Play("Happy");
        ParticleEffects.StarBurst.PlayOn(pet.Object);
        After(ActsAfter, () => act.Effect(pet.Object));
        After(Stays, () =>
        {
            group.FadeTo(0, 0.25f);
            pet.Object.ScaleTo(0.2f, 0.25f).Then(pet.Object.Destroy);
            Next();
        });
    }

    /// <summary>A star on its way from the pet to what it saves.</summary>
    internal static void SendStar(SceneObject from, SceneObject to, Action arrived)
    {
        var star = new SceneObject("star") { new Canvas { Order = Depth.Flights }, Icon("star", 90) };
        from.Parent!.Add(star);
        star.ScreenPosition = from.ScreenPosition;
        star.FlyTo(to, 0.4f, bow: 0.3f).Then(() =>
        {
            star.Destroy();
            arrived();
        });
    }
}
