/*
 * Builds and animates what lies under one cell's foil. View makes the scene object with a gold
 * face, the writing and a stamp, and has Fill choose pictures and words from the content, which go
 * through Show and Write into the text object. Gold and stamp stay inactive until Pay is called,
 * so a paying cell can't be told from its looks before. Pay may only follow View, which gives the
 * stamp its picture and size.
 */
using Game;
using SkiaSharp;

namespace Rubblon;

/// <summary>What a cell shows when its foil is off. All look alike until the card is finished; then those that pay turn gold.</summary>
sealed class ScratchCellDisplay : Component
{
    const float Line = 9, Margin = 14, SignSize = 200, StampScale = 0.46f;

    readonly SceneObject text = new SceneObject("text").Fill(), gold = new SceneObject("gold") { Active = false }.Fill(), stamp = new SceneObject("stamp") { Active = false };

    public static ScratchCellDisplay View(CellContent content, CardPrint.Cell place, CardPrint print, bool isBonus)
    {
        var (cell, ink) = (new ScratchCellDisplay(), print.InkColor);
        // The rays are painted on a face 9 units smaller on each side, the width of the outline,
        // so that they don't run over its ink.
        cell.gold.Add(new Shape
        {
            Fill = Palette.Gold, Form = bounds => Outline(place.Outline(bounds)), Outline = new(Line, ink), Finish = new((canvas, bounds) => PaintRays(canvas, place.Outline(SKRect.Inflate(bounds, -Line, -Line)))), Touchable = false,
        });
        cell.stamp.Add(new Image(Resources.Sprite("game/Rubblon/stamp")) { Touchable = false });
        (cell.stamp.Size, cell.stamp.Scale) = (new(200), new(StampScale));
        var view = new SceneObject("content") { cell, cell.gold, cell.text, (isBonus ? cell.stamp.At(8, 14, Anchors.TopRight) : cell.stamp.At(-16, -12, Anchors.TopRight)) };
        view.Size = new(place.Width, place.Height);
        view.Pivot = new(0, 1);
        cell.Fill(content, place, ink, isBonus);
        // The whole content starts hidden as well; whoever holds the cell has to activate it.
        view.Active = false;
        return cell;

        static SKPath Outline(SKRoundRect outline)
        {
            // Detach hands the finished path to the caller, so disposing of the builder here
            // doesn't touch it.
            using var path = new SKPathBuilder();
            path.AddRoundRect(outline);
            return path.Detach();
        }
    }

    void Fill(CellContent content, CardPrint.Cell place, SKColor ink, bool isBonus)
    {
        var (amount, height) = ("$" + RubblonGameMode.Money(content.Cents), place.Height);
        // A bonus cell shows its word and amount whatever its sign is, hence the return before the
        // switch.
        if (isBonus)
        {
            Write(Localization.Localize("rvk_bonus", "BONUS"), 42, 44, ink, Look.Body);
            Write(amount, 62, -12, ink);
            return;
        }
        switch (content.Sign)
        {
            case CellSign.Note:
                Show("note", 26, 1.05f);
                // Lines are placed from the middle of the cell, so 40 - height / 2 keeps the
                // amount 40 units from the edge at any height: in a cell 200 high it is -60, with
                // the edge at -100.
                Write(RubblonGameMode.Money(content.Cents), 56, 40 - height / 2, ink);
                break;
            case CellSign.Burning:
                Show("burning", 8, 0.95f);
                Write($"2 × {RubblonGameMode.Money(content.Cents)}", 44, 40 - height / 2, ink);
                break;
            case CellSign.Gem:
                Show("gem", 24, 1.15f);
                Write("× 3", 52, 40 - height / 2, ink);
                break;
            // Stars, dice and other signs without a case of their own show only their picture, no
            // amount. The sprite is found by the sign's name in lower case, so a new sign needs a
            // sprite called the same.
            case not CellSign.None:
                Show($"{content.Sign}".ToLowerInvariant(), 0, 1);
                break;
            default:
                if (content.Number is not { } number)
                {
                    // Without a number the amount stands alone and grows with the cell up to 74: a
                    // width of 200 gives 62, and from about 239 on the limit holds.
                    Write(amount, MathF.Min(place.Width * 0.31f, 74), 0, ink);
                    break;
                }
                // Three digits need the smaller size to fit in the same cell.
                Write($"{number}", number > 99 ? 70 : 100, 26, ink);
                Write(amount, 45, 42 - height / 2, ink);
                break;
        }
    }

    void Write(string words, float size, float y, SKColor ink, Font? font = null)
    {
        var label = new Label(words) { Font = font ?? Look.Display, Color = ink, Touchable = false };
        label.FitLine(size, size / 3);
        var line = new SceneObject("line") { label };
        // Stretched across the cell, the line takes its width from it less 28, which leaves a
        // margin of 14 on either side.
        line.Anchors = Anchors.StretchMiddle;
        (line.SizeDelta, line.Position) = (new(-2 * Margin, size * 1.1f), new(0, y));
        text.Add(line);
    }

    void Show(string sign, float y, float scale)
    {
        var picture = new SceneObject(sign) { new Image(Resources.Sprite($"game/Rubblon/{sign}")) { Touchable = false } };
        (picture.Size, picture.Scale) = (new(SignSize), new(scale));
        text.Add(picture.At(0, y));
    }

    /// <summary>Gets its stamp: it is part of the prize.</summary>
    public void Pay()
    {
        const float swell = 1.05f, seconds = 0.5f;
        gold.Active = stamp.Active = true;
        // The stamp comes down from 2.4 × 0.46, about 1.1, to its own scale within 0.16 seconds.
        // The text begins to swell after 0.2, when the stamp has landed.
        stamp.Scale = new(2.4f * StampScale);
        stamp.ScaleTo(StampScale, 0.16f).Ease(Ease.InQuad);
        text.ScaleTo(swell, seconds).Ease(Ease.InOutSine).Yoyo().After(0.2f);
    }

    /// <summary>
    /// Twelve wedges turned by 30 degrees each fill the circle. A wedge is 52 wide at a length of
    /// 200, about 15 degrees, so light and plain gold take turns in nearly equal parts.
    /// </summary>
    static void PaintRays(SKCanvas canvas, SKRoundRect face)
    {
        const int count = 12;
        using var light = Brush.Fill("#60FFF0B8");
        canvas.Save();
        // Has to come before the canvas is moved, since the face is given in the cell's own
        // coordinates. Restore takes back the clip, the shift and the turns together.
        canvas.ClipRoundRect(face, antialias: true);
        canvas.Translate(face.Rect.MidX, face.Rect.MidY);
        using var ray = SKPath.ParseSvgPathData("M0 0L-26 -200L26 -200Z");
        for (var i = 0; i < count; i++)
        {
            // The turns add up from one ray to the next, so the angle must stay a single step and
            // not i times it.
            canvas.RotateDegrees(360f / count);
            canvas.DrawPath(ray, light);
        }
        canvas.Restore();
    }
}
