/*
 * Checks paging through a PageDisplay by arrow, dot and direct call, and how a tutorial tooltip is
 * placed near the sides of the screen. Show hooks PageIndexChanged after the view is built but
 * before it joins the scene, so seen holds what is reported from then on.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class PageDisplayTests : TitleWorld
{
    readonly PageDisplay display = new();
    readonly List<int> seen = [];

    SceneObject Show(int pages)
    {
        var view = PageDisplay.View(display, [.. Enumerable.Range(0, pages).Select(page => new SceneObject($"page {page}"))]);
        display.PageIndexChanged = seen.Add;
        Scenes.Active!.Add(view);
        return view;
    }

    [Fact]
    public void Pages_turn_by_arrow_and_dot_and_stop_at_both_ends()
    {
        Show(3);
        display.button_left.Click();
        display.button_right.Click();
        display.button_right.Click();
        // This click comes at the last page and adds nothing to seen.
        display.button_right.Click();
        display.dotGridTransform.Children[0].Get<Button>()!.Click();
        Assert.Equal([0, 1, 2, 0], seen);
        Assert.Equal([true, false, false], display.pages.Select(page => page.Active));
        Assert.False(display.button_left.Interactable);
    }

    [Fact]
    public void More_pages_than_dots_are_counted()
    {
        Show(12);
        display.SetToPage(2, force: false);
        // Index 2 is the third page, written with two digits; the dots are hidden in favour of the
        // number.
        Assert.Equal(("03/12", false), (display.pageNumbering!.Text, display.dotGridTransform.Active));
    }

    [Theory]
    [InlineData(-5, -1)]
    [InlineData(0, 0)]
    [InlineData(5, 1)]
    public void A_tooltip_stays_inside_and_points_as_far_as_its_tip_reaches(float x, int side)
    {
        var area = new SceneObject("area").Fill();
        Scenes.Active!.Add(area);
        var tooltip = TutorialTooltip.View(area, "Look here!", width: 500);
        Scenes.Active.Add(tooltip.Object);
        Frame();
        tooltip.Reposition(new Vector2(x, 0));
        // Far to the side, the middle stops at 540 - 250 - 30 = 260: half the screen less half the
        // tooltip and a margin. The tip moves 0.4 * 500 = 200 the same way.
        Assert.Equal(side * (540 - 250 - 30), tooltip.Object.ScreenPosition.X, 0.1);
        Assert.Equal(side * 0.4 * 500, tooltip.bubbleTipImage.Object.X, 0.1);
    }
}
