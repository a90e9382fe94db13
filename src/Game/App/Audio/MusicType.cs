/*
 * Chooses which of the title's track lists MusicController plays from.
 */
namespace Game;

public enum MusicType { Menu, Gameplay, None }
