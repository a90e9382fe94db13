namespace Zentivo;

/// <summary>What the player has been shown: bits of <see cref="ZentivoPlayer.tutorialCompleted"/>.</summary>
public enum TutorialId { None, WordChest, ForestUI_1, ForestUI_2, ForestUI_3, InitialAcorn, InitialWordChestOpen, WordStreak, Shield, Raid, Attack }
