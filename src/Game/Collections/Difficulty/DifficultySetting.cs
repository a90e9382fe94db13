/*
 * Keeps the difficulty choice in the preferences as one JSON object, with the two flags nested
 * under "feature_status". Load starts from the defaults and takes over what it can read, while
 * Save writes the whole object anew and then has the preferences saved.
 */
using System.Collections;

namespace Game;

/// <summary>The player's choice, and what was said about it already. Stored as one text.</summary>
public sealed class DifficultySetting
{
    const string Stored = "difficulty_setting", Mode_ = "mode", Level = "starting_level", Status = "feature_status", Prompted = "feature_prompted", Seen = "feature_isFtuxSeen";

    public DifficultyMode Mode;

    /// <summary>From this player level on, normal progression follows the mode.</summary>
    public int StartingLevel;

    public bool IsPrompted, IsTutorialSeen;

    public static DifficultySetting Load()
    {
        var setting = new DifficultySetting();
        // Anything that does not read as an object gives the defaults: Normal, level 0, not
        // prompted, tutorial not seen.
        if (Json.Read(Preferences.GetText(Stored)) is not IDictionary stored)
            return setting;
        // TryParse accepts numbers too, so "7" would pass as a mode that does not exist; IsDefined
        // turns it into Normal.
        setting.Mode = Enum.TryParse<DifficultyMode>(LooseValue.TextOf(stored[Mode_]), out var mode) && Enum.IsDefined(mode) ? mode : DifficultyMode.Normal;
        setting.StartingLevel = LooseValue.Read(stored[Level], 0);
        if (stored[Status] is IDictionary status)
            (setting.IsPrompted, setting.IsTutorialSeen) = (LooseValue.Read(status[Prompted], false), LooseValue.Read(status[Seen], false));
        return setting;
    }

    public void Save()
    {
        Preferences.SetText(Stored, Json.Write(new OrderedDictionary<string, object>
        {
            [Mode_] = Mode.ToString(),
            [Level] = StartingLevel,
            [Status] = new OrderedDictionary<string, object> { [Prompted] = IsPrompted, [Seen] = IsTutorialSeen },
        }));
        PreferenceSaver.SavePlayerPrefs();
    }
}
