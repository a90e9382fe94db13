using System.Collections;

namespace Game;

/// <summary>The record by which the server tells it, and in which it is kept.</summary>
partial record WordMeaning
{
    const string WordKey = "lookup", CategoryKey = "lexical_category", TextKey = "definition";

    /// <summary>Null for anything else.</summary>
    public static WordMeaning? Read(object? record) =>
        record is IDictionary fields && fields[WordKey] is string { Length: > 0 } word && fields[TextKey] is string { Length: > 0 } text
            ? new(word.ToUpperInvariant(), LooseValue.TextOf(fields[CategoryKey]).ToLowerInvariant(), text) : null;

    public string ToJson() => Json.Write(new OrderedDictionary<string, object?> { [WordKey] = Word, [CategoryKey] = Category, [TextKey] = Text });
}
