/*
 * Measures one visit for the statistics. StartMinigameSession sets the counters back when the
 * frame starts and at each restart, AdWatched and BuyContinue add to them, and
 * TrackMinigameSessionEnd adds the results to the player's properties and sends them as one event.
 */
using Game;

namespace QMB.Minigames;

/// <summary>A visit from the first level to the moment when the player doesn't go on.</summary>
public sealed partial class MinigameManager
{
    const string SessionEvent = "Mini Game Session";

    int _session_startLevel, _session_adsWatched;
    double _session_startTime;
    decimal _session_continuePurchased;

    /// <summary>One more video was watched to its end.</summary>
    public void AdWatched() => _session_adsWatched++;

    /// <summary>
    /// Needs the player's data loaded first, since the current level becomes the start level.
    /// </summary>
    void StartMinigameSession() => (_session_startLevel, _session_adsWatched, _session_startTime, _session_continuePurchased) = (currentPlayerLevel, 0, Clock.RealNow, 0);

    public void TrackMinigameSessionEnd()
    {
        // With the default reward of 2 and 3 checkpoints reached this is 6.
        var (properties, reward) = (App.Player.Properties, GetCurrentCheckpointReward * currentPlayerData.checkpointsReached);
        properties.MGPlaysCount++;
        properties.MGCoinsRewarded += reward;
        properties.MGAdsCount += _session_adsWatched;
        properties.Save(writePrefs: true);

        // A deep link counts for one session only: the first one tracked in the linked game
        // consumes it.
        var isLinked = Bootstrapper.DeeplinkedWhichMinigame == CurrentMinigameIndex && !Bootstrapper.DeeplinkConsumed;
        if (isLinked)
            Bootstrapper.DeeplinkConsumed = true;
        var tracked = new Dictionary<string, object>
        {
            ["Mini Game Deeplink"] = isLinked,
            ["Mini Game Name"] = CurrentMinigameName,
            ["Current Rank"] = GetCurrentRank.rankName,
            ["Checkpoint on Start"] = _session_startLevel,
            ["Checkpoint on End"] = currentPlayerData.checkpointLevel + GetCurrentRank.rankLevel,
            ["Ads Watched"] = _session_adsWatched,
            ["Coin Continues Used"] = _session_continuePurchased,
            ["Total Time Played"] = (float)(Clock.RealNow - _session_startTime),
            ["Reward Coins"] = reward,
        };
        // Handlers get the dictionary before it is sent, so whatever they add goes along.
        OnInjectTracking?.Invoke(tracked);
        App.Tracker.track(SessionEvent, tracked);
    }
}
