/*
 * Draws one panel with an animal, a title and a meter of stars. The share of stars decides the
 * look: below 1 the animal is only a tinted shape and the title stays general, from 1 on it shows
 * its colours and its name. Without an animal a paw and a promise of more take their place.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>An animal still to be earned, and the way there in stars.</summary>
static class ZooGoal
{
    const float Height = 170, AnimalSize = 130, BarHeight = 52;

    static readonly SKColor shade = Palette.Hex("#3A4470");

    /// <param name="tile">Null when there is none left.</param>
    public static SceneObject View(ZooTile? tile, int stars, int needed, float width)
    {
        var barWidth = width - AnimalSize - 120;
        // At least 1 is divided by, so a goal of 0 can't break it. 30 of 120 stars give 0.25, and
        // 130 of 120 are held at 1.
        var share = Math.Clamp((float)stars / Math.Max(1, needed), 0, 1);
        var bar = Meter.View("Progress", barWidth, BarHeight);
        bar.Show(stars, needed);
        bar.Object.Add(Icon("star", 84).Object.At(0, 4, Anchors.Left));
        var title = Heading(tile == null ? Localization.Localize("coming_soon_upper", "COMING SOON") : share < 1 ? Localization.Localize("next_animal_upper", "YOUR NEXT ANIMAL") : tile.Title, 42);
        title.Object.Size = new(barWidth, 54);
        var view = new SceneObject("Goal")
        {
            Field(),
            tile == null ? Icon("paw", AnimalSize).Object.At(90, 0, Anchors.Left) : Icon(tile.Icon, AnimalSize, share < 1 ? shade : null).Object.At(90, 0, Anchors.Left),
            title.Object.At(70, 34),
            bar.Object.At(70, -30),
        };
        view.Size = new(width, Height);
        return view;
    }
}
