/*
 * Paints one street in different palettes. Paint lays the sky over the room, then houses, café and
 * pavement in one layer that can be blurred as a whole, and last the paving stones if the palette
 * is clear. Along repeats houses and café sideways in blocks, so the width is free, but their
 * heights are fixed numbers made for an upright room 1920 high. A wide room therefore moves the
 * street up instead of scaling it.
 */
using SkiaSharp;
using static Content.Art.Solid;

namespace Content.Art.Titles.Ombrel;

/// <summary>A street with a café, as one sees it through a window: dark and wet, or in gold when the rain is over.</summary>
/// <param name="Sky">From top to bottom.</param>
/// <param name="Lamp">The warm light of windows, from its middle to its edge.</param>
/// <param name="Cold">Of the other windows.</param>
sealed record Street(string[] Sky, string[] Wall, string Ledge, string[] Lamp, string Cold, string Shop, string[] Ground, bool IsClear = false)
{
    const float Block = 1080, Pavement = 1430;

    /// <summary>
    /// Static fields are set in the order of the text, so Rain has to stand before the three
    /// evenings that copy it. They keep its Lamp and its IsClear, which is false.
    /// </summary>
    public static readonly Street Rain = new(["#10262F", "#27495A", "#4A7480"], ["#16323F", "#21434F"], "#2C5462", ["#FFF0B8", "#FFC45E", "#D98432"], "#35626F", "#12303A", ["#36606C", "#142E38"]);

    public static readonly Street Gold = new(["#2C5C7C", "#8C9A9C", "#FFC878", "#FFE6A8"], ["#3A6478", "#8A6A52"], "#FFDC9A", ["#FFF0B8", "#FFC45E", "#D98432"], "#5C8A9A", "#5A4032",
        ["#E0A45C", "#8A5A44", "#2A3A44"], IsClear: true);

    /// <summary>The same evening in other colours.</summary>
    public static readonly Street Violet = Rain with { Sky = ["#1B1836", "#3A3560", "#6A628C"], Wall = ["#231F42", "#35305A"], Ledge = "#4A4474", Cold = "#55508A", Shop = "#1E1A3A", Ground = ["#575080", "#201C3C"] };
    public static readonly Street Green = Rain with { Sky = ["#0E2A26", "#25504A", "#50807A"], Wall = ["#143430", "#20483F"], Ledge = "#2C5C52", Cold = "#3A6E62", Shop = "#102E28", Ground = ["#3A6A60", "#12302A"] };
    public static readonly Street Rose = Rain with { Sky = ["#2A1A2C", "#5A3A50", "#94707C"], Wall = ["#33202F", "#4C3244"], Ledge = "#664A5C", Cold = "#74586C", Shop = "#2C1A28", Ground = ["#74565E", "#2C1C28"] };

