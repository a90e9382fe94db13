/*
 * Checks how Localization finds texts, fills in their words, renames the golden apples for some
 * titles and switches languages, and how the device's locale affects language and numbers. Create
 * puts a component with an English and a Spanish table and two languages without texts into a
 * scene, starting in English. The locale is static, so tests that change it put the old value back
 * at the end.
 */
using Engine;

namespace Game.Tests;

public class LocalizationTests : TitleWorld
{
    /// <summary>
    /// Of two lines with one key the later counts, so greeting begins with Hi. Only the first
    /// equals sign splits a line, which keeps 1+1=2 whole. In this raw literal \n is two
    /// characters, and the table turns them into a line break.
    /// </summary>
    static readonly LanguageTable english = new("en", """
        // comment=no text
        Coins=Coins
        Coins_singular=Coin
        greeting=Hello\nyou, 1+1=2
        greeting=Hi\nyou, 1+1=2
        empty=
        won=#currency_s, #currency_l and #currency in #game-name
        pay=PAY #currency_u
        tap Mobile=Touch #currency
        tap=Click
        apple=Take a Golden Apple
        sign_in_with_apple=Sign in with Apple
        """);

    /// <summary>
    /// An ordinary literal, so here \n really separates the lines.
    /// </summary>
    static readonly LanguageTable spanish = new("es", "Coins=Monedas\nwon=#currency_l\napple=Una Manzana Dorada");

    sealed class Screen : Component
    {
        public string Shown = "";
        /// <summary>
        /// Keeps the text as it was when the message came, so words filled in too late would show.
        /// </summary>
        void OnLocalize() => Shown = Localization.Localize("won");
    }

    static Localization Create(params Component[] further)
    {
        var localization = new Localization { languages = [english, spanish, new("es-MX", ""), new("de-DE", "")], startingLanguage = "en" };
        Scenes.Create("languages", [localization, .. further]);
        return localization;
    }

    /// <summary>
    /// A missing key gives the caller's default or else the key, with _singular added when the
    /// singular was asked for. An empty text also gives its key. The tap row takes the Mobile
    /// variant. A plain #currency stays as it is; only the forms with _s, _l and _u are filled in.
    /// </summary>
    [Theory]
    [InlineData("Hi\nyou, 1+1=2", "greeting")]
    [InlineData("the default", "missing", "the default")]
    [InlineData("missing", "missing")]
    [InlineData("missing_singular", "missing", "", true)]
    [InlineData("Coin", "Coins", "x", true)]
    [InlineData("empty", "empty")]
    [InlineData("Coin, coins and #currency in Tandrel", "won")]
    [InlineData("PAY COINS", "pay")]
    [InlineData("Touch #currency", "tap")]
    [InlineData("Take a Golden Apple", "apple")]
    public void Texts_come_from_the_table_or_the_caller_with_their_words_filled_in(string expected, string key, string otherwise = "", bool singular = false)
    {
        Localization.SetGameName("Tandrel");
        Create();
        Assert.Equal(expected, Localization.Localize(key, otherwise, singular));
    }

    /// <summary>
    /// The article changes with the name, as in "an Acorn". Signing in with Apple must stay
    /// untouched, and Spanish is read without switching to it.
    /// </summary>
    [Theory]
    [InlineData(WordGames.GameNames.Zentivo, "Take an Acorn", "Una Bellota")]
    [InlineData(WordGames.GameNames.Quizmoor, "Take a Star", "Una Estrella")]
    [InlineData(WordGames.GameNames.Tandrel, "Take a Golden Apple", "Una Manzana Dorada")]
    public void Some_titles_rename_the_golden_apples(WordGames.GameNames title, string inEnglish, string inSpanish)
    {
        App.Game = title;
        var localization = Create();
        Assert.Equal(inEnglish, localization.Get("apple"));
        Assert.Equal("Sign in with Apple", localization.Get("sign_in_with_apple"));
        Assert.Equal(inSpanish, localization.GetForLanguage("es", "apple"));
    }

    [Fact]
    public void A_switch_changes_the_currency_words_too_and_a_language_without_a_table_can_be_left_again()
    {
        var localization = Create();
        var screen = new Screen();
        Scenes.Create("screen", screen);
        NotificationCenter.DefaultCenter.AddObserver(screen, Localization.ON_LOCALIZE);

        localization.currentLanguage = "es";
        // The Spanish text is only #currency_l, so "monedas" shows that the currency word was
        // already Spanish when the screen was told.
        Assert.Equal(("monedas", "es"), (screen.Shown, Preferences.GetText("Language")));
        // No such language is in the list: texts fall back to their keys and the saved choice is
        // removed.
        localization.currentLanguage = "fr";
        Assert.Equal(("won", false), (localization.Get("won"), Preferences.Has("Language")));
        localization.currentLanguage = "es";
        Assert.Equal("monedas", localization.Get("won"));
    }

    /// <summary>
    /// An exact match comes first, then the part before the hyphen or underscore. "de" doesn't find
    /// de-DE and leaves the starting language.
    /// </summary>
    [Theory]
    [InlineData("es-MX", "es-MX")]
    [InlineData("es-AR", "es")]
    [InlineData("es", "es")]
    [InlineData("es-419", "es")]
    [InlineData("es_419", "es")]
    [InlineData("de", "en")]
    [InlineData("fr-FR", "en")]
    public void The_device_chooses_until_the_player_does(string locale, string expected)
    {
        var before = ThisComputer.Locale;
        ThisComputer.Locale = locale;
        var choice = new SetLanguageFromOS();
        var localization = Create(choice);
        Assert.Equal(expected, localization.currentLanguage);

        // Marks the language as the player's choice, so the new locale must change nothing. The
        // rows that expect en or es-MX prove it.
        Preferences.SetInt("settings_override_language", 1);
        ThisComputer.Locale = "es";
        choice.SetupLanguage();
        Assert.Equal(expected, localization.currentLanguage);
        ThisComputer.Locale = before;
    }

    /// <summary>
    /// The country counts only if its language is the chosen one: es-ES with English gives 1,250
    /// and with Spanish 1.250. Mexico and es_419 keep the comma in Spanish.
    /// </summary>
    [Theory]
    [InlineData("en-US", "en", "1,250")]
    [InlineData("es-ES", "en", "1,250")]
    [InlineData("es-ES", "es", "1.250")]
    [InlineData("es", "es", "1.250")]
    [InlineData("es-MX", "es", "1,250")]
    [InlineData("es_419", "es", "1,250")]
    public void Numbers_follow_the_players_language_and_country(string locale, string language, string expected)
    {
        var before = ThisComputer.Locale;
        ThisComputer.Locale = locale;
        Create().currentLanguage = language;
        Assert.Equal(expected, LocalNumbers.Show(1250));
        ThisComputer.Locale = before;
    }
}
