using System.Collections;
using Game;

namespace Quizmoor;

/// <summary>The quiz that a friend is to win faster. It travels in a link.</summary>
public sealed record ChallengeFriendPacket(string category, string subcategory, TimeSpan timespan, string[] questionIDs, string challengerSupportId)
{
    const int MostQuestions = 10;

    public string Write() => Json.Write(new OrderedDictionary<string, object?>
    {
        ["category"] = category, ["subcategory"] = subcategory, ["timespan"] = $"{timespan:c}", ["difficultyLevel"] = 0, ["questionIDs"] = questionIDs, ["challengerSupportId"] = challengerSupportId,
    });

    /// <summary>Null for anything else: a link can come from anywhere.</summary>
    public static ChallengeFriendPacket? Read(string text)
    {
        var data = new JsonDictionary(Json.Read(text) as IDictionary);
        return LooseValue.TextsOf(data.getList("questionIDs")) is { Count: > 0 and <= MostQuestions } ids && TimeSpan.TryParse(data.getString("timespan", ""), out var time) && time > TimeSpan.Zero
            ? new(data.getString("category", ""), data.getString("subcategory", ""), time, [.. ids], data.getString("challengerSupportId", "")) : null;
    }
}
