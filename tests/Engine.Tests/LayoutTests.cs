using System.Numerics;

namespace Engine.Tests;

/// <summary>Where layout groups put their children, and who decides a size.</summary>
public class LayoutTests : World
{
    static SceneObject Block(float width, float height, params Component[] more)
    {
        var block = new SceneObject("block") { Size = new(width, height) };
        foreach (var component in more)
            block.Add(component);
        return block;
    }

    /// <summary>Content that wants this size and becomes higher when it gets less width, like a text.</summary>
    sealed class Content(float width, float height) : Component, ISized
    {
        public float PreferredWidth => width;
        public float PreferredHeight => height * MathF.Max(1, MathF.Ceiling(width / Object.Width));
        public float MinimumWidth => 0;
    }

    static SceneObject Wrapping(float width, float height) => new("content") { new Content(width, height) };

    /// <summary>Left, bottom, width and height of each child, from the group's centre.</summary>
    static string Places(SceneObject group) => string.Join(" ", group.Children.Select(child =>
    {
        var low = child.LocalPosition + child.Box.Min;
        return $"{low.X:0.#},{low.Y:0.#},{child.Width:0.#},{child.Height:0.#}";
    }));

    public static TheoryData<string, SceneObject, string> Cases => new()
    {
        {
            "a row is as large as its content",
            new("g") { new Row { Spacing = 10, Padding = 5 }, Block(40, 20), Block(60, 30) },
            "120x40: -55,-10,40,20 -5,-15,60,30"
        },
        {
            "a column runs from the top",
            new("g") { new Column { Spacing = 10 }, Block(40, 20), Block(60, 30) },
            "60x60: -20,10,40,20 -30,-30,60,30"
        },
        {
            "spare room goes where the alignment says",
            new("g") { Size = new(200, 100), Content = { new Row { Align = Align.BottomRight }, Block(40, 20) } },
            "200x100: 60,-50,40,20"
        },
        {
            "hidden and ignored children take no room",
            new("g") { new Row { Spacing = 10 }, Block(40, 20), new SceneObject { Active = false }, Block(50, 500, new LayoutItem { Ignored = true }), Block(40, 20) },
            "90x20: -45,-10,40,20 -50,-50,100,100 -25,-250,50,500 5,-10,40,20"
        },
        {
            "only what has no size of its own grows and stretches",
            new("g") { Size = new(200, 100), Content = { new Row { Grow = true, Stretch = true }, Block(40, 20), new SceneObject() } },
            "200x100: -100,-10,40,20 -60,-50,160,100"
        },
        {
            "growing is shared by weight",
            new("g") { Width = 200, Content = { new Row(), Block(40, 20, new LayoutItem { Grow = 3 }), new SceneObject { Height = 20, Content = { new LayoutItem { Grow = 1 } } } } },
            "200x20: -100,-10,160,20 60,-10,40,20"
        },
        {
            "a text gives way, and the height follows its lines",
            new("g") { Width = 100, Content = { new Row(), Block(40, 20), Wrapping(120, 30) } },
            "100x60: -50,-10,40,20 -10,-30,60,60"
        },
        {
            "groups nest",
            new("g") { new Column(), new SceneObject { new Row(), Block(40, 20), Block(60, 30) }, Block(10, 10) },
            "100x40: -50,-10,100,30 -5,-20,10,10"
        },
        {
            "stretched anchors fill the line",
            new("g") { Size = new(200, 100), Content = { new Column(), Block(40, 20), new SceneObject { Anchors = Anchors.Stretch } } },
            "200x100: -20,30,40,20 -100,-50,200,80"
        },
        {
            "a grid runs row by row, overlapping with negative spacing",
            new("g") { new Grid { Columns = 2, CellSize = new(40, 30), Spacing = new(-10, 5) }, Block(1, 1), Block(1, 1), Block(1, 1) },
            "70x65: -35,2.5,40,30 -5,2.5,40,30 -35,-32.5,40,30"
        },
        {
            "a grid without a column count takes as many as fit",
            new("g") { Width = 130, Content = { new Grid { CellSize = new(40, 30), Align = Align.TopLeft }, Block(1, 1), Block(1, 1), Block(1, 1), Block(1, 1) } },
            "130x60: -65,0,40,30 -25,0,40,30 15,0,40,30 -65,-30,40,30"
        },
    };

    [Theory, MemberData(nameof(Cases))]
    public void Groups_place_their_children(string rule, SceneObject group, string expected)
    {
        Scenes.Active!.Add(group);
        Frame();
        Assert.True($"{group.Width:0.#}x{group.Height:0.#}: {Places(group)}" == expected, $"{rule}: {group.Width:0.#}x{group.Height:0.#}: {Places(group)}");
    }
}
