/*
 * Paints the night scene from moon and stars through the lamplit castle to the water, and holds
 * the star that it scatters.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Indigo, violet, lamp gold. A cat looks at the moon.</summary>
sealed partial class Glass
{
    public void Night()
    {
        Sky(40, -390, 230, 0, "#FFF2C4", "#8A78D8", "#6458C4", "#4640A4", "#302F88", "#232670", "#1B2060");
        // The four discs lie within 230 of 40, -390, the place and size given to Sky, so they stay
        // on the moon.
        foreach (var (x, y, r) in new[] { (-50f, -460f, 34f), (110, -530, 24), (150, -330, 40), (-90, -330, 20) }) Pane(Disc(x, y, r), Hue.Of("#F6DC98"));
        Solder(5);
        // Heights run from -800 up to -1179; the next row fills -420 to -719.
        Along(150, 0, (x, i) => At(x, -800 - random.Next(380), .8f + i * .5f, Star));
        Along(170, 560, (x, i) => At(x, -420 - random.Next(300), .8f + i * .5f, Star));
        Hill(-80, 50, .3f, "#3A3690", "#332F84");
        Stone("#5E54B8", "#423A98", "#2C2C80", "#FFC24A");
        Tower(-230, 0, 100, -220, 150); Tower(-110, 0, 84, -320, 130, 'M'); Tower(226, 0, 110, -290, 180, flag: true);
        Tower(60, 0, 150, -250, 0, 'M', window: false);
        // The upper lamps follow the tower that has no windows of its own, and the lower four
        // follow the wall they hang on.
        Lamp(30, -150, 26); Lamp(90, -150, 26); Wall(-290, 290, -100, 26); foreach (var x in new[] { -216, -142, 142, 216 }) Lamp(x, -14, 20);
        Gate(0, 26, 90, 106, "#F0A42E");
        At(84, -284, 1, Cat);
        Hill(20, 12, 2, "#34409C", "#2E3890");
        Water(70, 40, "#FFD070", "#2A3C98", "#22307E", "#1B2668", "#161F58");
    }

    /// <summary>
    /// Built around 0, 0, because At sets its place and size.
    /// </summary>
    void Star() { Pane($"M0 -18 L4 -4 L18 0 L4 4 L0 18 L-4 4 L-18 0 L-4 -4 Z", "#FFE9A8"); Solder(3); }
}
