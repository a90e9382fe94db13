using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>The forest's name and how much of it has grown. A tap shows all forests.</summary>
sealed class ForestPlate : Component
{
    const float Width = 700, Height = 128, BarWidth = 560;

    readonly Label name = Heading(size: 50, name: "name");
    readonly Meter growth = Meter.View("growth", BarWidth, 42);

    public static SceneObject View(Action? tapped = null)
    {
        var plate = new ForestPlate();
        plate.name.FitLine(50, 26);
        plate.name.Object.Size = new(Width - 60, 62);
        var view = new SceneObject("Forests") { plate, CardFace(46), plate.name.Object.At(0, 24), plate.growth.Object.At(0, -30) };
        if (tapped != null)
        {
            view.Add(new PushButton { Clicked = tapped });
            view.Add(new ButtonSound());
        }
        view.Size = new(Width, Height);
        return view;
    }

    protected override void OnStarted() => Refresh();

    public void Refresh()
    {
        var forest = ZentivoForestManager.Instance!;
        name.Text = $"{forest.CurrentForestLevel}. {forest.CurrentForestName}";
        growth.Show(forest.CurrentForestGrowth, forest.CurrentMaxGrowth);
    }
}
