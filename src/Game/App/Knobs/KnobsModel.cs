using System.Collections;

namespace varnholt.storage;

/// <summary>
/// The remote settings of the app. Each knob is read from the copy that the server last sent, else from the title's built-in defaults.
/// </summary>
public class KnobsModel(IDictionary? data) : DefaultModel(data)
{
    public JsonDictionary? getGameplayKnobs() => Settings("gameplay");
    public JsonDictionary? getWordGameplayKnobs() => Settings("word_gameplay");
    public JsonDictionary? getNumbrelGameplayKnobs() => Settings("numbrel_gameplay");
    public JsonDictionary? getFerrixGameplayKnobs() => Settings("ferrix_gameplay");
    public JsonDictionary? getMinigameKnobs() => Settings("minigame_data");

    /// <summary>Needs no built-in data, so that an outdated app can still be told to update.</summary>
    public JsonDictionary? getUpdatePromptConfiguration() =>
        GetDynamicKnob("update_prompt") is { } stored ? new(stored as IDictionary) : Settings("update_prompt");

    public IDictionary? getGenericNotifications() => Current("generic_notifications") as IDictionary;
    public IDictionary? getAdDisplay() => Current("ad_display") as IDictionary;
    public IDictionary? getSalesLogic() => Current("sales_logic") as IDictionary;
    public IDictionary? getInstallRecapture() => Current("installrecapture") as IDictionary;

    /// <summary>Asks the built-in defaults alone.</summary>
    public bool isFeatureEnabled(string featureKey) => new JsonDictionary(mainDataSource?[featureKey] as IDictionary).getBool("enabled");

    /// <summary>The server's copy, or null when none has come yet.</summary>
    public object? GetDynamicKnob(string knobId) => Preferences.GetText(knobId) is { Length: > 0 } text ? Json.Read(text) : null;
    public object? IsDynamicKnob(string knobId) => GetDynamicKnob(knobId);

    internal object? Current(string knobId) => GetDynamicKnob(knobId) ?? mainDataSource?[knobId];

    JsonDictionary? Settings(string knobId) => mainDataSource == null ? null : new(Current(knobId) as IDictionary);
}
