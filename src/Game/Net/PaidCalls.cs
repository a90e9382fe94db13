using System.Collections;

namespace Game;

/// <summary>
/// Calls of the game server that must count once: those for which the player pays, and those of which others are to hear. The price is taken as a call
/// leaves, and the call is repeated under one name until it is answered, also beyond the program's end: it is done once, or the price comes back.
/// </summary>
public sealed class PaidCalls : SelfMadeSingleton<PaidCalls>
{
    const string Waiting = "paid_calls", CameLate = "OnPaidCallAnswered";
    const int TimeOut = 15, TriesInARow = 3;
    const float Pause = 1;

    /// <param name="Delivery">Its name.</param>
    /// <param name="Body">As JSON.</param>
    /// <param name="Currency">Empty for a call that costs nothing.</param>
    sealed record PaidCall(string Delivery, string Path, string Body, string Currency, decimal Price, string Source, bool IsPut = false);

    readonly HashSet<string> underWay = [];

    static List<PaidCall> Calls
    {
        get => Json.Read<List<PaidCall>>(Preferences.GetText(Waiting)) ?? [];
        set
        {
            Preferences.SetText(Waiting, Json.Write(value));
            PreferenceSaver.SavePlayerPrefs();
        }
    }

    protected override void OnCreated() => Object.Keep();

    /// <param name="source">What the player pays for, for analytics.</param>
    /// <param name="answered">Told the answer; null when none comes for now.</param>
    public void Send(string path, IDictionary values, Currency currency, decimal price, string source, Action<IDictionary?> answered)
    {
        if (!currency.TryCharge(price, source))
        {
            answered(null);
            return;
        }
        Keep(path, values, currency.Name, price, source, isPut: false, answered);
    }

    /// <summary>One that costs nothing, such as the end of a raid.</summary>
    public void Send(string path, IDictionary values, bool isPut = false) => Keep(path, values, "", 0, "", isPut, _ => { });

    void Keep(string path, IDictionary values, string currency, decimal price, string source, bool isPut, Action<IDictionary?> answered)
    {
        var delivery = Guid.NewGuid().ToString("N");
        values["delivery"] = delivery;
        var call = new PaidCall(delivery, path, Json.Write(values), currency, price, source, isPut);
        Calls = [.. Calls, call];
        App.Player.SaveState();
        Post(call, TriesInARow, answered);
    }

    /// <summary>The server can be reached: what it hasn't answered is sent again.</summary>
    public void Resume()
    {
        foreach (var call in Calls)
            if (!underWay.Contains(call.Delivery))
                Post(call, tries: 1, Tell);

        // Whoever began it no longer waits.
        void Tell(IDictionary? answer)
        {
            if (answer != null)
                NotificationCenter.DefaultCenter.PostNotification(this, CameLate);
        }
    }

    /// <summary>Another player goes on here, whose balances are their own.</summary>
    public static void Forget() => Calls = [];

    void Post(PaidCall call, int tries, Action<IDictionary?> answered)
    {
        if (App.ApiRequester is not { } server)
            return;
        underWay.Add(call.Delivery);
        if (call.IsPut)
            server.DoPut(call.Path, Json.Read(call.Body), Answer, TimeOut);
        else
            server.DoPost(call.Path, Json.Read(call.Body), Answer, TimeOut);

        void Answer(string _, IDictionary? answer) => Take(call, tries, answer, answered);
    }

    void Take(PaidCall call, int tries, IDictionary? answer, Action<IDictionary?> answered)
    {
        if (JsonRequest.IsLost(answer))
        {
            if (tries > 1)
            {
                After(Pause, () => Post(call, tries - 1, answered));
                return;
            }
            underWay.Remove(call.Delivery);
            answered(null);
            return;
        }
        underWay.Remove(call.Delivery);
        var calls = Calls;
        if (calls.RemoveAll(known => known.Delivery == call.Delivery) > 0)
        {
            Calls = calls;
            if (answer["success"] is not true && call.Price > 0)
                Currency.Named(call.Currency)?.Pay(call.Price, call.Source);
            App.Player.SaveState();
        }
        answered(answer);
    }
}
