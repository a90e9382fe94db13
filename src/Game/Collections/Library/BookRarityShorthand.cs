namespace Game;

/// <summary>How the catalogue writes a <see cref="BookRarity"/>.</summary>
public enum BookRarityShorthand { C, U, R, SR }
