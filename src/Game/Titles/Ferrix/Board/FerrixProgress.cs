/*
 * Shows the pets at home as a number and as a bar that fills towards a house. View builds the
 * parts and wires the tap, and Show works out text, width, colour and door from the counts it is
 * given. No count is kept here, so a change is visible only after another call of Show.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>How many pets are home, on the way to the house. A tap says it in words.</summary>
public sealed class FerrixProgress : Component
{
    const float Width = 300, Height = 72, HouseWidth = 116, FillSeconds = 1;

    readonly Label text = Caption(size: 46, name: "amount");
    readonly SceneObject fill = new("fill") { new Shape { Fill = new(Palette.Hex("#15858E"), Palette.Hex("#0C6E7B")), Radius = Shape.Round, Touchable = false } };
    readonly SceneObject refill = Icon("paw", 34, Palette.Ink.Fade(0.45f)).Object;
    ShelterHouse house = null!;

    /// <summary>Where the pets trot to.</summary>
    public SceneObject House => house.Object;

    public static FerrixProgress View(Action clicked)
    {
        var progress = new FerrixProgress { house = ShelterHouse.View(HouseWidth) };
        var (bar, button) = (new SceneObject("Progress"), new PushButton { Clicked = clicked });
        // Fixed at its left end, so that a wider fill grows to the right only.
        progress.fill.Pivot = new(0, 0.5f);
        progress.fill.Size = new(0, Height - 16);
        progress.text.Wraps = false;
        foreach (var part in new Component[] { progress, button, new ButtonSound(), new Shape { Fill = Palette.Cream.Fade(0.94f), Radius = Shape.Round, Shadow = Shade(8) } })
            bar.Add(part);
        bar.Add(progress.fill.At(8, 0, Anchors.Left));
        bar.Add(progress.text.Object.At(-40, 0));
        bar.Add(progress.refill.At(-HouseWidth * 0.5f - 26, 0, Anchors.Right));
        bar.Add(progress.House.At(-HouseWidth * 0.42f, -14, Anchors.BottomRight));
        bar.Size = new(Width, Height);
        return progress;
    }

    /// <param name="isMore">Others are still to come.</param>
    public void Show(int home, int all, bool isMore, bool skipAnimation = false)
    {
        const float room = Width - HouseWidth * 0.6f - 16;
        text.Text = $"{home}/{all}";
        refill.Active = isMore;
        // Room is 214.4. With 1 of 4 that gives 53.6, which is raised to the fill's height of 56
        // to keep the round ends whole. None at home gives 0, and more than all stops at the full
        // room.
        var width = all > 0 ? MathF.Min(1, (float)home / all) * room : 0;
        fill.SizeTo(new(home > 0 ? MathF.Max(width, fill.Height) : 0, fill.Height), skipAnimation ? 0 : FillSeconds);
        // From half on the fill lies behind the number: 2 of 4 is white, 1 of 4 dark.
        text.Color = home * 2 >= all && home > 0 ? SkiaSharp.SKColors.White : Palette.Ink;
        if (skipAnimation || home == 0)
            return;
        Object.Jump(15, 0.5f);
        House.Jump(24, 0.5f);
        house.Open(true);
        // The door shuts again after the arrival, unless all are home.
        After(0.9f, () => house.Open(home >= all));
        ParticleEffects.StarBurst.PlayOn(House);
    }
}
