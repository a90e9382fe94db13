using System.Collections;

namespace Game;

/// <summary>Shakes something every few seconds for as long as its own object is seen, to catch the player's eye.</summary>
public sealed class Shaking(SceneObject shaken) : Component
{
    const float Degrees = 14, Seconds = 0.7f, ShortestPause = 3, LongestPause = 9;

    protected override void OnEnabled() => StartRoutine(Shake());

    IEnumerator Shake()
    {
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(ShortestPause, LongestPause, Random.Shared.NextSingle()));
            yield return shaken.ShakeRotation(Degrees, Seconds, vibrato: 8, randomness: 10);
        }
    }
}
