namespace Game;

/// <summary>On the first two levels the tutorial decides where the letters stand and which of them work.</summary>
public partial class LevelLibrary
{
    static bool IsSpanish => App.Meta.GetCurrentLanguage() == "es";

    /// <summary>The order of the wheel.</summary>
    public static List<int> GetIndexesForTutorialLevel(int level, int lettersSize, IReadOnlyList<string> lettersArray)
    {
        var order = level switch { <= 1 => IsSpanish ? "OLS" : "YMG", 2 => IsSpanish ? "NUA" : "EBD", _ => "" };
        var found = order.Select(letter => lettersArray.ToList().IndexOf(letter.ToString())).ToList();
        return found.Count == lettersSize && !found.Contains(-1) ? found : [.. Enumerable.Range(0, lettersSize)];
    }

    /// <summary>The places that may be used: until a first word is found, only those of the word to begin with.</summary>
    public static List<bool> GetAllowedLetters(int level, int lettersSize, IReadOnlyList<string> lettersArray, IReadOnlyList<int> indexes)
    {
        var first = level <= 1 ? IsSpanish ? "LO" : "MY" : IsSpanish ? "UN" : "BE";
        var isHeldBack = level <= 2 && first.All(letter => lettersArray.Contains(letter.ToString()))
            && TutorialManager.CanShow && AnswerBoard.instance?.GetCompletedWords().Count == 0;
        return [.. Enumerable.Range(0, lettersSize).Select(place => !isHeldBack || first.Contains(lettersArray[indexes[place]]))];
    }
}
