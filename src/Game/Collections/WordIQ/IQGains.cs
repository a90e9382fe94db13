namespace Game;

/// <summary>What a finished level adds to the word IQ.</summary>
/// <param name="levelClearPoints">For clearing it, more for harder levels and fewer mistakes.</param>
/// <param name="newWordsFoundPoints">For words that the player had never entered before.</param>
public sealed record IQGains(float levelClearPoints, float newWordsFoundPoints)
{
    public float Total => levelClearPoints + newWordsFoundPoints;
}
