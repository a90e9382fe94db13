/*
 * The setting stores these by name, so a renamed member turns choices saved under the old name
 * into Normal.
 */
namespace Game;

public enum DifficultyMode { Normal = 0, Challenging = 1 }
