using System.Collections;

namespace Game;

/// <summary>Covers a change of scene and uncovers the new one when it has loaded.</summary>
public sealed class ScreenFaderV2 : Singleton<ScreenFaderV2>
{
    const float fadeOutTime = 0.2f, fadeInTime = 0.2f;
    public const string BackgroundTag = "background_image";

    public OpacityGroup canvasGroup = null!;
    SceneObject? backgroundCopy;
    Tween? uncovering;

    internal static SceneObject View()
    {
        var layer = new OpacityGroup { Alpha = 0, Interactable = false, BlocksTouches = false };
        return new SceneObject("Fader")
        {
            new Canvas { Order = Depth.Fader },
            new ScreenFaderV2 { canvasGroup = layer },
            new SceneObject("layer") { layer, new Image { Color = Palette.Night } }.Fill(),
        }.Fill();
    }

    public bool isFading { get; private set; }
    public bool isLoadingScene { get; private set; }

    public override void InitMonoSingleton()
    {
        Object.Keep();
        Scenes.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroyed() => Scenes.Loaded -= OnSceneLoaded;

    public void GotoScene(string sceneName) => Change(() => Tools.LoadSceneImmediate(sceneName));

    /// <summary>Covers the screen for a load or unload. Ignored while another change is under way; one that is done and only fades in holds nobody up.</summary>
    /// <returns>Whether it will happen.</returns>
    public bool Change(Func<SceneLoad> change)
    {
        if (isLoadingScene || isFading && uncovering == null)
            return false;
        StopUncovering();
        CopyBackground();
        FadeOut(() => StartRoutine(Run(change)));
        return true;
    }

    IEnumerator Run(Func<SceneLoad> change)
    {
        isLoadingScene = true;
        var load = change();
        yield return load;
        // No scene has come: an unload, or there is none of that name. What is there shows again.
        if (load.Scene == null)
            Uncover();
    }

    public void FadeOut(Action? onComplete = null) => Fade(1, fadeOutTime, onComplete);
    public void FadeIn(Action? onComplete = null) => Fade(0, fadeInTime, onComplete);

    void Fade(float alpha, float seconds, Action? onComplete)
    {
        if (isFading)
            return;
        if (canvasGroup.Alpha == alpha)
        {
            onComplete?.Invoke();
            return;
        }
        isFading = true;
        canvasGroup.Interactable = canvasGroup.BlocksTouches = alpha > 0;
        var fade = canvasGroup.FadeTo(alpha, seconds).Then(() =>
        {
            isFading = false;
            uncovering = null;
            onComplete?.Invoke();
        });
        uncovering = alpha > 0 ? null : fade;
    }

    void StopUncovering()
    {
        if (uncovering == null)
            return;
        uncovering.Kill();
        uncovering = null;
        isFading = false;
    }

    void OnSceneLoaded(Scene scene, bool additive) => Uncover();

    void Uncover()
    {
        isLoadingScene = false;
        if (canvasGroup.Exists())
            FadeIn();
    }

    /// <summary>The layer that fades in is the old scene's background: its objects vanish before it, the new ones appear over it.</summary>
    void CopyBackground()
    {
        if (backgroundCopy.Exists())
            backgroundCopy.Destroy();
        backgroundCopy = Scenes.FindTagged(BackgroundTag)?.Get<Background>()?.Copy();
        canvasGroup.Object.Add(backgroundCopy);
    }
}
