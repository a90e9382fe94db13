/*
 * Maps icon names to the methods that draw them. IconMaker walks All, passes each drawing through
 * IconBox.Fit and writes it as a picture under its key. Fixed drawings are static methods, while
 * gems, chests, potions and tickets are records that carry their colours. IconMaker works on many
 * icons in parallel, so a drawing must not change shared state.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The icons that are this family's own.</summary>
static class DrawnIcons
{
    /// <summary>
    /// The gems and chests must stay above All: static initialisers run from top to bottom, and All
    /// binds its delegates to these objects while it is being built.
    /// </summary>
    public static readonly Gem Amethyst = new("#FFE6FF", "#F0A8FF", "#C45CF5", "#8F2FD6", "#5A1699");
    public static readonly Gem Ruby = new("#FFE1E4", "#FF97A4", "#F0445E", "#C01A3E", "#7D0A2A");
    public static readonly Gem Diamond = new("#FFFFFF", "#C9F3FF", "#7BD5F8", "#3C9FE0", "#1C64AE");
    public static readonly Gem Emerald = new("#E4FFE9", "#93F0B0", "#34C776", "#138F54", "#075A37");
    /// <summary>
    /// The first three colours are the box from light to dark, the last three its bands. Silver and
    /// Gold take their names from the bands; their boxes are blue and purple.
    /// </summary>
    static readonly Chest Wood = new("#C98A4C", "#9C5F2B", "#54300F", "#E9EEF8", "#A9B6D0", "#66759A");
    static readonly Chest Silver = new("#6FA3E8", "#3C6FC4", "#1B3A7C", "#FFFFFF", "#C4D0E8", "#7C8CB4");
    static readonly Chest Gold = new("#B65CE8", "#7F2FC2", "#431173", "#FFF0A0", "#FFC22E", "#C77708");

    /// <summary>
    /// Numbers after a heaped item are its rows from the back: 2, 4, 5, 6 gives 17 coins, each
    /// scaled by 1.5 / 6.6, about .23. A key written twice would silently keep the later drawing,
    /// since these entries are assigned by index, and IconMaker's check for twins would not see it.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<SKCanvas>> All { get; } = new Dictionary<string, Action<SKCanvas>>
    {
        ["coin"] = Coin.Paint,
        ["coins"] = Heap.Of(Coin.Paint, 1, 2),
        ["coins-pile"] = Heap.Of(Coin.Paint, 2, 3, 4),
        ["coins-hoard"] = Heap.Of(Coin.Paint, 2, 4, 5, 6),
        ["gem"] = Amethyst.Paint,
        ["gems"] = Heap.Of(Amethyst.Paint, 1, 2),
        ["gems-pile"] = Heap.Of(Amethyst.Paint, 2, 3, 4),
        ["ruby"] = Ruby.Paint,
        ["diamond"] = Diamond.Paint,
        ["emerald"] = Emerald.Paint,
        ["golden-apple"] = GoldenApple.Paint,
        ["golden-apples"] = Heap.Of(GoldenApple.Paint, 1, 2),
        ["golden-apples-pile"] = Heap.Of(GoldenApple.Paint, 2, 3, 4),
        ["star"] = Star.PaintGold,
        ["star-empty"] = Star.PaintEmpty,
        ["acorn"] = Acorn.Paint,
        ["chest-wood"] = Wood.PaintClosed,
        ["chest-wood-open"] = Wood.PaintOpen,
        ["chest-silver"] = Silver.PaintClosed,
        ["chest-silver-open"] = Silver.PaintOpen,
        ["chest-gold"] = Gold.PaintClosed,
        ["chest-gold-open"] = Gold.PaintOpen,
        ["potion"] = new Potion("#FFB3E4", "#F25AB8", "#A3217E").Paint,
        ["potion-blue"] = new Potion("#B4ECFF", "#3FB4F5", "#1763B8").Paint,
        ["potion-green"] = new Potion("#D6FFB0", "#6FD04A", "#2B8A34").Paint,
        ["pet-food"] = PetFood.Paint,
        ["piggy-bank"] = PiggyBank.Paint,
        ["shovel"] = Shovel.Paint,
        ["shuffle"] = Shuffle.Paint,
        ["people"] = People.Paint,
        ["blocks"] = Blocks.Paint,
        ["chinchilla"] = Animals.Chinchilla,
        ["ostrich"] = Animals.Ostrich,
        ["hummingbird"] = Animals.Hummingbird,
        ["woodpecker"] = Animals.Woodpecker,
        ["gear"] = Gear.Paint,
        ["shop"] = Shop.Paint,
        ["hand"] = Hand.Paint,
        ["ticket-golden"] = new Ticket("#FFF3B0", "#FFC93C", "#F09A12", "#A85F05").Paint,
        ["ticket-silver"] = new Ticket("#FFFFFF", "#C3D0E6", "#8FA2C6", "#56688F").Paint,
    };
}
