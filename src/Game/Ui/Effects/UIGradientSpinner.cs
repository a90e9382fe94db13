/*
 * Adds angleIncrement to the angle of the UIGradient every 0.15 seconds, until this component is
 * disabled or the gradient is gone.
 */
using System.Collections;

namespace Game;

/// <summary>Turns the gradient on its object step by step. Several begin at different moments.</summary>
public sealed class UIGradientSpinner : Component
{
    const float Pause = 0.15f;

    public float angleIncrement = 10;

    protected override void OnEnabled() => StartRoutine(Spin());

    IEnumerator Spin()
    {
        yield return Wait.Seconds(Random.Shared.NextSingle());
        while (Enabled && Get<UIGradient>() is { } gradient)
        {
            Turn(gradient);
            yield return Wait.Seconds(Pause);
        }
    }

    void Turn(UIGradient gradient)
    {
        gradient.m_angle += angleIncrement;
        // Keeps the angle from growing without end: 175 + 10 becomes -175.
        if (gradient.m_angle >= 180)
            gradient.m_angle -= 360;
        gradient.Refresh();
    }
}
