using System.Collections;
using Game;
using varnholt.sweepstakes;

namespace Rubblon;

/// <summary>
/// The title's one way to the prize service: the two balances that screens show, the odds, and what cards win. What the service owes an answer for is asked again, also after a
/// restart, and counts once.
/// </summary>
public sealed class SweepstakesController : SelfMadeSingleton<SweepstakesController>
{
    /// <summary>Something that brings scratch cash.</summary>
    sealed record Earned(string Delivery, string Name);

    const string Unpaid = "rvk_earned", Videos = "VideoWatching", Rating = "RateReward", Testing = "QaHack";
    const int TriesInARow = 3;
    const float Pause = 1;

    SweepstakesSDK? sweepstakes;
    string player = "";
    bool isConnecting;
    decimal? fakePrize;
    (string Way, string Delivery) payout;

    /// <summary>Cents that buy cards.</summary>
    public decimal Glintmotes { get; private set; }

    /// <summary>What was won, in dollars. A card's prize is part of it from its collection on.</summary>
    public decimal BankCash { get; private set; }

    /// <summary>The balances are known, and requests are taken.</summary>
    public bool IsReady => sweepstakes is { Initialized: true };

    /// <summary>What cards win, and how often; empty before the service has told.</summary>
    public IReadOnlyList<Distribution> Odds => sweepstakes?.Distribution ?? [];

    /// <summary>The cents that each event brings.</summary>
    public Dictionary<string, int> EventMaps { get; } = [];

    public int VideoReward => EventMaps.GetValueOrDefault(Videos, 1);

    /// <summary>Nothing for who has had it.</summary>
    public int RateReward => EventMaps.GetValueOrDefault(Rating);

    /// <summary>The balances are new.</summary>
    public event Action? Refreshed;

    /// <summary>What a card wins, in dollars.</summary>
    public event Action<decimal>? onRedeemResponse;

    static List<Earned> Waiting
    {
        get => Json.Read<List<Earned>>(SecretPreferences.GetString(Unpaid)) ?? [];
        set
        {
            SecretPreferences.SetString(Unpaid, Json.Write(value));
            PreferenceSaver.SavePlayerPrefs();
        }
    }

