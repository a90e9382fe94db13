using System.Collections;
using Game;

namespace varnholt.sweepstakes;

/// <summary>An answer of the prize service.</summary>
sealed class Response
{
    readonly JsonDictionary payload, response, last;

    /// <param name="answer">Null for one that couldn't be read.</param>
    public Response(IDictionary? answer)
    {
        payload = new(answer?["payload"] as IDictionary);
        response = new(answer?["response"] as IDictionary);
        last = new(response.getData()["last"] as IDictionary);
        Enabled = answer != null && !response.getBool("disable");
    }

    /// <summary>The service wants to be left alone.</summary>
    public bool Enabled { get; }

    /// <summary>True unless it says otherwise.</summary>
    public bool Error => response.getData()["error"] is not false;

    /// <summary>Which request is answered; empty when the service wasn't reached.</summary>
    public string Endpoint => response.getSafeString("endpoint", "");

    public string Session => response.getSafeString("session", "");
    public string DeviceHash => payload.getJsonDictionary("device")?.getSafeString("hash", "") ?? "";
    public IDictionary Payload => payload.getData();

    /// <summary>Null where it says nothing of them.</summary>
    public decimal? Balance => Money(response, "balance");
    public decimal? LastBalance => Money(last, "balance");
    public int? Entries => Whole(response);
    public int? LastEntries => Whole(last);

    /// <summary>In whole cents.</summary>
    public static decimal? Money(JsonDictionary record, string name) => record.getData()[name] == null ? null : decimal.Round(record.getDecimal(name, 0), 2);

    static int? Whole(JsonDictionary record) => record.getData()["entries"] == null ? null : record.getInt("entries", 0);
}
