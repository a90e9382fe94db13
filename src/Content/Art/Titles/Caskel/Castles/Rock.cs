/*
 * Paints from back to front: sky, far crags, a faceted rock, the castle on it, the cave and then
 * nearer crags. Stone sets the shared colours before Tower and Wall read them. Each group is
 * soldered before anything covers it, or its lead would run over the nearer parts.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Plum, ruby, amber. Somebody lives in the cave.</summary>
sealed partial class Glass
{
    public void Rock()
    {
        Sky(-150, -250, 96, 22, "#FFF6C8", "#FFD374", "#FFA64E", "#F4704E", "#D4445C", "#A83264", "#882C66");
        Crags(-190, 190, "#A83A68");
        // Neighbouring panes repeat their corners exactly, such as -30 -150, so a shared corner
        // has to be moved in each of them. The interpolation turns the string into the
        // FormattableString that Pane takes.
        foreach (var (path, tone) in new[]
        {
            ("M-300 60 L-240 -60 L-150 -130 L-120 260 H-300 Z", "#7A4A8C"), ("M-150 -130 L-130 -270 L-20 -310 L-30 -150 L-120 60 Z", "#A870AC"),
            ("M-20 -310 L90 -300 L110 -170 L30 -90 L-30 -150 Z", "#8A5698"), ("M90 -300 L150 -280 L176 -150 L110 -170 Z", "#5E3A78"),
            ("M-30 -150 L30 -90 L60 260 H-120 V60 Z", "#945EA0"), ("M110 -170 L176 -150 L260 -50 L310 60 V260 H60 L30 -90 Z", "#5E3A78"),
        }) Pane($"{path}", tone);
        Solder();
        Stone("#FFECC8", "#F4B48C", "#41308A", "#FFC24A");
        Tower(-92, -290, 62, -400, 100); Tower(108, -290, 62, -430, 100); Tower(-36, -300, 70, -450, 110, flag: true); Tower(44, -300, 90, -490, 140);
        Wall(-128, 146, -350, -286); Gate(6, -290, 46, 54, "#A83A3C");
        At(90, 30, .95f, Cave);
        Crags(20, 150, "#743269"); Crags(180, 210, "#5A285F"); Crags(400, 260, "#432050");
    }
}
