/*
 * Answers a touch with six short-lived panes around it and a single note chosen by its height. The
 * panes take random colours from glass, fade in and out in turn, and are destroyed when their
 * sequence ends.
 */
using SkiaSharp;

namespace Game;

/// <summary>Where the lobby's window is touched, its panes light up one after the other, higher ones with a higher note.</summary>
public sealed partial class CaskelSkin
{
    static readonly (float X, float Y, float Turn)[] neighbours = [(0, 0, -14), (92, 34, 24), (-88, 48, -40), (-46, -92, 12), (64, -84, 52), (4, 112, 80)];

    public override void Touch(SceneObject ground, Vector2 place)
    {
        const float size = 104, between = 0.05f, rise = 0.09f, fall = 0.7f;
        const int notes = 8;
        foreach (var (i, (x, y, turn)) in neighbours.Index())
        {
            var light = new Shape { Fill = glass[Random.Shared.Next(glass.Length)].Toward(SKColors.White, 0.2f), Radius = 10, Alpha = 0, Touchable = false };
            var pane = new SceneObject("light") { light };
            (pane.Size, pane.Rotation) = (new(size, size * 1.2f), turn);
            ground.Add(pane);
            pane.ScreenPosition = place + new Vector2(x, y);
            // Later panes start later and stay dimmer: the last waits 0.25 s, reaches 0.45 and is
            // gone after 1.04 s.
            new Sequence().Wait(between * i).Append(light.FadeTo(0.95f - 0.1f * i, rise)).Append(light.FadeTo(0, fall)).On(pane).Then(pane.Destroy);
        }
        // Mid-screen gives note 4; the very top would give 8 and is held at 7.
        AudioController.Sounds?.PlayGameSpecificSound("CaskelPane", (int)Math.Clamp((place.Y / Screen.Points.Y + 0.5f) * notes, 0, notes - 1));
    }
}
