namespace Game;

/// <summary>The landscape behind a scene; it changes with the player's chapter. Calmed, it stays quiet behind letters.</summary>
public sealed class Background : Component
{
    /// <summary>The name of the landscape that it shows.</summary>
    public string? Picture { get; private set; }

    public bool isCalm;

    /// <summary>Petals, snow or lights move in front of it, as the landscape has them.</summary>
    public bool isAlive;

    /// <summary>The landscape of the chapter that the player is in.</summary>
    public static string Current
    {
        get
        {
            var landscapes = Landscapes.Of(App.Game);
            return landscapes[Math.Max(0, PlayMode.Progression.Chapter - 1) % landscapes.Count];
        }
    }

    /// <summary>Reads or paints the present landscape on other threads.</summary>
    public static void Preload()
    {
        if (Skin.Current.Ground == null)
            Resources.Preload(Landscapes.PathOf(Current));
    }

    protected override void OnCreated()
    {
        Object.Tag = ScreenFaderV2.BackgroundTag;
        Show(Picture ?? Current);
    }

    public void Show(string landscape)
    {
        Picture = landscape;
        var image = Object.Get<Image>() ?? Object.Add(new Image { Fit = ImageFit.Cover, Touchable = false });
        image.Sprite = Find(landscape);
        if (isCalm && Object.Find("calm") == null)
            Object.Add(Veil());
        if (isAlive && Landscapes.DriftOf(landscape) is { } drift)
            Object.Add(new SceneObject("drift") { new Particles(drift) { PlaysByItself = true } }.Fill());
    }

    /// <summary>A wide window may have a picture of its own.</summary>
    protected override void OnResized() => Get<Image>()?.Sprite = Find(Picture!);

    static Sprite? Find(string landscape) => Skin.Current.Ground?.Result ?? Resources.Sprite(Landscapes.PathOf(landscape));

    /// <summary>The same picture again, without the tag that marks the scene's own.</summary>
    public SceneObject Copy()
    {
        var copy = new SceneObject("background copy") { new Image(Get<Image>()!.Sprite) { Fit = ImageFit.Cover } }.Fill();
        copy.Scale = Object.Scale;
        if (isCalm)
            copy.Add(Veil());
        return copy;
    }

    SceneObject Veil() => new SceneObject("calm") { new Image { Color = Skin.Current.Ground == null ? Landscapes.VeilOf(Picture!) : Skin.Current.Veil, Touchable = false } }.Fill();
}
