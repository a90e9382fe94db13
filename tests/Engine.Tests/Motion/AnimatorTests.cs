/*
 * Plays an animator with three states on a chest whose lid holds a shine: Idle does nothing, Open
 * plays keyed poses, and Highlight moves the chest and returns to Idle. The constructor builds
 * this for each test; Trigger changes the state, and Frame(count, seconds) moves time on. The
 * animation finds its targets by their path below the chest.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class AnimatorTests : World
{
    /// <summary>
    /// Keys are pairs of time and value, reached after 0.2 seconds; for Active, 0 is off and 1 is
    /// on.
    /// </summary>
    static readonly Animation open = new() { { "Lid", Channel.Rotation, (0, 0), (0.2f, 90) }, { "Lid/Shine", Channel.Active, (0, 0), (0.2f, 1) } };

    readonly SceneObject chest, lid, shine;
    readonly Animator animator;

    public AnimatorTests()
    {
        shine = new("Shine") { Position = new(50, 0) };
        lid = new("Lid") { shine };
        animator = new Animator
        {
            "Idle",
            { "Open", open },
            { "Highlight", tile => tile.MoveBy(new(10, 0), 0.2f), "Idle" },
        }.On("unlock", "Open", from: "Idle");
        chest = Put(animator);
        chest.Add(lid);
    }

    [Fact]
    public void A_trigger_plays_a_state_that_leads_to_the_next_one()
    {
        Assert.Equal("Idle", animator.State);
        animator.Trigger("Highlight");
        // The unlock trigger is tied to Idle, so it does nothing while Highlight plays.
        animator.Trigger("unlock");
        Assert.Equal("Highlight", animator.State);
        // Three steps of 0.1 seconds go past the motion's 0.2, so it ends and leads on to Idle.
        Frame(3, 0.1);
        Assert.Equal("Idle", animator.State);
        Assert.Equal(10, chest.X);
        animator.Trigger("unlock");
        Assert.Equal("Open", animator.State);
    }

    [Fact]
    public void A_motion_left_early_is_brought_to_its_end()
    {
        animator.Trigger("Highlight");
        Frame(1, 0.1);
        animator.Trigger("Highlight");
        Frame(3, 0.1);
        // The first motion was only half done, but is brought to 10 before the second adds its own
        // 10. Starting from where it stood would end below 20.
        Assert.Equal((20, "Idle"), (chest.X, animator.State));
    }

    [Fact]
    public void A_state_holds_its_last_pose_and_gives_it_back_when_it_is_left()
    {
        animator.Trigger("Open");
        Assert.False(shine.Active);
        Frame(10, 0.1);
        Assert.True(shine.Active);
        // The shine sits at (50, 0) in the lid, and a turn of 90 degrees takes it to (0, 50).
        Assert.Equal(0, Vector2.Distance(new(0, 50), shine.ScreenPosition), 0.01f);
        // The pose shows on screen only; the lid's own property keeps its value, which is how it
        // can be given back.
        Assert.Equal(0, lid.Rotation);
        animator.Trigger("Idle");
        // Leaving the state causes no jump: the old pose still shows now and is gone after the
        // next frames.
        Assert.Equal(0, Vector2.Distance(new(0, 50), shine.ScreenPosition), 0.01f);
        Frame(3, 0.1);
        Assert.Equal(0, Vector2.Distance(new(50, 0), shine.ScreenPosition), 0.01f);
    }

    [Fact]
    public void It_begins_anew_with_its_object()
    {
        animator.Trigger("Open");
        chest.Active = false;
        Assert.Equal("", animator.State);
        animator.Trigger("Open");
        chest.Active = true;
        // The trigger sent while the chest was inactive is dropped, not saved up, and causes no
        // error.
        Assert.Equal("Idle", animator.State);
        Assert.Empty(Errors);
    }

    [Fact]
    public void An_animation_changes_pictures_and_opacity_and_gives_them_back_when_killed()
    {
        using var pixel = SKSurface.Create(new SKImageInfo(1, 1));
        // Both sprites look alike; the checks compare them by reference.
        var (shut, wide) = (new Sprite(pixel.Snapshot()), new Sprite(pixel.Snapshot()));
        var icon = lid.Add(new Image(shut));
        var tween = new Animation { { "Lid", (0.1f, wide) }, { "Lid", Channel.Alpha, (0, 1), (0.2f, 0) } }.PlayOn(chest);
        Frame(1, 0.05);
        Assert.Same(shut, icon.Sprite);
        Frame(1, 0.05);
        Assert.Same(wide, icon.Sprite);
        // After 0.1 of 0.2 seconds the alpha is halfway from 1 to 0. The test gave the lid no
        // OpacityGroup, so the animation supplied it.
        Assert.Equal(0.5f, lid.Get<OpacityGroup>()!.Alpha, 0.01f);
        tween.Kill();
        Assert.Same(shut, icon.Sprite);
        Assert.Equal(1, lid.Get<OpacityGroup>()!.Alpha);
    }
}
