/*
 * Turns both kinds of answer from the store into one record: Of copies a paid purchase and looks
 * up its product by sku, while Failed keeps the error text and derives a code from it. The errors
 * table serves both directions, from text in CodeOf and from code in TextOf. InAppPurchasesManager
 * goes by the code when it decides whether to look for the payment again.
 */
namespace Game;

/// <summary>What the platform's store has answered about one purchase.</summary>
public sealed record NativePurchase
{
    /// <summary>
    /// A code without a row here, such as Unknown, gets "-1008" from TextOf, because the default
    /// tuple has a null Text.
    /// </summary>
    static readonly (string Text, NativePurchaseErrorCode Code)[] errors =
    [
        ("-1000", NativePurchaseErrorCode.Error_Base),
        ("-1001", NativePurchaseErrorCode.Remote_Exception),
        ("-1002", NativePurchaseErrorCode.Bad_Response),
        ("-1003", NativePurchaseErrorCode.Verification_Failed),
        ("-1004", NativePurchaseErrorCode.Send_Intent_Failed),
        ("-1005", NativePurchaseErrorCode.User_Cancelled),
        ("-1006", NativePurchaseErrorCode.Unkown_Purchase_Response),
        ("-1007", NativePurchaseErrorCode.Missing_Token),
    ];

    public string Sku { get; init; } = "";
    public string PackageName { get; init; } = "";
    public string Token { get; init; } = "";
    public string Signature { get; init; } = "";
    public string OriginalJson { get; init; } = "";
    public NativePurchaseErrorCode ErrorCode { get; init; }

    /// <summary>The store's own text.</summary>
    public string RawError { get; init; } = "";

    /// <summary>Absent for what the title doesn't sell.</summary>
    public ProductDetails? Product { get; init; }

    /// <summary>
    /// ErrorCode isn't set and so stays Not_An_Error, the zero value.
    /// </summary>
    public static NativePurchase Of(GooglePurchase purchase) => new()
    {
        Sku = purchase.productId,
        PackageName = purchase.packageName,
        Token = purchase.purchaseToken,
        Signature = purchase.signature,
        OriginalJson = purchase.originalJson,
        Product = App.Configuration.storeConfig.GetProductBySku(purchase.productId),
    };

    public static NativePurchase Failed(string error) => new() { ErrorCode = CodeOf(error), RawError = error };

    /// <summary>The store's text for it.</summary>
    internal static string TextOf(NativePurchaseErrorCode code) => errors.FirstOrDefault(known => known.Code == code).Text ?? "-1008";

    /// <summary>
    /// The number may stand anywhere in the text, and the first matching row of the table wins.
    /// Text without a known number gives Unknown, as does the "" that OnPurchaseSucceeded passes
    /// when nothing was delivered.
    /// </summary>
    internal static NativePurchaseErrorCode CodeOf(string error) =>
        errors.Where(known => error.Contains(known.Text)).Select(known => known.Code).FirstOrDefault(NativePurchaseErrorCode.Unknown);
}
