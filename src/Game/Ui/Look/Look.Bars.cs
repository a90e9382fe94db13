namespace Game;

public static partial class Look
{
    /// <summary>The track of a progress bar; its fill is the child "fill", as wide as the track when full.</summary>
    public static SceneObject Bar(string name, float width, float height = 40)
    {
        const float inset = 6;
        var fill = new SceneObject("fill") { Skin.Current.BarFill() };
        fill.Anchors = Anchors.Left;
        fill.Pivot = new(0, 0.5f);
        fill.Position = new(inset, 0);
        fill.Size = new(width - 2 * inset, height - 2 * inset);
        var bar = new SceneObject(name) { Skin.Current.BarTrack(), fill };
        bar.Size = new(width, height);
        return bar;
    }
}
