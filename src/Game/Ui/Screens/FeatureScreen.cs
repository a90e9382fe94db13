using static Game.Look;

namespace Game;

/// <summary>
/// A feature that fills the screen: a scene of its own over the lobby or the level, which rest until it is left. Like a popup it is made with what it
/// shows, and built when it opens.
/// </summary>
public abstract class FeatureScreen : Component
{
    /// <summary>Below the way back and the title.</summary>
    protected const float HeadHeight = 330;

    const float WideHeadHeight = 170;

    /// <summary>What its opener does when the player is back.</summary>
    public Action? Closed;

    internal bool IsLeaving;

    public abstract SceneType Kind { get; }

    /// <summary>What it shows below its head. Give it a size, or let it <see cref="SceneObject.Fill"/> the room.</summary>
    protected abstract SceneObject Content();

    /// <summary>Over the content, in capitals.</summary>
    protected abstract string Heading { get; }

    /// <summary>At the upper right.</summary>
    protected virtual IReadOnlyList<Currency> Counters => [Currency.Coins];

    /// <summary>In a wide window it takes all the room there is, and its content has 1080 points from top to bottom; otherwise it keeps a phone's shape there.</summary>
    protected virtual bool FillsWideWindows => false;

    /// <summary>What fills the screen behind it.</summary>
    protected virtual SceneObject Ground() => new SceneObject("Background")
    {
        new Background { isCalm = true },
        new SceneObject("dark") { new Image { Color = Skin.Current.FeatureVeil, Touchable = false } }.Fill(),
    }.Fill();

    /// <summary>The family of its popups.</summary>
    private protected abstract SceneObject Windows();

    /// <summary>The way back, and what the back key does.</summary>
    public virtual void Leave() => FeatureScreens.Leave(this);

    /// <summary>All of the screen; overridden by one that needs no head.</summary>
    protected virtual SceneObject View()
    {
        var back = Disc("Back", "back", 58, 1.05f);
        back.Object.Find("back")!.Get<Image>()!.Color = Palette.Ink;
        back.Clicked = Leave;
        var counters = new SceneObject("Counters") { new Row { Spacing = 52 } };
        foreach (var currency in Counters)
            counters.Add(CounterView.Of(currency));
        counters.Pivot = new(1, 0.5f);
        var heading = Caption(Heading, 88, "Heading");
        heading.FitLine(88, 40);
        heading.Lip = new(5, Palette.Night.Fade(0.6f));
        heading.Object.Size = new(Screen.DesignWidth - 96, 110);
        var place = new SceneObject("Place") { Content() };
        place.Arrange(isWide =>
        {
            // Where there is less height, the title stands between the way back and the counters.
            var isLow = isWide && FillsWideWindows;
            place.Fill(0, isLow ? WideHeadHeight : HeadHeight);
            heading.Object.At(0, isLow ? -TopLine : -250, Anchors.Top);
            heading.Object.Scale = new(isLow ? 0.8f : 1);
        });
        SceneObject[] parts = [place, back.Object.At(106, -TopLine, Anchors.TopLeft), counters.At(-48, -TopLine, Anchors.TopRight), heading.Object];
        return (FillsWideWindows ? new SceneObject("Screen") { Ground(), Stage.View("Parts", parts) } : new SceneObject("Screen") { Ground(), parts }).Fill();
    }

    internal void Fill(Scene scene)
    {
        scene.Add(new SceneObject(GetType().Name) { this, View() }.Fill());
        scene.Add(Windows());
    }

    protected override void OnEnabled() => DeviceKeypressManager.AddBackAction(HandleBackKey);
    protected override void OnDisabled() => DeviceKeypressManager.RemoveBackAction(HandleBackKey);

    protected override void OnDestroyed()
    {
        if (IsLeaving)
            Closed?.Invoke();
    }

    void HandleBackKey()
    {
        DeviceKeypressManager.AddBackAction(HandleBackKey);
        if (!Tools.IsLoadingScene())
            Leave();
    }
}

/// <typeparam name="T">The window family in which the screen's popups wait for each other.</typeparam>
public abstract class FeatureScreen<T> : FeatureScreen where T : WindowFamily<T>, new()
{
    private protected override SceneObject Windows() => WindowFamily<T>.View();
}
