/*
 * Answers billing calls by name and keeps the purchases on the game server. Call itself returns
 * null; results go as messages to the receiver that "init" names, so that call has to come first.
 * A purchase goes from OpenSheet through the closing of the sheet to Conclude, which reports a
 * failure or has Pay post it, and Answer turns the reply into a success or failure message. Give
 * and Cancel change the server's list without a sheet and then query the history again.
 */
using System.Collections;

namespace Game;

/// <summary>The platform's store as far as a computer has one: a payment sheet on which no money moves. The game server keeps what was paid.</summary>
public sealed class TestStore : INativePlugin
{
    const string Purchases = "/api/test_store/purchases";
    const int TriesToPay = 3;
    const float BetweenTries = 1;

    string receiver = "";

    /// <summary>Makes the next payment fail in this way, for tests.</summary>
    public static NativePurchaseErrorCode NextFailure { get; set; }

    /// <summary>
    /// Name and arguments have to match together: a known method with a missing, null or wrongly
    /// typed text ends in the exception, just as an unknown name does.
    /// </summary>
    public object? Call(string method, params object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("init", [_, string receiver]):
                this.receiver = receiver;
                Send("BillingSupported");
                break;
            case ("purchaseProduct" or "subscribe", [_, string sku, _]):
                OpenSheet(sku);
                break;
            case ("consumeProduct", [_, string sku]):
                // A failure here carries the sku, whereas a failed purchase carries an error code.
                App.ApiRequester?.DoDelete(Purchases, (_, answer) => Answer(answer, "ConsumePurchaseSucceeded", "ConsumePurchaseFailed", sku), deleteParams: Named(sku));
                break;
            case ("queryInventory", [IEnumerable<string> products, _]):
                Send("QueryInventorySucceeded", products.Select(sku => new Dictionary<string, object> { ["productId"] = sku, ["price"] = PriceOf(sku) }));
                break;
            case ("queryHistory", []):
                App.ApiRequester?.DoGet(Purchases, (_, answer) =>
                {
                    // Only a success is told; after any other answer no message goes out.
                    if (answer?["success"] is true)
                        Send("QueryHistorySucceeded", answer["purchases"]);
                });
                break;
            default:
                throw new MissingMethodException(nameof(TestStore), method);
        }
        return null;
    }

    /// <summary>As if it had been paid for elsewhere.</summary>
    public static void Give(string sku) => App.ApiRequester?.DoPost(Purchases, Named(sku), (_, _) => App.Purchases.QueryHistory());

    /// <summary>Ends a subscription.</summary>
    public static void Cancel(string sku) => App.ApiRequester?.DoDelete(Purchases, (_, _) => App.Purchases.QueryHistory(), deleteParams: Named(sku));

    void OpenSheet(string sku)
    {
        const float secondsToLeave = 0.4f;
        // Paid only notes the choice. PaymentSheet calls it before closing, so the flag is settled
        // when Closed books Conclude; a cancelled sheet leaves it false.
        var isPaying = false;
        // Conclude gives the focus back, so each way out of the sheet has to lead there.
        Loop.SetFocus(false);
        Popups.Open(new PaymentSheet
        {
            Price = PriceOf(sku),
            Paid = () => isPaying = true,
            Closed = () => AsyncExecution.Instance?.Async(() => Conclude(sku, isPaying), secondsToLeave),
        });
    }

    void Conclude(string sku, bool isPaying)
    {
        Loop.SetFocus(true);
        var failure = isPaying ? NextFailure : NativePurchaseErrorCode.User_Cancelled;
        // Reset after every sheet, even a cancelled one, so a failure that was set doesn't reach a
        // second payment.
        NextFailure = NativePurchaseErrorCode.Not_An_Error;
        if (failure != NativePurchaseErrorCode.Not_An_Error)
            Send("PurchaseFailed", Error(failure));
        else
            Pay(new(Named(sku)) { ["delivery"] = Guid.NewGuid().ToString("N") }, TriesToPay);
    }

    /// <summary>Under the same name it is one payment, however often it is tried.</summary>
    void Pay(Dictionary<string, string> payment, int tries) => App.ApiRequester!.DoPost(Purchases, payment, (_, answer) =>
    {
        // The payment keeps the delivery id from Conclude through all tries. With 3 tries, a lost
        // answer leads to a second and a third post, each a second later; if the third is lost
        // too, PurchaseFailed goes out. An answer that isn't lost ends the tries, whatever it
        // says.
        if (tries > 1 && JsonRequest.IsLost(answer))
            AsyncExecution.Instance?.Async(() => Pay(payment, tries - 1), BetweenTries);
        else
            Answer(answer, "PurchaseSucceeded", "PurchaseFailed", Error(NativePurchaseErrorCode.Remote_Exception));
    });

    /// <summary>
    /// Success has to be the truth value true; a null answer counts as failed.
    /// </summary>
    void Answer(IDictionary? answer, string succeeded, string failed, object trouble)
    {
        if (answer?["success"] is true)
            Send(succeeded, answer["purchase"]);
        else
            Send(failed, trouble);
    }

    void Send(string message, object? content = null) => NativeMessages.Send(receiver, message, content == null ? "" : Json.Write(content));

    static Dictionary<string, string> Error(NativePurchaseErrorCode code) => new() { ["errorCode"] = NativePurchase.TextOf(code) };

    static Dictionary<string, string> Named(string sku) => new() { ["sku"] = sku };

    /// <summary>
    /// Goes from sku to product to package to sale price, so 4.9 becomes "$4.90"; without a package
    /// the price is an empty text.
    /// </summary>
    static string PriceOf(string sku) =>
        PackagesManager.GetPackageById(App.Configuration.storeConfig.GetProductBySku(sku)?.InternalId)?.SalePrice.ToString("$0.00") ?? "";
}
