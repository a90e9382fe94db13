/*
 * Runs an opacity tween on the object's OpacityGroup. Enabling, a scene load and the deferred-data
 * event each lead to Execute, which fades at once or schedules Fade after the delay. Fade starts
 * over from fadeFrom and ends in OnCompletedTween.
 */
namespace Game;

/// <summary>Fades its object when it is enabled, after a scene load, or once the game's data is ready.</summary>
public class FadeCanvasGroup : Component
{
    public float fadeFrom, fadeTo = 1, duration = 1, delay;
    public bool runOnce, runOnEnable, doOnDeferredDataReady, alwaysRunOnSceneLoad, setInteractiveOnComplete, setBlockRayCastOnComplete;

    bool ranAlready;
    OpacityGroup group = null!;
    DelayedCall? start;
    Tween? fade;

    public void Execute()
    {
        if (runOnce && ranAlready)
            return;
        // Set before the delay, so runOnce counts a start, not a finished fade.
        ranAlready = true;
        start?.Cancel();
        if (delay <= 0)
        {
            Fade();
            return;
        }
        // Without this the object would keep its former opacity until the delay is over.
        group.Alpha = fadeFrom;
        start = After(delay, Fade);
    }

    protected override void OnCreated()
    {
        group = Object.GetOrAdd<OpacityGroup>();
        if (doOnDeferredDataReady)
            WordApp.DeferredGameUIReadyEvent += Execute;
        SceneDictator.Instance.OnSceneLoaded += SceneLoaded;
    }

    protected override void OnEnabled()
    {
        if (runOnEnable)
            Execute();
    }

    protected override void OnDestroyed()
    {
        fade?.Complete();
        WordApp.DeferredGameUIReadyEvent -= Execute;
        if (SceneDictator.InstanceExists)
            SceneDictator.Instance.OnSceneLoaded -= SceneLoaded;
    }

    protected virtual void SceneLoaded(SceneType type)
    {
        // A fade that waits for the data repeats here only once the event has fired; before that,
        // the event itself starts it.
        if (alwaysRunOnSceneLoad || doOnDeferredDataReady && WordApp.DeferredEventHasFired)
            Execute();
    }

    protected virtual void OnCompletedTween()
    {
        // Can only switch on: a false flag leaves the group's value as it is.
        group.Interactable |= setInteractiveOnComplete;
        group.BlocksTouches |= setBlockRayCastOnComplete;
    }

    void Fade()
    {
        fade?.Kill();
        group.Alpha = fadeFrom;
        fade = group.FadeTo(fadeTo, duration).Ease(Ease.Linear).Then(OnCompletedTween);
    }
}
