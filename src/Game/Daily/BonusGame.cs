namespace Game;

/// <summary>The games in which a prize is drawn.</summary>
public enum BonusGame { None, Wheel, Slots }
