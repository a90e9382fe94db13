/*
 * Checks how the layout follows the window. Each test puts an object in the active scene, changes
 * the size of the window or of a frame, and compares the resulting place or scale. The expected
 * numbers come from the tighter of two directions, with a limit where there is too much room.
 */
using System.Numerics;

namespace Engine.Tests;

public class StageTests : World
{
    /// <summary>Where the middle of a thing 100 points from the stage's upper right corner is drawn, and how large 100 of its points are.</summary>
    [Theory]
    [InlineData(1080, 1920, 980, 100, 100)]
    [InlineData(1080, 1080, 904.8f, 56.25f, 56.25f)]
    [InlineData(1920, 1080, 1820, 100, 100)]
    [InlineData(960, 720, 893.3f, 66.7f, 66.7f)]
    [InlineData(3440, 1080, 2700, 100, 100)]
    public void Things_keep_their_size_in_wide_windows_and_stay_together_in_very_wide_ones(int width, int height, float x, float y, float size)
    {
        var thing = new SceneObject("thing") { Anchors = Anchors.TopRight, Position = new(-100, -100) };
        Scenes.Active!.Add(Stage.View("stage", thing));
        Frame();
        Screen.Resize(width, height);
        Frame();
        // Counted in pixels from the window's upper left. At 3440 by 1080 the stage is 2160 wide
        // in the middle: its right edge is at 1720 + 1080 = 2800, and the thing 100 before it.
        var place = Screen.ToWindow(thing.ScreenPosition);
        Assert.Equal(x, place.X, 0.5f);
        Assert.Equal(y, place.Y, 0.5f);
        // 960 by 720 gives 720 / 1080 of the full size, 66.7, and 1080 by 1080 gives 1080 / 1920,
        // 56.25.
        Assert.Equal(size, 100 * thing.ScreenScale * Screen.PixelsPerPoint, 0.5f);
    }

    [Fact]
    public void What_has_two_places_takes_the_other_when_the_window_turns_also_when_it_was_away_meanwhile()
    {
        var thing = new SceneObject("thing");
        thing.Arrange(isWide => thing.X = isWide ? 200 : 10);
        Scenes.Active!.Add(thing);
        Assert.Equal(10, thing.X);
        Screen.Resize(1920, 1080);
        // No frame has run since the resize, so the change has to arrive at once.
        Assert.Equal(200, thing.X);
        thing.Active = false;
        Screen.Resize(1080, 1920);
        // The thing was inactive during the turn, so it has to catch up when it is switched on
        // again.
        thing.Active = true;
        Assert.Equal(10, thing.X);
    }

    [Fact]
    public void Content_with_measures_of_its_own_is_drawn_as_large_as_its_frame_allows()
    {
        var content = new SceneObject("content") { Size = new(400, 200) };
        var frame = new SceneObject("frame") { Size = new(300, 300), Content = { Fitting.View(content, largest: 1.5f) } };
        Scenes.Active!.Add(frame);
        Frame();
        // The tighter side decides: 300 / 400 = 0.75 against 300 / 200 = 1.5. Next it is the
        // height, 250 / 200 = 1.25, and at last both sides would allow more than the limit of 1.5.
        Assert.Equal(new Vector2(0.75f), content.Scale);
        frame.Size = new(4000, 250);
        Frame();
        Assert.Equal(new Vector2(1.25f), content.Scale);
        frame.Size = new(4000, 4000);
        Frame();
        Assert.Equal(new Vector2(1.5f), content.Scale);
    }
}
