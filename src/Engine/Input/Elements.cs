using System.Numerics;

namespace Engine;

/// <summary>A component with a text that a player reads.</summary>
public interface IReadable
{
    string Text { get; }
}

/// <summary>
/// What stands on the screen, by name, for those who play without hands. A name is an object's own, "Parent/Name", or the whole route from
/// "/Root" on; "#2" after it means the second one of that name, and "Continue|Play" one or the other.
/// </summary>
public static class Elements
{
    /// <summary>Where in an element a tap is tried: its middle first.</summary>
    static readonly Vector2[] spots = [new(.5f, .5f), new(.5f, .25f), new(.5f, .75f), new(.25f, .5f), new(.75f, .5f), new(.1f, .5f), new(.9f, .5f)];

    /// <summary>Every active object that answers to this name, in tree order.</summary>
    public static IReadOnlyList<SceneObject> Named(string name)
    {
        if (name.Split('|') is { Length: > 1 } either)
            return [.. either.SelectMany(Named)];
        var (route, number) = name.Split('#') is [var before, var digits] && int.TryParse(digits, out var parsed) ? (before, parsed) : (name, 0);
        var isWhole = route.StartsWith('/');
        var found = Scenes.AllObjects()
            .Where(candidate => candidate.IsActive && (isWhole ? candidate.Path == route : candidate.Path.EndsWith("/" + route, StringComparison.Ordinal)));
        return (number > 0 ? found.Skip(number - 1).Take(1) : found).ToArray();
    }

    public static SceneObject? FindVisible(string name) => Named(name).FirstOrDefault(IsVisible);

    /// <summary>The shortest name that finds this object first.</summary>
    public static string ShortName(SceneObject element)
    {
        var name = element.Name;
        for (var above = element.Parent; above != null && FindVisible(name) != element; above = above.Parent)
            name = $"{above.Name}/{name}";
        if (FindVisible(name) == element)
            return name;
        var twins = Named(element.Path);
        return twins.Count == 1 ? element.Path : $"{element.Path}#{twins.ToList().IndexOf(element) + 1}";
    }

    /// <summary>Every visible element that a tap would reach.</summary>
    public static IEnumerable<SceneObject> Tappable() =>
        Scenes.AllObjects().Where(candidate => candidate.IsActive && Receiver(candidate) == candidate && IsVisible(candidate) && FindSpot(candidate) != null);

    /// <summary>Something of it can be seen: in the picture, not faded out, not clipped away. What covers it doesn't count.</summary>
    public static bool IsVisible(SceneObject element)
    {
        if (!element.IsActive || !Layers.Shows(element.Root))
            return false;
        var seen = element.ScreenBox.Intersect(Box.Around(Vector2.Zero, Screen.Room));
        var alpha = 1f;
        var canBeClipped = true;
        for (var at = element; at != null; at = at.Parent)
        {
            if (at.Get<OpacityGroup>() is { Enabled: true } group)
                alpha *= group.Alpha;
            if (canBeClipped && at != element && at.Get<Clip>() is { Enabled: true })
                seen = seen.Intersect(at.ScreenBox);
            if (at.Get<Canvas>() is { Enabled: true } canvas)
            {
                canBeClipped = false;
                if (!canvas.Visible)
                    return false;
            }
        }
        return alpha > 0 && seen.Width > 0 && seen.Height > 0;
    }

    /// <summary>Its own text, or those below it, top down.</summary>
    public static string TextOf(SceneObject element) =>
        string.Join(" ", element.GetAllBelow<IReadable>().Select(readable => readable.Text).Where(text => text.Length > 0));

    /// <summary>The object that a tap on the element goes to.</summary>
    public static SceneObject? Receiver(SceneObject element) =>
        Delivery.Handler<IPointerClick>(element) ?? Delivery.Handler<IPointerDown>(element) ?? Delivery.Handler<IDrag>(element);

    /// <summary>A point of the screen where a tap reaches the element, or null when it is covered everywhere.</summary>
    public static Vector2? FindSpot(SceneObject element)
    {
        var receiver = Receiver(element);
        foreach (var part in element.GetAllBelow<Graphic>().Select(graphic => graphic.Object).Prepend(element))
            foreach (var spot in spots)
            {
                var point = Vector2.Transform(part.Box.At(spot), part.ToScreen);
                if (Hits.Front(point) is { } hit && Receiver(hit) == receiver)
                    return point;
            }
        return null;
    }

    /// <summary>Null when a finger can tap an element of this name, and where; else what is in the way.</summary>
    public static string? WhyOutOfReach(string name, out Vector2 spot)
    {
        spot = default;
        var named = Named(name);
        if (named.Count == 0)
            return $"nothing here is called {name}";
        var seen = named.Where(IsVisible).ToList();
        if (seen.Count == 0)
            return $"{name} can't be seen";
        foreach (var element in seen)
            if (Receiver(element) is { } receiver && receiver.Get<Button>() is null or { CanClick: true } && FindSpot(element) is { } found)
            {
                spot = found;
                return null;
            }

        var first = seen[0];
        return Receiver(first) is not { } owner ? $"{name} doesn't answer to taps"
            : owner.Get<Button>() is { CanClick: false } ? $"{name} is disabled"
            : !Pointer.Enabled ? "touches are switched off"
            : $"{name} is covered by {Hits.Front(first.ScreenBox.Center)?.Path ?? "the window's edge"}";
    }
}
