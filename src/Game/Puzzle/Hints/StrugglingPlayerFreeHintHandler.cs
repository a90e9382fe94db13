/*
 * Waits during a level and then makes the next hint free for a player who is still stuck.
 * OnLevelBegun works out the waiting time and the number of offers, and WaitAndOffer counts the
 * seconds up to Offer. When the free hint is used, OnHint withdraws the offer and starts the next
 * wait if any are left. Leaving or completing the level stops the routine.
 */
using System.Collections;

namespace Game;

/// <summary>Offers a free hint to a player who has been on a level for much longer than others need.</summary>
public sealed class StrugglingPlayerFreeHintHandler : Feature
{
    const string LevelKey = "lastSrLevel", HintsKey = "srHntRm";

    int freeHintsRemaining;
    bool freeHintAvailableNow;
    float secondsToWait, timeWaited;

    static GameEcon Econ => App.getGameEcon;

    bool IsEligible => !PlayMode.Current.IsApart && App.Player.level >= Econ.spHintStartLevel && App.Player.level <= Econ.spHintEndLevel;

    public override bool GivesFreeHint => freeHintAvailableNow && freeHintsRemaining > 0 && IsEligible;

    /// <summary>Levels that nobody has measured bring no offer.</summary>
    public override void OnLevelBegun(PlayedLevel level)
    {
        // Ends a wait left from the level before, even if this one brings no offer.
        Stop();
        if (!IsEligible || level is not GameLevel { avgCompletionTime: > 0 and var usual })
            return;
        // Grows with the number of rows: a constant of 2, an average of 3 and 10 rows give 60
        // seconds.
        secondsToWait = Econ.spHintConstant * usual * AnswerBoard.instance!.getLines.Count;
        freeHintsRemaining = Allowance(App.Player.level);
        if (freeHintsRemaining > 0)
            StartRoutine(WaitAndOffer());
    }

    public override void OnHint(HintUse hint)
    {
        if (hint.GivenBy != this)
        {
            // A paid hint starts the running wait over; a free one from elsewhere leaves it alone.
            if (!hint.IsFree)
                timeWaited = 0;
            return;
        }
        GameController.instance?.StruggleHintsUsed += 1;
        App.Player.Properties.LifetimeStruggleHints++;
        App.Tracker.track(Events.STRUGGLE_HINT_USED);
        freeHintAvailableNow = false;
        if (--freeHintsRemaining > 0)
            StartRoutine(WaitAndOffer());
    }

    public override void OnLevelCompleted(PlayedLevel level) => Stop();
    public override void OnSceneLoaded(SceneType scene) => Stop();

    void Stop()
    {
        StopAllRoutines();
        freeHintAvailableNow = false;
    }

    /// <summary>Set once for each player level.</summary>
    static int Allowance(int level)
    {
        // The default of -1 matches no player level, so the first call stores a fresh allowance.
        if (SecretPreferences.GetInt(LevelKey, -1) == level)
            return SecretPreferences.GetInt(HintsKey);
        SecretPreferences.SetInt(LevelKey, level);
        SecretPreferences.SetInt(HintsKey, Econ.spHintsPerLevel);
        return Econ.spHintsPerLevel;
    }

    /// <summary>The time in which the player chooses a letter doesn't count.</summary>
    IEnumerator WaitAndOffer()
    {
        yield return null;
        // The count is a field because OnHint sets it back to 0 while this loop runs.
        for (timeWaited = 0; timeWaited < secondsToWait;)
        {
            if (!App.getBehavior.gameplayBehavior.IsPickerHintActivated())
                timeWaited++;
            yield return Wait.Seconds(1);
        }
        Offer();
    }

    internal void Offer()
    {
        GameController.instance?.StruggleHintProvided = true;
        if (HintButton.instance is not { } button)
            return;
        // Set before the refresh, so that GivesFreeHint can already be true by then. It still
        // needs a remaining hint and an eligible level.
        freeHintAvailableNow = true;
        button.Refresh();
        button.SayInTurn(Localization.Localize("try_free_hint", "Try a FREE Hint!"), blocksTouches: true);
    }
}
