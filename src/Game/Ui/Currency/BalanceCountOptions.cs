namespace Game;

/// <summary>When a flying coin counts as added.</summary>
public enum BalanceCountOptions { OnDeposit, OnJump }
