namespace Content.Words;

/// <summary>What the words mean that players may be asked for or find: class and definition by word, or the word that it is a form of.</summary>
public sealed class DefinitionMaker : Maker
{
    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var lexicon = Lexicon.Of(workspace);
        var written = WrittenMeaning.Read(workspace);
        var definitions = new SortedDictionary<string, object>(StringComparer.Ordinal);
        var asked = TitleWords.Read(workspace).Vocabularies.Values
            .Where(rule => rule.Language == VocabularyRule.English)
            .SelectMany(rule => rule.Select(workspace).Words)
            .Select(word => (Text: word.Text.ToLowerInvariant(), word.Band))
            .Where(word => word.Band != Band.Rare || IsExplained(word.Text))
            .Select(word => word.Text);

        foreach (var word in asked.Distinct())
        {
            if (written.TryGetValue(word.ToUpperInvariant(), out var own))
            {
                // A form is explained by its base, unless that has a meaning of its own that would mislead.
                var hasBase = own.Base is { } origin && written.TryGetValue(origin, out var root) && root.Base is null;
                definitions[word.ToUpperInvariant()] = hasBase ? own.Base! : (string[])[own.Class, own.Meaning];
                if (hasBase)
                    definitions[own.Base!] = (string[])[written[own.Base!].Class, written[own.Base!].Meaning];
                continue;
            }
            var baseWord = lexicon.Words[word].Base;
            // "Droves" come from the noun "drove", which by itself is rather a form of "drive".
            if (baseWord is null || lexicon.Words.GetValueOrDefault(baseWord)?.Base is not null)
                definitions[word.ToUpperInvariant()] = Explain(baseWord ?? word);
            else
            {
                definitions[word.ToUpperInvariant()] = baseWord.ToUpperInvariant();
                definitions[baseWord.ToUpperInvariant()] = Explain(baseWord);
            }
        }
        workspace.Write("data/wordgame/definitions.json", JsonFile.Bytes(definitions));

        // Not all of the rare words are, which players find but are never asked for.
        bool IsExplained(string word) => lexicon.MeaningOf(lexicon.Words[word].Base ?? word) is not null;

        string[] Explain(string word) =>
            written.TryGetValue(word.ToUpperInvariant(), out var own) && own.Base is null ? [own.Class, own.Meaning] : lexicon.MeaningOf(word) is { } meaning
                ? [meaning.Category, meaning.Definition]
                : throw new ContentException($"nothing explains \"{word}\"");
    }
}
