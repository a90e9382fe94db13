namespace Server;

/// <summary>What words mean.</summary>
public sealed class Words(ServerOptions options) : Subject
{
    readonly Lazy<Game.WordMeanings> meanings = new(() => new(File.ReadAllText(Path.Combine(options.Content, Game.WordMeanings.Path + ".json"))));

    public override void Map(Routes routes) => routes.Get("/api/word/definitions/{word}", call => new()
    {
        ["definition"] = meanings.Value.Find(call.Text("word")) is { } meaning
            ? new { lookup = meaning.Word, lexical_category = meaning.Category, definition = meaning.Text, explained = meaning.Explained }
            : throw new Refusal("Unknown word"),
    });
}
