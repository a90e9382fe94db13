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

    const float WideHeadHeight = 170, WideTitleWidth = 640;

    /// <summary>The title over the content, to be changed with it.</summary>
    protected Label Title { get; private set; } = null!;

    /// <summary>What its opener does when the player is back.</summary>
    public Action? Closed;

    internal bool IsLeaving;

    public abstract SceneType Kind { get; }

    /// <summary>What it shows below its head, in a <see cref="Spread"/>.</summary>
    protected abstract SceneObject Content();

    /// <summary>Over the content, in capitals.</summary>
    protected abstract string Heading { get; }

    /// <summary>At the upper right.</summary>
    protected virtual IReadOnlyList<Currency> Counters => [Currency.Coins];

    /// <summary>Beside the way back.</summary>
    protected virtual SceneObject? Companion() => null;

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
        Title = Caption(Heading, 88, "Heading");
        Title.FitLine(88, 40);
        Title.Lip = new(5, Palette.Night.Fade(0.6f));
        var companion = Companion();
        var place = Spread.View("Place", Content());
        place.Arrange(isWide =>
        {
            place.Fill(0, isWide ? WideHeadHeight : HeadHeight);
            // Where there is less height, the title stands beside the way back.
            Title.Align = isWide ? Align.Left : Align.Center;
            Title.Object.Size = new(isWide ? WideTitleWidth : Screen.DesignWidth - 96, 110);
            Title.Object.Pivot = new(isWide ? 0 : 0.5f, 0.5f);
            Title.Object.Scale = new(isWide ? 0.8f : 1);
            _ = isWide ? Title.Object.At(companion == null ? 206 : 346, -TopLine, Anchors.TopLeft) : Title.Object.At(0, -250, Anchors.Top);
        });
        return new SceneObject("Screen")
        {
            Ground(),
            Stage.View("Parts", place, back.Object.At(106, -TopLine, Anchors.TopLeft), companion?.At(246, -TopLine, Anchors.TopLeft), counters.At(-48, -TopLine, Anchors.TopRight), Title.Object),
        }.Fill();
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
