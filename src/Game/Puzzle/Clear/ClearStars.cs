/*
 * Builds three stars around a card's top middle and lets them spring into view in turn. View makes
 * them at zero scale, and Play can then be called whenever the card is to celebrate. Both go by
 * the order of the places table, which Play matches with the children of its object by index.
 */
using static Game.Look;

namespace Game;

/// <summary>Three stars that land on a card's upper edge, one after the other.</summary>
public sealed class ClearStars : Component
{
    const float First = 0.35f, Between = 0.22f, Landing = 0.4f;

    /// <summary>
    /// Offsets from the top middle, in order of landing. The middle star is larger and upright, its
    /// neighbours lean by 14 either way.
    /// </summary>
    static readonly (float X, float Y, float Size, float Turn)[] places = [(-225, -8, 200, 14), (0, 46, 290, 0), (225, -8, 200, -14)];

    public static SceneObject View(ClearStars stars)
    {
        var view = new SceneObject("stars") { stars, new LayoutItem { Ignored = true } };
        foreach (var (x, y, size, turn) in places)
        {
            var star = Icon("star", size).Object.At(x, y);
            star.Rotation = turn;
            star.Scale = Vector2.Zero;
            view.Add(star);
        }
        return view.At(0, 0, Anchors.Top);
    }

    public void Play()
    {
        // The starts lie at 0.35, 0.57 and 0.79 seconds, so the last star has landed after 1.19.
        for (var i = 0; i < places.Length; i++)
        {
            var star = Object.Children[i];
            // Back to nothing first, so that playing again starts from the same state.
            star.Scale = Vector2.Zero;
            star.ScaleTo(1, Landing).Ease(Ease.OutBackBy(2.4f)).After(First + Between * i).Then(() =>
            {
                ParticleEffects.StarBurst.PlayOn(star);
                AudioController.Sounds?.PlayGameSpecificSound("Star", 0);
            });
        }
    }
}
