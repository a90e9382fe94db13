/*
 * Gives tests squares to touch and a finger to touch them with. Piece builds a square, Show puts
 * it into the scene, and At hands a point to one of the Pointer calls and runs a frame, so that
 * each press, move or release is dealt with before the next.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A world of plain touchable squares, and a finger.</summary>
public abstract class TouchWorld : World
{
    protected sealed class Patch : Graphic
    {
        /// <summary>
        /// Draws nothing: the graphic is there only to give the piece an area to touch.
        /// </summary>
        protected override void Draw(SKCanvas canvas, SKRect bounds) { }
    }

    protected static SceneObject Piece(string name, float x, float y, float size, params Component[] components)
    {
        var piece = new SceneObject(name) { Position = new(x, y), Size = new(size) };
        piece.Add(new Patch());
        foreach (var component in components)
            piece.Add(component);
        return piece;
    }

    protected static SceneObject Show(SceneObject piece)
    {
        Scenes.Active!.Add(piece);
        return piece;
    }

    protected static void At(Action<Vector2> act, float x, float y)
    {
        // Tests give points of the scene, while the pointer takes those of the window.
        act(Screen.ToWindow(new(x, y)));
        Frame();
    }

    protected static void Tap(float x, float y)
    {
        At(Pointer.Press, x, y);
        At(Pointer.Release, x, y);
    }
}
