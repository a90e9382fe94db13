using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>
/// Where everything stands: on a phone from the theme down to the helpers, with the balloons in the middle; in a wide window the balloons on the right and all
/// that one reads on the left.
/// </summary>
public sealed class CadrellesDesk : Component
{
    const float AwningHeight = 330, AwningWidth = 2640, ThemeHeight = 108, ThemeSize = 66, ThemePadding = 56;
    const float PreviewHeight = 112, ListHeight = 190, HelpersHeight = 170, Gap = 14, Side = 40;

    readonly SceneObject awning = new("Awning") { new Image(Resources.Sprite("game/Cadrelles/awning")) { Touchable = false } };
    readonly SceneObject theme, preview = TextPreview.View(), helpers = CadrellesBottomButtons.View(CadrellesExtraWordTopUI.View());
    readonly CadrellesRequiredWord list = CadrellesRequiredWord.View();
    readonly Label category = Heading(size: ThemeSize, name: "Theme");

    public CadrellesDesk()
    {
        category.FitLine(ThemeSize, ThemeSize / 2);
        theme = new SceneObject("ThemeSign") { CardFace(32), category.Object.Fill(ThemePadding / 2, 0, ThemePadding / 2, 0) };
        Grid = new() { Preview = preview.Get<TextPreview>()!, List = list };
        GridArea = new("GridArea") { new SceneObject("Grid") { new TouchArea(), Grid }.Fill() };
        awning.Size = new(AwningWidth, AwningHeight);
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

    protected override void OnCreated() => CadrellesManager.Instance!.Hung += () =>
    {
        category.Text = CadrellesManager.Instance.Level.CurrentLevelData.category;
        theme.Width = MathF.Min(Object.Width - 2 * Side, category.PreferredWidth + ThemePadding * 2);
    };

    protected override void OnStarted() => OnResized();

    protected override void OnResized()
    {
        var (width, height, top) = (Object.Width, Object.Height, LevelScene.TopBarHeight);
        Put(theme, 0, height / 2 - top - ThemeHeight / 2, theme.Width, ThemeHeight);
        Put(preview, 0, height / 2 - top - ThemeHeight - Gap - PreviewHeight / 2, width, PreviewHeight);
        var above = top + ThemeHeight + PreviewHeight + 2 * Gap;
        Put(helpers, 0, -height / 2 + HelpersHeight / 2 + Gap, width, HelpersHeight);
        Put(list.Object, 0, -height / 2 + HelpersHeight + 2 * Gap + ListHeight / 2, width - 2 * Side, ListHeight);
        var below = HelpersHeight + ListHeight + 3 * Gap;
        Put(GridArea, 0, (below - above) / 2, width - Side, height - above - below);
    }

    static void Put(SceneObject part, float x, float y, float width, float height)
    {
        part.Position = new(x, y);
        part.Size = new(width, height);
    }
}
