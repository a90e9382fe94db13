using System.Collections;
using Game;

namespace QMB.Minigames.ImageQuiz;

/// <summary>A picture hangs crooked until it has its name.</summary>
public sealed class ImageQuizMinigameManager : Minigame<ImageQuizMinigameManager>
{
    const float ResultSeconds = 0.8f, RevealSeconds = 1.5f, RingSize = 260;

    /// <summary>How often each letter stands in English texts, from A to Z.</summary>
    static readonly float[] frequencies = [220, 40, 75, 114, 343, 60, 54, 164, 188, 4, 20, 108, 65, 182, 202, 52, 2, 161, 171, 244, 74, 26, 63, 4, 53, 2];

    readonly ImageQuizDataManager pictures = new();
    readonly LetterBoard letters = new() { Extra = static () => (char)('A' + Tools.ChooseRandomWithProbs(frequencies)) };
    readonly HangingPicture clue = new();
    readonly SceneObject loadingIndicator = new("Loading") { new WaitingRing() }, hint;
    int _continuesUsed;

    protected override string Id => "ImageQuiz";

    /// <summary>Each rank begins with easy pictures again.</summary>
    int currentPlayerLevel => Frame?.GetPlayerLevelInCurrentRank ?? Level;

    public ImageQuizMinigameManager() => hint = MinigameHint.View(TrackerPurchasePoints.MG_Imagequiz_Hint_OOC, letters.ShowHint);

    [Scene("mg_imagequiz")]
    static void View(Scene scene)
    {
        var game = new ImageQuizMinigameManager();
        var (upper, lower) = (new SceneObject("Picture") { game.clue.View() }, new SceneObject("Letters") { game.letters });
        LetterGame.Lay(upper, lower, game.letters, game.clue.Object, game.hint);
        game.loadingIndicator.Size = new(RingSize);
        upper.Add(game.loadingIndicator);
        MinigameScene.Fill(scene, game, new Halves(upper, lower, LowerShare: 0.42f));
    }

    public override void InitMonoSingleton()
    {
        letters.Filled = SubmitWord;
        letters.Changed = _ => clue.Creak();
    }

    protected override void StartLevel(int level)
    {
        StopAllRoutines();
        StartRoutine(Prepare());
    }

    /// <summary>Waits for a picture; without one there is nothing to play.</summary>
    IEnumerator Prepare()
    {
        letters.IsOpen = false;
        Show(isReady: pictures.Current != null);
        var loading = AsyncExecution.Instance!.StartRoutine(pictures.LoadQuizLevels(currentPlayerLevel));
        yield return Wait.For(() => pictures.Current != null || !pictures.IsLoading);
        if (pictures.Current is not { } level)
        {
            Popups.Open(new ImageQuizMissing_Window { TryAgain = () => StartLevel(Level) });
            yield break;
        }
        Show(isReady: true);
        clue.Show(level.picture);
        letters.Deal(level.word, Math.Max(LetterBoard.TilesAt(currentPlayerLevel), LetterBoard.TilesFor(level.word.Length)), teaches: currentPlayerLevel == 0);
    }

    void Show(bool isReady) => (loadingIndicator.Active, clue.Object.Active, letters.AnswerArea.Active, letters.Tray.Active, hint.Active) = (!isReady, isReady, isReady, isReady, isReady && currentPlayerLevel > 0);

    void SubmitWord(string word)
    {
        var isRight = word == pictures.Current!.word;
        pictures.ConsumeCurrentLevel();
        MinigameAudioController.Instance?.PlayGameSpecificSound(isRight ? "Correct" : "Wrong");
        if (isRight)
        {
            clue.Straighten();
            letters.Cheer();
            After(ResultSeconds, Win);
            return;
        }
        clue.Tip();
        After(ResultSeconds, letters.RevealAll);
        After(ResultSeconds + RevealSeconds, () =>
        {
            _continuesUsed++;
            Lose();
        });
    }

    protected override void Describe(Dictionary<string, object> tracked)
    {
        tracked["Total Continues Used"] = _continuesUsed;
        _continuesUsed = 0;
    }

    protected override IEnumerable<string> NextMove(bool wins) => letters.NextMove(wins);
}
