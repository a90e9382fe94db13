/*
 * Strikes a word on demand, past the chance and the limits of IsDue, and refuses when there is no
 * board.
 */
namespace Game;

public sealed class Tweakpages_LightningWords : FeaturePage<Tweakpages_LightningWords, LightningWordsHandler>
{
    /// <summary>Now, in the level in play.</summary>
    [Option(Group = "Lightning words")] public void StrikeWord()
    {
        if (AnswerBoard.instance == null)
            throw NotNow("no level is being played");
        Feature.StrikeWord();
    }
}
