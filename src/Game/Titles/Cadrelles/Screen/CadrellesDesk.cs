/*
 * Builds the parts of the playing screen and lays them out by hand, in coordinates whose zero is
 * the middle of the desk and whose y grows upwards. View puts the parts into one object; the
 * sign's text and width follow when the manager says that the balloons hang. OnResized does the
 * whole layout from the current size, so it can run any number of times: Stack places parts from
 * the top down, and Put gives a single part its middle and size.
 */
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>
/// Where everything stands: on a phone from the theme down to the helpers, with the balloons in the middle; in a wide window the balloons on the right and all
/// that one reads on the left.
/// </summary>
public sealed class CadrellesDesk : Component
{
    const float AwningHeight = 330, WideAwningHeight = 224, AwningWidth = 2640, WideListHeight = 300, ThemeHeight = 108, ThemeSize = 66, ThemePadding = 56;
    const float PreviewHeight = 112, ListHeight = 190, HelpersHeight = 170, Gap = 14, Side = 40;

    readonly SceneObject awning = new("Awning") { new Image(Resources.Sprite("game/Cadrelles/awning")) { Touchable = false } };
    readonly SceneObject theme, preview = TextPreview.View(), helpers = CadrellesJoy.View(CadrellesBottomButtons.View(CadrellesExtraWordTopUI.View()));
    readonly CadrellesRequiredWord list = CadrellesRequiredWord.View();
    readonly Label category = Heading(size: ThemeSize, name: "Theme");

    public CadrellesDesk()
    {
        category.FitLine(ThemeSize, ThemeSize / 2);
        theme = new SceneObject("ThemeSign") { CardFace(32), category.Object.Fill(ThemePadding / 2, 0, ThemePadding / 2, 0) };
        Grid = new() { Preview = preview.Get<TextPreview>()!, List = list };
        GridArea = new("GridArea") { new SceneObject("Grid") { new TouchArea(), Grid }.Fill() };
        // With its pivot at the top the awning hangs down from the upper edge, whichever of the
        // two heights it gets.
        awning.Pivot = new(0.5f, 1);
    }

    public CadrellesGrid Grid { get; }
    public SceneObject GridArea { get; }

    public static CadrellesDesk View()
    {
        var desk = new CadrellesDesk();
        _ = new SceneObject("Play") { desk, desk.awning.At(0, 0, Anchors.Top), desk.theme, desk.list, desk.GridArea, desk.preview, desk.helpers }.Fill();
        return desk;
    }

    /// <summary>
    /// Hung comes again after each rehanging, so this must bear repetition. The width set here is
    /// read back by OnResized, which has no width of its own for the sign.
    /// </summary>
    protected override void OnCreated() => CadrellesManager.Instance!.Hung += () =>
    {
        category.Text = CadrellesManager.Instance.Level.CurrentLevelData.category;
        theme.Width = MathF.Min(Object.Width - 2 * Side, category.PreferredWidth + ThemePadding * 2);
    };

    protected override void OnStarted() => OnResized();

    protected override void OnResized()
    {
        var (width, height) = (Object.Width, Object.Height);
        awning.Size = new(MathF.Max(AwningWidth, Screen.Room.X / Object.ScreenScale), Screen.IsWide ? WideAwningHeight : AwningHeight);
        if (Screen.IsWide)
        {
            // Two equal columns share the width with three margins: left, between and right. With
            // a width of 1600 and a margin of 40, half is 740 and middle is -390, so the left
            // column runs from -760 to -20 and the right one mirrors it.
            var half = width / 2 - 1.5f * Stage.Margin;
            var middle = -(half + Stage.Margin) / 2;
            helpers.Scale = new(MathF.Min(1, half / CadrellesBottomButtons.AllWidth));
            Stack(middle, height / 2 - Stage.BarHeight - Gap, half, (theme, theme.Width, ThemeHeight), (preview, half, PreviewHeight), (list.Object, half, WideListHeight), (helpers, half, HelpersHeight));
            // This works out to a lower edge half a margin and a Gap above the bottom, and an
            // upper edge one Gap higher than the awning's lower edge.
            Put(GridArea, -middle, (Stage.Margin / 2 - WideAwningHeight) / 2 + Gap, half, height - WideAwningHeight - Stage.Margin / 2);
            return;
        }
        // A window that was wide before has left its smaller scale here.
        helpers.Scale = Vector2.One;
        var top = height / 2 - LevelScene.TopBarHeight;
        var above = Stack(0, top, width, (theme, theme.Width, ThemeHeight), (preview, width, PreviewHeight));
        // The upper edge of list and helpers, counted from the bottom: 170 + 190 + 3 * 14 = 402
        // above it. The stack begins one Gap lower, at 388, and ends 14 above the bottom; the
        // balloons get all from here up to above.
        var below = HelpersHeight + ListHeight + 3 * Gap - height / 2;
        Stack(0, below - Gap, width, (list.Object, width - 2 * Side, ListHeight), (helpers, width, HelpersHeight));
        Put(GridArea, 0, (above + below) / 2, width - Side, above - below);
    }

    /// <summary>One below the other; returns where the next one would begin.</summary>
    static float Stack(float x, float top, float room, params ReadOnlySpan<(SceneObject Part, float Width, float Height)> parts)
    {
        foreach (var (part, width, height) in parts)
        {
            Put(part, x, top - height / 2, MathF.Min(width, room), height);
            top -= height + Gap;
        }
        // The last Gap is already taken off, so the caller can begin right here.
        return top;
    }

    static void Put(SceneObject part, float x, float y, float width, float height)
    {
        part.Position = new(x, y);
        part.Size = new(width, height);
    }
}
