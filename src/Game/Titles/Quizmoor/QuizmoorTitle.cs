/*
 * Puts the quiz title together: it gives the shared game its skin, play mode, economy, rules and
 * features, and fills the game scene with the controller and its view. That controller casts the
 * current play mode to QuizmoorProgression, so a mode that leads to this scene must derive from
 * it, as the one made here does.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>A quiz against the clock.</summary>
public sealed class QuizmoorTitle : Title
{
    public override GoldenKind Golden => GoldenKind.Stars;
    /// <summary>
    /// Made once with the title, whereas the Create methods build a new object on each call.
    /// </summary>
    public override Skin Skin { get; } = new QuizmoorSkin();
    public override PlayMode CreateProgression() => new QuizmoorProgression();
    public override MetaGameBehavior CreateMetaGameBehavior() => new QuizmoorMetaGameBehavior();
    public override HackBehavior CreateHackBehavior() => new QuizmoorHackBehavior();
    public override Popup CreateRules() => new QuizmoorHowToPlay();
    public override GameEcon CreateEconomy() => new QuizmoorEcon();

    public override IEnumerable<Feature> CreateFeatures() =>
    [
        new QuizmoorDataParser(),
        new QuizmoorQuestionOfTheDayManager(),
        new ChallengeFriendController(),
        new DailyBonusManager(),
        new BonusGames(),
        new GameEventsManager(),
        new QuizmoorMastersEventHandler(),
        new QuizmoorPursuitEventHandler(),
        new QuizmoorCrazyCategoriesEventHandler(),
        new QuizmoorStarChampionshipEventHandler(),
        new QuizmoorBigQuizEvent(),
        new PiggyBankHandler(),
        new LeaguesManager(),
        .. SharedFeatures.Create(),
    ];

    [Scene("game/Quizmoor/Game")]
    static void Game(Scene scene)
    {
        // A wide layout puts the gem counter at 150 in full size, a narrow one at -4 and 88
        // percent.
        var gems = CounterView.Of(Currency.Gems);
        // The signs name the level. Between the buttons and the coins there is little room.
        LevelScene.Fill(scene, new QuizmoorGameController(), QuizmoorGameplayUI.View()).NamePlace.Add(gems.Arrange(isWide =>
            (gems.X, gems.Scale) = isWide ? (150, Vector2.One) : (-4, new(0.88f))));
    }
}
