namespace Content.Words;

/// <summary>The classes that the thesaurus knows, by the names players read.</summary>
public enum WordClass
{
    Noun,
    Verb,
    Adjective,
    Adverb,
}
