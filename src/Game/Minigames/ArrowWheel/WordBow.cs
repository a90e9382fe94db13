using Game;
using SkiaSharp;

namespace QMB.Minigames.ArrowWheel;

/// <summary>Is drawn with an arrow on it; the string snaps at a shot, and soon there is another one.</summary>
sealed class WordBow : Component
{
    public const float Length = 205;
    const float ArrowScale = 0.8f, HalfWidth = 344, StringEnds = -76, Drawn = -190, Loose = -96, RedrawTime = 0.22f;

    readonly Polyline bowstring = new() { Width = 10, Color = Palette.Hex("#FFF4DC") };
    readonly SceneObject staticArrow = Arrow();
    float nock = Drawn, speed;
    bool isDrawn = true;

    public static WordBow View()
    {
        var bow = new WordBow();
        var view = new SceneObject("Bow") { bow, new SceneObject("String") { bow.bowstring }, MinigamePictures.View("bow"), bow.staticArrow };
        view.Size = new(780, 240);
        return bow;
    }

    /// <summary>Its place is that of its tip.</summary>
    public static SceneObject Arrow()
    {
        var arrow = MinigamePictures.View("arrow", ArrowScale);
        arrow.Pivot = new(0.5f, 0.934f);
        return arrow;
    }

    /// <summary>Where each arrow begins its flight, also one that is shot while the string still swings.</summary>
    public Vector2 Tip => Object.Position + new Vector2(0, Drawn + Length);

    public void OnFire()
    {
        staticArrow.Active = isDrawn = false;
        After(RedrawTime, () => staticArrow.Active = isDrawn = true);
        Object.PunchPosition(new(0, 14), 0.25f, 3);
    }

    protected override void OnFrame()
    {
        // A spring that is pulled to where the string wants to be.
        var goal = isDrawn ? Drawn : Loose;
        speed = (speed + (goal - nock) * 900 * Clock.Delta) * MathF.Exp(-14 * Clock.Delta);
        nock += speed * Clock.Delta;
        if (MathF.Abs(speed) < 1 && MathF.Abs(goal - nock) < 0.5f)
            (nock, speed) = (goal, 0);
        bowstring.SetPoints([new(-HalfWidth, StringEnds), new(0, nock), new(HalfWidth, StringEnds)]);
        staticArrow.Position = new(0, nock + Length);
    }
}
