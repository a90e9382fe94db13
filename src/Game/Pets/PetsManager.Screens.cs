/*
 * Puts the pets into the lobby with a button that opens their screen, and hangs the unlock check
 * and the daily food onto the start popups, except in a game scene.
 */
using Pets;

namespace Game;

public sealed partial class PetsManager
{
    const int DisplayLevel = 15;

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Pets", "paw", "pets_upper", "PETS", Open)
    {
        Place = LobbyPlace.Right,
        Row = MenuRow.Pets,
        UnlockLevel = With(PetsUnlockCondition.REACH_LEVEL_X)?.Info.UnlockConditionNum ?? 0,
        DisplayLevel = DisplayLevel,
        IsLocked = () => !HasPets,
        HasNews = () => HungryPets.Any(),
    }];

    /// <summary>Who has a single pet sees that one.</summary>
    void Open()
    {
        AmplitudePluginHelper.LastFeatureAccessPoint = SceneDictator.IsInGameScene() ? FeatureAccessPoints.pets_featuremenu_pets_button : FeatureAccessPoints.pets_lobby_pets_button;
        // Null goes to the screen with several unlocked pets, and with none, so First is reached
        // only when there is exactly one.
        PetsScreenUI.Open(UnlockedPets.Count() == 1 ? UnlockedPets.First() : null);
    }

    public override IEnumerable<StartPopup> StartPopups => SceneDictator.IsInGameScene() ? [] :
    [
        new(StartStep.Pets, StartKind.Due, _ => CheckNonAccumulativePetsUnlockCondition()),
        new(StartStep.Pets, StartKind.News, _ => GiveDailyFood()),
    ];
}
