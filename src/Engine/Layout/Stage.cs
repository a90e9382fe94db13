using System.Numerics;

namespace Engine;

/// <summary>
/// The room in which a scene's parts stand. In a tall window that is the picture; a wide one has 1080 points from top to bottom and up to 2160 across, so that all things keep the size that they have
/// on a phone. What fills the window, such as a landscape, doesn't belong in it.
/// </summary>
public sealed class Stage : Component
{
    public const float WideHeight = 1080;
    const float Widest = 2160;

    public static SceneObject View(string name, params ReadOnlySpan<SceneObject?> parts)
    {
        var (view, stage) = (new SceneObject(name), new Stage());
        view.Add(stage);
        stage.Fit();
        foreach (var part in parts)
            view.Add(part);
        return view;
    }

    protected internal override void OnEnabled()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected internal override void OnDisabled() => Screen.Resized -= Fit;

    void Fit()
    {
        if (!Screen.IsWide)
        {
            Object.Fill();
            Object.Scale = Vector2.One;
            return;
        }
        Object.Anchors = Anchors.Center;
        Object.Position = Vector2.Zero;
        Object.Size = new(MathF.Min(WideHeight * Screen.WindowPixels.X / Screen.WindowPixels.Y, Widest), WideHeight);
        Object.Scale = new(Screen.Points.Y / WideHeight);
    }
}
