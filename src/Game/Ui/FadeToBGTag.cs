namespace Game;

/// <summary>Gives its image the background picture of each scene that loads.</summary>
public sealed class FadeToBGTag : Component
{
    protected override void OnCreated() => Scenes.Loaded += Match;
    protected override void OnDestroyed() => Scenes.Loaded -= Match;

    void Match(Scene scene, bool additive)
    {
        if (Get<Image>() is { } image && Scenes.FindTagged(ScreenFaderV2.BackgroundTag)?.Get<Image>()?.Sprite is { } background)
            image.Sprite = background;
    }
}
