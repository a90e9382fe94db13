using SkiaSharp;
using static Game.Look;

namespace Game;

static class DailyChallengeStars
{
    /// <summary>Three stars, so many of them golden.</summary>
    /// <param name="isFaint">Those that are still to be won hardly show.</param>
    public static SceneObject Row(int won, float size, float spacing = 0, bool isFaint = false)
    {
        var row = new SceneObject("Stars") { new Row { Spacing = spacing } };
        for (var i = 0; i < DailyChallengeEconomy.MostStars; i++)
            row.Add(i < won ? Icon("star", size) : Icon("star-empty", size, SKColors.White.Fade(isFaint ? 0.3f : 1)));
        return row;
    }
}
