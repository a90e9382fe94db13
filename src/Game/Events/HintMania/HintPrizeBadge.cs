/*
 * Puts a gift disc on the top right corner of the hint button and shows or hides it, with a pop
 * and a burst of stars only when it newly appears.
 */
using static Game.Look;

namespace Game;

/// <summary>The gift on the hint button while a hint's prize waits.</summary>
public sealed class HintPrizeBadge : Component
{
    const float Radius = 40, PopSeconds = 0.4f;

    public static HintPrizeBadge On(SceneObject hint, Action clicked)
    {
        var (badge, disc) = (new HintPrizeBadge(), Disc("HintPrize", "gift", Radius));
        disc.Clicked = clicked;
        disc.Object.Add(badge);
        // Starts hidden, so that the first CheckShowButton(true) counts as new and plays the
        // effect.
        disc.Object.Active = false;
        hint.Add(disc.Object.At(0, 0, Anchors.TopRight));
        return badge;
    }

    public void CheckShowButton(bool hasPrize)
    {
        // Must be read before Active is set, or no prize would ever look new.
        var isNew = hasPrize && !Object.Active;
        Object.Active = hasPrize;
        if (!isNew)
            return;
        Object.Scale = Vector2.Zero;
        Object.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
        ParticleEffects.StarBurst.PlayOn(Object.Parent!, Object.Position);
    }
}
