/*
 * Turns a forest's number into the land it is drawn with and the name of what stands far away. Of
 * picks a line of words from the list of forests, looks up the first word among the lands and, if
 * there is a third, puts that land under the sky of another. The words are the only link between
 * the two tables, so a land's name must be spelled alike in both. Nothing here changes after the
 * tables are built, and lands are handed out without being copied first.
 */
using Game;
using static Zentivo.Sheets;

namespace Zentivo;

/// <summary>
/// The lands that forests grow in. Neighbours in the list of forests differ in ground, sky and frame: when two look alike, change two of the three.
/// </summary>
static class Lands
{
    /// <summary>For each forest its land, what stands far away, and whose sky it is if not the land's own.</summary>
    static readonly string[] forests =
    [
        "meadow lake", "desert mesa", "snow mountains", "jungle temple", "autumn cabin",
        "beach lighthouse", "outback arch", "mangrove domes", "bamboo mountains", "moon mountains",
        "fair bigwheel", "bamboo pagoda desert", "moon manor glade", "ice cabin", "ember tower",
        "ice iceberg snow", "savanna mountains", "mangrove temple bamboo", "glade cabin", "gala stage",
        "glade tower moon", "gala skyline moon", "fair skyline ember", "beach mountains cherry", "meadow windmill outback",
        "spring stage cherry", "fair bigtop beach", "moon lighthouse ice", "ember volcano", "snow cabin moon",
        "desert pyramids beach", "sweets bigtop", "birch balloon", "birch skyline mangrove", "cherry balloon spring",
        "autumn mountains spring", "spring windmill", "autumn skyline cherry", "sweets tower beach", "cherry pagoda",
        "savanna domes cherry", "outback mesa desert", "jungle volcano ember", "beach volcano savanna", "gala domes fair",
        "gala manor ember", "beach ship moon", "moon tower fair", "ice volcano autumn", "glade stage gala",
    ];

    /// <param name="forest">From 1; those beyond the last look like it.</param>
    public static (Land Land, string Far) Of(int forest)
    {
        // The clamp comes before the step to an index from 0, so 0 and negative numbers give the
        // first line, "meadow lake", instead of failing. Forest 12 reads index 11, "bamboo pagoda
        // desert", as three words: land, far thing, sky. Split keeps empty words, so there must be
        // exactly one blank between them: with two blanks after "fair", "bigwheel" would become
        // the third word and be looked up as a land. Inserting a line in the middle changes the
        // look of each forest after it, so new ones belong at the end.
        var words = forests[Math.Clamp(forest, 1, forests.Length) - 1].Split(' ');
        // With a third word the result is a new Land, otherwise the very one from the table.
        // Forest 12 keeps the frame, trees, finds, edge, terrain and way of bamboo, but takes the
        // sky, "bands" and Night from desert, and its ground goes .16 of the way to desert's third
        // sky colour. Night follows the sky: "glade tower moon" becomes a night, "moon manor
        // glade" stops being one. Snow and Lights stay with the land, so "ice volcano autumn"
        // still has snow. The copy is shallow: its Frame and Wings are the same arrays as in the
        // table, so nobody may write into them.
        return (words.Length > 2 ? Named(words[0]).Under(Named(words[2])) : Named(words[0]), words[1]);
    }

    /// <summary>
    /// The first match wins, compared letter by letter and with case. A name that is not in the
    /// table throws, and only when a forest that uses it is asked for, not when the tables are
    /// built; after editing the list, ask for each changed forest once. It reads the table of
    /// lands, and static fields are set in the order in which they are written, so a field placed
    /// above that table must not call this in its initializer: the table would still be null.
    /// </summary>
    static Land Named(string name) => all.First(land => land.Name == name);

