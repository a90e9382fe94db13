namespace Game;

/// <summary>How a pressed button's numbers are meant: as a share of what is there, or in points.</summary>
public enum TransformType { Percentage = 0, Pixel = 1 }
