/*
 * Puts the title together for the shared app: it names the classes for progress, rules, economy,
 * player and features, and supplies the skin and the ground. CreateApp adds the word list, the
 * shelter and the game controller to the app's object tree, and LoadLevels has the word list load
 * its words.
 */
using Game;

namespace Ferrix;

/// <summary>Pets on stacks of letter cushions: words from any of the letters take the cushions away, and the pets come home.</summary>
public sealed class FerrixTitle : Title
{
    public override Skin Skin { get; } = new FerrixSkin();
    public override PlayMode CreateProgression() => new FerrixProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new FerrixMetaGameBehavior();
    public override GameplayBehavior CreateGameplayBehavior() => new FerrixGameplayBehavior();
    public override HackBehavior CreateHackBehavior() => new FerrixHackBehavior();
    public override Popup CreateRules() => new FerrixHowToPlay();
    public override GameEcon CreateEconomy() => new FerrixGameEcon();
    public override Player CreatePlayer() => new FerrixPlayer();
    public override SceneObject ClipGround() => new SceneObject("yard") { new Yard(FerrixBoardView.FloorHeight) { Touchable = false } }.Fill();
    public override IEnumerable<string> LobbyPictures => new[] { "house", "window", "sill", "door", "cushion", "cushion-chosen" }.Select(Pictures.Path);
    /// <summary>
    /// The title's own two features come first, followed by the shared ones.
    /// </summary>
    public override IEnumerable<Feature> CreateFeatures() => [new DailyBonusManager(), new BonusGames(), .. SharedFeatures.Create()];

    public override void LoadLevels(Action ready)
    {
        // With no word list the load is skipped, but ready is still called.
        FerrixWordList.Instance?.Load();
        ready();
    }

    public override SceneObject CreateApp()
    {
        var app = base.CreateApp();
        app.Add(new SceneObject("Pets") { new FerrixWordList(), new FerrixShelterController(), new FerrixController() });
        return app;
    }
}
