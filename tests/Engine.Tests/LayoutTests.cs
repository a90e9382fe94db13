/*
 * Checks how rows, columns and grids size themselves and place their children, and when they do
 * so. Most rules are a table, Cases, whose groups are put into the scene, arranged by one frame
 * and turned into text by Places. The other tests change something after the first frame and look
 * at what the next one makes of it. Positions are in points with y upwards, measured from the
 * group's centre.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>Where layout groups put their children, and who decides a size.</summary>
public class LayoutTests : World
{
    /// <summary>
    /// Its size is set by hand, so a group places it but doesn't stretch it, unless a LayoutItem
    /// among the components says otherwise.
    /// </summary>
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
        /// <summary>
        /// Imitates wrapped text: wanting 120 but given 60, it needs 120 / 60 = 2 lines, so a
        /// height of 30 becomes 60. This makes the height depend on a width that must be settled
        /// first.
        /// </summary>
        public float PreferredHeight => height * MathF.Max(1, MathF.Ceiling(width / Object.Width));
        /// <summary>
        /// Zero lets a group narrow this content as far as it has to.
        /// </summary>
        public float MinimumWidth => 0;
    }

    /// <summary>
    /// In a row 100 wide, beside content that wants 90 and has a Grow weight, this one keeps its
    /// 60. The growing one gets the remaining 40 and wraps to ceil(90 / 40) = 3 lines.
    /// </summary>
    static SceneObject Wrapping(float width, float height) => new("content") { new Content(width, height) };

    /// <summary>
    /// Sets a floor for sharing: in a row of 200 with two empty neighbours, an even third would be
    /// too little for 100, so this child gets 100 and the others 50 each.
    /// </summary>
    static SceneObject Needing(float width) => new("content") { new LayoutItem { MinWidth = width, Height = 10 } };

    /// <summary>Left, bottom, width and height of each child, from the group's centre.</summary>
    static string Places(SceneObject group) => string.Join(" ", group.Children.Select(child =>
    {
        // Box.Min leads from the child's position to its lower left corner, so the text doesn't
        // depend on where in its box the child's position lies.
        var low = child.LocalPosition + child.Box.Min;
        return $"{low.X:0.#},{low.Y:0.#},{child.Width:0.#},{child.Height:0.#}";
    }));

    /// <summary>
    /// Rows hold the rule, the group and the expected "size: places"; reading the property builds
    /// new objects. In the first case the width is 5 + 40 + 10 + 60 + 5 = 120 and the height 30 + 2
    /// * 5 = 40, so the first child starts at -60 + 5 = -55. For growth by weight, 200 - 40 leaves
    /// 160: three quarters make the first child 40 + 120 = 160 wide, and the other gets 40.
    /// Negative grid spacing overlaps cells: 2 * 40 - 10 = 70.
    /// </summary>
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
            "a line that grows is shared evenly, as far as contents allow",
            new("g") { Size = new(200, 100), Content = { new Row { Grow = true }, new SceneObject(), Needing(100), new SceneObject() } },
            "200x100: -100,-50,50,100 -50,-5,100,10 50,-50,50,100"
        },
        {
            "what grows is the first to give way",
            new("g") { Width = 100, Content = { new Row(), new SceneObject { new Content(90, 20), new LayoutItem { Grow = 1 } }, Wrapping(60, 20) } },
            "100x60: -50,-30,40,60 -10,-10,60,20"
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
        // A plain comparison of the texts would not say which rule broke, so the message carries
        // the rule and the places found.
        Assert.True($"{group.Width:0.#}x{group.Height:0.#}: {Places(group)}" == expected, $"{rule}: {group.Width:0.#}x{group.Height:0.#}: {Places(group)}");
    }

    [Fact]
    public void Changes_are_arranged_before_the_next_draw_and_a_group_switched_off_leaves_all_in_place()
    {
        var row = new Row { Spacing = 10 };
        var (first, second) = (Block(40, 20), Block(40, 20));
        Scenes.Active!.Add(new SceneObject { row, first, second });
        Frame();
        row.Spacing = -20;
        first.Width = 60;
        Frame();
        // The row is now 60 - 20 + 40 = 80 wide and starts at -40. The first child covers -40 to
        // 20 with its centre at -10, the second 0 to 40 with its centre at 20.
        Assert.Equal((-10, 20), (first.LocalPosition.X, second.LocalPosition.X));

        // While the row is off, neither the new spacing nor the moved child may cause an
        // arrangement.
        row.Enabled = false;
        row.Spacing = 50;
        second.Position = new(200, 30);
        Frame();
        Assert.Equal(new(200, 30), second.Position);
        row.Enabled = true;
        second.Active = false;
        Frame();
        // With the second child hidden no spacing is needed, so the row shrinks to the first
        // child's 60 and centres it at 0.
        Assert.Equal((0, 60), (first.LocalPosition.X, row.Object.Width));
    }

    [Fact]
    public void A_child_in_motion_keeps_its_place_until_its_group_has_to_be_arranged()
    {
        var child = Block(40, 20);
        Scenes.Active!.Add(new SceneObject { new Row(), child });
        Frame();
        // Moving a child is not a reason to arrange the group; otherwise the row would pull it
        // back in each frame and no child could be animated.
        child.Y = 15;
        Frame();
        Assert.Equal(15, child.Y);
    }

    [Fact]
    public void What_is_lifted_out_of_a_group_looks_the_same_until_it_returns()
    {
        var lifted = new SceneObject { Height = 50, Content = { new Label("ok") } };
        var row = new SceneObject { Width = 400, Content = { new Row { Grow = true }, lifted } };
        Scenes.Active!.Add(row);
        Frame();
        lifted.MoveTo(null, keepWorldPlace: true);
        Frame();
        // The 400 came from the row's Grow. Outside the row the object must keep it, though its
        // label alone would want another width.
        Assert.Equal(new(400, 50), lifted.Size);
        lifted.MoveTo(row, keepWorldPlace: true);
        row.Width = 300;
        Frame();
        // Back in the row the size is the group's to decide again, so it follows the new width of
        // 300.
        Assert.Equal(new(300, 50), lifted.Size);
    }

    [Fact]
    public void A_size_set_by_hand_stays_and_others_follow_their_content()
    {
        var label = new Label("one") { Size = 50 };
        var (free, wide) = (new SceneObject { label }, new SceneObject { Width = 500, Content = { new Label("one two three four five six seven eight") { Size = 50 } } });
        Scenes.Active!.Add(free);
        Scenes.Active.Add(wide);
        Frame();
        Assert.Equal(new(label.PreferredWidth, label.PreferredHeight), free.Size);
        // The width set by hand holds, so the long text has to wrap, and the height grows with its
        // lines.
        Assert.Equal((500, 120), (wide.Width, MathF.Round(wide.Height)));
        label.Text = "one and more";
        Frame();
        Assert.Equal(label.PreferredWidth, free.Width);
        free.Width = 10;
        // Setting Width has stopped the object from following its content; FitsWidth takes that
        // back.
        free.FitsWidth = true;
        Frame();
        Assert.Equal(label.PreferredWidth, free.Width);
    }

    [Fact]
    public void Rebuilding_now_works_before_anything_is_shown()
    {
        var inner = new SceneObject { new Column(), Block(40, 20), Block(40, 20) };
        var popup = new SceneObject { Active = false, Content = { new SceneObject { new Row(), inner, Block(30, 90) } } };
        Scenes.Active!.Add(popup);
        // No frame has run and the popup is inactive, so the sizes can only come from this call.
        Layouts.RebuildNow(popup);
        // Inner groups must be done first: the column is 20 + 20 = 40 high, then the row is 40 +
        // 30 = 70 wide and as high as its tallest child, 90.
        Assert.Equal((40, 70, 90), (inner.Height, inner.Parent!.Width, inner.Parent.Height));
    }

    /// <summary>
    /// Notes the sizes it is told of and passes its height on, so that one change of size causes
    /// another in a different group.
    /// </summary>
    sealed class Watcher : Component
    {
        public readonly List<Vector2> Seen = [];
        public SceneObject? Follower;

        protected override void OnResized()
        {
            Seen.Add(Object.Size);
            if (Follower != null)
                Follower.Height = Object.Height;
        }
    }

    [Fact]
    public void Components_hear_once_of_a_new_size_whatever_caused_it()
    {
        var follower = Block(10, 10);
        var watcher = new Watcher { Follower = follower };
        var column = new SceneObject { new Column(), follower };
        Scenes.Active!.Add(new SceneObject { watcher }.Fill());
        Scenes.Active.Add(column);
        Frame(3);
        // The size an object has from the start is not reported as a change.
        Assert.Empty(watcher.Seen);

        Screen.Resize(1080, 2160);
        Frame(3);
        watcher.Object.Fill(top: 160);
        Frame(3);
        // Several frames ran after each change, so a repeated notice would show up as an extra
        // entry.
        Assert.Equal([new(1080, 2160), new(1080, 2000)], watcher.Seen);
        // The follower took the height of 2000 during OnResized, and its column was arranged again
        // after that.
        Assert.Equal(2000, column.Height);
    }
}
