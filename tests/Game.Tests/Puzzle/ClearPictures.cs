/*
 * Plays a short level to its end and pictures what follows, up to the next level. Open, Swipe and
 * Continue from the base class drive the game, and the player's level picks the kind of ending: 3
 * ends just a level, 5 a chapter and 15 a book. Two tests put a feature in place with
 * Features.Create before the level opens, so that the ending has its share to show.
 */
using Engine;

namespace Game.Tests;

/// <summary>The end of a level, of a chapter and of a book. Set PICTURES to a folder to look at them.</summary>
public sealed class ClearPictures : BoardWorld
{
    [Theory]
    [InlineData("phone", 1080, 1920)]
    [InlineData("long", 1080, 2340)]
    [InlineData("tablet", 1536, 2048)]
    public void Ends(string device, int width, int height)
    {
        foreach (var (end, level) in new[] { ("level", 3), ("chapter", 5), ("book", 15) })
        {
            Open(Level("C|A|T", "ACT|CAT"), playerLevel: level, width: width, height: height);
            Swipe("ACT");
            Swipe("CAT");
            Frame(210);
            for (var moment = 1; moment <= 4; moment++)
            {
                Picture($"{end}-{device}-{moment}");
                // The first three pictures lie 22 frames apart, and the fourth follows 120 frames
                // after the third.
                Frame(moment == 3 ? 120 : 22);
            }
            Continue();
            Frame(100);
            Picture($"{end}-{device}-5");
            Frame(300);
            Assert.Equal("Level " + (level + 1), TopBar.Instance!.LevelName);
        }
    }

    [Fact]
    public void With_all_that_can_be_earned()
    {
        Features.Create([new Orchard()]);
        foreach (var level in new[] { 3, 5 })
        {
            Open(Level("G|A|R|D|E|N", "GEAR|*READ|DEAR"), playerLevel: level);
            foreach (var word in new[] { "GEAR", "READ", "DEAR" })
                Swipe(word);
            Frame(200);
            // The +6 is Orchard's own result; it has to stand beside those that come from play.
            Assert.All(["3 in a row", "+5", "+6"], text => Assert.Contains(LevelResult.All, result => result.Text == text));
            Picture($"earned-{level}");
        }
    }

    sealed class Orchard : Feature
    {
        public override IEnumerable<LevelResult> Results => [new("golden-apple", "+6")];
    }

    [Theory]
    [InlineData("phone", 1080, 1920)]
    [InlineData("tablet", 1536, 2048)]
    public void With_a_features_bonus(string device, int width, int height)
    {
        // The phone passes true and the tablet false, so the pictures show both cases.
        Features.Create([new Party(isMember: device == "phone")]);
        foreach (var level in new[] { 3, 5 })
        {
            Open(Level("C|A|T", "ACT|CAT"), playerLevel: level, width: width, height: height);
            Swipe("ACT");
            Swipe("CAT");
            Frame(470);
            Picture($"extra-{device}-{level}");
        }
        // The loop ended with level 5, so this leads on to level 6, for which the picture is
        // named.
        Elements.FindVisible("Continue")!.Get<Button>()!.Click();
        Frame(100);
        Picture($"extra-{device}-6");
    }
}
