/*
 * Paints the polar night: two curtains of light, a castle of ice spires, two bears, and floes on
 * the water. The curtains are made of panes whose edges come from shared wave functions. The
 * spires bring their own colours, so Stone is only called before the lamps, wall and gate. Later
 * parts cover earlier ones.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Night blue, ice, lit green. Two who like the cold.</summary>
sealed partial class Glass
{
    public void NorthernLights()
    {
        Sky(210, -500, 50, 0, "#F4FFF6", "#3C6CA0", "#2C548E", "#20427C", "#193668", "#152C5E", "#122450");
        foreach (var (foot, height, shift, low, high) in new[] { (-640f, 400f, .4f, "#48E8A4", "#8A54D0"), (-350, 300, 2.4f, "#8CF4B4", "#2C98B0") })
        {
            // The lower edge of a curtain, which swings by at most 120 around foot.
            float Line(float x) => foot + 90 * MathF.Sin(x / 210 + shift) + 30 * MathF.Sin(x / 90 + shift);
            // Part 0 is the lower edge and 1 the upper. The wave lets the full height vary between
            // .6 and 1 times height, so 240 to 400 for the first curtain.
            float Height(float x, float part) => Line(x) - height * part * (.8f + .2f * MathF.Sin(x / 160 + shift * 3));
            // Starts on a multiple of 72 at or left of the edge: -500 gives -504. Neighbours
            // compute their common edge from the same x, so they meet without a gap. Higher panes
            // are mixed further towards high and are clearer, with alpha 255, 187 and 127.
            for (var x = MathF.Floor(Room.Left / 72) * 72; x < Room.Right; x += 72)
                foreach (var (a, b, mix) in new[] { (0f, .3f, 0f), (.3f, .66f, .45f), (.66f, 1, .85f) })
                    Pane($"M{x} {Height(x, a)} L{x + 72} {Height(x + 72, a)} V{Height(x + 72, b)} L{x} {Height(x, b)} Z",
                        Hue.Of(low).To(Hue.Of(high), mix).WithAlpha((byte)(255 - 150 * mix)));
            Solder(5);
        }
        Hill(-110, 50, .8f, "#4C88BC", "#407CB0");
        // The tallest and widest spire comes last and stands in front.
        foreach (var (x, w, top) in new[] { (-230f, 84f, -250f), (232, 90, -280), (-130, 110, -390), (136, 104, -360), (0, 160, -560) })
        {
            // The three faces share their edges and the tip at x - w * .1, going from light on the
            // left to dark on the right.
            Pane($"M{x - w * .5f} 10 L{x - w * .6f} {top * .6f} L{x - w * .1f} {top} L{x - w * .16f} {top * .5f} L{x - w * .1f} 10 Z", "#EAFBFF");
            Pane($"M{x - w * .1f} 10 L{x - w * .16f} {top * .5f} L{x - w * .1f} {top} L{x + w * .3f} {top * .62f} L{x + w * .24f} 10 Z", "#A8E0F2");
            Pane($"M{x + w * .24f} 10 L{x + w * .3f} {top * .62f} L{x - w * .1f} {top} L{x + w * .62f} {top * .7f} L{x + w * .5f} 10 Z", "#62B4DC");
            Solder();
        }
        Stone("#F4FDFF", "#A8DCF0", "#62B4DC", "#FFE27A");
        Lamp(-130, -170, 28); Lamp(134, -160, 28); Lamp(0, -260, 34); Wall(-150, 270, -76, 20); Gate(0, 20, 90, 130, "#FFD86A");
        Hill(16, 14, 1.6f, "#FFFFFF", "#DCF2FC", 420);
        At(-284, 8, 1.1f, Bear); At(-184, 12, .55f, Bear);
        Water(110, 210, "#8CF4B4", "#3E80B4", "#2C649A", "#1E4A80", "#163A6C");
        Along(330, 0, (x, i) =>
        {
            // The first floe lies between 210 and 449, the second between 400 and 639.
            var y = 210 + (i * 190) + random.Next(240);
            Pane($"M{x - 110} {y} L{x - 60} {y - 34} L{x + 50} {y - 38} L{x + 110} {y - 6} L{x + 40} {y + 24} L{x - 50} {y + 28} Z", "#E4F6FF"); Solder();
        });
    }
}
