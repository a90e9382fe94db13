namespace Game;

/// <summary>The playable words of a language by how well players know them: common ones are answers, the others count as extra words.</summary>
public sealed record WordGroups(WordList Common, WordList Uncommon, WordList Rare);
