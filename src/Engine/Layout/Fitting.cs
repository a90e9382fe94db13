using System.Numerics;

namespace Engine;

/// <summary>A frame whose content keeps its own measures and is drawn as large as there is room for it.</summary>
/// <param name="largest">Times its own size.</param>
public sealed class Fitting(SceneObject content, float largest = 1) : Component
{
    public static SceneObject View(SceneObject content, float largest = 1) => new SceneObject("fitting") { new Fitting(content, largest), content }.Fill();

    protected internal override void OnCreated() => OnResized();

    protected internal override void OnResized()
    {
        var room = Object.Size / content.Size;
        content.Scale = new(Math.Clamp(MathF.Min(room.X, room.Y), 0, largest));
    }
}
