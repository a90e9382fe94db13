namespace Game;

/// <summary>
/// The answer board: holds the level being played, judges each word, gives hints, keeps the progress, and tells all that listen.
/// </summary>
public partial class AnswerBoard : AnswerBoardBase
{
    public const int DefinitionsFromLevel = 3;

    static AnswerBoard? wordRegion;

    /// <summary>On test devices a tap reveals a hidden cell.</summary>
    public static bool hackTapToReveal;

    public TextPreview? textPreview;
    public Compliment? compliment;
    public SceneObject? safeTransform;
    public ParticleEffect? hintEffect;
    public GameLevel? gameLevel;

    /// <summary>The accepted words that have no row.</summary>
    public List<string> validWords = [];

    /// <summary>The answers stand in <see cref="validWords"/> too.</summary>
    public bool validWordsIncluded;

    public List<string> ExtraRequiredList = [];

    /// <summary>Off while a mega hint runs.</summary>
    public bool canHint = true;

    /// <summary>Holds back the end of the level, for a feature that still has something to show.</summary>
    public bool pauseLevelCompleteFlow;

    /// <summary>Answers found without a wrong word between them: now, and at best in this level.</summary>
    public int correctChainCount, longestChainCount;
    public float baseScale = 1;

    /// <summary>Paid for answers with coins on them.</summary>
    public decimal CoinsFound { get; private set; }

    /// <summary>The one in the running scene.</summary>
    public static AnswerBoard? instance => wordRegion.OrNone() ?? (wordRegion = Scenes.FindAll<AnswerBoard>(includeInactive: true).LastOrDefault());

    public SceneObject SafeTransform => safeTransform.OrNone() ?? Object;

    protected override void OnAfterFrame() => ScaleToFit();

    public void SetActive(bool state) => Object.Active = state;

    public List<string> GetCompletedWords() => [.. lines.Where(line => line.isShown).Select(line => line.answer)];
    public string? GetFirstIncompleteWord() => lines.Find(line => !line.isShown)?.answer;
    public int GetTotalAcceptableWords() => validWords.Count + (validWordsIncluded ? 0 : numWords);

    /// <summary>Explains the found answer that the cell belongs to.</summary>
    public void TryShowWordDefinition(Cell selectedCell)
    {
        if (!HintPickerController.IsPickingHint)
            lines.Find(line => line.isShown && line.cells.Contains(selectedCell))?.DisplayDefinition();
    }

    /// <summary>The answer without the mark of a starred one.</summary>
    public static string ScrubStar(string word) => word.Contains('*') ? word[1..] : word;

    public static bool LevelsMatch(string setA, string setB) => setA == setB;

    /// <summary>Whether the word can be laid with these letters, which may be separated by bars.</summary>
    public static bool IsSpellableWord(string letters, string word)
    {
        letters = letters.Trim();
        var pool = letters.Split('|') is { Length: > 1 } parts ? parts.ToList() : [.. letters.Select(letter => letter.ToString())];
        return word.Trim().All(letter => pool.Remove(letter.ToString()));
    }

    /// <summary>For boards that show more than their rows.</summary>
    public virtual void UpdateOverlayUI(AnswerRow? row, bool hintUsed) { }
    public virtual void UpdateProgressBar() { }
}
