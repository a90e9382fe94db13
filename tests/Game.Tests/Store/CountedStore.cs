using Engine;

namespace Game.Tests;

/// <summary>The platform's store, which outlives the game: it takes payments at once and answers some frames later, if the game still runs.</summary>
sealed class CountedStore(Random random) : INativePlugin
{
    readonly List<(string Sku, string Token)> unconsumed = [];
    string receiver = "";

    /// <summary>The code with which it refuses payments.</summary>
    public string? Error;

    public int Payments { get; private set; }

    /// <summary>How often it was told to forget a purchase that it didn't have.</summary>
    public int Mistakes { get; private set; }

    public void Pay(string sku)
    {
        if (unconsumed.Exists(purchase => purchase.Sku == sku))
            return;
        unconsumed.Add((sku, $"token {++Payments}"));
    }

    public object? Call(string method, params object?[] arguments)
    {
        switch (method)
        {
            case "init":
                receiver = (string)arguments[1]!;
                Answer("BillingSupported", "");
                break;
            case "purchaseProduct" when Error != null:
                Answer("PurchaseFailed", Json.Write(new Dictionary<string, object> { ["errorCode"] = Error }));
                break;
            case "purchaseProduct":
                Pay((string)arguments[1]!);
                Answer("PurchaseSucceeded", Json.Write(Record(unconsumed.Find(purchase => purchase.Sku == (string)arguments[1]!))));
                break;
            case "consumeProduct":
                if (unconsumed.RemoveAll(purchase => purchase.Sku == (string)arguments[1]!) == 0)
                    Mistakes++;
                Answer("ConsumePurchaseSucceeded", "{}");
                break;
            case "queryHistory":
                Answer("QueryHistorySucceeded", Json.Write(unconsumed.Select(Record)));
                break;
        }
        return null;
    }

    void Answer(string message, string text)
    {
        var frames = random.Next(4);
        AsyncExecution.Instance.Async(() => NativeMessages.Send(receiver, message, text), frames / 60f);
    }

    static Dictionary<string, object> Record((string Sku, string Token) purchase) => new() { ["productId"] = purchase.Sku, ["purchaseToken"] = purchase.Token };
}
