/*
 * Builds a hand that taps in a loop, with its fingertip as pivot, so that placing the object
 * places the fingertip.
 */
using Game;

namespace Zentivo;

/// <summary>Taps with its fingertip where it stands.</summary>
static class TappingHand
{
    const float Height = 230;

    public static SceneObject View()
    {
        var hand = new SceneObject("Hand") { Pivot = Hand.Fingertip, Content = { new Figure(Hand.Data) { Touchable = false }.Play("Tap", loop: true) } };
        // Keeps the figure's proportions: one of 100 by 200 becomes 115 by 230.
        hand.Size = new(Height * Hand.Data.Size.X / Hand.Data.Size.Y, Height);
        return hand;
    }
}
