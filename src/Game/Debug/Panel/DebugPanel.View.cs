/*
 * Builds the objects of the debug panel: a small tab at the left edge, and a sheet with heading,
 * search field and a scrolling list. View makes them once and stores in the panel those that
 * change later. The list stays empty here; the panel's Fill puts in the group headings, button
 * grids and buttons made by the helpers below.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

partial class DebugPanel
{
    const float Edge = 36, Top = 250, Columns = 3, Gap = 18, ButtonHeight = 92;

    internal static SceneObject View()
    {
        // Made before its parts, because their callbacks are bound to it.
        var panel = new DebugPanel();
        panel.search = new TextInput { Placeholder = "Search all pages", Changed = _ => panel.Fill(), Label = { Font = Body, Size = 42, Color = SKColors.White } };
        var field = new SceneObject("search") { new Shape { Fill = SKColors.White.Fade(0.12f), Radius = 28 }, panel.search };
        field.Anchors = Anchors.StretchTop;
        // The field stretches with its parent, so its width is given as a difference: 72 less,
        // which is 36 on each side.
        field.SizeDelta = new(-2 * Edge, 84);

        panel.heading = Heading("", 64, SKColors.White);
        panel.list = new SceneObject("list") { new Column { Spacing = Gap, Padding = new(Edge, 12, Edge, 80), Stretch = true, Align = Align.Top } };
        var back = Disc("back", "back", 44);
        back.Clicked = panel.Back;
        back.Object.Find("back")!.Get<Image>()!.Color = Palette.Ink;
        panel.back = back.Object.At(Edge + 44, -76, Anchors.TopLeft);
        panel.sheet = new SceneObject("sheet")
        {
            new Image { Color = Palette.Deep.Fade(0.96f) },
            panel.back,
            panel.heading.Object.At(0, -76, Anchors.Top),
            Closer(panel.Close).Object.At(-Edge - 44, -76, Anchors.TopRight),
            field.At(0, -186),
            new SceneObject("options") { new ScrollView(), panel.list }.Fill(0, Top, 0, 0),
        }.Fill();
        // Only the sheet is switched off and on. The panel and the tab stay outside it, so taps
        // still arrive while it is closed.
        panel.sheet.Active = false;

        return new SceneObject("DebugPanel") { new Canvas { Order = Depth.Debug }, panel, Stage.View("Edge", Tab(panel)), panel.sheet }.Fill();
    }

    /// <summary>Small and pale: what is tested lies below it.</summary>
    static SceneObject Tab(DebugPanel panel)
    {
        // The tab gets an OpacityGroup so that TabIsShown can make it invisible without switching
        // off its PushButton, which the double tap needs.
        var tab = new SceneObject("Debug") { new Shape { Fill = Palette.Deep.Fade(0.5f), Radius = 18 }, new PushButton { Clicked = panel.TapTab }, (panel.tab = new()) };
        tab.Size = new(54, 110);
        tab.Add(Icon("gear-glyph", 40));
        return tab.At(16, 120, Anchors.Left);
    }

    static SceneObject GroupHeading(string text)
    {
        var heading = Heading(text, 40, Palette.Gold, "group");
        (heading.Align, heading.Padding) = (Align.Left, new(4, 22, 0, 0));
        return heading.Object;
    }

    static SceneObject Buttons() => new("buttons")
    {
        new Grid { Columns = (int)Columns, CellSize = new((1080 - 2 * Edge - (Columns - 1) * Gap) / Columns, ButtonHeight), Spacing = new(Gap), Align = Align.TopLeft },
    };

    /// <summary>
    /// Only for options with a Press. Try shows the message if the option can't do its work now.
    /// </summary>
    SceneObject Button(DebugOption option)
    {
        var label = Caption(option.Label, 38, "label");
        (label.Size, label.MaxSize, label.MinSize, label.Padding, label.MaxLines) = (0, 38, 22, new(14, 6), 2);
        return new SceneObject(option.Name)
        {
            new Shape { Fill = Tone.Calm.Face, Radius = 24, Lip = new(6, Tone.Calm.Edge) },
            new PushButton { Clicked = () => Try(option.Press!) },
            label.Object.Fill(),
        };
    }
}
