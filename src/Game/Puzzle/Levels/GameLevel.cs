namespace Game;

/// <summary>
/// One playable level: the wheel's letters, the answers, further accepted words, and how far the player is. Lists of words are texts with a
/// bar between the words; an answer that pays a bonus begins with a star.
/// </summary>
public partial class GameLevel : PlayedLevel
{
    /// <summary>The answers that the progress belongs to, then a text for each row of the board with '1' for a shown cell and '0' for a hidden one.</summary>
    public List<string> levelProgress = [];

    public bool isChallengingLevel, completed;

    // Golden currency earned here
    public int goldenExtraDifficulty, goldenStreaks, goldenStreaksSubBonus, goldenExtraWords, goldenExtraWordsSubBonus;

    public int highestWordStreak;

    public string word = "", answers = "", extraWords = "", lvlName = "";

    /// <summary>The name, where that is a number.</summary>
    public int levelIndex;

    /// <summary>The language of the words.</summary>
    public string language = "";

    /// <summary>How many answers the level was built with.</summary>
    public int actualWordCount;

    /// <summary>Row, column and direction (0 across, 1 down) of each answer in a crossword, and its rows and columns.</summary>
    public string coords = "", gridSize = "";

    /// <summary>The extra words that may become answers.</summary>
    public string availExtraReq = "";

    public int extraWordsNeeded;

    /// <summary>Those that did, each followed by a bar.</summary>
    public string extraRequiredWords = "";

    /// <summary>What a generated level was made from, for the debug panel.</summary>
    public List<string>? commonW, uncommonW, rareW;

    /// <summary>Seconds; −1 when it isn't known.</summary>
    public float avgCompletionTime;

    public override string levelName
    {
        get => lvlName;
        set
        {
            lvlName = value;
            if (value.Length > 0)
                levelIndex = LooseValue.Read(value, 0);
        }
    }

    /// <summary>The answer that the level was made around. Another one may be as long; a bonus answer is never it.</summary>
    public string OwnWord
    {
        get
        {
            var plain = WordsOf(answers).FindAll(answer => !answer.StartsWith('*'));
            return plain.Find(answer => answer == word.Replace("|", "")) ?? plain.MaxBy(answer => answer.Length) ?? "";
        }
    }

    public List<string> GetLevelProgress() => [.. levelProgress.Skip(1)];

    /// <summary>The entries of a list of words in random order. Empty ones between two bars count.</summary>
    public static List<string> GetShuffledWords(string inputStr)
    {
        List<string> words = [.. inputStr.Split('|')];
        if (words[^1].Length == 0)
            words.RemoveAt(words.Count - 1);
        words.Shuffle();
        return words;
    }

    public void SetupActualWords() => (answers, extraWords) = (answers.TrimEnd('|'), extraWords.TrimEnd('|'));

    public void MoveExtraWordsToAllWords() => (answers, extraWords) = ($"{answers}|{extraWords}", "");

    public override string ToString() =>
        $"GameLevel: word: {word},\nanswers: {answers},\nextraWords: {extraWords},\nlevelName: {lvlName},\ncoords: {coords},\ngrid: {gridSize},\n"
        + $"language: {language},\navg comp time: {avgCompletionTime},\nlevel_progress: {Json.Write(levelProgress)}, \nwords_count: {actualWordCount}, \n"
        + $"is_challenging_level: {isChallengingLevel}, \ngolden_apples: {goldenExtraWords + goldenExtraDifficulty + goldenStreaks}\n"
        + $"aer: {availExtraReq}, \nextraNeeded:{extraWordsNeeded}";
}
