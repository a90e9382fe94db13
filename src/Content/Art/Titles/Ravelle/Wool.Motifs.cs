/*
 * Holds the letter pictures that the scenes place, and the two shapes they share for clouds and
 * ground. Motif, Row and Bands read the rows from top to bottom, with '.' as a gap and every other
 * letter as a key of Yarn. Cloud and Hill build on Oval and Box, so they paint into the same small
 * canvas, and a later call covers an earlier one.
 */
namespace Content.Art.Titles.Ravelle;

/// <summary>Small things, written in letters of yarn.</summary>
sealed partial class Wool
{
    /// <summary>
    /// Rows are padded with dots to one length: Motif centres on the longest, and Bands takes half
    /// a step from the first. The number of rows also sets how deep a band is. A change swaps a
    /// letter wherever it occurs, so parts that should change apart need different letters. Sheep
    /// must keep its legs in the last two rows, because Hills cuts those off to make a cloud.
    /// </summary>
    public static readonly string[]
        Apple = ["....u..", "...ul..", ".yy.yy.", "yyyyyyy", "ywyyyym", "yyyyymm", ".yyyym.", "..yym.."],
        Sheep = ["......www......", "...wwwwwwww....", "..wwwwwwwwwkk..", ".wwwewwwewwkkkk", ".wwwwwwwwwwkwkk", ".wwewwwewwwkkkk", ".wwwwwwwwwwwkk.",
            "..wwwewwwww....", "...wwwwwwww....", "...kk....kk....", "...kk....kk...."],
        Lamb = ["..www....", ".wwwwkk..", "wwwwwkkk.", "wwwwwwk..", ".wwwww...", ".k..k...."],
        Heart = [".rr.rr.", "rrrrrrr", "rrrrrrr", ".rrrrr.", "..rrr..", "...r..."],
        Flake = ["w....w....w", ".ww..w..ww.", ".www.w.www.", "..wwwwwww..", "....www....", "wwwwwwwwwww", "....www....", "..wwwwwww..", ".www.w.www.",
            ".ww..w..ww.", "w....w....w"],
        Fir = ["....d....", "...ddd...", "..ddddd..", "...ddd...", "..ddddd..", ".ddddddd.", "..ddddd..", ".ddddddd.", "ddddddddd", "....u...."],
        Tulip = ["r..r..r", "rr.r.rr", "rrrrrrr", "rrrrrrr", ".rrrrr.", "..rrr..", "...g...", "g..g..g", "gg.g.gg", ".ggggg.", "..ggg..", "...g..."],
        Leaf = ["....y....", "..y.y.y..", "..yyyyy..", "y..yyy..y", "yyyyyyyyy", ".yyyyyyy.", "..yyyyy..", "....u....", "....u...."],
        Peak = ["......w......", ".....www.....", "....wwwww....", "...iwiwiwi...", "..iiiiiiiii..", ".iiiiiiiiiii.", "iiiiiiiiiiiii"],
        Star = ["...y...", "...y...", "yyyyyyy", ".yyyyy.", "..yyy..", ".yy.yy.", ".y...y."],
        Anchor = ["...w...", "..w.w..", "...w...", ".wwwww.", "...w...", "w..w..w", "ww.w.ww", ".wwwww.", "...w..."],
        Ship = ["...w....", "..ww....", ".www.w..", "wwww.ww.", "........", "rrrrrrrr", ".rrrrrr."],
        Daisy = ["..www..", ".wwwww.", "wwyyyww", "wwyyyww", "wwyyyww", ".wwwww.", "..www.."],
        Balloon = [".rrwrr.", "rrwwwrr", "rrwwwrr", "rrwwwrr", ".rrwrr.", "..rwr..", ".......", "..uuu.."],
        House = ["....vv...", "...vvvv..", "..vvvvvv.", ".vvvvvvvv", "..ffffff.", "..fyffyf.", "..fyffyf.", "..ffffff."],
        Hedgehog = ["....kkukkuk......", "..kukkukukkuk....", ".ukkukukkukuke...", "kukukkukukkuweee.", "ukkukukukkuekeee.", "kukkukkukukeeeeek",
            ".ukukukkukeeeeee.", "..ukukukkeeeee...", "...ee..e..ee....."],
        Toadstool = ["..rrr..", ".rwrrr.", "rrrrwrr", "rwrrrrr", "..www..", "..www..", "..www.."],
        Robin = ["...uuuu...", "..uukuuu..", "myuurruuu.", "..rrrruuuu", "..rrrrruuu", "...rrrrr..", "....k.k..."],
        Passenger = ["..www..", ".wwwww.", "kkwkwkk", ".kkkkk.", "..kkk.."],
        Bee = ["..ww...", ".wwww..", ".ykyky.", "kykykyk", ".ykyky."];

    /// <summary>
    /// The point is the middle of the lowest oval; the cloud reaches 9 to each side, 7 up and 3.4
    /// down.
    /// </summary>
    void Cloud(float x, float y) { Oval(x, y, 9, 3.4f, 'w'); Oval(x - 2, y - 3, 4.5f, 4, 'w'); Oval(x + 4, y - 2, 4, 3.4f, 'w'); }

    /// <summary>Waves of ground with round tops.</summary>
    void Hill(float top, float step, float shift, char yarn)
    {
        // The flat body starts 6 below the crests and the ovals close the space above it. It is 90
        // deep, so whatever was painted there before is covered.
        Box(Room.Left, top + 6, Room.Width, 90, yarn);
        // Crests lie exactly at top. Ovals are .62 of a step to each side, so neighbours overlap
        // and meet about 3.7 below top, above the flat body, and no gap shows. Floor and the extra
        // step start the waves left of the room: with Left = -36, step 52 and shift 0, the first
        // is at -104.
        for (var x = MathF.Floor(Room.Left / step) * step + shift - step; x < Room.Right + step; x += step) Oval(x, top + 9, step * .62f, 9, yarn);
    }
}
