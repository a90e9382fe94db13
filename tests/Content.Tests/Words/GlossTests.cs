using Content.Words;

namespace Content.Tests.Words;

public class GlossTests
{
    [Theory]
    [InlineData("the natural satellite of the Earth; \"men first stepped on the moon in 1969\"", "the natural satellite of the Earth")]
    [InlineData("(law) a legal document issued by a court or judicial officer", "a legal document issued by a court or judicial officer")]
    [InlineData("a sizeable hole (usually in the ground); \"they dug a pit\"", "a sizeable hole (usually in the ground)")]
    [InlineData("usually brightly colored zygodactyl tropical birds with short hooked beaks and the ability to mimic sounds",
        "usually brightly colored zygodactyl tropical birds")]
    public void A_definition_is_one_short_sentence(string gloss, string definition) => Assert.Equal(definition, Gloss.Shorten(gloss));
}
