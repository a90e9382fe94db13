namespace Game;

/// <summary>What the title calls its main currency.</summary>
public sealed class GameCurrencyTheme
{
    public string mainCurrencyPrettyName = "";

    public string MainCurrencyPrettyName => mainCurrencyPrettyName.Length > 0 ? mainCurrencyPrettyName : mainCurrencyPrettyName = "Credits";
}
