using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Something that can be destroyed while others still refer to it.</summary>
public interface IMortal
{
    bool IsDestroyed { get; }
}

public static class Life
{
    /// <summary>The one test for "is there and not destroyed". Holds from the destroy call on, also for the rest of that frame.</summary>
    public static bool Exists([NotNullWhen(true)] this IMortal? thing) => thing is { IsDestroyed: false };

    /// <summary>The thing itself, or null once it is destroyed: for use before <c>?.</c> and <c>??</c>.</summary>
    public static T? OrNone<T>(this T? thing) where T : class, IMortal => thing.Exists() ? thing : null;
}
