/*
 * Decides how a tag list filters; None lets everything through.
 */
namespace Game;

public enum FilterMode { None = 0, Include = 10, Exclude = 20 }
