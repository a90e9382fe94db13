/*
 * Keeps only the mean and the number of values, stored as JSON in the preferences after each added
 * value and read back on construction, with zero for both when nothing is stored.
 */
using System.Collections;

namespace Game;

/// <summary>A running average that is kept under its name.</summary>
public class AverageEventCalculator
{
    readonly string key;
    float average;
    int total;

    public AverageEventCalculator(string name)
    {
        key = "average_event_calculator_" + name;
        var stored = new JsonDictionary(Json.Read(Preferences.GetText(key)) as IDictionary);
        total = stored.getInt("total", 0);
        average = stored.getFloat("average", 0);
    }

    public float Average => average;

    public float Calculate(float valueToAdd)
    {
        average = CalculateCurrent(valueToAdd);
        total++;
        Preferences.SetText(key, Json.Write(new Dictionary<string, object> { ["name"] = key, ["average"] = average, ["total"] = total }));
        return average;
    }

    /// <summary>The average as if the value were added.</summary>
    public float CalculateCurrent(float valueToAdd)
    {
        // Adding one would overflow, so the whole past now weighs as much as one value.
        if (total == int.MaxValue)
            total = 1;
        // With an average of 4 over 3 values, adding 8 gives (12 + 8) / 4 = 5.
        return (average * total + valueToAdd) / (total + 1);
    }
}
