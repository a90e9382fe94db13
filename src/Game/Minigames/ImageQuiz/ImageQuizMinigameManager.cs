/*
 * Runs the picture quiz on top of LetterGame. StartLevel starts Prepare, which waits until
 * ImageQuizDataManager has a picture, hangs it in the ImageQuizClueDisplay and deals the letters
 * of its word. OnAnswered then uses the picture up and moves the frame, so that the next
 * StartLevel finds another one.
 */
using System.Collections;
using Game;

namespace QMB.Minigames.ImageQuiz;

/// <summary>A picture hangs crooked until it has its name.</summary>
public sealed class ImageQuizMinigameManager() : LetterGame<ImageQuizMinigameManager>(new() { Extra = static () => (char)('A' + Tools.ChooseRandomWithProbs(frequencies)) })
{
    const float RingSize = 260;

    /// <summary>How often each letter stands in English texts, from A to Z.</summary>
    static readonly float[] frequencies = [220, 40, 75, 114, 343, 60, 54, 164, 188, 4, 20, 108, 65, 182, 202, 52, 2, 161, 171, 244, 74, 26, 63, 4, 53, 2];

    readonly ImageQuizDataManager pictures = new();
    readonly ImageQuizClueDisplay clue = new();
    readonly SceneObject loadingIndicator = new("Loading") { new WaitingRing() };

    protected override string Id => "ImageQuiz";

    /// <summary>Each rank begins with easy pictures again.</summary>
    int currentPlayerLevel => Frame?.GetPlayerLevelInCurrentRank ?? Level;

    [Scene("mg_imagequiz")]
    static void View(Scene scene)
    {
        var game = new ImageQuizMinigameManager();
        // The clue's View has to run before a level starts, since Show switches clue.Object, which
        // is null until then.
        var halves = game.Lay(game.clue.View(), TrackerPurchasePoints.MG_Imagequiz_Hint_OOC, lowerShare: 0.42f);
        game.loadingIndicator.Size = new(RingSize);
        halves.Upper.Add(game.loadingIndicator);
        MinigameScene.Fill(scene, game, halves);
    }

    public override void InitMonoSingleton()
    {
        base.InitMonoSingleton();
        Letters.Changed = _ => clue.Creak();
    }

    protected override void StartLevel(int level)
    {
        // Ends a Prepare that still waits, or two of them would deal letters.
        StopAllRoutines();
        StartRoutine(Prepare());
    }

    /// <summary>Waits for a picture; without one there is nothing to play.</summary>
    IEnumerator Prepare()
    {
        Letters.IsOpen = false;
        // With a picture left from earlier loading, the ring doesn't appear at all.
        Show(isReady: pictures.Current != null);
        // Runs on AsyncExecution, so that StopAllRoutines here doesn't cut it off and leave
        // IsLoading set for good.
        var loading = AsyncExecution.Instance!.StartRoutine(pictures.LoadQuizLevels(currentPlayerLevel));
        // The first picture is enough to go on; the others load during play. Without one, the wait
        // ends when loading has given up.
        yield return Wait.For(() => pictures.Current != null || !pictures.IsLoading);
        if (pictures.Current is not { } level)
        {
            Popups.Open(new ImageQuizMissing_Window { TryAgain = () => StartLevel(Level) });
            yield break;
        }
        Show(isReady: true);
        clue.Show(level.picture);
        // Takes the larger of the tile counts for the level and for the word, so that a long word
        // fits even at an early level.
        Letters.Deal(level.word, Math.Max(LetterBoard.TilesAt(currentPlayerLevel), LetterBoard.TilesFor(level.word.Length)), teaches: currentPlayerLevel == 0);
    }

    // The hint stays hidden at the first level of a rank, where the letters are dealt with
    // teaching on.
    void Show(bool isReady) => (loadingIndicator.Active, clue.Object.Active, Letters.AnswerArea.Active, Letters.Tray.Active, Hint.Active) = (!isReady, isReady, isReady, isReady, isReady && currentPlayerLevel > 0);

    protected override void OnAnswered(bool isRight)
    {
        // Used up after a wrong answer too, so a failed picture doesn't come straight back.
        pictures.ConsumeCurrentLevel();
        if (isRight)
            clue.Straighten();
        else
            clue.Tip();
    }
}
