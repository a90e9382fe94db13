/*
 * Brings the player to the daily challenge popup and puts the star bar above the level. The lobby
 * button, a goal, a link and a finished challenge all lead to Open, which asks the server for news
 * and calls Show. Show decides what appears: a message when there is no economy, else the popup,
 * with a newly earned animal opened before it.
 */
using System.Collections;

namespace Game;

public sealed partial class DailyChallengeManager
{
    public override IEnumerable<LobbyButton> LobbyButtons => [new("DailyChallenge", "sun-face", "daily_challenge_upper", "DAILY CHALLENGE", Open)
    {
        Place = LobbyPlace.Left,
        Row = MenuRow.DailyChallenge,
        UnlockLevel = UnlockLevel,
        DisplayLevel = UnlockLevel,
        NeedsInternet = true,
        IsHidden = () => !IsInLanguage,
        IconNow = () => DailyChallenge.Now.Icon,
        HasNews = () => History[DailyChallenge.Now] == null,
    }];

    public override GoalPath? PathTo(ChallengeType goal) => goal == ChallengeType.DailyChallenge && IsAvailable ? new(Open) : null;

    /// <summary>The device may still be finding its connection.</summary>
    public override string? Follow(DeeplinkPayload link)
    {
        const float patience = 10;
        // A link is left alone while a challenge is played, so that it doesn't pull the player out
        // of it.
        if (!link.HasDailyChallenge || Played != null)
            return null;
        GoOnInLobby(() => StartRoutine(OpenWhenConnected(Clock.RealNow + patience)));
        return "Daily_Challenge";
    }

    IEnumerator OpenWhenConnected(double latest)
    {
        // Waits at most ten seconds and then opens even without a connection; Show tells the
        // player if nothing is known yet.
        if (!NetworkConnectivityPinger.Connected)
            yield return Wait.For(() => NetworkConnectivityPinger.Connected || Clock.RealNow > latest);
        if (IsAvailable)
            Open();
    }

    /// <summary>What is known is shown at once; the server's news join it.</summary>
    public void Open()
    {
        AmplitudePluginHelper.LastFeatureAccessPoint = (DailyChallenge.Now.IsMorning, SceneDictator.IsInGameScene()) switch
        {
            (true, false) => FeatureAccessPoints.dc_lobbymenu_morning_button,
            (true, true) => FeatureAccessPoints.dc_gameplaypause_morningdcready_banner,
            (false, false) => FeatureAccessPoints.dc_lobbymenu_evening_button,
            _ => FeatureAccessPoints.dc_gameplaypause_eveningdcready_banner,
        };
        // Without an economy there is nothing to show, so Show waits for Refresh, which calls back
        // even when it fails. Otherwise the popup needn't wait for the answer.
        if (Econ == null)
        {
            Refresh(Show);
            return;
        }
        Refresh();
        Show();
    }

    void Show()
    {
        // Several taps during one server call queue Show several times; those after the first stop
        // here.
        if (Popups.IsOpen<DailyChallengeV2Popup>())
            return;
        if (Econ == null)
        {
            Popups.Open(NetworkConnectivityPinger.Connected ? Unavailable() : Message.InternetRequired());
            return;
        }
        // The name is cleared and saved once the reward is opened, so each animal is presented
        // only once.
        if (ZooTilePool.Monthly.FirstOrDefault(tile => tile.Name == NewTile) is { } tile)
        {
            Popups.Open(new ZooTileRewardPopup { Tile = tile });
            NewTile = "";
            Save();
        }
        Popups.Open(new DailyChallengeV2Popup());
    }

    /// <summary>From a finished challenge.</summary>
    internal void ShowInLobby() => GoOnInLobby(Open);

    public override void AddTo(LevelScreen screen)
    {
        // The bar is kept in the mode as well as on the screen, so code that holds the mode can
        // reach it.
        if (Played is { } played)
            screen.AddRow((played.Bar = new(played)).View(), Anchors.Top, 0, height: 110);
    }
}
