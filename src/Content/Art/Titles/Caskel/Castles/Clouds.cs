/*
 * Paints a castle floating in the sky, with clouds behind it, over its foot and below it.
 */
namespace Content.Art.Titles.Caskel;

/// <summary>Sky blue, white, rose. It is deep enough here for a whale.</summary>
sealed partial class Glass
{
    public void Clouds()
    {
        Sky(0, -320, 130, 0, "#FFFEEC", "#FFF3B8", "#FFD2A4", "#FFAFC0", "#D0B0F4", "#98BCF8", "#70A6F2", "#5C94EA");
        // Later clouds are higher and larger: i 0 gives -380 and .7, i 1 gives -620 and .9.
        Cloud(-400, -640, .6f, "#FFFFFF", "#EEF4FF"); Along(420, 640, (x, i) => Cloud(x, -380 - i * 240, .7f + i * .2f, "#FFFFFF", "#EEF4FF"));
        Stone("#FFFFFF", "#F8CCDC", "#E8608F", "#FFC24A");
        Tower(-196, -70, 84, -240, 110, 'O'); Tower(196, -70, 84, -260, 110, 'O', true); Tower(-106, -70, 100, -340, 160); Tower(108, -70, 90, -320, 140);
        Tower(0, -70, 130, -390, 190, flag: true);
        Wall(-236, 236, -170, -50); Gate(0, -50, 84, 96, "#A85CB0");
        // These must follow the towers and wall, whose lower ends they veil.
        Cloud(-180, 0, .85f, "#FFFFFF", "#FFE6EE"); Cloud(176, 10, .85f, "#FFFFFF", "#FFE6EE");
        At(250, -6, 1, Whale);
        Scales(10, 260, 88, "#FFFFFF", "#FFEAF2", "#D4D8FA", "#9CBCF4", "#6C9CE8");
    }
}
