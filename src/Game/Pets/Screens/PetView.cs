using Pets;
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>
/// A pet as it is now: hungry, awake, or asleep when nobody has looked after it for a while. One that the player doesn't have yet is only a shape.
/// </summary>
public sealed class PetView : FrameSkipper
{
    const float FallsAsleepAfter = 24, WidthToHeight = PetAnatomy.Width / PetAnatomy.Height;

    readonly Figure figure = new() { Touchable = false };
    readonly SceneObject wish = Bubble();
    Pet? pet;
    string mood = "";
    double awakeUntil;

    public static PetView Of(Pet? pet, float height, string name = "pet")
    {
        var view = new PetView { framesToSkip = 15 };
        var (place, share) = (new SceneObject(name) { view, view.figure, view.wish }, height / PetAnatomy.Height);
        place.Size = new(height * WidthToHeight, height);
        view.wish.Scale = new(share);
        view.wish.At(-26 * share, -40 * share, Anchors.TopRight);
        view.Pet = pet;
        return view;
    }

    public Pet? Pet
    {
        get => pet;
        set
        {
            (pet, mood, awakeUntil) = (value, "", Clock.Now + FallsAsleepAfter * (1 + Random.Shared.NextDouble()));
            figure.Data = pet == null ? null : PetFigures.Of(pet.Info.Name);
            UpdateLogic();
        }
    }

    /// <summary>Plays once: "Happy" or "Eat". Then the pet goes on as before.</summary>
    /// <returns>How many seconds it takes.</returns>
    public float Play(string action)
    {
        if (pet is not { Unlocked: true })
            return 0;
        (awakeUntil, mood) = (Clock.Now + FallsAsleepAfter, Mood);
        wish.Active = mood == "Hungry" && action != "Eat";
        figure.Play(action).Queue(mood, loop: true);
        return figure.Data!.LengthOf(action);
    }

    string Mood => pet!.IsHungry ? "Hungry" : Clock.Now > awakeUntil ? "Sleep" : "Idle";

    protected override void UpdateLogic()
    {
        wish.Active = pet is { IsHungry: true };
        if (pet == null)
            return;
        (figure.Color, figure.IsFrozen) = pet.Unlocked ? (SKColors.White, false) : (SKColors.Black.Fade(0.78f), true);
        if (mood == (mood = pet.Unlocked ? Mood : "Idle"))
            return;
        // Several pets side by side don't breathe as one.
        figure.Play(mood, loop: true, speed: 0.94f + 0.03f * (int)pet.Info.Name);
    }

    /// <summary>What a hungry pet thinks of.</summary>
    static SceneObject Bubble()
    {
        static SceneObject Part(float size, float x, float y)
        {
            var dot = new SceneObject("part") { new Shape { Fill = new(SKColors.White, Palette.Mist), IsOval = true, Shadow = Shade(7), Touchable = false } };
            dot.Size = new(size);
            return dot.At(x, y);
        }
        return new("wish") { Part(20, -62, -74), Part(32, -44, -50), Part(112, 0, 0), Icon("pet-food", 78) };
    }
}
