namespace Game;

/// <summary>
/// Room for what was laid out for a phone: as wide as one in a tall window, as two in a wide one, however many points that is. There, pages stand side by side.
/// </summary>
sealed class Spread(SceneObject content) : Component
{
    public static SceneObject View(string name, SceneObject content) => new(name) { new Spread(content), content };

    /// <param name="left">What one looks at or chooses from. In a tall window the two lie over each other: who shows both there puts one away.</param>
    public static SceneObject Pages(SceneObject left, SceneObject right)
    {
        left.Arrange(isWide => Put(left, 0, isWide ? 0.5f : 1));
        right.Arrange(isWide => Put(right, isWide ? 0.5f : 0, 1));
        return new SceneObject("Pages") { left, right }.Fill();
    }

    static void Put(SceneObject page, float from, float to)
    {
        page.Fill();
        page.Anchors = new(new(from, 0), new(to, 1));
    }

    protected override void OnCreated() => Fit();
    protected override void OnResized() => Fit();

    void Fit()
    {
        var scale = MathF.Min(1, Object.Width / (Screen.IsWide ? 2 * Screen.DesignWidth : Screen.DesignWidth));
        content.Anchors = Anchors.Center;
        content.Position = default;
        content.Size = Object.Size / scale;
        content.Scale = new(scale);
    }
}