    protected override void OnCreated()
    {
        Object.Keep();
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnServerResponded));
    }

    /// <summary>The game server knows the player now, and is there.</summary>
    void OnServerResponded()
    {
        if (!IsReady || player != App.Player.id)
            Init();
    }

    /// <summary>Asks for the balances, and for what is still owed. Another player who goes on here has their own.</summary>
    public void Init()
    {
        if (player != App.Player.id)
        {
            if (player.Length > 0)
            {
                Waiting = [];
                RubblonGameController.Instance?.Forget();
            }
            (sweepstakes, isConnecting) = (null, false);
        }
        sweepstakes ??= Connect();
        if (sweepstakes == null || isConnecting)
            return;
        isConnecting = true;
        sweepstakes.Initialize((endpoint, payload) =>
        {
            isConnecting = false;
            if (endpoint.Length > 0 && IsReady)
                OnInitialize(payload);
        });
    }

    SweepstakesSDK? Connect()
    {
        var (config, version) = (App.Configuration.sweepstakesConfig, DeviceIdPlugin.GetClientVersion());
        if (App.Player.id == Player.NoId || App.ApiRequester is not { ServerURL.Length: > 0, Secret: { } secret } server)
            return null;
        player = App.Player.id;
        return config.serverUrl.Length > 0
            ? new(config.serverUrl, version, config.apiKey, config.apiSecret, config.campaignId)
            : new(server.ServerURL, version, secret[..(secret.Length / 2)], secret[(secret.Length / 2)..], config.campaignId, secret);
    }

    void OnInitialize(IDictionary payload)
    {
        EventMaps.Clear();
        foreach (var given in (payload["event_maps"] as IList ?? Array.Empty<object>()).OfType<IDictionary>())
            EventMaps[$"{given["name"]}"] = new JsonDictionary(given).getInt("entries", 0);
        Refresh();
        foreach (var earned in Waiting)
            Send(earned, TriesInARow);
        RubblonGameController.Instance?.Resume();
    }

    /// <summary>What the card in play wins is still on the card.</summary>
    void Refresh()
    {
        // The answer was meant for who played before.
        if (sweepstakes == null)
            return;
        payout = default;
        (Glintmotes, BankCash) = (sweepstakes.Entries, Math.Max(0, sweepstakes.Balance - (RubblonGameController.Instance?.Uncollected ?? 0)));
        Refreshed?.Invoke();
    }

    /// <summary>Buys a card.</summary>
    /// <param name="delivery">The card's own name: asked again under it, it is the same card.</param>
    /// <param name="failed">Told why the service refused it; null when it can't be reached, and the card comes later.</param>
    public void Redeem(int entries, string delivery, Action<string?> failed, int tries = TriesInARow)
    {
        if (!IsReady)
        {
            Init();
            failed(null);
            return;
        }
        sweepstakes!.Redeem(entries, delivery, (endpoint, payload) =>
        {
            if (payload["outcomes"] is IDictionary outcomes)
            {
                onRedeemResponse?.Invoke(fakePrize ?? outcomes.Values.OfType<IDictionary>().Sum(outcome => Distribution.Read(outcome).Value));
                fakePrize = null;
                Refresh();
            }
            else if (endpoint.Length > 0)
                failed($"{payload["message"]}");
            else if (tries > 1)
                After(Pause, () => Redeem(entries, delivery, failed, tries - 1));
            else
                failed(null);
        });
    }

    /// <summary>The prize goes to the bank.</summary>
    public void OnCardScratched() => Refresh();

    /// <param name="given">Called when the service has given the cash. When it can't be reached, that comes later by itself.</param>
    public void VideoWatched(Action given) => Earn(Videos, given);

    /// <inheritdoc cref="VideoWatched"/>
    public void Rated(Action given)
    {
        EventMaps.Remove(Rating);
        Earn(Rating, given);
    }

    public void PerformHack() => Earn(Testing);

    /// <summary>The next card seems to win this. On the player's account is what it really won.</summary>
    public void RedeemHack(decimal fakePrize) => this.fakePrize = fakePrize;

    void Earn(string name, Action? given = null)
    {
        var earned = new Earned(Guid.NewGuid().ToString("N"), name);
        Waiting = [.. Waiting, earned];
        if (IsReady)
            Send(earned, TriesInARow, given);
        else
            Init();
    }

    void Send(Earned earned, int tries, Action? given = null) => sweepstakes?.Perform(earned.Name, earned.Delivery, (endpoint, answer) =>
    {
        if (endpoint.Length > 0)
        {
            Waiting = [.. Waiting.Where(other => other.Delivery != earned.Delivery)];
            Refresh();
            if (answer["success"] is true)
                given?.Invoke();
        }
        else if (tries > 1)
            After(Pause, () => Send(earned, tries - 1, given));
    });

    /// <summary>Pays the bank out, as play money. Asked again before the balances are known anew, it is the same payout.</summary>
    /// <param name="details">The way, and for all but "entries" who the player is.</param>
    /// <param name="answered">Told the amount and its receipt, or why there is none.</param>
    public void PayOut(OrderedDictionary<string, object?> details, Action<decimal, string, string?> answered, int tries = TriesInARow)
    {
        if (payout.Way != $"{details["method"]}")
            payout = ($"{details["method"]}", Guid.NewGuid().ToString("N"));
        details["delivery"] = payout.Delivery;
        if (!IsReady)
        {
            answered(0, "", NotReached);
            return;
        }
        sweepstakes!.Payout(details, (endpoint, payload) =>
        {
            var answer = new JsonDictionary(payload);
            if (answer.getSafeString("serial", "") is { Length: > 0 } serial)
            {
                Refresh();
                answered(answer.getDecimal("amount", 0), serial, null);
            }
            else if (endpoint.Length > 0)
                answered(0, "", answer.getSafeString("message", NotReached));
            else if (tries > 1)
                After(Pause, () => PayOut(details, answered, tries - 1));
            else
                answered(0, "", Localization.Localize("rvk_payout_unknown", "The prize service doesn't answer now. Please try again: nothing is paid out twice."));
        });
    }

    static string NotReached => Localization.Localize("rvk_not_reached", "The prize service can't be reached now. Nothing has changed.");
}
