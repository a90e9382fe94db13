/*
 * Lists the languages as rows with a check mark each and stores the player's choice. View builds
 * the rows, which fills marks, and then marks the current language. A tap only moves the mark and
 * useLanguage. Confirm writes the choice to the preferences and to the running Localization, then
 * closes; the closer leaves both as they were.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>The languages of the game. A tap marks one; only the button below changes to it.</summary>
public sealed class LanguageSelectPopup : Popup
{
    const string IsChosen = "settings_override_language";
    const float CheckSize = 64;

    /// <summary>Null while the game follows the device.</summary>
    internal static string? Chosen
    {
        // The flag decides: a stored text without it counts as no choice.
        get => Preferences.GetInt(IsChosen) > 0 ? Preferences.GetText(Localization.StoredLanguage) : null;
        set
        {
            Preferences.SetText(Localization.StoredLanguage, value ?? "");
            Preferences.SetInt(IsChosen, value != null ? 1 : 0);
        }
    }

    readonly Dictionary<string, SceneObject> marks = [];
    /// <summary>
    /// Follows the marked row, and starts as the language in use.
    /// </summary>
    string useLanguage = App.Meta.GetCurrentLanguage();

    /// <summary>The row of the settings that leads here.</summary>
    public static SceneObject Row(Action clicked)
    {
        var name = Paragraph(NameOf(App.Meta.GetCurrentLanguage()), 40, Palette.DeepAccent, "current");
        (name.Wraps, name.Align, name.Object.Size) = (false, Align.Right, new(270, 60));
        return SettingsRow.View("Language", "globe", Localization.Localize("language", "Language"), name, clicked);
    }

    protected override SceneObject View()
    {
        var languages = Localization.GetLanguageNames();
        var rows = InColumn(20);
        foreach (var language in languages)
            rows.Add(Choice(language));
        // Needs the rows built before it, since it hides the marks of all the others.
        Mark(useLanguage);
        return Card(880,
            Heading(Localization.Localize("language_upper", "LANGUAGE")),
            rows,
            languages.Count > 1 ? Push("Confirm", Localization.Localize("confirm_upper", "CONFIRM"), Tone.Forward, Confirm) : null,
            Closer(Close));
    }

    SceneObject Choice(string language)
    {
        var place = Box("mark", CheckSize, CheckSize);
        place.Add(new Shape { IsOval = true, Fill = SKColors.White, Outline = new(5, Palette.SandEdge), Touchable = false });
        place.Add(marks[language] = Icon("check-sign", CheckSize).Object);
        return SettingsRow.View(language, "flag-" + language, NameOf(language), place, () => Mark(language));
    }

    void Mark(string language)
    {
        useLanguage = language;
        foreach (var (name, mark) in marks)
            mark.Active = name == language;
    }

    void Confirm()
    {
        // Confirming the language already in use stores nothing, so a game that follows the device
        // goes on doing so.
        if (useLanguage != App.Meta.GetCurrentLanguage())
            Chosen = useLanguage;
        // Done in either case, so that the running game has the marked language without reading
        // the preferences again.
        if (Localization.instance is { } localization)
            (localization.startingLanguage, localization.currentLanguage) = (useLanguage, useLanguage);
        Close();
    }

    /// <summary>
    /// Other codes build their key: "de" looks up "de_upper" and has "DE" as its default text.
    /// </summary>
    static string NameOf(string language) => language switch
    {
        "en" => Localization.Localize("en_upper", "ENGLISH"),
        "es" => Localization.Localize("es_upper", "SPANISH"),
        _ => Localization.Localize(language + "_upper", language.ToUpperInvariant()),
    };
}
