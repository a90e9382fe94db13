/*
 * Names the outcomes of a purchase; Not_An_Error is zero, so a NativePurchase without an ErrorCode
 * reads as no error.
 */
namespace Game;

public enum NativePurchaseErrorCode
{
    Not_An_Error = 0,
    Error_Base = 1,
    No_Internet = 2,
    User_Cancelled = 3,
    Missing_Token = 4,
    Remote_Exception = 5,
    Bad_Response = 6,
    Verification_Failed = 7,
    Send_Intent_Failed = 8,
    Unkown_Purchase_Response = 9,
    Unknown = 10,
    iOS_error = 11,
    Not_Initialized = 12,
}
