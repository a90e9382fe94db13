using Pets;
using static Pets.PetsTriggeredAbility;

namespace Game;

/// <summary>
/// The pets in a level: they earn potions, and fed ones help. The player first sees which pet acts; what it does comes when it has been seen, and never after
/// the level was left; a letter comes when that goes on.
/// </summary>
public sealed class PetsManager_Gameplay : Feature
{
    /// <summary>From this player level on the button is there.</summary>
    const int FirstLevel = 15;

    const float PauseAtStart = 0.8f;

    /// <summary>For the golden currency of the last finished level.</summary>
    int streakBonus;

    static PetsManager Pets => PetsManager.Instance!;
    static LevelTracking Level => Pets.LevelTracking;

    public override bool IsOn => PetsManager.Instance is { IsOn: true };

    /// <summary>Coins count wherever they are gained.</summary>
    public override void OnAppStarted() => App.Player.OnCoinsGained += amount => PetsManager.Instance?.CheckAndProgressTowardsUnlock(PetsUnlockCondition.COLLECT_X_COINS, amount);

    public override void AddTo(LevelScreen screen)
    {
        if (PetsManager.IsFeatureUnlocked() || App.Player.level >= FirstLevel)
            screen.TopRow.Add(PetsUIController.View(screen.Overlay));
    }

    public override void OnBoardLoaded(GameLevel level)
    {
        streakBonus = 0;
        AnswerBoard.instance?.addOnCheckHintRefundAction(RefundByLuck);
    }

    public override void OnLevelBegun(PlayedLevel level)
    {
        Pets.CheckAndProgressTowardsUnlock(PetsUnlockCondition.REACH_LEVEL_X);
        if (Level.LettersDue > 0)
            After(PauseAtStart, () =>
            {
                while (Level.LettersDue > 0)
                    ShowLetter(from: null);
            });
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (isExtra)
        {
            if (Pets.IsPetTriggeredAbilityConditionMet(COMPLETE_X_EXTRA_WORDS_GIVES_FREE_HINT, ExtraWord.Instance?.extraWordsFound.Count ?? 0))
            {
                Prefs.UsedHint(true);
                BringLetter(COMPLETE_X_EXTRA_WORDS_GIVES_FREE_HINT);
            }
        }
        else if (PetsManager.IsFeatureUnlocked() && PetsEcon.PotionsEarnedPerRequiredWord > 0)
        {
            Currency.PetPotions.Pay(PetsEcon.PotionsEarnedPerRequiredWord, Events.DO_NOT_TRACK);
            Level.PotionsEarned += PetsEcon.PotionsEarnedPerRequiredWord;
            Level.SaveToJSON();
        }
    }

    public override void OnHint(HintUse hint)
    {
        if (!hint.IsFree)
            Pets.CheckAndProgressTowardsUnlock(PetsUnlockCondition.USED_X_HINTS);
        if (!hint.IsPicked && Pets.IsPetTriggeredAbilityConditionMet(USE_HINT_GIVES_ADDITIONAL_FREE_TILE))
            BringLetter(USE_HINT_GIVES_ADDITIONAL_FREE_TILE);
    }

    /// <summary>The price was just charged; it comes back in the same frame, and the coins fly when the pet has been seen.</summary>
    void RefundByLuck(decimal price)
    {
        if (price <= 0 || !Pets.IsPetTriggeredAbilityConditionMet(CHANCE_FREE_HINT))
            return;
        Currency.Coins.Pay(price, "pets free hint refund");
        if (PetsUIController.instance is { } shown)
            Currency.Coins.HoldBack(price, until: shown);
        Prefs.UsedHint(true);
        Act(CHANCE_FREE_HINT, from =>
        {
            if (from != null)
                Currency.Coins.Fly(from, price, departure: Departure.Direct);
        });
    }

    public override bool SavesStreak => Pets.With(SAVES_PLAYER_STREAK) is { } pet && pet.IsActive() && pet.CanTriggerAbility();

