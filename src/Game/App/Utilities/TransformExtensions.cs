/*
 * Extensions for handling a scene object's children, fetching or adding components, and reading
 * vectors and colours from text. The Parse methods share Numbers, which cuts off the brackets and
 * reads with the invariant culture; their receiver only selects the overload and keeps its value.
 */
using System.Globalization;
using SkiaSharp;

namespace Game;

public static class TransformExtensions
{
    public static void DestroyChildren(this SceneObject t)
    {
        // The copy keeps the loop valid if destroying a child takes it out of Children.
        foreach (var child in t.Children.ToArray())
            child.Destroy();
    }

    public static void SetActiveChildren(this SceneObject t, bool state)
    {
        foreach (var child in t.Children.ToArray())
            child.Active = state;
    }

    /// <summary>
    /// The object itself isn't counted: one child with two children of its own gives 3.
    /// </summary>
    public static int GetChildCountRecursively(this SceneObject transform) =>
        transform.Children.Sum(child => 1 + child.GetChildCountRecursively());

    public static T GetOrAddComponent<T>(this SceneObject gameObject) where T : Component, new() => gameObject.GetOrAdd<T>();
    public static T GetOrAddComponent<T>(this Component child) where T : Component, new() => child.Object.GetOrAdd<T>();

    /// <summary>Reads a vector written as "(1.0, 2.5)".</summary>
    public static Vector2 Parse(this Vector2 v, string s) => new(Numbers(s, 1, 2));
    public static Vector3 Parse(this Vector3 v, string s) => new(Numbers(s, 1, 3));
    public static Vector4 Parse(this Vector4 v, string s) => new(Numbers(s, 1, 4));

    /// <summary>Reads a colour written as "RGBA(1.0, 0.5, 0.0, 1.0)".</summary>
    public static SKColor Parse(this SKColor v, string s)
    {
        // Starts after the bracket, whatever word stands before it. The four parts are fractions,
        // with 1.0 as the full channel.
        var parts = Numbers(s, s.IndexOf('(') + 1, 4);
        return (SKColor)new SKColorF(parts[0], parts[1], parts[2], parts[3]);
    }

    static float[] Numbers(string text, int start, int count)
    {
        // Drops the last character unseen, so the text must end with its bracket: "(1.0, 2.5)"
        // from 1 becomes 1 and 2.5.
        var numbers = text[start..^1].Split(',').Select(part => float.Parse(part, CultureInfo.InvariantCulture)).ToArray();
        return numbers.Length >= count ? numbers : throw new FormatException($"{text} has fewer than {count} numbers");
    }
}
