/*
 * Walks through the tutorial and the rules on several window shapes and takes a picture at each
 * stage. The frame counts between the pictures let the hand, the popups and the board move on, so
 * changing one changes what is seen. Apart from the pictures, the runs check that the tutorial
 * ends and that the rules can be paged through.
 */
using Engine;

namespace Game.Tests;

/// <summary>The first levels as a new player sees them. Set PICTURES to a folder to look at them.</summary>
public sealed class TutorialPictures : BoardWorld
{
    [Theory]
    [InlineData(GameNames.Tandrel, "phone", 1080, 1920)]
    [InlineData(GameNames.Tandrel, "long", 1080, 2340)]
    [InlineData(GameNames.Tandrel, "tablet", 1536, 2048)]
    [InlineData(GameNames.Caskel, "phone", 1080, 1920)]
    [InlineData(GameNames.Caskel, "long", 1080, 2340)]
    [InlineData(GameNames.Caskel, "tablet", 1536, 2048)]
    public void Steps(GameNames title, string device, int width, int height)
    {
        // GYM lies along the top row and MY runs down from its M in the third column, so the board
        // has two rows and three columns.
        Open(Level("G|M|Y", "MY|GYM", coords: "0,2,1|0,0,0", gridSize: "2|3"), title, playerLevel: 1, width, height);
        Frame(60);
        Picture($"{title}-{device}-1-first");
        Frame(70);
        // Drag leaves the finger down, unlike Swipe, so the next picture shows the word under way.
        // The release below then submits it from where the pointer stands.
        Drag("MY");
        Picture($"{title}-{device}-2-swiping");
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        Frame(6);
        Picture($"{title}-{device}-3-found");
        Frame(130);
        Picture($"{title}-{device}-4-second");
        Swipe("GYM");
        Frame(90);
        Picture($"{title}-{device}-5-over");
        Frame(60);
        Assert.False(TutorialManager.IsShowing);
    }

    [Theory]
    [MemberData(nameof(BoardPictures.Devices), MemberType = typeof(BoardPictures))]
    public void Rules(string device, int width, int height)
    {
        Open(Level("C|A|T", "ACT|CAT"), width: width, height: height);
        var rules = Popups.Open(new HowToPlayPopup());
        for (var page = 1; page <= 3; page++)
        {
            Frame(40);
            Picture($"rules-{device}-{page}");
            // This also runs on the third page, so the button has to be visible there too, or the
            // test fails on the null.
            Elements.FindVisible("PageRight")!.Get<Button>()!.Click();
        }
        var tooltip = TutorialTooltip.View(WindowManager.Instance!.Object, "Open the chest to see what is in it!");
        rules.Close();
        Scenes.Active!.Add(tooltip.Object);
        Frame(30);
        tooltip.Reposition(TopBar.Instance!.NamePlace.WorldPosition - new System.Numerics.Vector2(3, 4));
        Picture($"tooltip-{device}");
    }
}
