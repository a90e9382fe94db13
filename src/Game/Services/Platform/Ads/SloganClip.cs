/*
 * Builds the middle of a clip from a picture on a stage of rays and a slogan below it, each moving
 * in with an Arrival of its own.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>What a game is about, as a picture and in a sentence.</summary>
static class SloganClip
{
    public const float PictureSize = 640;
    const float TextWidth = 920, TextSize = 88;

    public static SceneObject View(SceneObject picture, string slogan)
    {
        // The longer side decides, so that the picture fits a square of 640: one of 1280 by 960
        // gets the scale 0.5 and shows as 640 by 480.
        picture.Scale = new(PictureSize / MathF.Max(picture.Width, picture.Height));
        var text = Caption(slogan, TextSize, "slogan");
        (text.Color, text.Outline) = (SKColors.White, new(9, Palette.Night));
        text.Object.Width = TextWidth;
        text.Object.Add(new Arrival(1.6f, fromY: -260));
        var stage = new SceneObject("stage") { Rays(PictureSize * 1.5f, Palette.Gold.Fade(0.5f), 10), picture, new Arrival(0.7f, fromY: 300), new Beckoning() };
        return new SceneObject("story") { stage.At(0, 110), text.Object.At(0, -400) };
    }
}
