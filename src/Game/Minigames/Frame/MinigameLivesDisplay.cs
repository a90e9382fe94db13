/*
 * Shows the tries left as a row of hearts. The first call of UpdateLivesDisplay with more than
 * zero creates them, so it must pass the full number; later calls only restyle them.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames;

/// <summary>Hearts below the bar, in games that have several tries. Their number is that of the first call.</summary>
public sealed class MinigameLivesDisplay : Component
{
    const float Size = 84, LostSize = 0.78f;

    readonly List<Image> hearts = [];

    public static SceneObject View(out MinigameLivesDisplay lives)
    {
        lives = new();
        var row = new SceneObject("Lives") { new Row(), lives };
        row.Pivot = new(0, 0.5f);
        return row;
    }

    public void UpdateLivesDisplay(int currentHearts)
    {
        if (hearts.Count == 0)
            for (var i = 0; i < currentHearts; i++)
            {
                hearts.Add(Icon("heart", Size));
                Object.Add(hearts[i].Object);
            }
        for (var i = 0; i < hearts.Count; i++)
        {
            var (heart, isThere) = (hearts[i], i < currentHearts);
            // Scale 1 marks a heart not yet lost, so one that has shrunk isn't animated again.
            // Going from 3 to 2 shrinks only index 2.
            if (heart.Object.Scale.X == 1 && !isThere)
                heart.Object.ScaleTo(LostSize, 0.3f).Ease(Ease.OutBack);
            else if (isThere)
                heart.Object.Scale = Vector2.One;
            heart.Sprite = Resources.Sprite(isThere ? "icons/heart" : "icons/heart-glyph");
            // White leaves the heart's own colours as they are; the glyph of a lost one is tinted
            // with faded ink.
            heart.Color = isThere ? SKColors.White : MinigameSkin.Instance.Ink.Fade(0.35f);
        }
    }
}
