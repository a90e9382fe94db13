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

    /// <summary>Puts something in the middle, or in a wide window between the buttons and the counters, where it may become smaller.</summary>
    public static SceneObject OnTop(SceneObject view, float fromTop)
    {
        const float left = 300, right = 660, height = 150;
        var place = new SceneObject("Top");
        place.Arrange(isWide =>
        {
            place.At(0, -fromTop, Anchors.Top).Size = view.Size;
            if (!isWide)
                return;
            place.Anchors = Anchors.StretchTop;
            (place.SizeDelta, place.Position) = (new(-left - right, height), new((left - right) / 2, -TopLine));
        });
        // What can be pressed has a scale of its own.
        var holder = new SceneObject("Holder") { view };
        holder.Size = view.Size;
        place.Add(Fitting.View(holder));
        return place;
    }

    protected override void OnStarted() => Refresh();

    public void Refresh()
    {
        var forest = ZentivoForestManager.Instance!;
        name.Text = $"{forest.CurrentForestLevel}. {forest.CurrentForestName}";
        growth.Show(forest.CurrentForestGrowth, forest.CurrentMaxGrowth);
    }
}
