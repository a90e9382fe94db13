using SkiaSharp;
using static Game.Look;

namespace Game;

public partial class Cell
{
    /// <summary>The side for which the artwork is made; larger and smaller cells scale it.</summary>
    public const float Side = 80;

    static readonly ParticleEffect landing = ParticleEffects.StarBurst with { Burst = 4, Size = (12, 24), Speed = (160, 420), Lifetime = (0.3f, 0.55f), Below = [] };

    /// <param name="size">Of what is drawn: smaller than the side where cells stand without gaps.</param>
    public static SceneObject View(float size = Side)
    {
        var cell = new Cell();
        cell.emptyGroup = new SceneObject("empty") { CellFace(size) };
        cell.emptyGroup.Size = new(size);
        cell.starredCoinGroup = Icon("coin", size * 0.56f).Object.Named("coin");
        cell.starredCoinGroup.Active = false;
        cell.letterGroup = Tile("", size).Named("letter");
        cell.letterGroup.Active = false;
        cell.letterText = cell.letterGroup.Find("letter")!.Get<Label>()!;
        Shine(cell.letterGroup.Get<Shape>()!).MoveTo(cell.letterGroup, index: 0);
        cell.cellCanvasGroup = new OpacityGroup();
        var view = new SceneObject("cell")
        {
            cell,
            cell.cellCanvasGroup,
            new TouchArea(),
            new Animator { "Idle", { "Highlight", Flash(SKColors.White), "Idle" }, { "AlreadyFound", Flash(Palette.Gold), "Idle" } },
            cell.emptyGroup,
            cell.starredCoinGroup,
            cell.letterGroup,
        };
        view.Size = new(Side);
        return view;
    }

    /// <summary>While it is empty, light runs through it.</summary>
    public void Glimmer()
    {
        if (isShown)
            return;
        var light = new Shape { Radius = emptyGroup.Get<Shape>()!.Radius, Fill = Palette.Cream, Alpha = 0, Touchable = false };
        emptyGroup.Add(new SceneObject("light") { light }.Fill());
        new Sequence().Append(light.FadeTo(0.7f, 0.1f)).Append(light.FadeTo(0, 0.5f)).On(light).Then(light.Object.Destroy);
    }

    static SceneObject Shine(Shape tile) =>
        new SceneObject("shine") { new Shape { Radius = tile.Radius, Form = tile.Form, IsOval = tile.IsOval, Color = SKColors.Transparent, Touchable = false } }.Fill();

    static Func<SceneObject, Tween> Flash(SKColor color) => cell =>
    {
        var shine = cell.Get<Cell>()!.letterGroup.Find("shine")!.Get<Shape>()!;
        shine.Color = color.Fade(0.85f);
        return shine.FadeTo(0, 0.6f).Ease(Ease.InQuad);
    };
}
