/*
 * Builds a centred row of digit balloons that pop up one after the other, then bob on without end.
 */
using Game;

namespace Cadrelles;

/// <summary>A number in foil balloons that bob, never in step.</summary>
static class FoilNumber
{
    const int Colours = 4;
    const float Step = 0.62f, Aspect = 4 / 3f, Lean = 5, Bob = 14, ArrivalSeconds = 0.5f, BetweenDigits = 0.12f;

    /// <param name="room">In which all digits fit.</param>
    public static SceneObject View(int number, float height, float room, float delay)
    {
        var digits = $"{number}";
        // Shrinks the digits when the row would outgrow the room. With a room of 680, three digits
        // get at most 680 / 2.06 = 330, while a single one may keep 480.
        height = MathF.Min(height, room / (Step * digits.Length + 0.2f));
        var view = new SceneObject("number");
        for (var i = 0; i < digits.Length; i++)
        {
            var digit = new SceneObject($"digit {digits[i]}") { new Image(Resources.Sprite($"game/Cadrelles/digit-{i % Colours}-{digits[i]}")) { Touchable = false } };
            digit.Size = new(height / Aspect, height);
            digit.Rotation = i % 2 == 0 ? Lean : -Lean;
            digit.Scale = Vector2.Zero;
            digit.ScaleTo(1, ArrivalSeconds).Ease(Ease.OutBack).After(delay + BetweenDigits * i);
            var place = new SceneObject("place") { digit }.At((i - (digits.Length - 1) / 2f) * height * Step, 0);
            // The bob moves the outer object, leaving scale and lean to the digit. Each lasts 0.23
            // s longer than the one before, so they drift apart.
            place.MoveBy(new(0, Bob), 1.7f + 0.23f * i).Ease(Ease.InOutSine).Yoyo();
            view.Add(place);
        }
        return view;
    }
}
