using Game;
using SkiaSharp;

namespace Rubblon;

/// <summary>Where a kind of card has its cells, and the colours of its print.</summary>
public sealed record CardPrint(string Ink, string Main, CardPrint.Cell[] Cells)
{
    /// <summary>A card without its stub, and the stub below it.</summary>
    public const float Width = 928, Height = 1104, StubHeight = 186, Shadow = 24;

    /// <param name="X">From the card's upper left corner.</param>
    /// <param name="Top">How far its upper corners are rounded.</param>
    /// <param name="Bottom">Its lower ones.</param>
    public sealed record Cell(float X, float Y, float Width, float Height, float Top, float Bottom)
    {
        public SKRect Bounds => SKRect.Create(X, Y, Width, Height);

        public SKRoundRect Outline(SKRect bounds, float scale = 1)
        {
            var (top, bottom) = (new SKPoint(Top * scale, Top * scale), new SKPoint(Bottom * scale, Bottom * scale));
            var outline = new SKRoundRect();
            outline.SetRectRadii(bounds, [top, top, bottom, bottom]);
            return outline;
        }
    }

    static readonly Lazy<Dictionary<RubblonGameType, CardPrint>> all = new(() => Json.Read<Dictionary<RubblonGameType, CardPrint>>(Resources.Text("game/Rubblon/cards") ?? "") ?? []);

    public static CardPrint Of(RubblonGameType type) => all.Value[type];

    public SKColor InkColor => Palette.Hex(Ink);

    /// <summary>A picture of this kind of card, such as its "-foil".</summary>
    public static Sprite? Picture(RubblonGameType type, string part = "") => Resources.Sprite(PathOf(type, part));

    public static string PathOf(RubblonGameType type, string part = "") => $"game/Rubblon/{type}{part}";

    /// <summary>Reads what a card of this kind shows, while it is on its way.</summary>
    public static void Preload(RubblonGameType type) => Resources.Preload([.. new[] { "", "-foil", "-coin", "-sum" }.Select(part => PathOf(type, part)), "game/Rubblon/stub", "game/Rubblon/ribbon", "game/Rubblon/stamp", "icons/coin"]);
}
