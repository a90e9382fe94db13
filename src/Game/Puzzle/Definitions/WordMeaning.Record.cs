using System.Collections;

namespace Game;

/// <summary>The record by which the server tells it, and in which it is kept.</summary>
partial record WordMeaning
{
    const string WordKey = "lookup", CategoryKey = "lexical_category", TextKey = "definition", ExplainedKey = "explained";

    /// <summary>Null for anything else.</summary>
    public static WordMeaning? Read(object? record) =>
        record is IDictionary fields && fields[WordKey] is string { Length: > 0 } word && fields[TextKey] is string { Length: > 0 } text
            ? new(word.ToUpperInvariant(), LooseValue.TextOf(fields[CategoryKey]).ToLowerInvariant(), text) { Explained = fields[ExplainedKey] as string ?? word.ToUpperInvariant() } : null;

    public Dictionary<string, object?> ToRecord() => new() { [WordKey] = Word, [CategoryKey] = Category, [TextKey] = Text, [ExplainedKey] = Explained };

    public string ToJson() => Json.Write(ToRecord());
}
