using System.Numerics;

namespace Engine;

/// <summary>
/// The room in which a scene's parts stand. In a tall window that is the picture; a wide one has 1080 points from top to bottom and up to 2160 across, so that all things keep the size that they have
/// on a phone. What fills the window, such as a landscape, doesn't belong in it.
/// </summary>
public sealed class Stage : Component
{
    public const float WideHeight = 1080;

    /// <summary>Around the halves and between them, and what the bar on top takes.</summary>
    public const float Margin = 48, BarHeight = 196;

    public const float Widest = 2160;

    public static SceneObject View(string name, params ReadOnlySpan<SceneObject?> parts)
    {
        var (view, stage) = (new SceneObject(name), new Stage());
        view.Add(stage);
        stage.Fit();
        foreach (var part in parts)
            view.Add(part);
        return view;
    }

    /// <summary>Makes something the left half of a wide stage, where one looks.</summary>
    public static void PutLeft(SceneObject half, float top = BarHeight, float bottom = Margin) => Put(half, 0, Margin, Margin / 2, top, bottom);

    /// <summary>Makes something the right half of a wide stage, where one touches.</summary>
    public static void PutRight(SceneObject half, float top = BarHeight, float bottom = Margin) => Put(half, 0.5f, Margin / 2, Margin, top, bottom);

    static void Put(SceneObject half, float from, float left, float right, float top, float bottom)
    {
        half.Anchors = new(new(from, 0), new(from + 0.5f, 1));
        half.Position = new((left - right) / 2, (bottom - top) / 2);
        half.SizeDelta = new(-left - right, -top - bottom);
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
