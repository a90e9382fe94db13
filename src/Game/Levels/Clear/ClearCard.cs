using static Game.Look;

namespace Game;

/// <summary>
/// The card that both ends share: the crest over its edge, then what there is to say. In a wide window it has two pages, on the left what was done, on the right what comes next.
/// </summary>
static class ClearCard
{
    const float Width = 860, CrestRoom = 165, Side = 70, PageGap = 22, Spacing = 40, TitleInPage = 0.92f;

    static readonly Vector2 wideSize = new(1460, 740), pageSize = new(690, wideSize.Y - 2 * PageGap);

    /// <summary>With a margin.</summary>
    public static Vector2 WideRoom => wideSize + new Vector2(2 * Stage.Margin);

    /// <summary>What stands below the title: on the right page as large as there is room for it.</summary>
    sealed class Rest : Component
    {
        /// <summary>Its own height is what the card leaves it.</summary>
        protected override void OnFrame() => Object.Scale = new(Screen.IsWide ? MathF.Min(1, (pageSize.Y - 2 * PageGap) / Get<Column>()!.PreferredHeight) : 1);
    }

    /// <summary>Returns the place for what stands below the title.</summary>
    public static SceneObject View(Component panel, Crest crest, Label title)
    {
        var (card, emblems, page, column) = (Box("card"), Crest.View(crest), Page(), new Column { Spacing = Spacing, Align = Align.Center });
        card.Add(CardFace());
        card.Add(new Landing());
        card.Add(column);
        card.Add(page);
        var rest = new SceneObject("rest") { new Rest(), new Column { Spacing = Spacing, Align = Align.Center } };
        card.Add(rest);
        card.Arrange(isWide =>
        {
            page.Active = isWide;
            column.Padding = isWide ? new(pageSize.X + 2 * PageGap, 40, PageGap, 40) : new(CardPadding, CrestRoom, CardPadding, Side);
            title.Color = isWide ? Palette.Light : Palette.Ink;
            title.Object.Scale = new(isWide ? TitleInPage : 1);
            title.Object.MoveTo(isWide ? page : card, index: 1);
            emblems.MoveTo(isWide ? page : card);
            crest.Room = isWide ? pageSize.X - 2 * PageGap : float.PositiveInfinity;
            if (isWide)
            {
                card.Size = wideSize;
                title.Object.At(0, 120, Anchors.Bottom);
                emblems.At(0, 60, Anchors.Center);
            }
            else
            {
                (card.Width, card.FitsHeight) = (Width, true);
                emblems.At(0, 0, Anchors.Top);
            }
        });
        _ = new SceneObject(panel.GetType().Name) { panel, card }.Fill();
        return rest;
    }

    /// <summary>Light behind the crest.</summary>
    static SceneObject Page()
    {
        var page = new SceneObject("page")
        {
            new LayoutItem { Ignored = true },
            Skin.Current.Page(),
            new SceneObject("light") { new Clip { Radius = 34 }, Rays(1300, Palette.Gold.Fade(0.4f), 6).At(0, 60) }.Fill(),
        };
        page.Size = pageSize;
        return page.At(PageGap + pageSize.X / 2, 0, Anchors.Left);
    }
}
