using Game;

namespace Tessim;

/// <summary>What belongs to the wall behind the screens: the shade of an olive tree, and a border of tiles at its foot.</summary>
public sealed class Wall : Component
{
    const string Folder = "game/Tessim/";
    const float TileSize = 108, ShadeSize = 800, SwaySeconds = 1.6f;

    /// <summary>In a wide window the border is lower.</summary>
    const float WideBorder = 260;

    readonly SceneObject parts = new("Parts") { Anchors = Anchors.Center };
    readonly SceneObject shade = new("Shade") { new Image(Resources.Sprite(Folder + "shade")) { Touchable = false } };

    /// <summary>Of the tiles at its foot.</summary>
    /// <param name="border">The same in a tall window.</param>
    public static float HeightOf(float border) => Screen.IsWide ? MathF.Min(border, WideBorder) : border;

    public static SceneObject View(float border)
    {
        var wall = new Wall();
        wall.shade.Size = new(ShadeSize);
        wall.shade.Pivot = Vector2.One;
        var tiles = new Image(Resources.Sprite(Folder + "border")) { Touchable = false };
        var foot = new SceneObject("Border") { new BorderTiles(tiles, TileSize), tiles };
        (foot.Anchors, foot.Pivot) = (Anchors.StretchBottom, new(0.5f, 0));
        var sill = new SceneObject("Sill") { new Shape { Fill = new(SkiaSharp.SKColors.White, Palette.Hex("#B9C8DE")), Touchable = false } };
        (sill.Anchors, sill.Pivot, sill.Height) = (Anchors.StretchBottom, new(0.5f, 0), 22);
        wall.parts.Add(wall.shade.At(0, 0, Anchors.TopRight));
        wall.parts.Add(foot);
        wall.parts.Add(sill);
        return new SceneObject("Wall") { wall, wall.parts }.Fill().Arrange(_ => foot.Height = sill.Y = HeightOf(border));
    }

    public static Sprite? Sea => Resources.Sprite(Folder + "view");

    protected override void OnEnabled() => Fit();
    protected override void OnResized() => Fit();

    /// <summary>Fills the window, in the size of what stands on the stage.</summary>
    void Fit()
    {
        var scale = Screen.IsWide ? Screen.Points.Y / Stage.WideHeight : 1;
        (parts.Scale, parts.Size) = (new(scale), Screen.Room / scale);
    }

    /// <summary>A breath of wind.</summary>
    public void Sway(float strength = 1)
    {
        shade.KillTweens();
        new Sequence().Append(shade.TurnTo(-2.2f * strength, SwaySeconds / 4).Ease(Ease.InOutSine)).Append(shade.TurnTo(0, SwaySeconds).Ease(Ease.OutElastic)).On(shade);
    }

    /// <summary>As many tiles as fit, each in its own size.</summary>
    sealed class BorderTiles(Image tiles, float size) : Component
    {
        protected override void OnEnabled() => Lay();
        protected override void OnResized() => Lay();

        void Lay()
        {
            var count = Object.Size / size;
            // From the middle, so that both sides end alike.
            var left = -(count.X - 1) / 2 % 1;
            tiles.Area = new(new(left, 1 - count.Y), new(left + count.X, 1));
        }
    }
}
