namespace Engine;

/// <summary>Two places for one thing: in tall windows and in wide ones.</summary>
sealed class Arrangement(Action<bool> place) : Component
{
    bool isWide = Screen.IsWide;

    protected internal override void OnEnabled()
    {
        Screen.Resized += Follow;
        Follow();
    }

    protected internal override void OnDisabled() => Screen.Resized -= Follow;

    void Follow()
    {
        if (isWide == Screen.IsWide)
            return;
        isWide = Screen.IsWide;
        place(isWide);
    }
}

public static class Arranging
{
    /// <summary>Puts something in its place, which differs in tall and wide windows, and anew when the window changes from one to the other.</summary>
    /// <param name="place">Told whether the window is wide.</param>
    public static SceneObject Arrange(this SceneObject part, Action<bool> place)
    {
        place(Screen.IsWide);
        part.Add(new Arrangement(place));
        return part;
    }
}
