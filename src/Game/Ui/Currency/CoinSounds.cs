using QMB.Minigames;

namespace Game;

/// <summary>Coins that ring one after the other, each a little differently, and never all at once.</summary>
static class CoinSounds
{
    const float soundIntervalLimit = 0.05f;

    static double soundTimer;

    public static void Collect()
    {
        if (IsDue())
            AudioController.Sounds?.PlayGameSpecificSound("CoinCollect", randomIndex: true);
    }

    public static void Deposit()
    {
        if (!IsDue())
            return;
        if (AudioController.Sounds is { } sound)
            sound.PlayGameSpecificSound("CoinDeposit", randomIndex: true);
        else
            MinigameAudioController.Instance?.PlayCoinCollect();
    }

    static bool IsDue()
    {
        // The clock may have started anew since.
        if (Math.Abs(Clock.RealNow - soundTimer) < soundIntervalLimit)
            return false;
        soundTimer = Clock.RealNow;
        return true;
    }
}
