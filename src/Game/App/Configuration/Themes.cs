namespace Game;

/// <summary>The looks a title may have. The names are also folder names of themed templates and scene name endings.</summary>
public enum Themes
{
    None = 0,
    Skeuomorphic = 1,
    Neon = 2,
    Photoreal = 3,
    Linear = 4,
    Flat = 5,
    Brisel = 6,
    Morvane = 7,
}
