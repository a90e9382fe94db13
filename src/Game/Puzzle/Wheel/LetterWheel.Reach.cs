namespace Game;

/// <summary>Which letter a finger means.</summary>
public sealed partial class LetterWheel
{
    const float LargestTouch = 115, TouchShare = 0.475f, LargestPass = 100, PassShare = 0.62f;

    /// <summary>Points of the screen from a letter's middle.</summary>
    float touchReach, passReach;

    /// <summary>The place of the letter that a finger means which presses, turns or rests here; −1 for none, and while they are being mixed.</summary>
    public int IsInAnyTile(Vector2 point) => Within(touchReach, point);

    /// <summary>The same for a finger that goes on: a straight way between two letters leads close by those between them.</summary>
    public int IsOnAnyTile(Vector2 point) => Within(passReach, point);

    int Within(float reach, Vector2 point) => isShuffling || WheelSwipe.instance is not { letterPositions: var places } ? -1
        : Enumerable.Range(0, places.Count).FirstOrDefault(p => Vector2.Distance(places[p], point) < reach, -1);

    /// <summary>As far as neither the neighbours nor the ways between them allow more.</summary>
    void MeasureReach()
    {
        var (sin, cos) = MathF.SinCos(MathF.PI / tileStrings.Count);
        var radius = Rules.GetWordPanRadius(0);
        var (neighbour, way) = (2 * radius * sin, 2 * radius * sin * sin);
        touchReach = MathF.Min(LargestTouch, TouchShare * neighbour) * centerPoint.ScreenScale;
        passReach = MathF.Min(LargestPass, PassShare * way) * centerPoint.ScreenScale;
    }
}