    /// <param name="blur">How far it is out of focus.</param>
    public void Paint(SKCanvas canvas, SKRect room, float blur)
    {
        var isWide = room.Width > room.Height;
        // The sky is measured in the room and is painted before the move below, so it fills a wide
        // room from its top edge.
        canvas.DrawRect(room, Brush.Down(room.Top, room.Top + room.Height * (IsClear ? .62f : .73f), Sky));
        canvas.Save();
        // Of the tall houses a wide window shows the lower half.
        if (isWide)
            canvas.Translate(0, -620);
        // Without blur the paint is null and the layer is a plain one, so the restores below match
        // in both cases.
        using var focus = blur > 0 ? new SKPaint { ImageFilter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp) } : null;
        canvas.SaveLayer(focus);
        // Each block has its own seed, 11, 18, 25 and so on, so neighbours differ while a repeated
        // painting is the same. All houses come before any café, because they reach 40 beyond
        // their block and would cover the next café's edge.
        Along(canvas, room, block => Houses(canvas, new(11 + block * 7)));
        Along(canvas, room, _ => Cafe(canvas));
        canvas.DrawRect(room.Left, Pavement, room.Width, 900, Brush.Down(Pavement, 1920, Ground));
        // The remainders scatter the reflections without a random source: number 3 lies at 1500 +
        // 201 % 200 = 1501 and has the half height 70 + 111 % 90 = 91. Each fourth one is cold.
        for (var i = 0; i < room.Width / 42; i++)
            canvas.DrawOval(room.Left + 20 + i * 42, 1500 + i * 67 % 200, 13, 70 + i * 37 % 90, Brush.Fill(i % 4 == 3 ? "#508AD0D8" : IsClear ? "#80FFE6A0" : "#5CFFC870"));
        canvas.Restore();
        // The blurred layer is closed by now, so the stones stay sharp, but the move for a wide
        // room still holds for them.
        if (IsClear)
            Stones(canvas, room);
        canvas.Restore();
    }

    static void Along(SKCanvas canvas, SKRect room, Action<int> paint)
    {
        // Floor, and not a bare cast, matters left of zero: a room from -200 to 1280 needs blocks
        // -1, 0 and 1, while a cast would start at 0.
        for (var block = (int)MathF.Floor(room.Left / Block); block * Block < room.Right; block++)
            canvas.At(block * Block, 0, 0, () => paint(block));
    }

    void Houses(SKCanvas canvas, Random random)
    {
        foreach (var (x, width, top) in new[] { (-40f, 330f, 360f), (270, 250, 560), (500, 260, 470), (740, 380, 300) })
        {
            canvas.DrawRect(x, top, width, 900, Brush.Down(top, top + 700, Wall));
            canvas.DrawRect(x - 8, top, width + 16, 16, Brush.Fill(Ledge));
            for (var i = 0; i < 12; i++)
            {
                // Three columns and four rows: window 7 is in column 1 of row 2. In a house 330
                // wide the columns start 36, 141 and 246 from its left side.
                var (left, upper) = (x + 36 + i % 3 * (width - 120) / 2, top + 56 + i / 3 * 136);
                // One number is drawn per window whatever the palette, so the same windows are lit
                // in each evening. About half are warm, and about three quarters when it is clear.
                canvas.DrawRect(left, upper, 46, 80, Brush.Fill(random.Next(4) switch { 0 => "#FFC870", 1 => "#FFE3A0", 2 when IsClear => "#FFDB8A", _ => Cold }));
                if (IsClear)
                    Frame(canvas, left, upper, hasFlowers: i % 4 == 1);
            }
        }
    }

    static void Frame(SKCanvas canvas, float left, float upper, bool hasFlowers)
    {
        canvas.DrawRect(left - 7, upper + 80, 60, 9, Brush.Fill("#FFE6B0"));
        canvas.DrawRect(left - 5, upper - 9, 56, 9, Brush.Fill("#C08A5C"));
        canvas.DrawRect(left + 21, upper, 4, 80, Brush.Fill("#90704A30"));
        canvas.DrawRect(left, upper + 30, 46, 4, Brush.Fill("#90704A30"));
        // Without flowers the condition fails at once and the loop does nothing.
        for (var i = 0; hasFlowers && i < 4; i++)
            canvas.DrawCircle(left + 4 + i * 13, upper + 76, 9, Brush.Fill(i % 2 == 0 ? "#E0604A" : "#5C8A4A"));
    }

    /// <summary>Three lit windows below a striped awning.</summary>
    void Cafe(SKCanvas canvas)
    {
        canvas.DrawRect(0, 960, Block, 480, Brush.Fill(Shop));
        for (var i = 0; i < 3; i++)
        {
            // The windows start at 40, 385 and 730, and the last ends at 1040, which leaves 40 on
            // both sides of the block.
            var left = 40 + i * 345f;
            canvas.DrawRect(left, 1060, 310, 340, Brush.Glow(left + 155, 1150, 300, Lamp));
            canvas.DrawRect(left + 148, 1060, 12, 340, Brush.Fill("#7A4A24"));
            canvas.DrawRect(left, 1310, 310, 90, Brush.Fill("#8A5228"));
            canvas.DrawCircle(left + 80, 1118, 24, Brush.Fill("#FFFFFF"));
            canvas.DrawCircle(left + 232, 1118, 24, Brush.Fill("#FFFFFF"));
        }
        // Eighteen stripes of 60 fill the block exactly, and their even number lets the two
        // colours go on alternating in the next block.
        for (var i = 0; i < 18; i++)
            canvas.DrawPath(Trace($"M{i * 60} 960 H{i * 60 + 60} V1040 Q{i * 60 + 30} 1078 {i * 60} 1040 Z"), Brush.Fill(i % 2 == 0 ? "#1E6E78" : "#DCEBE8"));
    }

    static void Stones(SKCanvas canvas, SKRect room)
    {
        for (var row = 0; row < 9; row++)
        {
            // Rows grow towards the viewer: the first has stones 130 wide and 30 high, the last
            // 202 and 70.
            var (width, top, height) = (130 + row * 9, 1436 + row * (34 + row * 3.2f), 30 + row * 5f);
            // Odd rows start half a stone further left, and the one extra stone fills the gap
            // which that leaves at the right.
            for (var i = 0; i * width < room.Width + width; i++)
                canvas.DrawRoundRect(SKRect.Create(room.Left + (i - row % 2 * .5f) * width, top, width - 10, height), 10, 10, Brush.Fill(i * 7 % 3 == 0 ? "#30FFF0C0" : "#18FFE6A0"));
        }
    }
}
