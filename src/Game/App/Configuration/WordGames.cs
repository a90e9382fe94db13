namespace Game;

public static class WordGames
{
    /// <summary>The titles of the family. Saved data, knobs and resource folders use these names and numbers.</summary>
    public enum GameNames
    {
        None = 0,
        Tandrel = 1,
        Orvisk = 2,
        Pimsett = 3,
        Caskel = 4,
        Fennow = 5,
        Sarrow = 6,
        Ravelle = 7,
        Jovelle = 8,
        Marrin = 9,
        Quenby = 10,
        Holvar = 11,
        Ferrix = 12,
        Numbrel = 14,
        Rubblon = 15,
        Tessim = 16,
        Quizmoor = 17,
        Zentivo = 18,
        Cadrelles = 19,
        Ombrel = 99,
    }

    /// <summary>The running title, set when it starts.</summary>
    public static GameNames currentGame;
}
