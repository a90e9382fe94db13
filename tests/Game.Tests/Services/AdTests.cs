/*
 * Plays reward videos and ads between levels through AdsUIController on a real board, with
 * HouseClip as the popup that shows them. The constructor opens a level of two words and lets
 * enough frames pass for the first video to load. Tests then move time by frames, 60 to the
 * second, and tap the popup's buttons by name.
 */
using Engine;

namespace Game.Tests;

public sealed class AdTests : BoardWorld
{
    const int LoadFrames = 120, ClipFrames = 900;

    static AdsUIController Ads => AdsUIController.Instance!;
    static bool IsPlaying => Popups.IsOpen<HouseClip>();

    public AdTests()
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: 130);
        Frame(LoadFrames);
    }

    /// <summary>Waits past the moment in which its buttons don't answer yet.</summary>
    static void Watch(int frames)
    {
        Frame(60);
        Frame(frames);
    }

    [Fact]
    public void A_video_pays_once_at_its_end_and_only_who_asked()
    {
        var (paid, others) = (0, 0);
        Assert.True(Ads.HasVideo);
        Ads.ShowVideo("rewarded_popup_db", () => paid++);
        Assert.False(Ads.HasVideo);
        // The first video is already showing, so this request is dropped and its callback never
        // runs.
        Ads.ShowVideo("rewarded_popup_db", () => others++);
        Watch(300);
        Assert.Equal(0, paid);
        Watch(ClipFrames);
        // Payment comes at the clip's end, while the popup is still open; closing it afterwards
        // pays nothing more.
        Assert.Equal((1, true), (paid, IsPlaying));
        Tap("Close");
        Assert.Equal((1, 0, false), (paid, others, IsPlaying));
        Assert.Equal(1, AdsManager.Instance!.VideosWatchedToday);
    }

    [Fact]
    public void Who_leaves_early_gets_nothing()
    {
        var paid = 0;
        Ads.ShowVideo("rewarded_popup_db", () => paid++);
        Watch(120);
        Tap("Close");
        Frame(ClipFrames);
        // Close in mid-clip doesn't end it. The popup stays, and even a full clip's length later
        // nothing is paid, until LeaveVideo closes it.
        Assert.Equal((0, true), (paid, IsPlaying));
        Tap("LeaveVideo");
        Frame(ClipFrames);
        Assert.Equal((0, false, true), (paid, IsPlaying, Ads.HasVideo));
    }

    [Fact]
    public void The_board_keeps_its_place_when_the_banner_goes()
    {
        // Null means that the element can be reached, so the banner is there now and gone after
        // the purchase. Reward videos stay available.
        Assert.Null(Elements.WhyOutOfReach("PlayGame", out _));
        var place = Board.Object.ScreenPosition;
        App.Player.RemovedAds = true;
        Features.Tell(feature => feature.OnPurchased(new()));
        Frame(60);
        Assert.NotNull(Elements.WhyOutOfReach("PlayGame", out _));
        Assert.Equal(place, Board.Object.ScreenPosition);
        Assert.True(Ads.HasVideo);
    }

    [Fact]
    public void An_ad_comes_between_two_levels_never_into_a_swipe()
    {
        Swipe("CAT");
        // Drag leaves the pointer down, so the pause and return fall into an unfinished swipe.
        Drag("ACT");
        Loop.SetPaused(true);
        Loop.SetPaused(false);
        Frame(60);
        Assert.False(IsPlaying);
        Pointer.Release(Screen.ToWindow(Pointer.Position));
        Frame(400);
        var before = GameController.instance;
        Tap("Continue");
        Assert.True(IsPlaying);
        Frame(500);
        // The solved level stays loaded beneath the ad; the next one replaces it after Close.
        Assert.Same(before, GameController.instance);
        Tap("Close");
        Frame(120);
        Assert.NotSame(before, GameController.instance);
    }

    [Fact]
    public void Failed_loads_wait_longer_and_longer()
    {
        HouseAds.FailingLoads = 3;
        Ads.ShowVideo("", () => { });
        Watch(ClipFrames);
        // The waits add up to 14 seconds, which lies between the 12 and the 16 checked below. They
        // count from here, not from the start of the clip.
        Tap("Close");
        // 2, 4 and 8 seconds between the four loads.
        Frame(60 * 12);
        Assert.False(Ads.HasVideo);
        Frame(60 * 4);
        Assert.True(Ads.HasVideo);
    }
}
