namespace QMB.Minigames;

public static class MinigamesUtils
{
    static readonly string[] numerals = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII"];

    public static string RomanNumeralize(int number) => numerals[Math.Clamp(number, 1, numerals.Length) - 1];
}
