/*
 * Switches the language of the running game and remembers the choice. A button for each code sets
 * Language, whose setter does all the work, while the sample entry shows a text in the language
 * now in use.
 */
namespace Game;

public sealed class Tweakpages_Languages : BrightmoorTweakpagesParent<Tweakpages_Languages>
{
    static readonly string[] codes =
        ["en", "hi", "es-es", "fr", "id", "tr", "tl", "pt-br", "de", "es", "ko", "pl", "pt", "zh-TW", "nl", "ru", "ms", "it", "ja", "th", "zh-CN"];

    /// <summary>The language's own entry for "Keys".</summary>
    [Option("Language:", Group = "Languages")]
    public string LanguageSample => Localization.Localize("Keys");

    /// <summary>By its code; one without a table leaves the texts of the code.</summary>
    public string Language
    {
        get => Localization.instance?.currentLanguage ?? "";
        set
        {
            // Without a Localization instance nothing is stored either, so the preference can't
            // differ from what the game was told.
            if (Localization.instance is not { } texts)
                return;
            Preferences.SetText("Language", value);
            texts.startingLanguage = value;
            texts.currentLanguage = value;
            texts.setLocalizedCurrency("Coins");
        }
    }

    protected override IEnumerable<DebugOption> MoreOptions =>
        codes.Select(code => new DebugOption(code) { Group = "Languages", Press = () => Language = code });
}
