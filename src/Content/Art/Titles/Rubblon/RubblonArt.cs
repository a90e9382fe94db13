/*
 * Lists the ground and the pictures of this title, with the paintings that fill them. Each
 * painting goes through On, which hands a new press its canvas and typefaces, so no press is
 * shared between paintings. Fine scales card points up to pixels with the origin in the corner,
 * while Centred puts the origin in the middle, for signs and icons. Describe writes inks and cells
 * to cards.json from the same poster classes, so the data agrees with the printed cards.
 */
using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>The counter of a cheerful old printer, and his five scratch cards: each a small poster in three inks.</summary>
public sealed class RubblonArt : TitleArt
{
    const string Folder = "game/Rubblon/";

    /// <summary>Pixels for each point of a card.</summary>
    const float Fineness = 1.5f;

    /// <summary>For what appears in the middle of play: in most windows it needn't be made smaller first.</summary>
    const float QuickFineness = 1.2f;

    /// <summary>Of the cards that lie on the counter.</summary>
    const float FanScale = 0.56f;

    /// <summary>
    /// Functions and not posters, because a poster holds its canvas and the cursor of its sum. Of
    /// calls one for the class name and again whenever it paints.
    /// </summary>
    static readonly Func<Poster>[] cards = [() => new PathToRiches(), () => new HotCash(), () => new BigMoney(), () => new GoldMine(), () => new DevilDollars()];

    protected override IReadOnlyList<Ground> Grounds => [new("rubblon-counter", (canvas, room) => Shop(canvas).Counter(room), "#01FFFFFF")];

    /// <summary>
    /// Card pictures take their names from the poster classes, as do the keys in cards.json, so
    /// renaming a class renames both; PathToRiches-won is written out and must be changed by hand.
    /// Prints are larger than the card by Shadow, 24, which holds the hard shadow 14 to the right
    /// and 17 down. The foil has no such margin but the same origin, so it fits over the print
    /// corner to corner.
    /// </summary>
    protected override IReadOnlyList<Picture> Pictures =>
    [
        Logo(1060, 400, canvas => Shop(canvas).Logo()),
        Fine("ribbon", 1030, 390, canvas => Shop(canvas).Ribbon()),
        Sign("stamp", canvas => Shop(canvas).Stamp()),
        Icon("ticket", canvas => Shop(canvas).Ticket()),
        Icon("bank", canvas => Shop(canvas).Bank()),
        Icon("out", canvas => Shop(canvas).Out()),
        Icon("film", canvas => Shop(canvas).Film()),
        Icon("gear", canvas => Shop(canvas).Gear()),
        Icon("on", canvas => Shop(canvas).Arrow(isBack: false)),
        Icon("back", canvas => Shop(canvas).Arrow(isBack: true)),
        Icon("odds", canvas => Shop(canvas).Letter()),
        Sign("star", canvas => On(canvas, new HotCash()).LoneStar()),
        Sign("dice", canvas => On(canvas, new HotCash()).Dice()),
        Sign("note", canvas => On(canvas, new HotCash()).Note()),
        Sign("burning", canvas => On(canvas, new HotCash()).BurningNote()),
        Sign("cross", canvas => On(canvas, new BigMoney()).Cross()),
        Sign("gem", canvas => On(canvas, new GoldMine()).Gem()),
        Fine("PathToRiches-won", Poster.Width + Poster.Shadow, Poster.Height + Poster.Shadow, canvas => On(canvas, new PathToRiches()).Print(hasWon: true), QuickFineness),
        Fine("stub", Poster.Width + Poster.Shadow, Poster.StubHeight + Poster.Shadow, canvas => On(canvas, new PathToRiches()).Stub()),
        .. cards.SelectMany(card => new[]
        {
            Of(card, "", Poster.Width + Poster.Shadow, Poster.Height + Poster.Shadow, poster => poster.Print(hasWon: false)),
            Of(card, "-foil", Poster.Width, Poster.Height, poster => poster.Cover()),
            Of(card, "-sum", 610, 76, poster =>
            {
                // Sum writes around a middle line at 0, so half of the 76 points goes above it.
                // The 3 at the left leave room for the stroke of a first place.
                poster.Sheet.Translate(3, 38);
                poster.Sum();
            }),
            Of(card, "-fan", FanScale * (Poster.Width + Poster.Shadow), FanScale * (Poster.Height + Poster.StubHeight + Poster.Shadow), poster =>
            {
                // This comes on top of the scale in Fine: 1.5 × .56 makes one card point .84 of a
                // pixel. The picture's size carries the same factor and must change with it.
                poster.Sheet.Scale(FanScale);
                poster.Whole();
            }),
            Of(card, "-coin", 200, 210, poster =>
            {
                // The coin's radius is 90, and its shadow reaches about 9 further right and 12
                // further down. From a middle at 94 it ends near 193 and 196, inside 200 by 210.
                poster.Sheet.Translate(94, 94);
                poster.Coin();
            }),
        }),
    ];

    /// <summary>Where the cells are, and in what colour their letters are printed.</summary>
    protected override void Describe() => Workspace.Write(Folder + "cards.json", JsonFile.Bytes(cards.Select(make => make()).ToDictionary(
        card => card.GetType().Name, card => new { Ink = card.Dark, card.Main, card.Cells })));

    Shop Shop(SKCanvas canvas) => On(canvas, new Shop());

    /// <summary>
    /// Nothing may be drawn on a press before this has run. It returns the same object as its own
    /// type, so the caller can go straight on to methods that only this press has.
    /// </summary>
    T On<T>(SKCanvas canvas, T press) where T : Press
    {
        (press.Sheet, press.WoodType, press.SmallType) = (canvas, Face("shrikhand/400Regular/Shrikhand_400Regular.ttf"), Face("nunito/800ExtraBold/Nunito_800ExtraBold.ttf"));
        return press;
    }

    /// <summary>Each picture is printed by a poster of its own, since all are at once.</summary>
    Picture Of(Func<Poster> card, string part, float width, float height, Action<Poster> paint) => Fine(card().GetType().Name + part, width, height, canvas => paint(On(canvas, card())));

    /// <summary>
    /// Width and height are in card points and the pixels are cut to whole numbers: a fan is 533.12
    /// points wide, and 799.68 pixels become 799.
    /// </summary>
    static Picture Fine(string name, float width, float height, Action<SKCanvas> paint, float fineness = Fineness) => new(Folder + name, (int)(width * fineness), (int)(height * fineness), canvas =>
    {
        canvas.Scale(fineness);
        paint(canvas);
    });

    /// <summary>What lies in a cell, drawn around the middle.</summary>
    static Picture Sign(string name, Action<SKCanvas> paint) => Centred(Folder + name, 200, 1, paint);

    /// <summary>
    /// 216 pixels at a scale of 2 give an icon a box from -54 to 54, while a sign has one from -100
    /// to 100.
    /// </summary>
    static Picture Icon(string name, Action<SKCanvas> paint) => Centred("icons/rubblon-" + name, 216, 2, paint);

    static Picture Centred(string path, int pixels, float scale, Action<SKCanvas> paint) => new(path, pixels, pixels, canvas =>
    {
        // The move comes before the scale, so it counts in pixels. The other way round, an icon's
        // origin would land at 216, in the far corner.
        canvas.Translate(pixels / 2f, pixels / 2f);
        canvas.Scale(scale);
        paint(canvas);
    });
}
