/*
 * Draws the chapter's progress as arched panes and builds a new castle's picture out of a grid of
 * panes. Step makes one pane, lit or dark, and CheerStep adds a glass sound to the base's cheer.
 * Compose fits the grid to the room, hands the panes their cuts of the picture and lets them grow
 * in row by row, with a note as a row begins. The colours come from glass, which Joy and Touch
 * share.
 */
using SkiaSharp;

namespace Game;

/// <summary>Each level lights a pane of the chapter's window, and a new castle is set into the lead pane by pane.</summary>
public sealed partial class CaskelSkin
{
    const float StepWidth = 42, StepHeight = 58;

    public override SceneObject Step(int index, bool isDone)
    {
        // The five colours repeat, so step 5 has the colour of step 0.
        var color = glass[index % glass.Length];
        var pane = new SceneObject("pane")
        {
            new Shape
            {
                Fill = isDone ? new Gradient(color.Toward(SKColors.White, 0.55f), color) : new Gradient(Palette.Hex("#3C4A8E"), Palette.Hex("#28336E")),
                Form = Lancet, Outline = new(6, lead), Touchable = false, Finish = isDone ? Gleam("#90FFFFFF") : null,
            },
        };
        pane.Size = new(StepWidth, StepHeight);
        return pane;
    }

    public override void CheerStep(SceneObject step)
    {
        base.CheerStep(step);
        AudioController.Sounds?.PlayGameSpecificSound("CaskelPane", randomIndex: true);
    }

    /// <summary>From the ground up.</summary>
    public override SceneObject Compose(Sprite ground, Vector2 room, float seconds)
    {
        const float wanted = 190, setSeconds = 0.26f;
        const int notes = 8;
        // Rounding up keeps panes at 190 or less: a room 1000 wide gets 6 columns of about 167.
        var (columns, rows) = ((int)MathF.Ceiling(room.X / wanted), (int)MathF.Ceiling(room.Y / wanted));
        var size = room / new Vector2(columns, rows);
        // The picture covers the room and is cut off at two of its sides.
        var shown = room / (ground.Size * MathF.Max(room.X / ground.Size.X, room.Y / ground.Size.Y));
        var touches = new TouchArea();
        var window = new SceneObject("window") { touches };
        for (var row = 0; row < rows; row++)
        {
            // Rows share the time left after one pane's growth, so that the last pane is set
            // within seconds. With 2.26 seconds and 10 rows, a row begins every 0.2 s; the top one
            // begins at 1.8 s, and its random delay adds less than 0.2 s before the 0.26 s of
            // growth.
            var begin = (seconds - setSeconds) * row / rows;
            touches.After(begin, Ring(row));
            for (var column = 0; column < columns; column++)
            {
                var low = new Vector2(column, row) / new Vector2(columns, rows);
                var pane = new SceneObject("pane")
                {
                    new Shape { Fill = lead, Touchable = false },
                    new SceneObject("glass") { new Image(ground) { Area = new(Shown(low), Shown(low + Vector2.One / new Vector2(columns, rows))), Touchable = false } }.Fill(3, 3, 3, 3),
                };
                pane.Size = size;
                pane.Scale = default;
                pane.ScaleTo(1, setSeconds).Ease(Ease.OutBack).After(begin + Random.Shared.NextSingle() * (seconds - setSeconds) / rows);
                window.Add(pane.At((column + 0.5f) * size.X - room.X / 2, (row + 0.5f) * size.Y - room.Y / 2));
            }
        }
        return window;

        // Maps a part of the room to a part of the picture around its centre. If half the width is
        // shown, 0 becomes 0.25 and 1 becomes 0.75.
        Vector2 Shown(Vector2 part) => new Vector2(0.5f) + (part - new Vector2(0.5f)) * shown;
        static Action Ring(int row) => () => AudioController.Sounds?.PlayGameSpecificSound("CaskelPane", row % notes);
    }

    /// <summary>A pointed arch.</summary>
    static SKPath Lancet(SKRect bounds)
    {
        using var arch = new SKPathBuilder();
        var shoulder = bounds.Top + bounds.Width * 0.72f;
        arch.MoveTo(bounds.Left, bounds.Bottom);
        arch.LineTo(bounds.Left, shoulder);
        arch.QuadTo(bounds.Left, bounds.Top + bounds.Width * 0.2f, bounds.MidX, bounds.Top);
        arch.QuadTo(bounds.Right, bounds.Top + bounds.Width * 0.2f, bounds.Right, shoulder);
        arch.LineTo(bounds.Right, bounds.Bottom);
        arch.Close();
        return arch.Detach();
    }
}
