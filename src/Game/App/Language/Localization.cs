/*
 * Finds texts by key in the table of the current language and fills in the currency and game
 * names. The first component created becomes the shared instance, through which the static
 * Localize works. Setting currentLanguage to a name with a table loads it, which renews the
 * currency names, stores the choice and then posts ON_LOCALIZE; Get reads the table loaded last.
 */
namespace Game;

/// <summary>The texts of the chosen language. A text that its table lacks is shown as the code gives it, in English.</summary>
public sealed class Localization : Component
{
    public const string ON_LOCALIZE = "OnLocalize";
    const string CURRENCY = "#currency", CURRENCYS = "#currency_s", CURRENCYL = "#currency_l", CURRENCYU = "#currency_u", GAME_NAME = "#game-name";
    const string Singular = "_singular", MobileOverride = " Mobile";
    internal const string StoredLanguage = "Language";

    static Localization? mInstance;

    public string startingLanguage = "English";
    public List<LanguageTable> languages = LanguageTable.Offered;
    Dictionary<string, string> mDictionary = [];
    string mLanguage = "";

    public static Localization? instance => mInstance.OrNone();
    public static bool isActive => instance != null;

    /// <summary>The title's display name.</summary>
    public static string GameName { get; private set; } = "";

    public string Currency { get; private set; } = "";
    public string CurrencySingular { get; private set; } = "";
    public string CurrencyLowerCase { get; private set; } = "";
    public string CurrencyUpperCase { get; private set; } = "";

    /// <summary>The name of the loaded table. Setting it loads another; a language without a table leaves the texts of the code.</summary>
    public string currentLanguage
    {
        get => mLanguage;
        set
        {
            if (value == mLanguage)
                return;
            startingLanguage = value;
            // A name without a table is tried as a file to read; an empty name goes straight to
            // Clear.
            if (FindLanguageAsset(value) is { } table)
                Load(table);
            else if (value.Length > 0 && Tools.ReadFileContent(value) is { } text)
                Load(new(value, text));
            else
                Clear();
        }
    }

    /// <summary>
    /// While there is no instance the default or the key comes back as it is, with tokens such as
    /// #currency unfilled.
    /// </summary>
    public static string Localize(string key, string defaultValue = "", bool useSingularKey = false) =>
        instance is { } loaded ? loaded.Get(key, defaultValue, useSingularKey) : defaultValue.Length > 0 ? defaultValue : key;

    public static void SetGameName(string gameName) => GameName = gameName;

    public static List<string> GetLanguageNames() => instance?.languages.ConvertAll(table => table.Name) ?? ["en", "es"];

    public string Get(string key, string defaultValue = "", bool useSingularKey = false)
    {
        // An entry for the key with " Mobile" behind it wins over the others and is returned raw:
        // no singular form, no tokens, no golden currency.
        if (mDictionary.TryGetValue(key + MobileOverride, out var text))
            return text;
        if (useSingularKey)
            key += Singular;
        // A missing singular isn't looked up in its plural form: "Coins" without a default would
        // show "Coins_singular".
        if (!mDictionary.TryGetValue(key, out text))
            text = defaultValue.Length > 0 ? defaultValue : key;
        text = FillIn(text);
        // The sign-in text is exempt, since a title with acorns would turn an "Apple" in it into
        // "Acorn".
        return key == "sign_in_with_apple" ? text : GoldenCurrencyName.InTitle(text);
    }

    /// <summary>Switches to the language when it has a table, and stays there.</summary>
    public string GetForLanguage(string language, string key, string defaultValue = "", bool useSingularKey = false)
    {
        if (FindLanguageAsset(language) != null)
            currentLanguage = language;
        return Get(key, defaultValue, useSingularKey);
    }

    public LanguageTable? FindLanguageAsset(string name) => languages.Find(table => table.Name == name);

    public void Load(LanguageTable table)
    {
        mLanguage = table.Name;
        mDictionary = table.Parse();
        // Reads through Get, so the new table must be in place by now; listeners notified below
        // then find both texts and currency names renewed.
        setLocalizedCurrency("Coins");
        Preferences.SetText(StoredLanguage, table.Name);
        NotificationCenter.DefaultCenter.PostNotification(this, ON_LOCALIZE);
    }

    public void setLocalizedCurrency(string currencyKey)
    {
        Currency = Get(currencyKey, currencyKey);
        CurrencySingular = Get(currencyKey + Singular, Currency);
        CurrencyLowerCase = Currency.ToLowerInvariant();
        CurrencyUpperCase = Currency.ToUpperInvariant();
    }

    protected override void OnCreated()
    {
        if (isActive)
        {
            Object.Destroy();
            return;
        }
        mInstance = this;
        Object.Keep();
        currentLanguage = Preferences.GetText(StoredLanguage, startingLanguage);
        // Still empty when the name had neither a table nor a file, as may be with "English" where
        // the table is called "en".
        if (mLanguage.Length == 0 && languages.Count > 0)
            currentLanguage = languages[0].Name;
        setLocalizedCurrency("Coins");
    }

    protected override void OnEnabled()
    {
        if (!isActive)
            mInstance = this;
    }

    protected override void OnDestroyed()
    {
        // A duplicate that is destroyed mustn't clear the first one's place.
        if (mInstance == this)
            mInstance = null;
    }

    void Clear()
    {
        mLanguage = "";
        mDictionary = [];
        setLocalizedCurrency("Coins");
        Preferences.Delete(StoredLanguage);
    }

    string FillIn(string text)
    {
        // The longer tokens go before #currency, which is the start of each: otherwise
        // "#currency_l" would become "Coins_l". Of the last three forms only one is filled in per
        // text, lower case first.
        text = text.Replace(CURRENCYS, CurrencySingular);
        text = text.Contains(CURRENCYL) ? text.Replace(CURRENCYL, CurrencyLowerCase)
            : text.Contains(CURRENCYU) ? text.Replace(CURRENCYU, CurrencyUpperCase)
            : text.Replace(CURRENCY, Currency);
        return text.Replace(GAME_NAME, GameName);
    }
}
