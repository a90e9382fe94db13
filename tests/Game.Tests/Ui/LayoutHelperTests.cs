/*
 * Checks small helpers for layout and input: the choice of a band by the window's shape, the scale
 * by aspect ratio, the filter of a text field and the fade of a group. The first two are plain
 * calls with numbers. The others need a scene and frames, as their components work on a neighbour
 * on the same object.
 */
using Engine;

namespace Game.Tests;

public sealed class LayoutHelperTests : GameWorld
{
    /// <summary>
    /// Every band adds its name to the text, so a second band applied by the same call would show
    /// up in the comparison.
    /// </summary>
    sealed class Bands : BasedOnResolution
    {
        public string Applied = "";
        protected override void Apply17x10() => Applied += "17x10";
        protected override void Apply16x9() => Applied += "16x9";
        protected override void Apply16x10() => Applied += "16x10";
        protected override void Apply3x2() => Applied += "3x2";
        protected override void Apply4x3() => Applied += "4x3";
    }

    /// <summary>
    /// The shapes are 1.78, 1.7, 1.6, 1.5 and 1.33 wide for a height of 1. The upright window,
    /// 0.56, falls into the narrowest band, 4x3.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080, "16x9")]
    [InlineData(1700, 1000, "17x10")]
    [InlineData(1600, 1000, "16x10")]
    [InlineData(1500, 1000, "3x2")]
    [InlineData(1024, 768, "4x3")]
    [InlineData(1080, 1920, "4x3")]
    public void One_band_fits_each_shape(float width, float height, string expected)
    {
        var bands = new Bands();
        bands.Modify(width, height);
        Assert.Equal(expected, bands.Applied);
    }

    [Theory]
    [InlineData(0.5625f, 1)]
    [InlineData(1.165f, 1.1f)]
    [InlineData(2, 1.2f)]
    public void Wider_pictures_show_more(float ratio, float scale) => Assert.Equal(scale, new ScaleBasedOnAspectRatio().ScaleAt(ratio), 0.001f);

    [Theory]
    [InlineData("", "Ana 2 ")]
    [InlineData("!", "Ana 2 !")]
    public void A_field_takes_only_some_characters(string additional, string expected)
    {
        var field = new TextInput();
        Scenes.Create("field", field, new InputFieldPlus { Additional = [.. additional] });
        Frame();
        // The filter answers '\0' for a character it refuses. Letters, digits and spaces pass, the
        // comma doesn't, and "!" passes only when it is among the additional ones.
        Assert.Equal(expected, string.Concat("Ana, 2 !".Select(typed => field.Filter!(typed)).Where(taken => taken != '\0')));
    }

    [Fact]
    public void A_fade_runs_once_after_its_delay_and_opens_the_group_at_its_end()
    {
        var group = new OpacityGroup { Interactable = false };
        var fade = new FadeCanvasGroup { runOnce = true, runOnEnable = true, delay = 0.5f, duration = 1, setInteractiveOnComplete = true };
        Scenes.Create("faded", group, fade);
        Assert.Equal(0, group.Alpha);
        // 60 frames are 1 s: half a second of delay and half of the fade. After 100 frames the 1.5
        // s are over and the group is open.
        Frame(60);
        Assert.InRange(group.Alpha, 0.4f, 0.6f);
        Frame(40);
        Assert.Equal((1f, true), (group.Alpha, group.Interactable));
        fade.Object.Active = false;
        // Switching on would start the fade again from 0, because of runOnEnable. With runOnce the
        // group stays at 1.
        fade.Object.Active = true;
        Assert.Equal(1, group.Alpha);
    }
}
