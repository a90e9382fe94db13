using System.Collections;

namespace Game;

/// <summary>Players are worth more or less to advertisers, by the campaign that brought them; knobs may have another value for each kind.</summary>
public static class AdSegmentation
{
    const string Medium = "mediumval";

    static readonly string[] segments = ["highval", "lowval", Medium];

    public static string Segment
    {
        get
        {
            var properties = App.Player.Properties;
            if (string.IsNullOrEmpty(properties.ads_segment))
                properties.ads_segment = Medium;
            return properties.ads_segment;
        }
        internal set => App.Player.Properties.ads_segment = segments.Contains(value) ? value : throw new FormatException($"the segment is one of {string.Join(", ", segments)}");
    }

    /// <summary>Takes the segment that the campaign's name contains, if it is one and no more.</summary>
    public static void SetupAdSegmentation(string campaign)
    {
        var named = segments.Where(campaign.Contains).ToArray();
        if (named.Length > 1)
            Log.Error("[AdSegementation] Tag conflicts on campaign name: " + campaign);
        App.Player.Properties.ads_segment = named is [var one] ? one : Medium;
    }

    /// <summary>The value for the player's segment, else the one for everybody.</summary>
    public static object? GetSegmentedConfig(string key, IDictionary knobs) =>
        (knobs[key + "_segment"] as IDictionary)?[Segment[..1]] ?? knobs[key];
}
