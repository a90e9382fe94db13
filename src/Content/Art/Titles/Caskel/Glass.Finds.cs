/*
 * Draws each figure round its own 0, 0, so that At can place, turn, size or mirror it. Every
 * figure that lays panes also solders them before it returns: the seams are kept in its own
 * coordinates, and At takes those away afterwards. For the same reason no seam may be waiting when
 * a figure begins. Dot and Wire leave no seams; eyes and buttons follow the Solder, so that its
 * lead does not cross them.
 */
using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>What there is to discover: small figures, each about 100 high and standing on its 0, 0.</summary>
sealed partial class Glass
{
    void Bottle()
    {
        // It lies on its side with 0, 0 in the middle of its body, so a turn tips it about that
        // point. The letter is laid over the glass to look as if it were inside.
        Pane($"M-46 -16 Q-56 0 -46 16 H20 Q32 12 36 6 H58 V-6 H36 Q32 -12 20 -16 Z", "#B8F0C8");
        Pane($"M-30 -9 H12 V9 H-30 Z", "#FFF3DC");
        Pane($"M58 -8 h14 v16 h-14 Z", "#B4703C");
        Solder(5);
    }

    void Snowman()
    {
        // Each ball is soldered by itself, so the head covers the outline of the body where they
        // overlap, from -58 to -50. The scarf then hides that join.
        Pane(Disc(0, -26, 32), Hue.Of("#FFFFFF")); Solder(5);
        Pane(Disc(0, -72, 22), Hue.Of("#FFFFFF")); Solder(5);
        Pane($"M-24 -56 Q0 -44 24 -56 L22 -46 L14 -44 L18 -18 L6 -20 L4 -42 Q-12 -40 -24 -46 Z", "#D22F4C");
        Pane($"M-16 -90 H16 V-96 H10 V-118 H-10 V-96 H-16 Z", "#3C4A88");
        Pane($"M2 -74 L-24 -68 L2 -66 Z", "#F08A2C");
        Solder(4);
        Dot(-8, -80, 3.4f); Dot(8, -80, 3.4f); Dot(0, -28, 3.4f); Dot(0, -14, 3.4f);
    }

    void Cat()
    {
        // A plain silhouette in the colour of the lead. It lays no panes, so it needs no Solder.
        canvas.DrawPath(Path($"M14 -6 C46 -6 40 -44 58 -46"), Brush.Line(Lead, 10));
        canvas.DrawPath(Path($"M-18 0 C-24 -30 -12 -44 -9 -52 C-18 -60 -16 -72 -15 -86 L-6 -76 H6 L15 -86 C16 -72 18 -60 9 -52 C14 -42 24 -30 18 0 Z"),
            Brush.Fill(Lead));
        Dot(-6, -66, 3, "#FFC24A"); Dot(6, -66, 3, "#FFC24A");
    }

    void Cave()
    {
        Pane($"M-72 0 C-76 -70 -40 -102 0 -102 C50 -98 76 -60 70 0 Z", "#2A1848"); Solder();
        // The lead line over each eye is its slit pupil.
        foreach (var x in new[] { -18, 20 }) { Dot(x, -52, 11, "#FFD24A"); canvas.DrawLine(x, -60, x, -44, Brush.Line(Lead, 5)); }
        foreach (var (x, y, r) in new[] { (88f, -100f, 13f), (110, -130, 17), (98, -170, 22) }) { Pane(Disc(x, y, r), Hue.Of("#F6D8E0")); Solder(5); }
    }

    void Serpent()
    {
        // Neck and two humps stand on the same line with gaps between them, so the body seems to
        // pass below it. A hump rises half as high as its control point: 27 and 17.
        Pane($"M-18 0 C-10 -50 12 -76 -2 -92 C-14 -104 -30 -92 -46 -86 C-52 -104 -30 -124 -6 -122 C38 -118 30 -60 26 0 Z", "#7CD08C");
        Pane($"M46 0 Q76 -54 106 0 Z", "#7CD08C");
        Pane($"M122 0 Q142 -34 162 0 Z", "#7CD08C");
        Solder(6);
        Dot(-14, -106, 4.5f);
    }

    void Stag()
    {
        // The antlers come first, so that the head covers their roots.
        Wire("M-44 -92 C-50 -120 -70 -118 -72 -138 M-52 -112 C-50 -126 -56 -132 -54 -142 "
            + "M-38 -92 C-30 -118 -14 -114 -10 -136 M-30 -110 C-32 -126 -26 -130 -28 -140", "#F0B040", 5);
        Pane($"M-26 -34 L-24 0 h9 L-12 -34 Z", "#E6DCC8");
        Pane($"M26 -34 L30 0 h9 L38 -36 Z", "#E6DCC8");
        Pane($"M-34 -60 Q0 -66 36 -58 Q50 -50 40 -28 Q0 -20 -28 -28 Z", "#FFFDF2");
        Pane($"M-34 -60 L-48 -86 L-32 -90 L-14 -60 L-26 -40 Z", "#F2EADA");
        Pane($"M-48 -92 L-68 -80 L-66 -72 L-46 -74 L-32 -84 L-34 -94 Z", "#FFFDF2");
        // One Solder for all parts: the lead also follows edges that a later pane has covered,
        // such as the tops of the legs.
        Solder(5);
        Dot(-48, -84, 3);
    }

