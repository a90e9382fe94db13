/*
 * Draws chapter steps as sheep and uncovers a picture as if it were knitted. Step and CheerStep
 * serve the single steps, while Compose raises the cloth in twelve rows and moves the needles
 * built by Knitting along with it.
 */
using SkiaSharp;

namespace Game;

/// <summary>Each level brings a sheep home to the chapter's flock, and a new pullover is knitted row by row.</summary>
public sealed partial class RavelleSkin
{
    const float StepHeight = 58;

    static SceneObject? Sheep(float height)
    {
        // Without the sprite there is no sheep, and Step hands the null on to its caller.
        if (Resources.Sprite("game/Ravelle/sheep") is not { } picture)
            return null;
        var sheep = new SceneObject("sheep") { new Image(picture) { Touchable = false } };
        // The width follows the picture's proportions: 200 by 100 at height 58 becomes 116 wide.
        sheep.Size = new(height * picture.Size.X / picture.Size.Y, height);
        return sheep;
    }

    /// <summary>Those to come are shadows on the meadow.</summary>
    public override SceneObject? Step(int index, bool isDone)
    {
        var sheep = Sheep(StepHeight);
        if (!isDone)
            sheep?.Get<Image>()!.Color = Palette.Hex("#0E3A20").Fade(0.4f);
        return sheep;
    }

    public override Shape StepGround() => new() { Fill = new(Palette.Hex("#8FCB62"), Palette.Hex("#4B9F55")), Radius = 26, Touchable = false, Finish = Seam(7, 3, Palette.Hex("#C8EAA0"), 26) };

    public override void CheerStep(SceneObject step)
    {
        base.CheerStep(step);
        step.Jump(36, 0.5f, 2);
        AudioController.Sounds?.PlayGameSpecificSound("Harvest", randomIndex: true);
    }

    /// <summary>The needles run to and fro over the row that they knit.</summary>
    public override SceneObject Compose(Sprite ground, Vector2 room, float seconds)
    {
        const int rows = 12, notes = 12;
        var cloth = new Image(ground) { Fit = ImageFit.Cover, Fill = ImageFill.Up, Amount = 0, Touchable = false };
        var needles = new SceneObject("needles") { Knitting(1), Knitting(-1) }.At(0, -room.Y / 2);
        var view = new SceneObject("pullover") { new SceneObject("cloth") { cloth }.Fill(), needles };
        view.Size = room;
        for (var row = 0; row < rows; row++)
        {
            // Fixed for each turn of the loop, because the callbacks run later and share row,
            // which has reached 12 by then.
            var (next, side) = (row + 1, row % 2 == 0 ? 1 : -1);
            // All rows are scheduled at once. With 6 seconds in total, row 3 starts at 1.5 and
            // raises the cloth from 3/12 to 4/12 in half a second.
            cloth.After(seconds * row / rows, () =>
            {
                Tweens.To(() => cloth.Amount, value => cloth.Amount = value, (float)next / rows, seconds / rows).On(view);
                needles.MoveTo(new(side * room.X * 0.3f, room.Y * next / rows - room.Y / 2), seconds / rows);
                // Runs from 1 to 11 and falls back to 0 with the last row.
                AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", next % notes);
            });
        }
        // The last row ends at this same moment, so the needles vanish from a finished cloth.
        cloth.After(seconds, needles.Destroy);
        return view;
    }

    /// <summary>
    /// Side is 1 or -1 and mirrors the needle: its knob, tilt and offset change ends, so the two
    /// cross.
    /// </summary>
    static SceneObject Knitting(int side)
    {
        var needle = new SceneObject("needle") { new Shape { Fill = new(Palette.Hex("#F6D79C"), Palette.Hex("#C88E4A")), Radius = Shape.Round, Shadow = new(10, 10, shadow), Touchable = false } };
        var knob = new SceneObject("knob") { new Shape { Fill = Palette.Hex(side > 0 ? "#B4325F" : "#3FAAA6"), IsOval = true, Touchable = false } };
        (needle.Size, knob.Size) = (new(420, 22), new(54));
        needle.Add(knob.At(0, 0, side > 0 ? Anchors.Right : Anchors.Left));
        needle.Rotation = side * 24;
        return needle.At(side * 150, 60);
    }
}
