using System.Collections;

namespace Game;

/// <summary>Players are worth more or less to advertisers; knobs may have another value for each kind.</summary>
public static partial class AdSegmentation
{
    const string Medium = "mediumval";

    public static string Segment
    {
        get
        {
            var properties = App.Player.Properties;
            if (string.IsNullOrEmpty(properties.ads_segment))
                properties.ads_segment = Medium;
            return properties.ads_segment;
        }
    }

    /// <summary>The value for the player's segment, else the one for everybody.</summary>
    public static object? GetSegmentedConfig(string key, IDictionary knobs) =>
        (knobs[key + "_segment"] as IDictionary)?[Segment[..1]] ?? knobs[key];
}
