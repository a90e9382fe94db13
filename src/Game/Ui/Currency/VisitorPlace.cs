namespace Game;

/// <summary>Makes room for a counter that comes for a moment, so that this covers nothing that is played on.</summary>
sealed class VisitorPlace : Component
{
    const float FadeSeconds = 0.2f;

    /// <summary>Its icon stands out on the left, where buttons are near.</summary>
    const float Aside = 24;

    SceneObject? visitor;

    public static VisitorPlace? Free => Scenes.FindAll<VisitorPlace>().FirstOrDefault(place => !place.visitor.Exists());

    public static bool IsTakenBy(SceneObject counter) => Scenes.FindAll<VisitorPlace>().Any(place => place.visitor == counter);

    public void Welcome(SceneObject counter)
    {
        visitor = counter;
        counter.ScreenPosition += Object.ScreenBox.Center - counter.ScreenBox.Center;
        counter.X += Aside;
        Object.FadeTo(0, FadeSeconds);
    }

    /// <summary>For something smaller that comes near.</summary>
    public void MakeWay(bool isNeeded)
    {
        if (!visitor.Exists())
            Object.FadeTo(isNeeded ? 0 : 1, FadeSeconds);
    }

    protected override void OnFrame()
    {
        if (visitor == null || visitor.Exists())
            return;
        visitor = null;
        Object.FadeTo(1, FadeSeconds);
    }
}
