/*
 * Shows that something can be steered sideways. View builds two swaying chevrons around the
 * object's centre, and the component asks the Thumb in each frame whether it was used, then
 * removes itself with the whole sign.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>Two chevrons beside what can be led to the sides, until somebody does.</summary>
sealed class SteeringSign(Thumb thumb) : Component
{
    const float Apart = 210, Sway = 40;

    public static SceneObject View(Thumb thumb)
    {
        var sign = new SceneObject("Steering") { new SteeringSign(thumb) };
        foreach (var side in new[] { -1, 1 })
        {
            var line = new Polyline { Width = 20, Color = SKColors.White.Fade(0.8f) };
            // The side mirrors the tip, so each chevron points outwards.
            line.SetPoints([new(0, 36), new(side * 34, 0), new(0, -36)]);
            var chevron = new SceneObject("chevron") { line };
            sign.Add(chevron.At(side * Apart, 0));
            // Sways between 210 and 250 from the centre.
            chevron.MoveBy(new(side * Sway, 0), 0.5f).Ease(Ease.InOutSine).Yoyo();
        }
        return sign;
    }

    protected override void OnFrame()
    {
        if (thumb.WasUsed)
            Object.Destroy();
    }
}