    /// <summary>
    /// The order of the lands does not matter, as they are found by name. The lengths of their
    /// arrays do: PaintFrame takes Frame[0] and Frame[1], Rim reads four Wings by index, and Under
    /// and the flags of the frame read Sky[2], so a shorter array throws only while a picture is
    /// made. Edge is matched by its word in PaperForest.Hang. A word unknown there, such as "leaf",
    /// gives the plain leaf without any error, so a spelling mistake shows only in the picture.
    /// </summary>
    static readonly Land[] all =
    [
        new("meadow")
        {
            // The order within each array carries meaning. The first sky colour is the land's
            // Light and the last frame colour its Shade, so swapping colours changes more than one
            // sheet. Wings go round from the upper left: here 1, .7, 1, .8. In Rim a wing below 1
            // draws the hole's edge back by 1.5 units for each whole step missing, so the .7 takes
            // .3 * 1.5 = .45 of a unit off the frame in that corner. A wing above 1 moves the edge
            // no further in but still lengthens the plants there.
            Sky = Colors("#FFFDDC #F3F3A6 #C9E27C #98CA62"), Ground = Colors("#D9E88C #93C455 #5A9C44"), Frame = Colors("#3F8A48 #1F6244"),
            Bark = Palette.Hex("#7A4A26"), Flower = Palette.Hex("#FFFFFF"),
            Trees = [("round", Palette.Hex("#479A4C")), ("leaf", Palette.Hex("#94BE38")), ("round", Palette.Hex("#7DB648"))],
            Finds = ["daisies", "well", "bench", "hive", "stones"], Faces = ["fox", "rabbit", "deer"],
            Heaven = "clouds", Terrain = "hills", Way = "ribbon", Edge = "fern", Wings = [1, .7f, 1, .8f],
        },
        new("birch")
        {
            Sky = Colors("#FFFFF4 #E2F3EC #B4DBDD #84BCC8"), Ground = Colors("#DFEBC4 #A3CBA0 #639C8A"), Frame = Colors("#33747C #17485A"),
            Bark = Palette.Hex("#8A6A50"), Flower = Palette.Hex("#F08A5C"),
            Trees = [("birch", Palette.Hex("#E6BE3C")), ("birch", Palette.Hex("#A9C74A")), ("birch", Palette.Hex("#F0D060"))],
            Finds = ["toadstools", "birdhouse", "log", "stones", "daisies"], Faces = ["owl", "deer", "raccoon"],
            Heaven = "trunks", Terrain = "hills", Way = "stones", Edge = "leaf", Wings = [1.1f, .2f, .5f, 1.1f],
        },
        new("autumn")
        {
            Sky = Colors("#FFF8D2 #FFE29A #FBBF66 #EE9648"), Ground = Colors("#F8D27C #DE9040 #A8542C"), Frame = Colors("#A8402A #5C1F20"),
            Bark = Palette.Hex("#5C3220"), Flower = Palette.Hex("#FFE9A8"),
            Trees = [("maple", Palette.Hex("#D0432A")), ("round", Palette.Hex("#EC982C")), ("maple", Palette.Hex("#F2B632"))],
            Finds = ["pumpkins", "hay", "barrel", "toadstools", "lantern"], Faces = ["bear", "raccoon", "fox"],
            Heaven = "rays", Terrain = "hills", Way = "ribbon", Edge = "maple", Wings = [.3f, 1.2f, .5f, 1],
        },
        new("snow")
        {
            Sky = Colors("#FFFFFF #E0F1FA #B2D7EE #84B6DA"), Ground = Colors("#FFFFFF #E2EEF7 #B2CCE2"), Frame = Colors("#2F6690 #153A5E"),
            Bark = Palette.Hex("#5E4A48"), Flower = Palette.Hex("#E0483C"),
            Trees = [("pine", Palette.Hex("#2C7A80")), ("pine", Palette.Hex("#3F95A0")), ("pine", Palette.Hex("#276A86"))],
            Finds = ["snowman", "sledge", "lantern", "log", "stones"], Faces = ["bear", "owl", "rabbit"],
            Heaven = "rings", Terrain = "peaks", Way = "ribbon", Edge = "needle", Wings = [1, .2f, .9f, .3f], Snow = true,
        },
        new("jungle")
        {
            Sky = Colors("#FCFFD4 #CDEB94 #7FCC82 #42A874"), Ground = Colors("#9CD060 #419C56 #186648"), Frame = Colors("#0F5A44 #06352E"),
            Bark = Palette.Hex("#6A4430"), Flower = Palette.Hex("#F0447C"),
            Trees = [("jungle", Palette.Hex("#1F9A5C")), ("palm", Palette.Hex("#49B45A")), ("jungle", Palette.Hex("#6CB83C"))],
            Finds = ["idol", "orchids", "drum", "stones", "log"], Faces = ["monkey", "tiger", "frog"],
            Heaven = "trunks", Terrain = "valley", Way = "stones", Edge = "frond", Wings = [1.2f, 1.2f, 1, 1],
        },
        new("beach")
        {
            Sky = Colors("#FFF9DC #BDF0EA #66D0DA #2FAFC6"), Ground = Colors("#FFF4CC #FBDD98 #E9B868"), Frame = Colors("#12818A #0A4C5C"),
            Bark = Palette.Hex("#A06A3C"), Flower = Palette.Hex("#FF6F5E"),
            Trees = [("palm", Palette.Hex("#2C9F66")), ("palm", Palette.Hex("#6DB84A")), ("palm", Palette.Hex("#17897A"))],
            Finds = ["shells", "boat", "parasol", "castle", "barrel"], Faces = ["monkey", "frog", "crab"],
            Heaven = "clouds", Terrain = "dunes", Way = "ribbon", Edge = "frond", Wings = [1.2f, 0, .9f, .4f],
        },
        new("desert")
        {
            Sky = Colors("#FFF6D0 #FFD69A #FBA878 #E97C66"), Ground = Colors("#FAD794 #E7A458 #C26C38"), Frame = Colors("#98442F #56232E"),
            Bark = Palette.Hex("#7C4A30"), Flower = Palette.Hex("#F2447A"),
            Trees = [("cactus", Palette.Hex("#3D8C60")), ("pear", Palette.Hex("#6CA556")), ("cactus", Palette.Hex("#2E7C68"))],
            Finds = ["wheel", "skull", "pots", "stones", "barrel"], Faces = ["fox", "rabbit", "lizard"],
            Heaven = "bands", Terrain = "steps", Way = "ribbon", Edge = "spike", Wings = [0, .1f, 1.1f, 1.1f],
        },
        new("cherry")
        {
            Sky = Colors("#FFFCF2 #FFE6E4 #FBC4D0 #EE9AB4"), Ground = Colors("#E9EFC0 #B4D094 #7CAC7C"), Frame = Colors("#B8467A #6A2656"),
            Bark = Palette.Hex("#5E3440"), Flower = Palette.Hex("#FFFFFF"),
            Trees = [("cherry", Palette.Hex("#F283A6")), ("cherry", Palette.Hex("#FFB3C8")), ("cherry", Palette.Hex("#E6648E"))],
            Finds = ["stonelamp", "teahouse", "bridge", "stones", "fishflag"], Faces = ["panda", "cat", "rabbit"],
            Heaven = "rings", Terrain = "hills", Way = "stones", Edge = "blossom", Wings = [1.3f, .5f, .9f, .2f],
        },
        new("mangrove")
        {
            Sky = Colors("#FFF6CC #F6D98C #C9C98A #78B09A"), Ground = Colors("#BFE4CC #5DB2A8 #23747C"), Frame = Colors("#1D5A5A #0C343E"),
            Bark = Palette.Hex("#8A5636"), Flower = Palette.Hex("#FF8A4C"),
            Trees = [("mangrove", Palette.Hex("#4A9A56")), ("mangrove", Palette.Hex("#88B444")), ("willow", Palette.Hex("#3C8A68"))],
            Finds = ["boat", "lilies", "stilt", "log", "stones"], Faces = ["frog", "tiger", "raccoon"],
            Heaven = "bands", Terrain = "water", Way = "planks", Edge = "strand", Wings = [1.1f, 1.1f, .5f, .8f],
        },
        new("moon")
        {
            Sky = Colors("#FFFCE4 #A6B0EC #5C68C0 #363E94"), Ground = Colors("#7C8ADA #4450A6 #262E78"), Frame = Colors("#1A1F5E #0B0D36"),
            Bark = Palette.Hex("#2C2A58"), Flower = Palette.Hex("#FFE27A"),
            Trees = [("round", Palette.Hex("#4A74CE")), ("pine", Palette.Hex("#3E8FB4")), ("willow", Palette.Hex("#6A6CD0"))],
            Finds = ["lantern", "tent", "toadstools", "stones", "log"], Faces = ["owl", "cat", "raccoon"],
            Heaven = "rings", Terrain = "valley", Way = "ribbon", Edge = "fern", Wings = [0, .8f, 1, 1], Night = true,
        },
        new("bamboo")
        {
            Sky = Colors("#FFFFE6 #EAF6B8 #C0E08A #8CC478"), Ground = Colors("#E2EDA0 #A2C868 #4E9060"), Frame = Colors("#2A7050 #103F34"),
            Bark = Palette.Hex("#8A6A3A"), Flower = Palette.Hex("#E8503C"),
            Trees = [("bamboo", Palette.Hex("#5FAE4A")), ("bamboo", Palette.Hex("#94B93E")), ("bamboo", Palette.Hex("#3E9660"))],
            Finds = ["stonelamp", "teahouse", "drum", "bridge", "stones"], Faces = ["panda", "tiger", "monkey"],
            Heaven = "rings", Terrain = "steps", Way = "planks", Edge = "cane", Wings = [1.1f, 1.1f, .4f, .4f],
        },
        new("savanna")
        {
            Sky = Colors("#FFF8CE #FFDC7C #FFB04E #F0803C"), Ground = Colors("#F8DC86 #DCA848 #A06E34"), Frame = Colors("#6E4426 #38221E"),
            Bark = Palette.Hex("#5A3A2A"), Flower = Palette.Hex("#FFE9A8"),
            Trees = [("acacia", Palette.Hex("#8A9E3A")), ("baobab", Palette.Hex("#6E9640")), ("acacia", Palette.Hex("#B0A838"))],
            Finds = ["drum", "pots", "hay", "skull", "stones"], Faces = ["lion", "monkey", "zebra"],
            Heaven = "rays", Terrain = "dunes", Way = "ribbon", Edge = "grass", Wings = [0, 0, 1.1f, 1],
        },
        new("outback")
        {
            Sky = Colors("#FFFDEA #D2F0EC #8ED4DC #54AFC8"), Ground = Colors("#F6B07C #DC6E42 #A23E2C"), Frame = Colors("#7C2C2A #421620"),
            Bark = Palette.Hex("#EADCC8"), Flower = Palette.Hex("#FFD34E"),
            Trees = [("gum", Palette.Hex("#7FB08C")), ("gum", Palette.Hex("#A4B866")), ("pear", Palette.Hex("#5E9E84"))],
            Finds = ["wheel", "log", "tent", "barrel", "stones"], Faces = ["koala", "lizard", "fox"],
            Heaven = "clouds", Terrain = "steps", Way = "ribbon", Edge = "leaf", Wings = [.2f, 1.2f, .9f, .3f],
        },
        new("glade")
        {
            Sky = Colors("#F8FFE4 #B6F0D2 #62C6BC #3A86A8"), Ground = Colors("#86CDB0 #3F8A94 #2C4E7C"), Frame = Colors("#43307A #1F1446"),
            Bark = Palette.Hex("#5C3F74"), Flower = Palette.Hex("#FFE27A"),
            Trees = [("toadstool", Palette.Hex("#E24F86")), ("toadstool", Palette.Hex("#8A5CD0")), ("toadstool", Palette.Hex("#F08A3C"))],
            Finds = ["toadstools", "lantern", "orchids", "log", "daisies"], Faces = ["rabbit", "owl", "frog"],
            Heaven = "trunks", Terrain = "valley", Way = "stones", Edge = "fern", Wings = [1, 1, .7f, .9f], Lights = true,
        },
        new("ice")
        {
            Sky = Colors("#FFFFFF #C8FBEA #7FDCE0 #5A9CE0"), Ground = Colors("#F6FFFF #C4EAF8 #80BEE4"), Frame = Colors("#3A72BC #1B3F84"),
            Bark = Palette.Hex("#6E94C0"), Flower = Palette.Hex("#FFFFFF"),
            Trees = [("crystal", Palette.Hex("#6CC4E8")), ("crystal", Palette.Hex("#9AA6F0")), ("pine", Palette.Hex("#5CA8CC"))],
            Finds = ["igloo", "snowman", "sledge", "stones", "lantern"], Faces = ["penguin", "bear", "owl"],
            Heaven = "aurora", Terrain = "peaks", Way = "planks", Edge = "icicle", Wings = [1, 1, .5f, .5f], Snow = true,
        },
        new("fair")
        {
            Sky = Colors("#FFF6C8 #FFC98A #F58A8C #B8568E"), Ground = Colors("#B07CC4 #7A4EA8 #4A2E84"), Frame = Colors("#8E2A5C #3C1446"),
            Bark = Palette.Hex("#FFF0D8"), Flower = Palette.Hex("#FFD34E"),
            Trees = [("round", Palette.Hex("#F05C74")), ("leaf", Palette.Hex("#F8A83C")), ("round", Palette.Hex("#38B0A8"))],
            Finds = ["tent", "drum", "gifts", "barrel", "lantern"], Faces = ["lion", "monkey", "bear"],
            Heaven = "rays", Terrain = "hills", Way = "planks", Edge = "flags", Wings = [1, 1, .6f, .6f], Lights = true,
        },
        new("gala")
        {
            Sky = Colors("#FFF6CE #F4CC68 #B07E48 #5C3C5C"), Ground = Colors("#8E72AC #5A4688 #2E2558"), Frame = Colors("#7A1F3C #2A0E2C"),
            Bark = Palette.Hex("#F0C860"), Flower = Palette.Hex("#FFF6CE"),
            Trees = [("fan", Palette.Hex("#E0B04A")), ("fan", Palette.Hex("#2F9C94")), ("fan", Palette.Hex("#D8587A"))],
            Finds = ["lantern", "gifts", "bench", "pots", "drum"], Faces = ["cat", "owl", "bear"],
            Heaven = "scales", Terrain = "steps", Way = "ribbon", Edge = "curtain", Wings = [1, 1, .3f, .3f], Night = true,
        },
        new("spring")
        {
            Sky = Colors("#FFFFF0 #E8F4FA #C0DCF4 #98C0EA"), Ground = Colors("#E8F0A4 #B4D878 #8C9CD8"), Frame = Colors("#5C62B4 #343478"),
            Bark = Palette.Hex("#7A5A4A"), Flower = Palette.Hex("#FFE27A"),
            Trees = [("cherry", Palette.Hex("#FFFFFF")), ("willow", Palette.Hex("#9CC84A")), ("cherry", Palette.Hex("#B8A0EC"))],
            Finds = ["daisies", "birdhouse", "hive", "well", "bridge"], Faces = ["rabbit", "deer", "cat"],
            Heaven = "clouds", Terrain = "hills", Way = "ribbon", Edge = "blossom", Wings = [.2f, 1, .4f, 1],
        },
        new("ember")
        {
            Sky = Colors("#FFF0B4 #FFB45C #EE6A44 #A03048"), Ground = Colors("#9C5460 #5E3348 #34202E"), Frame = Colors("#3A1A30 #180A18"),
            Bark = Palette.Hex("#2A1822"), Flower = Palette.Hex("#FFC23E"),
            Trees = [("maple", Palette.Hex("#E8562C")), ("fan", Palette.Hex("#B83A48")), ("maple", Palette.Hex("#F08A30"))],
            Finds = ["idol", "pots", "skull", "lantern", "stones"], Faces = ["cat", "lizard", "owl"],
            Heaven = "bands", Terrain = "peaks", Way = "stones", Edge = "spike", Wings = [.9f, .9f, .9f, .9f],
        },
        new("sweets")
        {
            Sky = Colors("#FFFFFA #FFE8F0 #E0DCFC #B4D0F8"), Ground = Colors("#FFF0F2 #F8C4D4 #C89ADC"), Frame = Colors("#D0628C #7A3A78"),
            Bark = Palette.Hex("#FFFFFF"), Flower = Palette.Hex("#FFD34E"),
            Trees = [("sweet", Palette.Hex("#F2668C")), ("sweet", Palette.Hex("#52BEB0")), ("sweet", Palette.Hex("#F6B23E"))],
            Finds = ["gifts", "parasol", "castle", "balloons", "toadstools"], Faces = ["cat", "bear", "rabbit"],
            Heaven = "clouds", Terrain = "water", Way = "stones", Edge = "drops", Wings = [1, 1, .4f, .6f],
        },
    ];
}
