using System.Text.RegularExpressions;

namespace Game;

/// <summary>Follows the device's language until the player chose one in the settings.</summary>
public sealed partial class SetLanguageFromOS : Component
{
    const string Fallback = "en", UsualPattern = "[a-z]{2}-[A-Z]{2}[A-Z]?";

    public bool disableLanguageSelection = true;
    public bool active = true;
    public List<string> complexLanguagePatterns = [UsualPattern];
    Localization localization = null!;
    string previousLanguage = "";

    public string Language { get; private set; } = Fallback;

    protected override void OnCreated()
    {
        localization = Get<Localization>()!;
        if (disableLanguageSelection)
            active = false;
        SetupLanguage();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused && active)
            SetupLanguage();
    }

    public void SetupLanguage()
    {
        if (LanguageSelectPopup.Chosen != null)
            return;
        var language = checkIfLanguageExists(DeviceProperties.LocaleFromDevice) ?? Fallback;
        if (language == previousLanguage)
            return;
        previousLanguage = language;
        Preferences.SetText(Localization.StoredLanguage, language);
        localization.startingLanguage = language;
        localization.currentLanguage = language;
        Localization.SetGameName(App.Configuration.appConfig.gameName);
        Language = language;
    }

    /// <summary>The table for a locale, by language and region or by language alone; of several the last one.</summary>
    public string? checkIfLanguageExists(string locale)
    {
        var (language, region) = (locale.Split('-', '_')[0], "");
        if (IsComplex(locale) && LanguageAndRegion().Match(locale) is { Success: true, Groups: var groups })
            (language, region) = (groups[1].Value, groups[2].Value);
        return localization.languages.FindLast(table => table.Name == (IsComplex(table.Name) ? $"{language}-{region}" : language))?.Name;
    }

    /// <summary>The usual pattern is compiled: reading one takes longer than all the rest here, at every start.</summary>
    bool IsComplex(string name) =>
        complexLanguagePatterns.Exists(pattern => pattern == UsualPattern ? LanguageAndRegion().IsMatch(name) : Regex.IsMatch(name, pattern));

    [GeneratedRegex("([a-z]{2})-([A-Z]{2}[A-Z]?)")]
    private static partial Regex LanguageAndRegion();
}
