namespace Game;

/// <summary>A grid of balloons with its words, as it is built and stored.</summary>
public sealed class CadrelleLevelData
{
    /// <summary>Row by row, as many as there are columns; empty where nothing hangs.</summary>
    public List<string> gridData = [];

    public int columnLimit;
    public string category = "";
    public List<string> requiredWords = [];

    /// <summary>
    /// One for each upright word, the first one found last: 0 when it pushed its column down, else so many columns stepped aside for it, to the left
    /// when negative. They step back when it goes.
    /// </summary>
    public List<int> leftOrRightShift = [];

    /// <summary>In the order in which they are meant to be found.</summary>
    public List<WordSolutionData> gridSolutionData = [];

    /// <summary>What was stored may be damaged: every balloon of every word must hang in the grid and carry its letter.</summary>
    public bool IsSound => columnLimit > 0 && gridData.Count > 0 && gridData.Count % columnLimit == 0 && requiredWords.Count > 0
        && gridSolutionData.TrueForAll(solution => solution.slotSequence.Select(LetterAt).SequenceEqual(solution.word.Select(letter => letter.ToString())));

    string? LetterAt(int uid) => uid >= 0 && uid < gridData.Count ? gridData[uid] : null;
}

/// <summary>A word and its balloons in reading order.</summary>
/// <param name="slotSequence">Each is its column plus its row times the number of columns.</param>
public sealed record WordSolutionData(string word, List<int> slotSequence);
