namespace Game;

/// <summary>Shown from the start until the lobby is there: the landscape that the lobby will have.</summary>
public sealed class FirstScene : Component
{
    [Scene("Bootstrap")]
    static void View(Scene scene)
    {
        scene.Add(new AppLoader());
        scene.Add(new Bootstrapper());
        scene.Add(new FirstScene());
        scene.Add(new UserConsentManager());
        scene.Add(new Tweakdeck_Instantiator());
    }

    protected override void OnStarted()
    {
        LobbyScene.Preload();
        Object.Fill();
        Object.Add(new SceneObject("background") { new Background() }.Fill());
    }
}
