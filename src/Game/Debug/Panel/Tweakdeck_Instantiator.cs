namespace Game;

/// <summary>Sits in the first scene: on test devices, and only there, it brings up the debug panel.</summary>
public sealed class Tweakdeck_Instantiator : Singleton<Tweakdeck_Instantiator>
{
    public override void InitMonoSingleton() => Object.Keep();

    protected override void OnStarted()
    {
        if (CompanyDevices.CompanyDevice())
            Scenes.Kept.Add(DebugPanel.View());
        else
            Object.Destroy();
    }
}