    public override void OnStreakSaved()
    {
        if (Pets.IsPetTriggeredAbilityConditionMet(SAVES_PLAYER_STREAK))
            Act(SAVES_PLAYER_STREAK, _ => { });
    }

    public override bool SavesPoint(Action collect)
    {
        if (!Pets.IsPetTriggeredAbilityConditionMet(COLLECT_MISSED_SUNS_MOONS_DAILY_CHALLENGE))
            return false;
        Act(COLLECT_MISSED_SUNS_MOONS_DAILY_CHALLENGE, _ => collect());
        return true;
    }

    public override void OnTilePlaced(bool isExtra)
    {
        Level.HasMovingObject = true;
        Level.HasBonusAlphabetTile |= isExtra;
        Level.SaveToJSON();
    }

    public override void OnAlphabetTileWon()
    {
        Level.GainedBonusAlphabetTile = Level.HasBonusAlphabetTile;
        Level.SaveToJSON();
    }

    public override bool SavesPiece(SceneObject place, Action restore)
    {
        if (PlayMode.IsDailyChallenge || !Pets.IsPetTriggeredAbilityConditionMet(ADDITIONAL_CHANCE_AT_MOVING_OBJECTS_NORMAL_GAMEPLAY))
            return false;
        Level.TriggeredMovingObjectSecondChance = true;
        Level.SaveToJSON();
        Act(ADDITIONAL_CHANCE_AT_MOVING_OBJECTS_NORMAL_GAMEPLAY, from =>
        {
            if (from == null || !place.Exists())
                restore();
            else
                PetsUIController.SendStar(from, place, restore);
        });
        return true;
    }

    /// <summary>Told after the run's own awards, so that the share is of all of them.</summary>
    public override void OnLevelCompleted(PlayedLevel level)
    {
        streakBonus = (int)MathF.Round(Pets.GetLevelCurveModifier(PetsPassiveAbility.INCREASE_GOLDEN_APPLES_FROM_STREAKS) * (level is GameLevel { goldenStreaks: var earned } ? earned : 0));
        if (streakBonus > 0)
            GoldenApplesManager.AwardApple(streakBonus, "pets", "streak", details: new() { ["Pet Ability: Coco Bonus"] = (float)streakBonus });
        Pets.EndLevel();
    }

    public override IEnumerable<LevelResult> Results => [LevelResult.Gain(Currency.Golden, streakBonus), LevelResult.Gain(Currency.PetPotions, Pets.PotionsOfLastLevel)];

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || PlayMode.IsDailyChallenge)
            return;
        if (Level.HasBonusAlphabetTile)
            tracked["Bonus Alphabet Tile"] = Level.GainedBonusAlphabetTile;
        if (Level.HasMovingObject)
            tracked["Moving Object Second Chance"] = Level.TriggeredMovingObjectSecondChance;
    }

    /// <param name="effect">Told where the pet stands; null when no pet is on the screen.</param>
    static void Act(PetsTriggeredAbility ability, Action<SceneObject?> effect)
    {
        if (PetsUIController.instance is { } shown && Pets.With(ability) is { } pet)
            shown.Celebrate(pet, effect);
        else
            effect(null);
    }

    /// <summary>It is the player's from now on: who leaves before the pet has acted finds it when the level goes on.</summary>
    static void BringLetter(PetsTriggeredAbility ability)
    {
        Level.LettersDue++;
        Level.SaveToJSON();
        Act(ability, ShowLetter);
    }

    static void ShowLetter(SceneObject? from)
    {
        if (Level.LettersDue == 0)
            return;
        Level.LettersDue--;
        Level.SaveToJSON();
        if (AnswerBoard.instance is not { } board || LevelFlow.IsOver)
            return;
        var rows = board.getLines.FindAll(row => row.HiddenCellsCount() > 0);
        if (rows.Count == 0)
            return;
        var row = rows[Random.Shared.Next(rows.Count)];
        var hidden = row.HiddenCells();
        board.DoFreeHint(row, hidden[Random.Shared.Next(hidden.Count)], from);
    }
}
