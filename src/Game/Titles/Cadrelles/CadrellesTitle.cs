/*
 * Puts the title together: its skin, its rules, its economy, its player and the features it runs.
 * The game asks for each through an overridden member, and LoadLevels gets levels and pictures
 * under way before play.
 */
using Game;

namespace Cadrelles;

/// <summary>Balloons full of words: each found one lets those below rise into its place.</summary>
public sealed class CadrellesTitle : Title
{
    /// <summary>Of a level and its end, so that neither waits for them.</summary>
    static readonly string[] pictures = ["awning", "balloon-normal", "balloon-selected", "balloon-required", "burst", "wheel", "wheel-legs", "cabin-0", "cabin-1", "cabin-2", "cabin-3", "cabin-4"];

    /// <summary>
    /// Made once and kept, while the Create methods below return a new object at each call.
    /// </summary>
    public override Skin Skin { get; } = new CadrellesSkin();
    public override PlayMode CreateProgression() => new CadrellesProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new CadrellesMetaGameBehavior();
    public override GameplayBehavior CreateGameplayBehavior() => new CadrellesGameplayBehavior();
    public override HackBehavior CreateHackBehavior() => new CadrellesHackBehavior();
    public override GameEcon CreateEconomy() => new CadrellesGameEcon();
    public override Player CreatePlayer() => new CadrellesPlayer();
    /// <summary>
    /// The title's own features come first, followed by those that SharedFeatures creates.
    /// </summary>
    public override IEnumerable<Feature> CreateFeatures() =>
    [
        new DailyBonusManager(), new BonusGames(), new GameEventsManager(), new LeaderboardEventHandler(), new PiggyBankHandler(), new LeaguesManager(), .. SharedFeatures.Create(),
    ];

    public override void LoadLevels(Action ready)
    {
        // Takes the player's level from App.Meta, so the meta game must be in place before levels
        // are loaded.
        CadrellesLevels.Prepare(App.Meta.PlayerLevel);
        Resources.Preload(pictures.Select(name => "game/Cadrelles/" + name));
        // Called before the method returns, after both the levels and the pictures have been asked
        // for.
        ready();
    }
}
