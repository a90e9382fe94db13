using Microsoft.Extensions.Logging;

namespace Server;

/// <summary>What words mean. Without the built-in resources none is known here, and games look into their own.</summary>
public sealed class Words(ServerOptions options, ILogger<Words> log) : Subject
{
    readonly Lazy<Game.WordMeanings> meanings = new(() => Read(Path.Combine(options.Content, Game.WordMeanings.Path + ".json"), log));

    public override void Map(Routes routes) => routes.Get("/api/word/definitions/{word}", call => new()
    {
        ["definition"] = meanings.Value.Find(call.Text("word")) is { } meaning
            ? new { lookup = meaning.Word, lexical_category = meaning.Category, definition = meaning.Text, explained = meaning.Explained }
            : throw new Refusal("Unknown word"),
    });

    static Game.WordMeanings Read(string file, ILogger log)
    {
        try
        {
            return new(File.ReadAllBytes(file));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            log.LogWarning("No word can be explained: {Reason}", failure.Message);
            return new([]);
        }
    }
}
