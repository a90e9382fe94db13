namespace Game;

/// <summary>Whether a stored level can be played.</summary>
public partial class GameLevel
{
    const int MostLetters = 20, MostAnswers = 60;

    /// <summary>Every answer can be swiped on the wheel, and in a crossword has its place.</summary>
    public bool IsSound()
    {
        var letters = word.Replace("|", "").Trim();
        var words = WordsOf(answers).ConvertAll(AnswerBoard.ScrubStar);
        return letters.Length is > 1 and <= MostLetters && letters.All(char.IsLetter)
            && words.Count is > 0 and <= MostAnswers && words.TrueForAll(answer => answer.Length > 1 && CanSpell(letters, answer))
            && (!CrosswordTitle.Current.IsCrossword || CrosswordLayout.IsSound(coords, words));
    }

    static bool CanSpell(string letters, string answer) =>
        answer.CountBy(char.ToUpperInvariant).All(wanted => letters.Count(letter => char.ToUpperInvariant(letter) == wanted.Key) >= wanted.Value);
}
