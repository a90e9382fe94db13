namespace Game;

/// <summary>What becomes of a counter's way into the store while coins fly to it.</summary>
public enum StoreButtonBehavior { None, Hide, Uninteractable }
