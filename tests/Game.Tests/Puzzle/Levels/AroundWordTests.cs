namespace Game.Tests;

/// <summary>Levels that a given word hides in.</summary>
public sealed class AroundWordTests : LevelWorld
{
    [Theory]
    [InlineData("TIGER", 6, 8, 0)]
    [InlineData("ZOO", 6, 50, 1)]
    [InlineData("TIGER", 4, 3, 3)]
    public void The_letters_of_a_longer_word_spell_it(string word, int desiredLength, int desiredAnswers, int lengthFlexibility)
    {
        Start(GameNames.Tandrel, 400);
        var level = Parser.BuildLevelContainingWordOfLength(word, desiredLength, desiredAnswers, runWordRemoval: true, lengthFlexibility)!;
        var letters = level.word.Replace("|", "");
        Assert.InRange(letters.Length, Math.Max(desiredLength, word.Length + 1), desiredLength + lengthFlexibility);
        Assert.True(WordList.CanSpell(letters, word));
        Assert.InRange(level.actualWordCount, 3, 50);
    }

    [Theory]
    [InlineData("TIGER", 5, 0)]
    [InlineData("TIGER", 6, -1)]
    [InlineData("ZZZZZ", 6, 1)]
    public void No_longer_word_gives_no_level(string word, int desiredLength, int lengthFlexibility)
    {
        Start(GameNames.Caskel, 400);
        Assert.Null(Parser.BuildLevelContainingWordOfLength(word, desiredLength, 5, runWordRemoval: false, lengthFlexibility));
    }
}
