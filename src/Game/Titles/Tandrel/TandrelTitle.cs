namespace Game;

public sealed class TandrelTitle : Title
{
    public override bool IsPlayable => true;
    public override IEnumerable<Feature> CreateFeatures() => [new CategoryPacksManager(), .. CrosswordFeatures.Create()];

    [Template("game/Tandrel/WordApp_Tandrel")]
    static SceneObject View(WordApp app) => AppView(app, GameNames.Tandrel);
}
