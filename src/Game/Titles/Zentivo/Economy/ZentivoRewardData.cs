/*
 * Pairs a kind of reward with its amount, beside the kinds of chest.
 */
namespace Zentivo;

/// <summary>One thing in a chest.</summary>
public readonly record struct ZentivoRewardData(ZentivoRewardType rewardType, decimal amount);

public enum ZentivoRewardType { None, Acorn, Coin, AcornMultiplier, Shield, Raid, Attack }

public enum ZentivoWordChestType { None, Bronze, Silver, Gold }
