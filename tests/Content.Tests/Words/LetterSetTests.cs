using Content.Words;

namespace Content.Tests.Words;

public class LetterSetTests
{
    [Theory]
    [InlineData("STREAM", "MASTER", true)]
    [InlineData("STREAM", "TEA", true)]
    [InlineData("STREAM", "TEETH", false)]
    [InlineData("LETTER", "TREE", true)]
    [InlineData("MAÑANA", "AÑO", false)]
    [InlineData("MAÑANA", "MAÑA", true)]
    [InlineData("JAZZ", "JAZZY", false)]
    public void Each_letter_serves_once(string letters, string word, bool spelled) =>
        Assert.Equal(spelled, LetterSet.Of(letters).CanSpell(LetterSet.Of(word)));

    [Fact]
    public void Parts_are_the_sets_that_some_letters_make() =>
        Assert.Equal(
            new[] { "", "E", "S", "EE", "ES", "EES" }.Select(LetterSet.Of).ToHashSet(),
            LetterSet.Parts("SEE").ToHashSet());
}
