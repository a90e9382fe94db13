namespace Game;

/// <summary>Sound and language as the player has set them: a title that another one starts for the first time takes them over.</summary>
static class FamilySettings
{
    const string Language = "language";
    static readonly string[] switches = ["sound_enabled", "music_enabled"];

    /// <summary>Further parameters of the link that starts it.</summary>
    internal static string Told =>
        string.Concat(switches.Where(SecretPreferences.HasKey).Select(name => $"&{name}={SecretPreferences.GetInt(name)}"))
        + (LanguageSelectPopup.Chosen is { } language ? $"&{Language}={language}" : "");

    /// <summary>Before the title looks for its settings.</summary>
    internal static void TakeOver(DeeplinkUri link)
    {
        if (Preferences.Has(Localization.StoredLanguage))
            return;
        foreach (var name in switches)
            if (link.Parameters.TryGetValue(name, out var isOn))
                SecretPreferences.SetBool(name, isOn == "1");
        if (link.Parameters.TryGetValue(Language, out var language) && language is [>= 'a' and <= 'z', >= 'a' and <= 'z'])
            LanguageSelectPopup.Chosen = language;
    }
}
