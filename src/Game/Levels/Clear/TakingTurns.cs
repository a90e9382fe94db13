/*
 * Shows its children in turn without end: OnStarted hides all but the first, and Next fades to the
 * following one and sets its own timer again.
 */
namespace Game;

/// <summary>Several things to look at in one place: each is seen for a while, and then the next.</summary>
public sealed class TakingTurns : Component
{
    const float Width = 700, Height = 150, SeenSeconds = 2.4f, FadeSeconds = 0.25f;

    int shown;

    public static SceneObject View(params ReadOnlySpan<SceneObject> first)
    {
        var view = new SceneObject("turns") { new TakingTurns() };
        view.Size = new(Width, Height);
        foreach (var one in first)
            view.Add(one);
        return view;
    }

    protected override void OnStarted()
    {
        // What is to take turns should be added before this runs, as a single child starts no
        // timer.
        for (var i = 1; i < Object.Children.Count; i++)
            Object.Children[i].GetOrAdd<OpacityGroup>().Alpha = 0;
        if (Object.Children.Count > 1)
            After(SeenSeconds, Next);
    }

    void Next()
    {
        Object.Children[shown].FadeTo(0, FadeSeconds);
        shown = (shown + 1) % Object.Children.Count;
        // Waits until the former one has faded out.
        Object.Children[shown].FadeTo(1, FadeSeconds).After(FadeSeconds);
        After(SeenSeconds, Next);
    }
}