    void Fox()
    {
        Pane($"M16 0 C66 6 74 -44 44 -66 C46 -38 26 -30 8 -16 Z", "#E8622C");
        Pane($"M44 -66 C62 -54 64 -40 58 -28 C50 -34 44 -42 44 -66 Z", "#FFF3DC");
        Pane($"M-22 0 C-28 -40 -10 -52 0 -56 C14 -50 26 -30 20 0 Z", "#E8622C");
        // Tail and body get their lead here, before the head is laid over them.
        Pane($"M-10 0 C-12 -24 -6 -38 0 -40 C6 -36 10 -20 8 0 Z", "#FFF3DC"); Solder(5);
        Pane($"M-28 -64 L-26 -98 L-9 -82 H9 L26 -98 L28 -64 L0 -40 Z", "#F07832");
        Pane($"M-28 -64 L0 -40 L-5 -60 Z", "#FFF3DC");
        Pane($"M28 -64 L0 -40 L5 -60 Z", "#FFF3DC"); Solder(5);
        Dot(-10, -68, 4); Dot(10, -68, 4); Dot(0, -43, 5);
    }

    void Bird()
    {
        // The 0, 0 lies inside the body and not at its feet, which are not drawn.
        Pane($"M-34 8 L-8 -8 C-4 -36 30 -40 36 -14 L48 -8 L36 -2 C30 26 -2 26 -12 14 Z", "#3C7CDC");
        Pane($"M-8 -6 C8 -10 22 0 18 12 C4 14 -4 8 -8 -6 Z", "#2450BC"); Solder(5);
        Dot(22, -18, 5, "#FFFFFF"); Dot(23, -18, 3);
    }

    void Carpet()
    {
        // T mirrors the control point before it, so each long edge swells one way and then the
        // other.
        Pane($"M-66 -6 Q-34 -24 0 -6 T66 -10 L54 12 Q28 26 0 10 T-62 14 Z", "#C4244A");
        Pane($"M-22 -10 C-22 -40 -8 -46 2 -46 C14 -44 22 -30 22 -8 Z", "#2450BC"); Solder(5);
        Pane(Disc(2, -56, 13), Hue.Of("#E8B088"));
        Pane($"M-14 -62 Q2 -90 20 -62 Q2 -54 -14 -62 Z", "#FFFFFF"); Solder(5);
    }

    void Bear()
    {
        Pane($"M-62 0 C-70 -46 -40 -66 -4 -62 C20 -78 44 -74 58 -56 L76 -44 L70 -34 L46 -32 L42 0 H22 L18 -20 H-22 L-28 0 Z", "#FFFDF2"); Solder(6);
        Dot(52, -52, 3.5f); Dot(74, -43, 4.5f);
    }

    void Whale()
    {
        // The spout comes before the body, so the lead of the back lies over its lower end.
        Wire("M-20 -72 C-22 -110 -44 -116 -50 -102 M-20 -72 C-18 -112 6 -116 10 -102", "#BCE4FF", 6);
        Pane($"M-80 0 C-84 -70 10 -96 56 -46 C70 -42 76 -56 70 -80 C84 -70 92 -72 106 -84 C110 -50 90 -10 50 4 Z", "#3C7CD0");
        Pane($"M-80 0 C-82 -20 -74 -30 -60 -32 C-30 -14 10 -12 50 4 Z", "#E2F0FF"); Solder(6);
        Dot(-46, -42, 5);
    }

    void Swing()
    {
        // The seat is at 0 and the ropes go up to -238: this figure hangs. Placed at -50 in Ruins,
        // its ropes end near -288, just below the arch. Changing their length means moving one of
        // the two.
        Wire("M-56 0 L-44 -238 M56 0 L44 -238", "#E8A32C", 3);
        Pane($"M-74 -6 H74 V12 H-74 Z", "#C4244A"); Solder(6);
        Pane($"M-38 -8 L-46 -62 L-22 -38 L0 -72 L22 -38 L46 -62 L38 -8 Z", "#FFC83C"); Solder(6);
        Dot(0, -24, 6, "#C4244A"); Dot(-22, -22, 4.5f, "#2450BC"); Dot(22, -22, 4.5f, "#2450BC");
    }
}
