using System.Numerics;

namespace Engine;

/// <summary>A frame whose content keeps its own measures and is drawn as large as there is room for it. Where in the frame it stands is told by its anchors.</summary>
public sealed class Fitting(SceneObject content) : Component
{
    float largest = 1;

    /// <summary>Times its own size.</summary>
    public float Largest
    {
        get => largest;
        set
        {
            largest = value;
            Fit();
        }
    }

    /// <summary>Fills what it is put in.</summary>
    public static SceneObject View(SceneObject content, float largest = 1) => new SceneObject("fitting") { new Fitting(content) { largest = largest }, content }.Fill();

    protected internal override void OnCreated() => Fit();

    /// <summary>It may have got its size since it was created.</summary>
    protected internal override void OnStarted() => Fit();

    protected internal override void OnResized() => Fit();

    /// <summary>By itself when the frame's size changes; to be called when that of the content does.</summary>
    public void Fit()
    {
        if (!HasObject)
            return;
        var room = Object.Size / content.Size;
        content.Scale = new(Math.Clamp(MathF.Min(room.X, room.Y), 0, largest));
    }
}
